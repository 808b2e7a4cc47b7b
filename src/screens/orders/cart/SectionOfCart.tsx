import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { TickBox } from '@/components/TickBox';
import { rupeeSymbol } from '@/config/symbols';
import { ground } from '@/theme/ground';
import { space } from '@/theme/layout';

import { totalOf, type CartLine, type CartSection } from '../exchanges/cart';
import { OrderLine } from '../parts/OrderLine';
import { PlaceOrder } from '../parts/PlaceOrder';

interface Props {
  section: CartSection;
  exchange: string;
  isTicked: (cardId: string) => boolean;
  isHeld: (cardId: string) => boolean;
  onTick: (cardIds: readonly string[], isTicked: boolean) => void;
  messages: Readonly<Record<string, string>>;
  /** Purchases wait until the exchange has dealt with the last ones. */
  isLocked: boolean;
  isAccepted: boolean;
  onAccept: (isAccepted: boolean) => void;
  onDelete: (line: CartLine) => void;
  onTerms: () => void;
  onPlace: (cardIds: string[]) => void;
}

const money = (line: CartLine) => (line.isMoney ? rupeeSymbol + line.quantity : line.quantity);

/** Orders of one client that are placed together: the ticked ones of them. */
export function SectionOfCart({ section, exchange, isTicked, isHeld, onTick, messages, isLocked, ...act }: Props) {
  const { title, lines, isPurchase } = section;
  const open = lines.filter(({ cardId }) => !isHeld(cardId));
  const ticked = open.filter(({ cardId }) => isTicked(cardId));
  const idsOf = (some: CartLine[]) => some.map(({ cardId }) => cardId);
  return (
    <View style={styles.section}>
      <Text look="title">{title}</Text>
      <TickBox
        text="Select All"
        label={`Select All, ${title}`}
        isTicked={open.length > 0 && ticked.length === open.length}
        onChange={(isAll) => onTick(idsOf(open), isAll)}
      />
      {lines.map((line) => (
        <OrderLine
          key={line.cardId}
          logo={line.logo}
          schemeName={line.schemeName}
          fromSchemeName={line.fromSchemeName}
          quantity={money(line)}
          quantityLabel={line.quantityLabel}
          facts={[
            ['Investment Type', line.investmentType],
            [`${exchange} ID`, line.clientCode],
            ['Folio No.', line.folioNo || 'New'],
          ]}
          message={messages[line.cardId]}
          isSent={isHeld(line.cardId)}
          tick={
            <TickBox
              text=""
              label={line.schemeName}
              isTicked={isTicked(line.cardId)}
              onChange={(isNow) => onTick([line.cardId], isNow)}
            />
          }
          onDelete={() => act.onDelete(line)}
        />
      ))}
      {isPurchase && (
        <View style={styles.total}>
          <Text look="body">Total Order Amount</Text>
          <Text look="value">{totalOf(ticked)}</Text>
        </View>
      )}
      <PlaceOrder
        what={title}
        isAccepted={act.isAccepted}
        onAccept={act.onAccept}
        disabled={isPurchase && isLocked}
        onTerms={act.onTerms}
        onPlace={() => act.onPlace(idsOf(ticked))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: space.xs, padding: space.l, borderTopWidth: 1, borderTopColor: ground.line },
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: space.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ground.line,
  },
});
