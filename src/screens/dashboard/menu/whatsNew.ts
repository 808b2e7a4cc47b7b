import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { whatsNewDifference } from '@/config/tables/timing';
import { appState, setAppState } from '@/session/appState';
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
  save(keys.whatsNewLastCheck, Date.now());
}

/** Whether the news may come up by themselves again; takes the stored moment of their last showing. */
export const isWhatsNewDue = (lastCheck: string | null) =>
  checkDateDifferences({
    date1: Date.now(),
    date2: JSON.parse(lastCheck || 'null'),
    difference: whatsNewDifference,
  });

/** Ten seconds after the home screen opened, a newer app may announce itself. Gives back what calls it off. */
export function planWhatsNew() {
  let isPlanned = true;
  const timer = setTimeout(async () => {
    if (!appState().isUpdateAvailable) return;
    try {
      const isDue = isWhatsNewDue(await getStorageItems(keys.whatsNewLastCheck));
      if (isDue && isPlanned) showWhatsNew();
    } catch (error) {
      console.log('whatsNewLastCheck:', error instanceof Error ? error.message : error);
    }
  }, 10_000);
  return () => {
    isPlanned = false;
    clearTimeout(timer);
  };
}
