import type { Question } from '@/api/questions';
import { showAlert, showFailure, tellFailedAct } from '@/components/messages';
import { useAction, useIsOpen } from '@/session/actions';
import { familyChanged } from '@/session/investorRecord';
import { sendOnce, type Evidence } from '@/shared/sendOnce';

import type { FolioRecord } from '../folios';

/** What an exchange says of an order that it has taken, and where the investor pays for it. */
export interface Placed {
  message: string;
  page: string;
}

interface Sheet {
  isInFront: () => boolean;
  /** Closes the sheet that has sent the order, and none that was opened for another fund since. */
  close: () => void;
}

type Then<Answer> = (placed: Answer, sheet: Sheet) => unknown;

/** Asks for what the order still lacks, and gives it whole. */
type Prepare<Answer> = () => Promise<Question<Answer> | undefined>;

interface Asked {
  folio: FolioRecord;
  evidence: Evidence;
  onClose: () => void;
}

/** Places an order that no cart holds. */
export function useDirectOrder<Answer extends { message: string }>(
  { folio, evidence, onClose }: Asked,
  then: Then<Answer>,
) {
  const isOpen = useIsOpen();
  const close = () => {
    if (isOpen()) onClose();
  };
  return useAction(['order at once'], async (prepare: Prepare<Answer>, isInFront) => {
    const order = await prepare();
    if (!order) return;
    const subject = `money for ${folio.pcode} ${folio.folio}`;
    const told = await sendOnce(order, { subject, what: 'This order', evidence, isWanted: isOpen });
    if (told.end === 'accepted') {
      void familyChanged();
      // Without a word it would look as if nothing had been sent.
      await then(
        { ...told.answer, message: told.answer.message || 'Your order has been placed.' },
        { isInFront, close },
      );
    } else if (told.end === 'arrived') {
      void familyChanged();
      close();
      showAlert({
        title: 'Message',
        message: 'Nothing was sent again. The transaction log tells whether your order still has to be paid.',
      });
    } else if (told.end === 'refused') tellFailedAct(told, order.words);
    else if (told.end === 'lost') showFailure(told, order.words);
  });
}
