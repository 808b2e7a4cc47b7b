import { useState } from 'react';

import { useAction } from '@/session/actions';
import { useAnswer } from '@/session/answers';
import { evidenceIn, sendOnce } from '@/shared/sendOnce';

import { outcomeOf, tellOutcome, type ActOutcome } from '../outcome';

import { bidFor, type BidDraft } from './checkout';
import { entriesOf, ipoBids, type Issue } from './issues';

const silent = { refused: '', lost: '' };

export const bidTitle = 'IPO Requested';

/** Places a bid, once: after a lost reply the list of bids shows whether the first try arrived. */
export function useBid(issue: Issue) {
  const { symbol, name } = issue;
  // What stands there before a bid is no evidence of it.
  useAnswer({ ...ipoBids(), words: silent });
  const [outcome, setOutcome] = useState<ActOutcome>();
  const [place, isPlacing] = useAction(['equity', 'bid', symbol], async (draft: BidDraft, isInFront) => {
    const sent = await sendOnce(bidFor(draft, issue), {
      subject: `bid ${symbol}`,
      what: 'Your bid',
      isWanted: isInFront,
      evidence: evidenceIn(ipoBids(), (bids) => entriesOf(bids, symbol)),
    });
    const result =
      sent.end === 'accepted'
        ? ({ end: 'done', lines: [symbol, name], ...sent.answer } satisfies ActOutcome)
        : outcomeOf(sent, symbol, 'Your last bid had arrived. No other one was placed.');
    if (!result) return;
    if (isInFront()) setOutcome(result);
    else tellOutcome(result, bidTitle);
  });
  return { place, isPlacing, outcome, close: () => setOutcome(undefined) };
}
