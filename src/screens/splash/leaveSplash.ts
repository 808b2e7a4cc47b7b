import { sendQuestion } from '@/api/questions';
import { currentSession } from '@/api/requestSession';
import { API_URLS } from '@/api/urls';
import { showAlert } from '@/components/messages';
import { askForUpdate } from '@/components/updateAlert';
import { appTypes, kestraConstants } from '@/config/build';
import { keyValueStore } from '@/platform/keyValueStore';
import { fetchToken, giveUpToken } from '@/platform/push';
import { appState, setAppState } from '@/session/appState';
import { askAppVersion, askForceUpdate } from '@/session/appVersion';
import { enterApp, hasSession } from '@/session/enterApp';
import { fetchMobileFeatureSettings } from '@/session/featureSettings';
import { logoutActions } from '@/session/sessionActions';
import { checkLastLoggedInTime } from '@/session/loginTimeStamp';
import { AppNavigator } from '@/session/navigator';
import {
  getArnIDforAPI,
  getClientIDforAPI,
  getLoginData,
  setArnID,
  setClientID,
  setLoginData,
} from '@/session/sessionStore';
import { asyncStorageKeys as keys } from '@/session/storage';
import { tellOfMissingPin } from '@/shared/pin';
import { waitFor } from '@/utils/timing';

import { waitedAlready } from './FirstPicture';
import { signedOutAt, wayOn, type WayOn } from './splash';
import { restOfSplash, splashTime } from './splashTime';

const isCommonBuild = kestraConstants.appType === appTypes.common;

/** Resolves after the time, or never when the splash goes on no further. */
const pause = (milliseconds: number, { signal }: AbortController) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, milliseconds);
    signal.addEventListener('abort', () => clearTimeout(timer));
  });

async function expire(road: AbortController) {
  road.abort();
  logoutActions();
  // At once: without a session the home screen would ask for nobody's money.
  void AppNavigator.restart();
  const owner = currentSession();
  await waitFor(0.3);
  // Whoever signed in by a link in the meantime is not the one who was signed out.
  if (owner !== currentSession()) return;
  showAlert({ title: 'Session Expired!!', message: 'Your session has expired\nPlease login again.' });
}

/** The answer may come after the splash has gone on; then it brings the splash back from wherever it led. */
async function checkClientStatus(road: AbortController) {
  const told = await sendQuestion({
    url: API_URLS.checkClientStatus,
    form: { arnId: getArnIDforAPI(), clientId: getClientIDforAPI() },
    read: signedOutAt,
  });
  if (told.end !== 'accepted') return;
  const owner = currentSession();
  checkLastLoggedInTime(told.answer, (isSignedOut) => {
    if (isSignedOut && owner === currentSession()) void expire(road);
  });
}

/** A distributor may insist on the newer version; the common app only offers it. */
async function offerUpdate() {
  if (isCommonBuild) return askForUpdate();
  const { end, isForced } = await askForceUpdate({ arnId: kestraConstants.arnID });
  if (isForced) setAppState({ showForceUpdatePopUp: true });
  else if (isForced === false || end === 'lost') askForUpdate();
}

async function checkVersion({ signal }: AbortController) {
  const { end, hasUpdate } = await askAppVersion(signal);
  if (signal.aborted || end === 'lost' || end === 'gone') return;
  if (hasUpdate !== undefined) setAppState({ isUpdateAvailable: hasUpdate });
  if (hasUpdate) void offerUpdate();
  setAppState({ isAppUpdatesChecked: true });
}

/** Puts the stored session back; without one, nothing. */
async function restore(): Promise<WayOn | undefined> {
  const owner = currentSession();
  const { clientID, arnID, localPin, canUseBiometric, loginData } = await keyValueStore.getMany([
    keys.clientID,
    keys.arnID,
    keys.localPin,
    keys.canUseBiometric,
    keys.loginData,
  ]);
  // Whoever came or went during the reading has changed what is stored.
  if (owner !== currentSession()) return restore();
  if (!clientID || !arnID) return undefined;
  setLoginData(loginData);
  setClientID(clientID);
  setArnID(arnID);
  return wayOn({ record: getLoginData(), localPin, canUseBiometric, isByLink: appState().isByLink });
}

const openLogin = () => AppNavigator.replace('Login');

async function openSetPIN() {
  const isOpen = await AppNavigator.replace('SetPIN');
  if (isOpen) tellOfMissingPin();
  return isOpen;
}

function open(next: WayOn) {
  // A 401 may have ended the session since it was restored.
  if (!hasSession()) return openLogin();
  if (next.to === 'home') {
    setAppState({ isByLink: false });
    return enterApp();
  }
  if (next.to === 'SetPIN') return openSetPIN();
  return AppNavigator.replace(next.to, { showBiometricFirst: next.showBiometricFirst });
}

/** From the first picture to the login, the PIN or the home screen, until `road` is cut off. */
export async function leaveSplash(road: AbortController, showLoader: () => void) {
  const waited = waitedAlready();
  // The first picture shows it by then, and it stays.
  if (waited >= splashTime) showLoader();
  await pause(restOfSplash(waited), road);
  showLoader();
  await pause(100, road);
  await checkVersion(road);
  if (road.signal.aborted) return;
  // Whose PIN the phone has lost signs in again, like those of whom it knows nothing.
  const next = await restore().catch(() => undefined);
  if (next) {
    void fetchMobileFeatureSettings();
    void checkClientStatus(road);
    void fetchToken();
    await pause(300, road);
  } else {
    // A sign-out without a network could not do it.
    giveUpToken();
  }
  // There is nothing to go back to from here, so a screen whose file did not come is asked for again.
  while (!road.signal.aborted && !(await (next ? open(next) : openLogin()))) await pause(3000, road);
}
