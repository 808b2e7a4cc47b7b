import { tell, type Question } from '@/api/questions';
import { tellFailedAct } from '@/components/messages';

/** Takes an order off a list, and lists anew. After a lost reply only that can tell what became of the order. */
export async function takeOff(removal: Question<true>, list: () => Promise<unknown>) {
  const told = await tell(removal);
  if (told.end === 'refused' || told.end === 'lost') tellFailedAct(told);
  if (told.end === 'accepted' || told.end === 'lost') await list();
}
