import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { showAlertWithCustomActions, showToast, tellFailedAct } from '@/components/messages';
import { rupeeSymbol } from '@/config/symbols';
import { useAction, waitSignedIn } from '@/session/actions';
import { refetchAnswer, useAnswer } from '@/session/answers';
import { familyChanged } from '@/session/investorRecord';
import { space } from '@/theme/layout';

import type { TwinExchange } from '../exchanges/exchange';
import { changeOrders, holdOrders, secondsHeld, settlingSeconds, useHeldOrders } from '../exchanges/heldOrders';
import { futureOrdersOf, type FutureOrder } from '../exchanges/log';
import { OrderList } from '../parts/OrderList';
import { takeOff } from '../parts/takeOff';

import { EditPanel } from './EditPanel';
import { LogCard } from './LogCard';

const ask = (title: string, message: string, text: string, onPress: () => void) =>
  showAlertWithCustomActions({
    title,
    message,
    actions: [{ text: 'No' }, { text, style: 'destructive', onPress }],
  });

interface Props {
  exchange: TwinExchange;
  isShown: boolean;
  /** An order of this client has gone out, or may have. */
  onExecuted: (clientId: string) => void;
}

/** Orders that the platform holds back until their day. They can still be changed, called off or sent at once. */
export function FutureOrders({ exchange: { name, log }, isShown, onExecuted }: Props) {
  const orders = useAnswer(log.future(), { kept: 'session', asks: isShown });
  const held = futureOrdersOf(name);
  const isHeld = useHeldOrders(held);
  const [edited, setEdited] = useState<FutureOrder>();
  const reload = () => refetchAnswer(log.future());
  /** What was changed, or may have been, rests until the platform has listed it as it is now. */
  const reloadChanged = ({ cardId }: FutureOrder) => {
    holdOrders(held, [cardId]);
    return reload();
  };
  /** The exchange may list for some seconds what it has just taken. */
  const reloadExecuted = async ({ cardId }: FutureOrder) => {
    holdOrders(held, [cardId], secondsHeld);
    const listed = await reload();
    const isStillThere = listed?.some((order) => order.cardId === cardId);
    if (isStillThere && (await waitSignedIn(settlingSeconds))) await reload();
  };

  const [remove, isRemoving] = useAction([held, 'remove'], (order: FutureOrder) =>
    takeOff(log.remove(order), held, () => reloadChanged(order)),
  );

  const [execute, isExecuting] = useAction([held, 'execute'], async (order: FutureOrder) => {
    const told = await changeOrders(log.execute(order), held, [order.cardId], reload);
    if (told.end === 'gone') return;
    if (told.end === 'accepted') showToast(told.answer);
    else tellFailedAct(told);
    if (told.end === 'refused') return;
    void familyChanged();
    onExecuted(order.clientId);
    if (told.end === 'accepted') void reloadExecuted(order);
  });
  return (
    <>
      <OrderList
        held={held}
        asked={orders}
        items={orders.answer}
        keyOf={({ cardId }) => cardId}
        none="No transactions available."
        what="Your future orders"
        draw={(order, isLocked) => (
          <Order
            order={order}
            name={name}
            isBusy={isLocked || isRemoving || isExecuting || isHeld(order.cardId)}
            onEdit={() => setEdited(order)}
            onExecute={() =>
              ask(
                'Execute Order Now?',
                'Attention.\nYour Transaction would be executed immedietly after this action.',
                'Execute',
                () => execute(order),
              )
            }
            onDelete={() =>
              ask('Warning!', 'Are you sure you want to delete this order?', 'Delete', () => remove(order))
            }
          />
        )}
      />
      {edited && (
        <EditPanel
          order={edited}
          save={(day, amount) => changeOrders(log.edit(edited, day, amount), held, [edited.cardId], reload)}
          onSaved={() => void reloadChanged(edited)}
          onClose={() => setEdited(undefined)}
        />
      )}
    </>
  );
}

interface OrderProps {
  order: FutureOrder;
  name: string;
  isBusy: boolean;
  onEdit: () => void;
  onExecute: () => void;
  onDelete: () => void;
}

function Order({ order, name, isBusy, onEdit, onExecute, onDelete }: OrderProps) {
  const [isOpen, setIsOpen] = useState(false);
  const button = (text: string, onPress: () => void, look: 'quiet' | 'link' = 'quiet') => (
    <CustomButton look={look} text={text} disabled={isBusy} buttonStyle={styles.button} onPress={onPress} />
  );
  return (
    <LogCard
      when={order.cardAddedDateTime}
      type={order.type}
      schemeName={order.schemeName}
      quantity={rupeeSymbol + order.amount}
      facts={[
        ['Execution Date', order.ExecutionDate],
        ['Client', order.name],
        [`${name} Client ID`, order.clientCode],
        ['Member ID', order.memberId],
      ]}
    >
      <View style={styles.buttons}>
        {button('Edit', () => setIsOpen(!isOpen))}
        {button('Delete', onDelete)}
      </View>
      {isOpen && (
        <View style={styles.buttons}>
          {button('Edit Date', onEdit, 'link')}
          {button('Execute Order Now', onExecute, 'link')}
        </View>
      )}
    </LogCard>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: space.m },
  button: { flex: 1, paddingHorizontal: space.s },
});
