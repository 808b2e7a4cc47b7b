import { showAlert } from '@/components/messages';
import { isForNewcomers } from '@/config/build';
import { getExchangeFromLoginData } from '@/session/sessionStore';
import { getKYCStatus } from '@/session/statusFlags';
import { confirmRegistration, checkPapers, checkRegistration } from '@/shared/onboarding/gate';

/**
 * Whether nothing stands any more between this investor and the way into the exchange. Who needs no exchange, since
 * there is MFU, has the choice first.
 */
export async function checkNewcomer(hasMFU: boolean, isInFront: () => boolean): Promise<boolean | 'choice'> {
  const exchange = getExchangeFromLoginData();
  if (!isForNewcomers) return true;
  if (!getKYCStatus()) {
    const isIn = await checkPapers('hub', isInFront);
    return isIn && exchange !== '' && confirmRegistration(exchange, 'hub', isInFront);
  }
  if (hasMFU) return 'choice';
  if (exchange === 'BSE' || exchange === 'NSE') return checkRegistration(exchange, 'hub', isInFront);
  showAlert({ title: 'Message', message: 'No Exchange assigned to you.' });
  return false;
}
