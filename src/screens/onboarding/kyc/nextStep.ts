import { useState } from 'react';

import { submit } from '@/components/messages';
import { useAction } from '@/session/actions';
import { AppNavigator } from '@/session/navigator';
import { getExchangeFromLoginData } from '@/session/sessionStore';
import { isRegisteredAt } from '@/session/statusFlags';
import { offer } from '@/shared/onboarding/offers';
import { registrationCheck } from '@/shared/onboarding/registration';

const goHome = () => void AppNavigator.navigate('Dashboard');

/** After the KYC comes the registration at the investor's exchange, unless that is done. */
export function useNextStep() {
  const [hasStayed, setHasStayed] = useState(false);
  const [goOn, isGoingOn] = useAction(['after the KYC'], async (_, isInFront) => {
    const exchange = getExchangeFromLoginData();
    if (!exchange || isRegisteredAt[exchange]()) return goHome();
    const isThere = await submit(registrationCheck(exchange));
    if (!isInFront()) return undefined;
    if (isThere) return goHome();
    // An investor of ICEX stays and may try again.
    const leave = exchange === 'ICEX' ? () => setHasStayed(true) : goHome;
    if (isThere === undefined) return leave();
    return offer(exchange, { asker: 'kyc', isFromHome: true, onCancel: leave });
  });
  return { goOn, isGoingOn, goHome: hasStayed ? goHome : undefined };
}
