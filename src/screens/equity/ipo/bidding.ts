import type { Fault } from '@/components/messages';
import { fabitOnboardStatus as statuses } from '@/config/tables/partners';
import { useAction } from '@/session/actions';
import { AppNavigator } from '@/session/navigator';
import { equityClient, equityOffer, isTrader, type EquityClient } from '@/shared/partners/equity';
import { passesByNow } from '@/shared/passesByNow';

type Place = 'card' | 'details';

/** A distributor who may not offer it yet, … */
export function distributorFault(status: string | undefined, place: Place): Fault {
  if (status === statuses.approved.status) return undefined;
  return place === 'card' ? `MFD Onboarding is ${status} Please contact MFD.` : 'Please contact MFD.';
}

/** … and an investor who may not bid yet. */
export function clientFault(client: EquityClient | undefined, place: Place): Fault {
  if (isTrader(client)) return undefined;
  return place === 'card' && client?.status
    ? `Your Onboarding is ${client.status} Please contact MFD.`
    : 'Please contact your MFD.';
}

/** Opens the form for a bid, for those who may place one. */
export const useBidding = (place: Place) =>
  useAction(['equity', 'open bid'], async (symbol: string, isInFront) => {
    const offer = { ...equityOffer(), words: { refused: 'Please contact MFD.' } };
    const client = { ...equityClient(), words: {} };
    const mayBid =
      (await passesByNow(offer, (status) => distributorFault(status, place), isInFront)) &&
      (await passesByNow(client, (known) => clientFault(known, place), isInFront));
    if (mayBid && isInFront()) await AppNavigator.navigate('IPOCheckout', { symbol });
  });
