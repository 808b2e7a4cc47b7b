import { sendQuestion } from '@/api/questions';
import { showFailure, showToast, submit } from '@/components/messages';
import { isForNewcomers } from '@/config/build';
import type { ExchangeName } from '@/config/tables/exchanges';
import { bseConstants } from '@/config/tables/onboarding';
import { fetchAnswer } from '@/session/answers';
import { getKYCStatus, isRegisteredAt } from '@/session/statusFlags';

import { manners, type Asker } from './askers';
import { kycHandInCheck } from './kyc';
import { offerToGoOn } from './offers';
import { registrationCheck, isMailValid, mailDeadline } from './registration';

/**
 * Whether the identity papers are in, or else why not: the video KYC is offered. Where nobody can say, the exchange
 * decides.
 */
export async function checkPapers(asker: Asker, isInFront: () => boolean) {
  if (!isForNewcomers || getKYCStatus()) return true;
  const handedIn = await sendQuestion(kycHandInCheck());
  if (handedIn.end === 'gone') return false;
  if (handedIn.end !== 'accepted') showFailure(handedIn);
  else if (handedIn.answer === 'N') await offerToGoOn('Video KYC', asker, isInFront);
  return handedIn.end !== 'accepted' || handedIn.answer === 'Y';
}

/**
 * Whether the exchange confirms the registration now. If not, what is missing is offered. A lost answer is told as that
 * and nothing more: nobody is sent to register on it.
 */
export async function confirmRegistration(exchange: ExchangeName, asker: Asker, isInFront: () => boolean) {
  const { pending, unregistered, tellMail } = manners[asker];
  const isThere = await submit(registrationCheck(exchange));
  if (isThere && !getKYCStatus()) showToast(pending?.[exchange]);
  if (isThere !== false) return isThere === true;
  const ends = exchange === 'BSE' && !bseConstants.optOut ? await fetchAnswer(mailDeadline()) : 0;
  // The papers may be with BSE already, and its mail under way.
  if (ends === undefined || !isInFront()) return false;
  showToast(unregistered?.[exchange]);
  if (isMailValid(ends)) tellMail?.(ends);
  else await offerToGoOn(exchange, asker, isInFront);
  return false;
}

/** Whether nothing is missing before an order at this exchange. What the app remembers is not asked for again. */
export const checkRegistration = async (exchange: ExchangeName, asker: Asker, isInFront: () => boolean) =>
  !isForNewcomers || isRegisteredAt[exchange]() || confirmRegistration(exchange, asker, isInFront);
