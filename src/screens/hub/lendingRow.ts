import HandCoins from 'lucide-react-native/icons/hand-coins';

import { orNone, type Question } from '@/api/questions';
import { commonError } from '@/components/messages';
import { useAction } from '@/session/actions';
import { fetchAnswer, useAnswer } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { lendingInvestor, lendingStep, mayOfferLending, type LendingInvestor } from '@/shared/partners/lending';

import { isLost, type PartnerRow } from './partnerRow';

/** A refusal says that the investor is not registered yet; a reply without a word says nothing. */
function investorOrNone(): Question<LendingInvestor | null> {
  const { read, ...question } = lendingInvestor();
  return { ...question, read: orNone<LendingInvestor | null>(null, read), words: { refused: commonError } };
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
