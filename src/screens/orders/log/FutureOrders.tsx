import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { showAlertWithCustomActions, showToast, tellFailedAct, toastForCommonError } from '@/components/messages';
import { useAction } from '@/session/actions';
import { knownAnswer, refetchAnswer, useAnswer } from '@/session/answers';
import { familyChanged } from '@/session/investorRecord';
import { useAppReturn } from '@/session/useReturn';
import { space } from '@/theme/layout';
import type { Day } from '@/utils/dates';
import { rupeesOf } from '@/utils/money';

import type { TwinExchange } from '../exchanges/exchange';
import { laterEntriesIn, type FutureOrder } from '../exchanges/log';
import { change, listAfter, sendOut, useResting } from '../exchanges/waiting';
import { RestingNote } from '../parts/OrderLine';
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
export function FutureOrders({ exchange, isShown, onExecuted }: Props) {
  const { log } = exchange;
  const list = log.future();
  const orders = useAnswer(list, { kept: 'session', asks: isShown });
  useAppReturn(() => void orders.askAgain(), isShown);
  const { name } = list.waiting;
  const isResting = useResting(name);
  const [edited, setEdited] = useState<FutureOrder>();

  const [remove, isRemoving] = useAction([name, 'remove'], (order: FutureOrder) =>
    takeOff(log.remove(order), order.cardId, list),
  );

  const [execute, isExecuting] = useAction([name, 'execute'], async (order: FutureOrder, isInFront) => {
    // The list may have come anew behind the question.
    const sent = await sendOut(log.execute(order), [order.cardId], list, isInFront, laterEntriesIn([order]));
    if (sent.end === 'refused' || sent.end === 'lost') tellFailedAct(sent);
    if (sent.end !== 'accepted') return;
    showToast(sent.answer);
    void familyChanged();
    onExecuted(order.clientId);
    void listAfter([order.cardId], list);
  });

  // Another phone may have changed it.
  const [edit, isOpening] = useAction([name, 'edit'], async ({ cardId }: FutureOrder, isInFront) => {
    const isListed = await list.look();
    if (!isInFront()) return;
    const order = knownAnswer(list)?.find((one) => one.cardId === cardId);
    if (!isListed) toastForCommonError();
    else if (order) setEdited(order);
    else showToast('This order is no longer waiting.');
  });

  async function save(order: FutureOrder, day: Day, amount: string) {
    const saved = await change(log.edit(order, day, amount), order.cardId, list);
    if (saved.end !== 'gone') void refetchAnswer(list);
    return saved;
  }
  return (
    <>
      <OrderList
        asked={orders}
        items={orders.answer}
        keyOf={({ cardId }) => cardId}
        none="No transactions available."
        what="Your future orders"
        draw={(order, isLocked) => (
          <Order
            order={order}
            name={exchange.name}
            isResting={isResting(order.cardId)}
            isBusy={isLocked || isRemoving || isExecuting || isOpening}
            onEdit={() => edit(order)}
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
          save={(day, amount) => save(edited, day, amount)}
          onClose={() => setEdited(undefined)}
        />
      )}
    </>
  );
}

interface OrderProps {
  order: FutureOrder;
  name: string;
  /** It is being changed or sent, or waits for the listing that tells how it stands now. */
  isResting: boolean;
  isBusy: boolean;
  onEdit: () => void;
  onExecute: () => void;
  onDelete: () => void;
}

function Order({ order, name, isResting, isBusy, onEdit, onExecute, onDelete }: OrderProps) {
  const [isOpen, setIsOpen] = useState(false);
  const amount = rupeesOf(order.amount, '-');
  const button = (text: string, onPress: () => void, look: 'quiet' | 'link' = 'quiet') => (
    <CustomButton
      look={look}
      text={text}
      label={`${text} ${order.schemeName}, ${amount}`}
      disabled={isBusy || isResting}
      buttonStyle={styles.button}
      onPress={onPress}
    />
  );
  return (
    <LogCard
      when={order.cardAddedDateTime}
      type={order.type}
      schemeName={order.schemeName}
      quantity={amount}
      facts={[
        ['Execution Date', order.ExecutionDate],
        ['Client', order.name],
        [`${name} Client ID`, order.clientCode],
        ['Member ID', order.memberId],
      ]}
    >
      {isResting && <RestingNote />}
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
