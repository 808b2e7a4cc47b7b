import type { Question } from '@/api/questions';
import { showFailure, tellFailedAct } from '@/components/messages';
import { useAction } from '@/session/actions';
import { familyChanged } from '@/session/investorRecord';
import { sendOnce } from '@/shared/sendOnce';

/** What an exchange says of an order that it has taken, and where the investor pays for it. */
export interface Placed {
  message: string;
  page: string;
}

type Then<Answer> = (placed: Answer, isInFront: () => boolean) => unknown;

/** Places an order that no cart holds: a second one of the same kind and amount is the investor's own decision. */
export function useDirectOrder<Answer>(then: Then<Answer>) {
  return useAction(['order at once'], async (prepare: () => Promise<Question<Answer> | undefined>, isInFront) => {
    const order = await prepare();
    if (!order) return;
    const told = await sendOnce(order, { what: 'This order', isUnlisted: true });
    if (told.end === 'accepted') {
      void familyChanged();
      await then(told.answer, isInFront);
    } else if (told.end === 'refused') tellFailedAct(told, order.words);
    else if (told.end === 'lost') showFailure(told, order.words);
  });
}
