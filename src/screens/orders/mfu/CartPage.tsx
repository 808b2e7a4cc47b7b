import { useState } from 'react';

import { Loader } from '@/components/loaders';
import { showAlertWithCustomActions, showToast, tellFailedAct } from '@/components/messages';
import { useAction } from '@/session/actions';
import { refetchAnswer, useAnswer } from '@/session/answers';

import { takeOut, useResting } from '../exchanges/waiting';
import { ClientCard } from '../parts/ClientCard';
import { OrderList } from '../parts/OrderList';
import { tellDeleted } from '../parts/takeOff';

import { cartOf, removal, type CartGroup, type WaitingOrder } from './cart';
import { GroupOrders } from './GroupOrders';
import { usePlaceMfuOrders } from './usePlaceMfuOrders';

interface Props {
  type: string;
  onTerms: () => void;
}

interface Removal {
  group: CartGroup;
  orders: readonly WaitingOrder[];
}

const problem = 'There is a problen while deleting\nplease try after some time';

const ask = (message: string, onDelete: () => void) =>
  showAlertWithCustomActions({
    title: 'Alert',
    message,
    actions: [{ text: 'Delete', style: 'destructive', onPress: onDelete }, { text: 'Cancel' }],
  });

/** What waits in MFU's cart of one kind, by account. Ticked orders of an account are placed together. */
export function CartPage({ type, onTerms }: Props) {
  const cart = useAnswer(cartOf(type), { kept: 'session' });
  const isResting = useResting(cartOf(type).waiting.name);
  const [openId, setOpenId] = useState<string>();
  // They stay over the reloads that the app starts itself.
  const [ticked, setTicked] = useState<readonly string[]>([]);
  const [place, isPlacing] = usePlaceMfuOrders(type);

  const [remove, isRemoving] = useAction(['MFU', 'remove', type], async ({ group, orders }: Removal) => {
    let isDeleted = false;
    for (const { id } of orders) {
      const told = await takeOut(removal(group, id), String(id), cartOf(type));
      if (told.end === 'gone') return;
      if (told.end === 'accepted') {
        isDeleted = true;
        continue;
      }
      if (orders.length === 1) tellFailedAct(told);
      else showToast([told.message, problem].filter(Boolean).join('\n'));
      break;
    }
    await refetchAnswer(cartOf(type));
    if (isDeleted) tellDeleted();
  });
  const askToRemove = (message: string, removed: Removal) => ask(message, () => remove(removed));
  const tick = (ids: readonly string[], isTicked: boolean) =>
    setTicked((before) => [...before.filter((id) => !ids.includes(id)), ...(isTicked ? ids : [])]);
  const pull = () => {
    setTicked([]);
    cart.pull();
  };
  return (
    <>
      <OrderList
        asked={{ ...cart, pull }}
        items={cart.answer}
        keyOf={({ id }) => id}
        none="No items available in cart."
        what="Your cart"
        draw={(group, isLocked) => (
          <ClientCard
            name={group.clientName}
            clientId={String(group.clientId)}
            code={group.can}
            facts={[
              { label: 'CAN', value: group.can },
              { label: 'PAN', value: group.pan },
              { label: 'ID & MOH', value: `${group.clientId} (${group.moh})` },
            ]}
            note={`Total Schemes: ${group.orders.length}`}
            isOpen={group.id === openId}
            onPress={() => setOpenId(group.id === openId ? undefined : group.id)}
          >
            <GroupOrders
              type={type}
              group={group}
              isTicked={(id) => ticked.includes(id)}
              isResting={isResting}
              isLocked={isLocked}
              onTick={tick}
              onTerms={onTerms}
              onPlace={(orders) => place({ group, orders: orders.map(({ id }) => id) })}
              onDelete={(order) =>
                askToRemove('Are you sure you want to delete this cart?', { group, orders: [order] })
              }
              onDeleteAll={(orders) =>
                askToRemove('Are you sure you want to delete selected cart items?', { group, orders })
              }
            />
          </ClientCard>
        )}
      />
      {(isPlacing || isRemoving) && <Loader />}
    </>
  );
}
