import type { Question } from '@/api/questions';
import { tellFailedAct } from '@/components/messages';

import { changeOrders } from '../exchanges/heldOrders';

/** Takes an order off the list that is held back under this name, and lists anew. */
export async function takeOff(removal: Question<true>, held: string, list: () => Promise<unknown>) {
  // It has gone nowhere, so nothing but the list itself is held back.
  const told = await changeOrders(removal, held, [], list);
  if (told.end === 'accepted') await list();
  else if (told.end !== 'gone') tellFailedAct(told);
}
