import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { TickBox } from '@/components/TickBox';
import { ground } from '@/theme/ground';
import { space } from '@/theme/layout';
import { rupeesOf } from '@/utils/money';

import { totalOf, type CartLine, type CartSection } from '../exchanges/cart';
import { OrderLine } from '../parts/OrderLine';
import { PlaceOrder } from '../parts/PlaceOrder';

import type { Ticks } from './useTicks';

interface Props {
  section: CartSection;
  /** What the exchange calls a client's code. */
  codeName: string;
  /** Which orders go out. Without them the exchange takes all. */
  ticks?: Ticks;
  isResting: (cardId: string) => boolean;
  messages?: Readonly<Record<string, string>>;
  /** Nothing goes out until the exchange has dealt with what went before. */
  isLocked: boolean;
  isAccepted: boolean;
  onAccept: (isAccepted: boolean) => void;
  onDelete: (line: CartLine) => void;
  onTerms: () => void;
  onPlace: (cardIds: string[]) => void;
  /** What has to be said of the payment. */
  children?: ReactNode;
}

const money = (line: CartLine) => (line.isMoney ? rupeesOf(line.quantity, '-') : line.quantity);

/** Orders of one client that are placed together. */
export function SectionOfCart({ section, codeName, ticks, isResting, messages, isLocked, children, ...act }: Props) {
  const { title, lines, isPurchase } = section;
  const open = lines.filter(({ cardId }) => !isResting(cardId));
  const chosen = ticks ? open.filter(({ cardId }) => ticks.isTicked(cardId)) : lines;
  const idsOf = (some: CartLine[]) => some.map(({ cardId }) => cardId);
  return (
    <View style={styles.section}>
      <Text look="title">{title}</Text>
      {ticks && (
        <TickBox
          text="Select All"
          label={`Select All, ${title}`}
          isTicked={open.length > 0 && chosen.length === open.length}
          onChange={(isAll) => ticks.tick(idsOf(open), isAll)}
        />
      )}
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
            [codeName, line.clientCode],
            ['Folio No.', line.folioNo || 'New'],
            ...(line.umrn ? [['UMRN', line.umrn] as const] : []),
          ]}
          message={messages?.[line.cardId]}
          isResting={isResting(line.cardId)}
          tick={
            ticks && (
              <TickBox
                text=""
                label={line.schemeName}
                isTicked={ticks.isTicked(line.cardId)}
                onChange={(isNow) => ticks.tick([line.cardId], isNow)}
              />
            )
          }
          onDelete={() => act.onDelete(line)}
        />
      ))}
      {isPurchase && (
        <View style={styles.total}>
          <Text look="body">Total Order Amount</Text>
          <Text look="total">{totalOf(chosen)}</Text>
        </View>
      )}
      {children}
      <PlaceOrder
        what={title}
        isAccepted={act.isAccepted}
        onAccept={act.onAccept}
        disabled={isLocked}
        onTerms={act.onTerms}
        onPlace={() => act.onPlace(idsOf(chosen))}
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
