import { useState } from 'react';

import { useAction } from '@/session/actions';
import { learnAnew, useAnswer } from '@/session/answers';
import { familyChanged } from '@/session/investorRecord';
import { sendOnce } from '@/shared/sendOnce';

import { outcomeOf, tellOutcome, type Outcome } from '../outcome';

import { hasOrdered, orderBook, type Holding } from './holdings';
import { saleOf, type Draft } from './sale';

const silent = { refused: '', lost: '' };

export const saleTitle = 'Sell Order Placed';

/** Places a sale, once: after a lost reply the order book shows whether the first try arrived. */
export function useSale(holding: Holding) {
  const { symbol } = holding;
  // An older list would lack the investor's last orders, and one of them could pass for this one.
  const { answer: orders } = useAnswer({ ...orderBook(), about: 'orders before a sale', words: silent });
  const [outcome, setOutcome] = useState<Outcome>();
  const [place, isPlacing] = useAction(['equity', 'sale', symbol], async (draft: Draft, isInFront) => {
    const sent = await sendOnce(saleOf(draft, holding), {
      what: 'Your order',
      act: `sale of ${symbol}`,
      known: orders?.map(({ nOrdNo }) => nOrdNo),
      async look(known) {
        const present = await learnAnew(orderBook());
        return present && known && hasOrdered(present, symbol, known);
      },
    });
    const result =
      sent.end === 'accepted'
        ? ({ end: 'done', lines: [symbol], orderId: sent.answer } satisfies Outcome)
        : outcomeOf(sent, symbol, 'Your last order had arrived. No other one was placed.');
    if (!result) return;
    if (result.end === 'done') void familyChanged();
    if (isInFront()) setOutcome(result);
    else tellOutcome(result, saleTitle);
  });
  return { place, isPlacing, outcome, close: () => setOutcome(undefined) };
}
