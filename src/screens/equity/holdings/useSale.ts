import { useState } from 'react';

import type { TellChecks } from '@/components/FieldFault';
import { useAction } from '@/session/actions';
import { useAnswer } from '@/session/answers';
import { familyChanged } from '@/session/investorRecord';
import { formPassesByNow } from '@/shared/passesByNow';
import { evidenceIn, sendOnce } from '@/shared/sendOnce';

import { outcomeOf, tellOutcome, type ActOutcome } from '../outcome';

import { entriesOf, holdingNamed, myHoldings, orderBook, type Holding } from './holdings';
import { saleChecks, saleOf, type SaleDraft } from './sale';

const silent = { refused: '', lost: '' };

export const saleTitle = 'Sell Order Placed';

interface Sale {
  draft: SaleDraft;
  tell: TellChecks;
}

/** Places a sale, once: after a lost reply the order book shows whether the first try arrived. */
export function useSale(holding: Holding) {
  const { symbol } = holding;
  // What stands there before a sale is no evidence of it.
  useAnswer({ ...orderBook(), words: silent });
  const [outcome, setOutcome] = useState<ActOutcome>();
  const [place, isPlacing] = useAction(['equity', 'sale', symbol], async ({ draft, tell }: Sale, isInFront) => {
    const checksBy = (held?: readonly Holding[]) =>
      saleChecks(draft, { quantity: holdingNamed(holding.id, held)?.quantity });
    if (!(await formPassesByNow(myHoldings(), checksBy, tell))) return;
    const sent = await sendOnce(saleOf(draft, holding), {
      subject: `sale of ${symbol}`,
      what: 'Your order',
      isWanted: isInFront,
      evidence: evidenceIn(orderBook(), (orders) => entriesOf(orders, symbol)),
    });
    const result =
      sent.end === 'accepted'
        ? ({ end: 'done', lines: [symbol], orderId: sent.answer } satisfies ActOutcome)
        : outcomeOf(sent, symbol, 'Your last order had arrived. No other one was placed.');
    if (!result) return;
    // Without a reply the shares may be sold as well.
    if (result.end !== 'refused') void familyChanged();
    if (isInFront()) setOutcome(result);
    else tellOutcome(result, saleTitle);
  });
  return { place, isPlacing, outcome, close: () => setOutcome(undefined) };
}
