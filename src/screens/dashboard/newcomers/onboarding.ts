import { tell } from '@/api/questions';
import { showFailure, showToast, submit } from '@/components/messages';
import { bseConstants } from '@/config/tables/onboarding';
import { learn } from '@/session/answers';
import { getExchangeFromLoginData, getLoginData } from '@/session/sessionStore';
import { getVideoKYCCredentials } from '@/session/sharedCalls';
import {
  getBSEStatus,
  getKYCStatus,
  getNSEStatus,
  setBSEStatus,
  setKYCStatus,
  setNSEStatus,
} from '@/session/statusFlags';
import { asyncStorageKeys as keys, getStorageItems, save } from '@/session/storage';
import { exchangeSettings } from '@/shared/invest/waysToInvest';
import { isKYCHandedIn, isKYCVerified } from '@/shared/onboarding/kyc';
import { offerToGoOn } from '@/shared/onboarding/offers';
import { answerOf, checkInstructions, isRegistered, isWaiting, mailEnds } from '@/shared/onboarding/registration';
import { canShowRoboAlert } from '@/utils/timing';

type Process = 'Video KYC' | 'BSE' | 'NSE';

const lastOffers = {
  'Video KYC': keys.lastAlertOfKYCOn,
  BSE: keys.lastAlertOfBSEOn,
  NSE: keys.lastAlertOfNSEOn,
};

/** Offers what is still to do, once a day, to whoever is still at home. */
export async function remindOf(process: Process, isInFront: () => boolean) {
  const last = await getStorageItems(lastOffers[process]).catch(() => null);
  if (last && !canShowRoboAlert(Number.parseInt(last, 10) || 0)) return;
  if (await offerToGoOn(process, 'home', isInFront)) save(lastOffers[process], Date.now());
}

/** Whether the investor's identity papers are in; nothing when that cannot be found out now. */
async function hasKYC() {
  const verified = await tell(isKYCVerified());
  if (verified.end === 'gone') return undefined;
  if (verified.end === 'accepted' && verified.answer) return true;
  if (verified.end !== 'refused') showToast('Error in getting status of KYC.\nPlease try again.');
  if (verified.end === 'lost') return undefined;

  const handedIn = await tell(isKYCHandedIn());
  if (handedIn.end === 'gone') return undefined;
  if (handedIn.end === 'accepted') return { Y: true, N: false }[handedIn.answer];
  showFailure(handedIn);
  return true;
}

/** BSE's mail counts for some days. As long as it waits there is nothing to offer but patience. */
async function waitsForMail() {
  if (bseConstants.optOut) return false;
  const ends = await learn(mailEnds());
  return ends === undefined || isWaiting(ends);
}

let isRunning = false;

/** One run at a time, or two of them would offer the same thing. */
export async function checkOnboarding(isInFront: () => boolean) {
  if (isRunning) return;
  isRunning = true;
  await findNextStep(isInFront).finally(() => {
    isRunning = false;
  });
}

/** What stands between a newcomer and the first order, asked for step by step. */
async function findNextStep(isInFront: () => boolean) {
  getVideoKYCCredentials();
  const { videoKycStatus, BSE_reg_status, NSE_reg_status } = getLoginData();
  const exchange = getExchangeFromLoginData();
  if (!getKYCStatus() && videoKycStatus === 'N') {
    const isIn = await hasKYC();
    if (isIn === undefined) return;
    if (!isIn) return remindOf('Video KYC', isInFront);
  } else {
    setKYCStatus(true);
    if (exchange === 'BSE' && (getBSEStatus() || BSE_reg_status !== 0)) return setBSEStatus(true);
    if (exchange === 'NSE' && (getNSEStatus() || NSE_reg_status !== 0)) return setNSEStatus(true);
  }
  if (exchange !== 'BSE' && exchange !== 'NSE') return;

  const settings = await answerOf({ ...exchangeSettings(), notice: undefined });
  const setting = settings?.[exchange];
  if (!setting?.mayOrder || !setting.isActive) return;

  const isThere = await submit(isRegistered(exchange));
  if (isThere) {
    if (!getKYCStatus()) showToast('Your KYC request is pending.\nPlease try after sometimes');
    if (exchange === 'BSE') await checkInstructions();
  } else if (isThere === false && !(exchange === 'BSE' && (await waitsForMail()))) {
    await remindOf(exchange, isInFront);
  }
}
