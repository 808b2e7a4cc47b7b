import { passes, type Fault } from '@/components/messages';
import { fabitOnboardStatus as statuses } from '@/config/tables/partners';
import { useAction } from '@/session/actions';
import { fetchAnswer } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { equityClient, equityOffer, isTrader, type EquityClient } from '@/shared/partners/equity';

type Place = 'card' | 'details';

/** Who may not bid yet, and who can help. */
export function biddingFault(distributor: string, client: EquityClient, place: Place): Fault {
  const isCard = place === 'card';
  if (distributor !== statuses.approved.status)
    return isCard ? `MFD Onboarding is ${distributor} Please contact MFD.` : 'Please contact MFD.';
  if (isTrader(client)) return undefined;
  return isCard && client.status
    ? `Your Onboarding is ${client.status} Please contact MFD.`
    : 'Please contact your MFD.';
}

/** Opens the form for a bid, for those who may place one. */
export const useBidding = (place: Place) =>
  useAction(['equity', 'open bid'], async (symbol: string, isInFront) => {
    const [offer, client] = await Promise.all([
      fetchAnswer({ ...equityOffer(), words: { refused: 'Please contact MFD.' } }, { kept: 'once' }),
      fetchAnswer({ ...equityClient(), words: {} }, { kept: 'once' }),
    ]);
    // Without an answer the investor has heard why.
    if (offer === undefined || client === undefined || !isInFront()) return;
    if (passes(biddingFault(offer, client, place))) await AppNavigator.navigate('IPOCheckout', { symbol });
  });
