import { useState } from 'react';

import { useAction } from '@/session/actions';
import { learnAnew } from '@/session/answers';
import { sendOnce } from '@/shared/sendOnce';

import { outcomeOf, tellOutcome, type Outcome } from '../outcome';

import { bidFor, type Draft } from './checkout';
import { ipoBids, isLive, type Issue } from './issues';

export const bidTitle = 'IPO Requested';

/** Places a bid, once: after a lost reply the list of bids shows whether the first try arrived. */
export function useBid(issue: Issue) {
  const { symbol, name } = issue;
  const [outcome, setOutcome] = useState<Outcome>();
  const [place, isPlacing] = useAction(['equity', 'bid', symbol], async (draft: Draft, isInFront) => {
    const sent = await sendOnce(bidFor(draft, issue), {
      what: 'Your bid',
      act: `bid for ${symbol}`,
      look: async () => (await learnAnew(ipoBids()))?.some((bid) => bid.symbol === symbol && isLive(bid)),
    });
    const result =
      sent.end === 'accepted'
        ? ({ end: 'done', lines: [symbol, name], ...sent.answer } satisfies Outcome)
        : outcomeOf(sent, symbol, 'Your last bid had arrived. No other one was placed.');
    if (!result) return;
    if (isInFront()) setOutcome(result);
    else tellOutcome(result, bidTitle);
  });
  return { place, isPlacing, outcome, close: () => setOutcome(undefined) };
}
