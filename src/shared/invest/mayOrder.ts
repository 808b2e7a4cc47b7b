/*
 * Asks for the exchange settings, notes whether the login's exchange takes orders, and resolves to
 * whether the caller may go on.
 */
import { sendQuestion } from '@/api/questions';
import { passes, showFailure, type Fault } from '@/components/messages';
import type { LoginExchange } from '@/session/sessionStore';
import { setBSEAllowedStatus, setICEXAllowedStatus, setNSEAllowedStatus } from '@/session/statusFlags';

import { exchangeSettings, type ExchangeSetting } from './waysToInvest';

const setAllowed = { BSE: setBSEAllowedStatus, ICEX: setICEXAllowedStatus, NSE: setNSEAllowedStatus };

export function rememberAllowed(exchange: LoginExchange, isAllowed: boolean) {
  // Not awaited, so callers go on before the flag is stored; without an exchange nothing is
  // written.
  if (exchange) void setAllowed[exchange](isAllowed);
}

/** Asks the platform whether this investor may order through the login's exchange, and says why not. */
export async function checkPermission(
  exchange: LoginExchange,
  faultOf: (setting: ExchangeSetting | undefined) => Fault,
  refusal: string,
) {
  const told = await sendQuestion({ ...exchangeSettings(), notice: undefined });
  if (told.end === 'accepted') {
    const setting = exchange ? told.answer[exchange] : undefined;
    // Noted before faultOf judges, so the flag follows mayOrder alone. A refused or lost question
    // leaves it as it was.
    rememberAllowed(exchange, Boolean(setting?.mayOrder));
    return passes(faultOf(setting));
  }
  if (told.end === 'refused') return passes({ title: 'Message', alert: told.message || refusal });
  if (told.end === 'lost') showFailure(told);
  return false;
}
