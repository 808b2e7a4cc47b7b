import type { Question } from '@/api/questions';
import { tellFailedAct } from '@/components/messages';
import { readOut } from '@/platform/readOut';
import { refetchAnswer } from '@/session/answers';

import { takeOut, type Listing } from '../exchanges/waiting';

/** Who sees the list sees that the order is gone. */
export const tellDeleted = () => readOut('The order is deleted.');

/** Takes an order off its list, and lists anew. */
export async function takeOff(removal: Question<true>, id: string, list: Listing<unknown>) {
  const told = await takeOut(removal, id, list);
  if (told.end === 'gone') return;
  if (told.end !== 'accepted') tellFailedAct(told);
  await refetchAnswer(list);
  if (told.end === 'accepted') tellDeleted();
}
