import { useAction } from '@/session/actions';
import { AppNavigator } from '@/session/navigator';
import { getExchangeFromLoginData } from '@/session/sessionStore';
import { getBSEStatus, getICEXStatus, getNSEStatus } from '@/session/statusFlags';
import { offer } from '@/shared/onboarding/offers';
import { isRegistered } from '@/shared/onboarding/registration';
import { submit } from '@/components/messages';

const flags = { BSE: getBSEStatus, NSE: getNSEStatus, ICEX: getICEXStatus };

const goHome = () => void AppNavigator.navigate('Dashboard');

/** After the KYC comes the registration at the investor's exchange, unless that is done. */
export const useNextStep = () =>
  useAction(['after the KYC'], async (_, isInFront) => {
    const exchange = getExchangeFromLoginData();
    if (!exchange || flags[exchange]()) return goHome();
    const isThere = await submit(isRegistered(exchange));
    if (!isInFront()) return undefined;
    // An investor of ICEX stays and may try again.
    const leave = exchange === 'ICEX' ? undefined : goHome;
    if (isThere) return goHome();
    if (isThere === undefined) return leave?.();
    return offer(exchange, { asker: 'road', isFromHome: true, onCancel: leave });
  });
