import { useState } from 'react';

import { useAction } from '@/session/actions';
import { learnAnew, useAnswer } from '@/session/answers';
import { familyChanged } from '@/session/investorRecord';
import { sendOnce } from '@/shared/sendOnce';

import { failureOf, tellOutcome, type Outcome } from '../outcome';

import { hasOrdered, orderBook, type Holding } from './holdings';
import { saleOf, type Draft } from './sale';

export const saleTitle = 'Sell Order Placed';

/** Places a sale, once: after a lost reply the order book shows whether the first try arrived. */
export function useSale(holding: Holding) {
  const { symbol } = holding;
  const { answer: orders } = useAnswer(orderBook(), { kept: 'session', asks: false });
  const [outcome, setOutcome] = useState<Outcome>();
  const [place, isPlacing] = useAction(['equity', 'sale', symbol], async (draft: Draft, isInFront) => {
    const sent = await sendOnce(saleOf(draft, holding), {
      what: 'Your order',
      known: orders?.map(({ nOrdNo }) => nOrdNo),
      async look(known) {
        const present = await learnAnew(orderBook());
        return present && known && hasOrdered(present, symbol, draft.quantity, known);
      },
    });
    const isDone = sent.end === 'accepted' || sent.end === 'arrived';
    const orderId = sent.end === 'accepted' ? sent.answer : undefined;
    const result: Outcome | undefined = isDone ? { end: 'done', lines: [symbol], orderId } : failureOf(sent, symbol);
    if (!result) return;
    if (isDone) void familyChanged();
    if (isInFront()) setOutcome(result);
    else tellOutcome(result, saleTitle);
  });
  return { place, isPlacing, outcome, close: () => setOutcome(undefined) };
}
