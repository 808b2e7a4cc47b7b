import { appVersion } from '@/api/headers';
import { ifSet, sendQuestion } from '@/api/questions';
import { currentSession } from '@/api/requestSession';
import { API_URLS } from '@/api/urls';
import { isIOS } from '@/config/build';
import { fetchToken } from '@/platform/push';

import { getArnIDforAPI, getClientIDforAPI, getClientIDString } from './sessionStore';
import { asyncStorageKeys as keys, sessionSaver } from './storage';

/**
 * Tells the platform where this investor's notifications go. A phone that has no token does not count as told, and the
 * next visit of the home screen repeats it.
 */
export async function submitDeviceToken() {
  if (!getClientIDString()) return;
  const owner = currentSession();
  const token = await fetchToken();
  if (owner !== currentSession()) return;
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
  if (token && told.end === 'accepted') save(keys.isDeviceTokenSubmitted, true);
}
