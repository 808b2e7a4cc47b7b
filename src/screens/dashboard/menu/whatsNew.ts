import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { whatsNewDifference } from '@/config/tables/timing';
import { setAppState } from '@/session/appState';
import { asyncStorageKeys as keys, getStorageItems, save } from '@/session/storage';
import { listOf, textOf } from '@/utils/fields';
import { checkDateDifferences } from '@/utils/timing';

export const whatsNewList: Question<{ header: string; text: string }[]> = {
  url: API_URLS.whatsNew,
  method: 'GET',
  read: ifSet(({ data }) => listOf(data, ({ header, text }) => ({ header: textOf(header), text: textOf(text) }))),
  words: { refused: '', lost: '' },
};

export function showWhatsNew() {
  setAppState({ showUpdatePopUp: true });
  void save(keys.whatsNewLastCheck, Date.now());
}

/** Whether the news may come up by themselves again; takes the stored moment of their last showing. */
export const isWhatsNewDue = (lastCheck: string | null) =>
  checkDateDifferences({
    date1: Date.now(),
    date2: JSON.parse(lastCheck || 'null'),
    difference: whatsNewDifference,
  });

/** Lets a newer app announce itself where `isInFront` says so, unless it did within the last two days. */
export async function announceNews(isInFront: () => boolean) {
  try {
    const isDue = isWhatsNewDue(await getStorageItems(keys.whatsNewLastCheck));
    if (isDue && isInFront()) showWhatsNew();
  } catch (error) {
    console.log('whatsNewLastCheck:', error instanceof Error ? error.message : error);
  }
}
