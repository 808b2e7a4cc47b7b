import { sendAct, type Question } from '@/api/questions';
import { tellFailedAct } from '@/components/messages';

/** Takes an order off its list, and lists anew. */
export async function takeOff(removal: Question<true>, list: () => Promise<unknown>) {
  const told = await sendAct(removal);
  if (told.end === 'refused' || told.end === 'lost') tellFailedAct(told);
  if (told.end === 'accepted' || told.end === 'lost') await list();
}
