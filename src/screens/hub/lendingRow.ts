import HandCoins from 'lucide-react-native/icons/hand-coins';

import { useAction } from '@/session/actions';
import { fetchAnswer, useAnswer } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { lendingInvestor, lendingStep, mayOfferLending } from '@/shared/partners/lending';

import { isLost, type PartnerRow } from './partnerRow';

/** Whom the platform knows nothing of is not registered yet. */
function investorOrNone() {
  const question = lendingInvestor();
  return { ...question, read: (reply: Parameters<typeof question.read>[0]) => question.read(reply) ?? null };
}

export function useLendingRow(): PartnerRow {
  const offer = useAnswer(mayOfferLending(), { kept: 'session' });
  const [open, isOpening] = useAction(['open lending'], async (_, isInFront) => {
    const investor = await fetchAnswer(investorOrNone());
    if (investor === undefined || !isInFront()) return;
    await AppNavigator.navigate(lendingStep(investor) === 'done' ? 'DuzOzeDashboard' : 'P2PDashboard');
  });
  return {
    row: offer.answer && { name: 'Peer to Peer', picture: HandCoins, open },
    isLost: isLost(offer),
    isOpening,
    askAgain: offer.askAgain,
  };
}
