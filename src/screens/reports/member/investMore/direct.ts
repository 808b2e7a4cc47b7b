import type { Question } from '@/api/questions';
import { showFailure, tellFailedAct } from '@/components/messages';
import { useAction } from '@/session/actions';
import { familyChanged } from '@/session/investorRecord';
import { sendOnce } from '@/shared/sendOnce';
import { amountOf } from '@/utils/money';

import type { FolioRecord } from '../folios';

/** What an exchange says of an order that it has taken, and where the investor pays for it. */
export interface Placed {
  message: string;
  page: string;
}

type Then<Answer> = (placed: Answer, isInFront: () => boolean) => unknown;

interface Order<Answer> {
  amount: string;
  /** Asks for what the order still lacks. */
  prepare: () => Promise<Question<Answer> | undefined>;
}

/**
 * Places an order that no cart holds. The same amount for the same folio once more, whichever way and however it is
 * paid, is the investor's own decision.
 */
export function useDirectOrder<Answer>({ pcode, folio }: FolioRecord, then: Then<Answer>) {
  return useAction(['order at once'], async ({ amount, prepare }: Order<Answer>, isInFront) => {
    const order = await prepare();
    if (!order) return;
    const act = ['money for', pcode, folio, amountOf(amount)?.toFixed()].join(' ');
    const told = await sendOnce(order, { what: 'This order', act, isUnlisted: true });
    if (told.end === 'accepted') {
      void familyChanged();
      await then(told.answer, isInFront);
    } else if (told.end === 'refused') tellFailedAct(told, order.words);
    else if (told.end === 'lost') showFailure(told, order.words);
  });
}
