import { sendAct, type Question } from '@/api/questions';
import { tellFailedAct } from '@/components/messages';
import { readOut } from '@/platform/readOut';

/** Who sees the list sees that the order is gone. */
export const tellDeleted = () => readOut('The order is deleted.');

/** Takes an order off its list, and lists anew. */
export async function takeOff(removal: Question<true>, list: () => Promise<unknown>) {
  const told = await sendAct(removal);
  if (told.end === 'refused' || told.end === 'lost') tellFailedAct(told);
  if (told.end === 'accepted' || told.end === 'lost') await list();
  if (told.end === 'accepted') tellDeleted();
}
