import type { FieldCheck } from '@/components/faults';
import { countOf } from '@/utils/money';

import type { SIPLimits } from '../exchanges/sip';
import { amountFault, amountLimitFault, countLimitFault, missing } from '../parts/checks';

/** Whether the amount and the number of instalments are allowed. Nothing is, as long as the limits are not known. */
export const limitChecks = (amount: string, count: string, limits: SIPLimits | undefined): FieldCheck[] => [
  ['amount', amountFault(amount)],
  ['frequency', missing(limits, 'SIP Scheme data not available')],
  ['amount', amountLimitFault(amount, limits?.leastAmount ?? '', limits?.mostAmount)],
  ['count', missing(countOf(count), 'Please enter correct No. of Installments')],
  ['count', countLimitFault(count, limits?.leastCount ?? '', limits?.mostCount ?? '')],
];
