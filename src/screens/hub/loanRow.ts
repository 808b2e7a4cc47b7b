import Coins from 'lucide-react-native/icons/coins';

import { submit } from '@/components/messages';
import { useAction } from '@/session/actions';
import { useAnswer } from '@/session/answers';
import { useAppState } from '@/session/appState';
import { features, getFeatureSetting } from '@/session/featureSettings';
import { AppNavigator } from '@/session/navigator';
import { isLoanClient, mayOfferLoans } from '@/shared/partners/loan';

import { isLost, type PartnerRow } from './partnerRow';

export function useLoanRow(): PartnerRow {
  const offer = useAnswer(mayOfferLoans(), { kept: 'session' });
  const isOn = useAppState(() => getFeatureSetting(features.loanAgainstMF)?.mobile_status === 1);
  const [open, isOpening] = useAction(['open loans'], async (_, isInFront) => {
    const isClient = await submit(isLoanClient());
    if (isClient === undefined || !isInFront()) return;
    await AppNavigator.navigate(isClient ? 'VoltDashboard' : 'VoltOnboarding');
  });
  const row = offer.answer && isOn ? { name: 'Loan Against Mutual Fund', picture: Coins, open } : undefined;
  return { row, isLost: isOn && isLost(offer), isOpening, askAgain: offer.askAgain };
}
