import { queryOptions } from '@tanstack/react-query';

import { getHeaders } from '@/api/headers';
import { Refusal, ask } from '@/api/queries';
import { API_URLS } from '@/api/urls';
import { whatsNewDifference } from '@/config/tables/timing';
import type { AppStore } from '@/context/appContext';
import { asyncStorageKeys as keys, getStorageItems, save } from '@/session/storage';
import { listOf } from '@/utils/lists';
import { checkDateDifferences } from '@/utils/timing';

interface WhatsNewItem {
  header: string;
  text: string;
}

export const whatsNewList = queryOptions({
  queryKey: ['whatsNew'],
  async queryFn(): Promise<WhatsNewItem[]> {
    const { data: reply } = await ask({ url: API_URLS.whatsNew, method: 'GET', headers: getHeaders() });
    if (!reply.status) throw new Refusal(reply.msg);
    return listOf(reply.data);
  },
});

export function showWhatsNew(store: AppStore) {
  store.toggleShowUpdatePopUp(true);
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
export function planWhatsNew(store: AppStore) {
  let isPlanned = true;
  const timer = setTimeout(async () => {
    if (!store.read().isUpdateAvailable) return;
    try {
      const isDue = isWhatsNewDue(await getStorageItems(keys.whatsNewLastCheck));
      if (isDue && isPlanned) showWhatsNew(store);
    } catch (error) {
      console.log('whatsNewLastCheck:', error instanceof Error ? error.message : error);
    }
  }, 10_000);
  return () => {
    isPlanned = false;
    clearTimeout(timer);
  };
}
