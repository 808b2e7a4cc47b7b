import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { FigureLine } from '@/components/Figures';
import { TickBox } from '@/components/TickBox';
import { ground } from '@/theme/ground';
import { space } from '@/theme/layout';
import { grouped, rupeesOf } from '@/utils/money';

import { OrderLine } from '../parts/OrderLine';
import { PlaceOrder } from '../parts/PlaceOrder';

import { isInUnits, isMove, quantityOf, totalsOf, type CartGroup, type WaitingOrder } from './cart';

interface Props {
  type: string;
  group: CartGroup;
  isTicked: (id: string) => boolean;
  isResting: (id: string) => boolean;
  isLocked: boolean;
  onTick: (ids: readonly string[], isTicked: boolean) => void;
  onTerms: () => void;
  onPlace: (orders: readonly WaitingOrder[]) => void;
  onDelete: (order: WaitingOrder) => void;
  onDeleteAll: (orders: readonly WaitingOrder[]) => void;
}

const idsOf = (orders: readonly WaitingOrder[]) => orders.map(({ id }) => String(id));

/** One account's orders, and what can be done with the ticked ones. */
export function GroupOrders({ type, group, isTicked, isResting, isLocked, onTick, ...act }: Props) {
  const [isAccepted, setIsAccepted] = useState(true);
  const open = group.orders.filter(({ id }) => !isResting(String(id)));
  const ticked = open.filter(({ id }) => isTicked(String(id)));
  const { amount, units } = totalsOf(type, ticked);
  return (
    <View style={styles.orders}>
      <TickBox
        text="Select All"
        isTicked={ticked.length === open.length}
        onChange={(isAll) => onTick(idsOf(open), isAll)}
      />
      {group.orders.map((order) => {
        const id = String(order.id);
        const isNow = isTicked(id);
        return (
          <OrderLine
            key={id}
            logo={order.logo}
            schemeName={isMove(type) ? order.targetName : order.schemeName}
            fromSchemeName={isMove(type) ? order.schemeName : undefined}
            quantity={quantityOf(order)}
            quantityLabel={isInUnits(order) ? 'Units' : 'Amount'}
            facts={[
              ['Folio', order.folioNo],
              ['Txn-Type', order.transaction],
              ['Date', order.date],
            ]}
            isResting={isResting(id)}
            tick={<TickBox text="" label={order.schemeName} isTicked={isNow} onChange={(next) => onTick([id], next)} />}
            onPress={() => onTick([id], !isNow)}
            onDelete={() => act.onDelete(order)}
          />
        );
      })}
      <View style={styles.totals}>
        <FigureLine label="Total Amount (Selected)" value={rupeesOf(grouped(amount), '-')} />
        {units !== undefined && <FigureLine label="Total Units (Selected)" value={units} />}
      </View>
      <PlaceOrder
        what={group.clientName}
        isAccepted={isAccepted}
        onAccept={setIsAccepted}
        disabled={isLocked}
        onTerms={act.onTerms}
        onPlace={() => act.onPlace(ticked)}
      />
      {ticked.length > 1 && (
        <CustomButton look="danger" text="Delete Selected" onPress={() => act.onDeleteAll(ticked)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  orders: { gap: space.xs, padding: space.l, borderTopWidth: 1, borderTopColor: ground.line },
  totals: {
    gap: space.s,
    paddingTop: space.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ground.line,
  },
});
