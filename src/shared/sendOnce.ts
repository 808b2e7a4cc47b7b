import { hashKey } from '@tanstack/react-query';

import { queryClient } from '@/api/queries';
import { tell, type Question, type Told } from '@/api/questions';
import { currentSession } from '@/api/requestSession';
import { showAlertWithCustomActions } from '@/components/messages';
import { keyOf } from '@/session/answers';

/** What an act came to. `arrived` means that an earlier try, whose reply was lost, had gone through after all. */
export type Sent<Answer> = Told<Answer> | { end: 'arrived' } | { end: 'called off' };

/** An earlier try of the same thing. */
interface EarlierTry {
  known?: unknown;
  /** Its reply said that it went through. */
  isThrough?: boolean;
}

interface Options<Known> {
  /** What was there before the first try, for `look` to compare with. */
  known?: Known;
  /** Looks whether an earlier try arrived. Without an answer the investor decides. */
  look?: (known: Known | undefined) => Promise<boolean | undefined>;
  /** Looks right after the lost reply, without waiting for a second try. */
  looksAtOnce?: boolean;
  /** What may have happened already: "Your order". */
  what?: string;
  /** Names what must not happen twice, where its content may change between two tries. */
  act?: string;
  /** No list shows that it went through, so that the investor is asked before it goes out once more. */
  isUnlisted?: boolean;
}

/** The mark of an earlier try lies in the cache that a sign-out empties. */
const markOf = (question: Question<any>, act?: string) => ['sent before', act ?? hashKey(keyOf(question))];

const askToRepeat = (what: string, { isThrough }: EarlierTry) =>
  new Promise<boolean>((resolve) =>
    showAlertWithCustomActions({
      title: 'Send it again?',
      message: isThrough
        ? `${what} has gone through already. Sent again, it counts a second time.`
        : `The reply to your last try got lost. ${what} may have gone through already.`,
      actions: [
        { text: 'Cancel', onPress: () => resolve(false) },
        { text: 'Send again', style: 'destructive', onPress: () => resolve(true) },
      ],
    }),
  );

/**
 * Sends what moves money or files papers. After a lost reply the same thing does not go out a second time by itself: the
 * app looks whether it arrived, or asks.
 */
export async function sendOnce<Answer, Known = undefined>(
  question: Question<Answer>,
  { known, look, looksAtOnce = false, what = 'It', act, isUnlisted = false }: Options<Known> = {},
): Promise<Sent<Answer>> {
  const mark = markOf(question, act);
  const forget = () => queryClient.removeQueries({ queryKey: mark, exact: true });
  const remember = (attempt: EarlierTry) => {
    queryClient.setQueryDefaults(mark, { gcTime: Infinity });
    queryClient.setQueryData(mark, attempt);
  };
  const earlier = queryClient.getQueryData<EarlierTry>(mark);
  const session = currentSession();
  const hasSignedOut = () => session !== currentSession();
  const lookNow = async () => {
    const hasArrived = await look?.(earlier ? (earlier.known as Known | undefined) : known);
    if (hasArrived) forget();
    return hasArrived;
  };
  if (earlier) {
    const hasArrived = await lookNow();
    if (hasSignedOut()) return { end: 'gone' };
    if (hasArrived) return { end: 'arrived' };
    if (hasArrived === undefined && !(await askToRepeat(what, earlier))) return { end: 'called off' };
    if (hasSignedOut()) return { end: 'gone' };
  }
  const told = await tell(question);
  if (told.end === 'lost') {
    remember(earlier ?? { known });
    const hasArrived = looksAtOnce && (await lookNow());
    if (hasSignedOut()) return { end: 'gone' };
    if (hasArrived) return { end: 'arrived' };
  } else if (told.end === 'accepted' && isUnlisted) remember({ isThrough: true });
  else if (told.end !== 'gone') forget();
  return told;
}
