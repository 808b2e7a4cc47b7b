import { amountField, type FieldCheck } from '@/components/faults';
import { countOf } from '@/utils/money';

import type { SIPLimits } from '../exchanges/sip';
import { amountFault, amountLimitFault, countLimitFault, missing } from '../parts/checks';

const countField = 'No. of Installments';

/** Whether the amount and the number of instalments are allowed. Nothing is, as long as the limits are not known. */
export const limitChecks = (amount: string, count: string, limits: SIPLimits | undefined): FieldCheck[] => [
  [amountField, amountFault(amount)],
  ['SIP Frequency', missing(limits, 'SIP Scheme data not available')],
  [amountField, amountLimitFault(amount, limits?.leastAmount ?? '', limits?.mostAmount)],
  [countField, missing(countOf(count), 'Please enter correct No. of Installments')],
  [countField, countLimitFault(count, limits?.leastCount ?? '', limits?.mostCount ?? '')],
];
