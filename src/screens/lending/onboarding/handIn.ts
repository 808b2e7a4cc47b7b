import { ifOne, type Question } from '@/api/questions';
import { commonError, showAlert, toastForCommonError } from '@/components/messages';
import { refetchAnswer } from '@/session/answers';
import { lendingInvestor, type LendingInvestor } from '@/shared/partners/lending';
import { arrivedAsBefore, proofIn, sendOnce } from '@/shared/sendOnce';
import { messageOf } from '@/utils/fields';
import { handleValidation } from '@/utils/replies';

import { silent } from '../questions';

interface Papers {
  question: Pick<Question<string>, 'url' | 'json' | 'form'>;
  /** What the investor has filled in or chosen. */
  papers: object;
  /** "Your registration" */
  what: string;
  /** Said when they have arrived. */
  title: string;
  /** Whether the partner's record shows that they have arrived. */
  isIn: (investor: LendingInvestor | null) => boolean;
}

/** Hands papers to the partner, once, and says how it went; true when they are there. */
export async function handIn({ question, papers, what, title, isIn }: Papers) {
  const sent = await sendOnce(
    { ...question, read: ifOne(messageOf) },
    {
      subject: `lending, ${what}`,
      what,
      papers,
      evidence: proofIn(async () => {
        const investor = await refetchAnswer(lendingInvestor());
        return investor === undefined ? undefined : isIn(investor);
      }),
    },
  );
  if (sent.end === 'gone' || sent.end === 'called off') return false;
  if (sent.end === 'lost') toastForCommonError();
  else if (sent.end === 'refused') {
    showAlert({ title: 'Error', message: handleValidation(sent.reply) || sent.message || commonError });
    // Whoever is registered already goes on from where the partner's record says.
    void refetchAnswer({ ...lendingInvestor(), words: silent });
  } else if (sent.end === 'arrived' && sent.isOther) showAlert({ title: what, message: arrivedAsBefore });
  else showAlert({ title, message: (sent.end === 'accepted' && sent.answer) || `${what} arrived.` });
  return sent.end === 'accepted' || sent.end === 'arrived';
}
