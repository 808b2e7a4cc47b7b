import ChartCandlestick from 'lucide-react-native/icons/chart-candlestick';

import { useAnswer } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { equityClient, equityOffer } from '@/shared/partners/equity';

import { isLost, type PartnerRow } from './partnerRow';

export function useEquityRow(): PartnerRow {
  const offer = useAnswer(equityOffer(), { kept: 'session' });
  const client = useAnswer(equityClient(), { kept: 'session' });
  return {
    row: offer.answer
      ? { name: 'Equi Trade', picture: ChartCandlestick, open: () => void AppNavigator.navigate('NewFabitScreen') }
      : undefined,
    isLost: isLost(offer),
    isOpening: false,
    askAgain: () => Promise.all([offer.askAgain(), client.askAgain()]),
  };
}
