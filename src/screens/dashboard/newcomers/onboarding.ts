import { sendQuestion } from '@/api/questions';
import { showToast } from '@/components/messages';
import { getExchangeFromLoginData, getLoginData } from '@/session/sessionStore';
import { getVideoKYCCredentials } from '@/session/configKeys';
import {
  getBSEStatus,
  getKYCStatus,
  getNSEStatus,
  setBSEStatus,
  setKYCStatus,
  setNSEStatus,
} from '@/session/statusFlags';
import { exchangeSettings } from '@/shared/invest/waysToInvest';
import { confirmRegistration, checkPapers } from '@/shared/onboarding/gate';
import { kycVerifiedCheck } from '@/shared/onboarding/kyc';
import { quietAnswer, checkInstructions } from '@/shared/onboarding/registration';

/** Whether the investor's identity papers are in. The register is asked first; where its answer is lost, nobody goes on. */
async function isIdentified(isInFront: () => boolean) {
  const verified = await sendQuestion(kycVerifiedCheck());
  if (verified.end === 'gone') return false;
  if (verified.end === 'accepted' && verified.answer) return true;
  if (verified.end !== 'refused') showToast('Error in getting status of KYC.\nPlease try again.');
  return verified.end !== 'lost' && checkPapers('home', isInFront);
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
  void getVideoKYCCredentials();
  const { videoKycStatus, BSE_reg_status, NSE_reg_status } = getLoginData();
  const exchange = getExchangeFromLoginData();
  if (!getKYCStatus() && videoKycStatus === 'N') {
    if (!(await isIdentified(isInFront))) return;
  } else {
    setKYCStatus(true);
    if (exchange === 'BSE' && (getBSEStatus() || BSE_reg_status !== 0)) return setBSEStatus(true);
    if (exchange === 'NSE' && (getNSEStatus() || NSE_reg_status !== 0)) return setNSEStatus(true);
  }
  if (exchange !== 'BSE' && exchange !== 'NSE') return;

  const settings = await quietAnswer({ ...exchangeSettings(), notice: undefined });
  const setting = settings?.[exchange];
  if (!setting?.mayOrder || !setting.isActive) return;

  if ((await confirmRegistration(exchange, 'home', isInFront)) && exchange === 'BSE') await checkInstructions();
}
