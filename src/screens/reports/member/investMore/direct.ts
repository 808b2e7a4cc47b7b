import type { Question } from '@/api/questions';
import { showFailure, tellFailedAct } from '@/components/messages';
import { useAction } from '@/session/actions';
import { familyChanged } from '@/session/investorRecord';
import { sendOnce } from '@/shared/sendOnce';

import type { FolioRecord } from '../folios';

/** What an exchange says of an order that it has taken, and where the investor pays for it. */
export interface Placed {
  message: string;
  page: string;
}

type Then<Answer> = (placed: Answer, isInFront: () => boolean) => unknown;

/** Asks for what the order still lacks, and gives it whole. */
type Prepare<Answer> = () => Promise<Question<Answer> | undefined>;

/** Places an order that no cart holds. */
export function useDirectOrder<Answer>({ pcode, folio }: FolioRecord, then: Then<Answer>) {
  return useAction(['order at once'], async (prepare: Prepare<Answer>, isInFront) => {
    const order = await prepare();
    if (!order) return;
    const told = await sendOnce(order, { subject: `money for ${pcode} ${folio}`, what: 'This order' });
    if (told.end === 'accepted') {
      void familyChanged();
      await then(told.answer, isInFront);
    } else if (told.end === 'refused') tellFailedAct(told, order.words);
    else if (told.end === 'lost') showFailure(told, order.words);
  });
}
