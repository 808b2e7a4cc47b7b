import type { FormFields } from '@/api/form';
import { appVersion } from '@/api/headers';
import { ifSet, sendQuestion } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { isIOS, kestraConstants } from '@/config/build';
import { fieldsOf, numberOf, textOf } from '@/utils/fields';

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
  const told = await sendQuestion(
    {
      url: API_URLS.checkAppVersion,
      json: storeEntry(),
      read: ifSet(({ data }) => {
        const current = textOf(fieldsOf(data)[isIOS ? 'ios_version' : 'version']);
        return current ? current !== appVersion : undefined;
      }),
    },
    signal,
  );
  return { end: told.end, hasUpdate: told.end === 'accepted' ? told.answer : undefined };
}

/**
 * Asks whether the distributor insists on the newest version; `isForced` is missing when the platform did not say. It
 * locks the app, so nothing but a clear yes counts.
 */
export async function askForceUpdate(form: FormFields) {
  const told = await sendQuestion({
    url: API_URLS.forceUpdateCheck,
    form,
    read: ({ force_update_status: status }) =>
      status === undefined ? undefined : status === true || Boolean(numberOf(status)),
  });
  return { end: told.end, isForced: told.end === 'accepted' ? told.answer : undefined };
}
