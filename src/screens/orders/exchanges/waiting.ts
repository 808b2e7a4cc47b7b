import { TIMEOUT_SECONDS } from '@/api/api';
import type { Question } from '@/api/questions';
import { showAlertWithCustomActions } from '@/components/messages';
import { waitSignedIn } from '@/session/actions';
import { refetchAnswer } from '@/session/answers';
import { familyChanged } from '@/session/investorRecord';
import { marksOf, sendMarked, settleListed } from '@/shared/marks';
import { leftFrom, sendOnce } from '@/shared/sendOnce';

/** Orders that wait in a list of the platform, and leave it for the exchange. */
export interface Waiting<List> {
  /** Whose they are: "BSE", "ICEX future", "MFU sip". */
  name: string;
  idsIn: (list: List) => readonly string[];
  /** Opens the log of what has gone out. */
  openLog: () => unknown;
}

/** How long an exchange may need until a listing shows what it has done. */
export const settlingSeconds = 6;

/** The longest that a request takes, and the exchange after it. */
const shownAfter = 1000 * (TIMEOUT_SECONDS + settlingSeconds);

const tellLeft = (openLog: () => unknown) =>
  showAlertWithCustomActions({
    title: 'Message',
    message:
      'The reply to your last try got lost. Its orders are no longer in this list: most likely they have gone to the exchange. Please look into the transaction log before you order again.',
    actions: [{ text: 'Ok' }, { text: 'Transaction Log', onPress: () => void openLog() }],
  });

/** The question for such a list. Whenever it is answered, it tells what became of orders whose reply got lost. */
export const listing = <List>(question: Question<List>, { name, idsIn, openLog }: Waiting<List>): Question<List> => ({
  ...question,
  notice(reply, askedAt) {
    question.notice?.(reply, askedAt);
    const list = question.read(reply);
    if (list === undefined) return;
    void settleListed(name, idsIn(list), askedAt, shownAfter).then((haveLeft) => {
      if (!haveLeft) return;
      void familyChanged();
      tellLeft(openLog);
    });
  },
});

interface Listed<List> extends Pick<Waiting<List>, 'name' | 'idsIn'> {
  list: Question<List>;
}

/** Sends orders out of their list, each once. Those that have "arrived" without a reply their list has told of. */
export const sendOut = <Answer, List>(
  order: Question<Answer>,
  orders: readonly string[],
  { name, list, idsIn }: Listed<List>,
) =>
  sendOnce(order, { subject: name, orders, what: 'This order', evidence: leftFrom(list, idsIn, orders), shownAfter });

/** Changes an order that goes on waiting. Until it is known how it stands now, nobody sends it unasked. */
export const change = <Answer>(edit: Question<Answer>, order: string, { name, list }: Listed<any>) =>
  sendMarked(edit, marksOf(name, [order]), { at: Date.now(), list: list.url, known: [] });

/** Lists anew what was sent out. An exchange may still list for some seconds what it has just taken. */
export async function listAfter<List>(orders: readonly string[], { list, idsIn }: Listed<List>) {
  const listed = await refetchAnswer(list);
  const isThere = listed && idsIn(listed).some((id) => orders.includes(id));
  if (isThere && (await waitSignedIn(settlingSeconds))) await refetchAnswer(list);
}
