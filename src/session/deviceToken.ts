import { appVersion } from '@/api/headers';
import { ifSet, sendQuestion } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { isIOS } from '@/config/build';

import { getArnIDforAPI, getClientIDforAPI, getClientIDString } from './sessionStore';
import { asyncStorageKeys as keys, getStorageItems, sessionSaver } from './storage';

/**
 * Tells the platform where this investor's notifications go. The phone may not have its token yet: then the upload
 * does not count as done, and the next visit of the home screen repeats it.
 */
export async function submitDeviceToken() {
  if (!getClientIDString()) return;
  const save = sessionSaver();
  const token = await getStorageItems(keys.deviceToken).catch(() => null);
  const told = await sendQuestion({
    url: API_URLS.sendDeviceToken,
    form: {
      agent_id: getArnIDforAPI(),
      user_id: getClientIDforAPI(),
      device_token: token ?? '',
      device: isIOS ? 'ios' : 'android',
      app_version: appVersion,
    },
    read: ifSet(() => true),
  });
  if (token && told.end === 'accepted') save(keys.isDeviceTokenSubmitted, true);
}
