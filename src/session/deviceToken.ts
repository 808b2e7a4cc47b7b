import { appVersion } from '@/api/headers';
import { ifSet, sendQuestion } from '@/api/questions';
import { currentSession } from '@/api/requestSession';
import { API_URLS } from '@/api/urls';
import { isIOS } from '@/config/build';
import { keyValueStore } from '@/platform/keyValueStore';
import { fetchToken } from '@/platform/push';

import { getArnIDforAPI, getClientIDforAPI, getClientIDString } from './sessionStore';
import { asyncStorageKeys as keys, getStorageItems, save, sessionSaver } from './storage';

/** On their way to the platform. */
const leaving = new Set<string>();

/** A phone that has no token does not count as told, and the next visit of the home screen repeats it. */
async function tell(token: string) {
  if (leaving.has(token)) return;
  leaving.add(token);
  const save = sessionSaver();
  const told = await sendQuestion({
    url: API_URLS.sendDeviceToken,
    form: {
      agent_id: getArnIDforAPI(),
      user_id: getClientIDforAPI(),
      device_token: token,
      device: isIOS ? 'ios' : 'android',
      app_version: appVersion,
    },
    read: ifSet(() => true),
  });
  leaving.delete(token);
  if (token && told.end === 'accepted') save(keys.isDeviceTokenSubmitted, true);
}

/** Tells the platform where this investor's notifications go. */
export async function submitDeviceToken() {
  if (!getClientIDString()) return;
  const owner = currentSession();
  const token = await fetchToken();
  if (owner === currentSession()) await tell(token);
}

/** The phone reports its token at each start, and whenever it is asked for: only another one is news. */
export async function keepDeviceToken(token: string) {
  const owner = currentSession();
  const known = await getStorageItems(keys.deviceToken).catch(() => null);
  if (token === known || owner !== currentSession()) return;
  void save(keys.deviceToken, token);
  // Also where nobody can be told yet, because the session is still being put back.
  keyValueStore.removeMany([keys.isDeviceTokenSubmitted]).catch(() => {});
  if (getClientIDString()) await tell(token);
}
