import { tell } from '@/api/questions';
import { showAlert, showFailure, showToast, submit } from '@/components/messages';
import { appTypes, kestraConstants } from '@/config/build';
import { bseConstants } from '@/config/tables/onboarding';
import { learn } from '@/session/answers';
import { getExchangeFromLoginData } from '@/session/sessionStore';
import { getKYCStatus, isRegisteredAt } from '@/session/statusFlags';
import { isKYCHandedIn } from '@/shared/onboarding/kyc';
import { offerToGoOn } from '@/shared/onboarding/offers';
import { isRegistered, isWaiting, mailEnds, type Exchange } from '@/shared/onboarding/registration';
import { getCountDownTime } from '@/utils/timing';

const pending = {
  BSE: 'Your KYC request is pending.\nPlease try after sometime.',
  NSE: 'Your KYC request is pending.\nPlease try after sometimes',
  ICEX: '',
};

/** Whether BSE's mail still waits for the investor, who is told so; nothing when nobody knows. */
async function waitsForMail() {
  if (bseConstants.optOut) return false;
  const ends = await learn(mailEnds());
  if (ends === undefined) return undefined;
  if (!isWaiting(ends)) return false;
  const { days, hours, minutes } = getCountDownTime(ends);
  showAlert({
    title: 'Message',
    message:
      'Kindly process UCC authentication by clicking on the mail received on your mail ID. ' +
      `The link will be expired after ${days} days, ${hours} hours, ${minutes} minutes.`,
  });
  return true;
}

/** Whether the exchange confirms the registration. What is missing of it is offered. */
async function confirmRegistration(exchange: Exchange, isInFront: () => boolean) {
  const isThere = await submit(isRegistered(exchange));
  if (isThere && !getKYCStatus()) showToast(pending[exchange]);
  if (isThere === false && (exchange !== 'BSE' || (await waitsForMail()) === false)) {
    await offerToGoOn(exchange, 'hub', isInFront);
  }
  return isThere === true;
}

const isForNewcomers = kestraConstants.appType === appTypes.robo;

/** Whether the investor may go into an exchange that was chosen beside MFU. */
export const mayEnter = async (exchange: Exchange, isInFront: () => boolean) =>
  !isForNewcomers || isRegisteredAt[exchange]() || confirmRegistration(exchange, isInFront);

/**
 * Whether nothing stands any more between this investor and the way into the exchange. In apps for newcomers what is
 * missing is offered; everybody else is ready. Who needs no exchange, since there is MFU, has the choice first.
 */
export async function isReady(hasMFU: boolean, isInFront: () => boolean): Promise<boolean | 'choice'> {
  if (!isForNewcomers) return true;
  const exchange = getExchangeFromLoginData();
  if (getKYCStatus()) {
    if (hasMFU) return 'choice';
    if (exchange === 'BSE' || exchange === 'NSE') return mayEnter(exchange, isInFront);
    showAlert({ title: 'Message', message: 'No Exchange assigned to you.' });
    return false;
  }
  const handedIn = await tell(isKYCHandedIn());
  if (handedIn.end === 'gone') return false;
  if (handedIn.end !== 'accepted') showFailure(handedIn);
  else if (handedIn.answer === 'N') await offerToGoOn('Video KYC', 'hub', isInFront);
  if (handedIn.end === 'accepted' && handedIn.answer !== 'Y') return false;
  return exchange !== '' && confirmRegistration(exchange, isInFront);
}
