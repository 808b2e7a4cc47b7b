import { useState } from 'react';

import { showAlert, showToast, tellFailedAct } from '@/components/messages';
import { isUnderWay, useAction, waitSignedIn } from '@/session/actions';

import type { Sent } from './sendOnce';

interface Adding<Order> {
  /** Whose cart it is. */
  exchange: string;
  send: (order: Order) => Promise<Sent<unknown>>;
  /** Whatever has to happen at once. "moves on" shows no word of success. */
  onAdded?: (order: Order) => void | 'moves on';
  /** How long the word of success stands. */
  seconds: number;
  /** Opens what comes next. */
  next: (order: Order) => unknown;
}

/** Neither a cart nor the question shows a bank account, a mandate or a plan's days. */
const asBefore =
  'This order is as you sent it before. What you have changed since, such as a bank account or a day, may be missing. To be sure, delete it and add it anew.';

const addingTo = (exchange: string) => ['add to cart', exchange];

/** Whether an order is on its way into an exchange's cart. */
export const isAddingTo = (exchange: string) => isUnderWay(addingTo(exchange));

/**
 * The end of every order form: the line goes into the cart once, the investor sees that it worked, and the checkout
 * opens. From the tap until then nothing else can be added.
 */
export function useAdding<Order>({ exchange, send, onAdded, seconds, next }: Adding<Order>) {
  const [isAdded, setIsAdded] = useState(false);
  const [add, isAdding] = useAction(addingTo(exchange), async (order: Order, isInFront) => {
    const sent = await send(order);
    if (sent.end === 'refused' || sent.end === 'lost') return tellFailedAct(sent);
    if (sent.end === 'gone' || sent.end === 'called off') return;

    const movesOn = onAdded?.(order) === 'moves on';
    if (sent.end === 'arrived' && sent.isOther) showAlert({ title: 'Message', message: asBefore });
    // Whoever has gone elsewhere hears of it too, before the same goes in once more.
    if (sent.end === 'accepted' && !isInFront()) return showToast('Added to cart successfully.');
    if (sent.end === 'accepted' && !movesOn) {
      setIsAdded(true);
      const isSignedIn = await waitSignedIn(seconds);
      setIsAdded(false);
      if (!isSignedIn) return;
    }
    if (isInFront()) await next(order);
  });
  return { add, isSending: isAdding && !isAdded, isAdded };
}
