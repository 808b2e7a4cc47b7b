import type { Fault } from '@/components/messages';
import { countOf } from '@/utils/money';

import type { SIPLimits } from '../exchanges/sip';
import { amountFault, missing, maximumFault, minimumFault } from '../parts/checks';

const instalments = { what: 'No. of Installments', unit: '' };

/** Whether the amount and the number of instalments are allowed. Nothing is, as long as the limits are not known. */
export const limitFaults = (amount: string, count: string, limits: SIPLimits | undefined): Fault[] => [
  amountFault(amount),
  limits ? undefined : 'SIP Scheme data not available',
  maximumFault(amount, limits?.mostAmount ?? ''),
  minimumFault(amount, limits?.leastAmount ?? ''),
  missing(countOf(count), 'Please enter correct No. of Installments'),
  minimumFault(count, limits?.leastCount ?? '', instalments),
  maximumFault(count, limits?.mostCount ?? '', instalments),
];
