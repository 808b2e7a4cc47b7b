import { api } from '@/api/api';
import { formOf } from '@/api/form';
import { appVersion, getHeaders } from '@/api/headers';
import { API_URLS } from '@/api/urls';
import { isIOS, kestraConstants } from '@/config/build';

/** How the store knows this app. */
const storeEntry = () =>
  isIOS
    ? { platform: 'iOS', appId: kestraConstants.appStoreURL.split('/id')[1] }
    : { platform: 'android', androidPackageName: kestraConstants.playStoreURL.split('id=')[1] };

/**
 * Asks which version of the app is current. `hasUpdate` is missing when the platform did not say; any difference
 * counts as an update.
 */
export async function askAppVersion(signal?: AbortSignal) {
  const outcome = await api({ url: API_URLS.checkAppVersion, headers: getHeaders(), data: storeEntry(), signal });
  if (outcome.end === 'failed') console.log('app version:', outcome.message);
  if (outcome.end !== 'reply' || !outcome.data?.status) return { end: outcome.end };
  const { data } = outcome.data;
  return { end: outcome.end, hasUpdate: appVersion !== (isIOS ? data?.ios_version : data?.version) };
}

/** Asks whether the distributor insists on the newest version; `isForced` is missing when the platform did not say. */
export async function askForceUpdate(who: Parameters<typeof formOf>[0]) {
  const outcome = await api<{ force_update_status?: unknown }>({ url: API_URLS.forceUpdateCheck, data: formOf(who) });
  const status = outcome.end === 'reply' ? outcome.data?.force_update_status : undefined;
  return { end: outcome.end, ...(status !== undefined && { isForced: Boolean(status) }) };
}
