import { api } from '@/api/api';
import { formOf } from '@/api/form';
import { appVersion } from '@/api/headers';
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
  const outcome = await api({
    url: API_URLS.sendDeviceToken,
    data: formOf({
      agent_id: getArnIDforAPI(),
      user_id: getClientIDforAPI(),
      device_token: token ?? '',
      device: isIOS ? 'ios' : 'android',
      app_version: appVersion,
    }),
  });
  if (token && outcome.end === 'reply' && outcome.data?.status) save(keys.isDeviceTokenSubmitted, true);
}
