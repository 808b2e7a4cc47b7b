import { tell } from '@/api/questions';
import { showAlert, showFailure, showToast, submit } from '@/components/messages';
import { appTypes, kestraConstants } from '@/config/build';
import { bseConstants } from '@/config/tables/onboarding';
import { appState } from '@/session/appState';
import { getBSEStatus, getKYCStatus, getNSEStatus } from '@/session/statusFlags';
import { isKYCHandedIn } from '@/shared/onboarding/kyc';
import { offerToGoOn } from '@/shared/onboarding/offers';
import { isRegistered } from '@/shared/onboarding/registration';

import { remindOf } from '../newcomers/onboarding';

const isForNewcomers = kestraConstants.appType === appTypes.robo;

/** Whether the investor's identity papers are in. In apps for newcomers, who lacks them is led to the video KYC. */
export async function hasPapers(isInFront: () => boolean) {
  if (!isForNewcomers || getKYCStatus()) return true;
  const handedIn = await tell(isKYCHandedIn());
  if (handedIn.end === 'gone') return false;
  if (handedIn.end !== 'accepted') showFailure(handedIn);
  else if (handedIn.answer === 'N') {
    await offerToGoOn('Video KYC', 'home', isInFront);
    return false;
  }
  return true;
}

const unregistered = { BSE: 'You are not registered in BSE Star MF.', NSE: 'You are not registered in NSE.' };

/** Whether the exchange knows the investor. In apps for newcomers, whom it does not know is led to the registration. */
export async function isKnownAt(exchange: 'BSE' | 'NSE', isInFront: () => boolean) {
  if (!isForNewcomers || (exchange === 'BSE' ? getBSEStatus() : getNSEStatus())) return true;
  const isThere = await submit(isRegistered(exchange));
  if (isThere !== false) return isThere === true;
  showToast(unregistered[exchange]);
  if (exchange === 'BSE' && appState().bseRegCountDown && !bseConstants.optOut) {
    showAlert({
      title: 'Message',
      message: 'Kindly process UCC authentication by clicking on the mail received on your mail ID.',
    });
  } else await remindOf(exchange, isInFront);
  return false;
}
