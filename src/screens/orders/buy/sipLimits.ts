import type { Fault } from '@/components/messages';

import type { SIPLimits } from '../exchanges/sip';
import { amountFault, maximumFault, minimumFault } from '../parts/checks';

const instalments = { what: 'No. of Installments', unit: '' };

/** Whether the amount and the number of instalments are allowed. Nothing is, as long as the limits are not known. */
export const limitFaults = (amount: string, count: string, limits: SIPLimits | undefined): Fault[] => [
  amountFault(amount),
  limits ? undefined : 'SIP Scheme data not available',
  maximumFault(amount, limits?.mostAmount ?? ''),
  minimumFault(amount, limits?.leastAmount ?? ''),
  minimumFault(count, limits?.leastCount ?? '', instalments),
  maximumFault(count, limits?.mostCount ?? '', instalments),
];
