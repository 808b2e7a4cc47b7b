import { appVersion } from '@/api/headers';
import { toastForCommonError } from '@/components/messages';
import { appState, setAppState } from '@/session/appState';
import { askAppVersion, askForceUpdate } from '@/session/appVersion';
import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';
import { asyncStorageKeys as keys, getStorageItems } from '@/session/storage';

/** Looks for a newer app, unless the splash already has, until the home screen closes. */
export function createUpdateCheck() {
  const screen = new AbortController();

  // Up from the start: refreshes begin no check of their own before the first one has ended. When the splash has
  // made it, that is for this whole run.
  let isCheckingAppStoreVersion = true;

  async function isForceUpdateAvailable() {
    const token = await getStorageItems(keys.deviceToken).catch(() => null);
    const { isForced } = await askForceUpdate({
      arnId: getArnIDforAPI(),
      ...(token && { clientId: getClientIDforAPI(), device_token: token, appVersion }),
    });
    if (isForced) setAppState({ showForceUpdatePopUp: true });
  }

  async function checkAppVersion() {
    isCheckingAppStoreVersion = true;
    const { end, hasUpdate } = await askAppVersion(screen.signal);
    isCheckingAppStoreVersion = false;
    if (end === 'lost') toastForCommonError();
    if (!hasUpdate) return;
    setAppState({ isUpdateAvailable: true });
    void isForceUpdateAvailable();
  }

  function checkAppUpdates() {
    const { isAppUpdatesChecked, isUpdateAvailable } = appState();
    if (!isAppUpdatesChecked) {
      const timer = setTimeout(checkAppVersion, 1000);
      screen.signal.addEventListener('abort', () => clearTimeout(timer));
    } else if (isUpdateAvailable) void isForceUpdateAvailable();
  }

  return {
    checkAppUpdates,
    checkAgain() {
      if (!isCheckingAppStoreVersion) checkAppUpdates();
    },
    end: () => screen.abort(),
  };
}
