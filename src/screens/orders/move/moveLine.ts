import type { FormFields } from '@/api/form';
import type { transactionModes } from '@/config/tables/orders';
import { plainCount, plainDigits } from '@/utils/money';

import { ownerOf } from '../buy/draft';
import type { ExitLimits, Target } from '../exchanges/exits';
import type { Held } from '../exchanges/exchange';
import { quantityFields, type Quantity } from '../parts/quantity';
import { planDates, type ExitPlan } from '../parts/exitPlan';

/** What moves where, however often. */
export interface Move extends Held {
  target: Target;
  mode: (typeof transactionModes)[number];
  /** Under which code the exchange takes money out of the holding. */
  sourceCodes: string;
  /** What the exchange says of the target. */
  limits: ExitLimits;
}

const moveFields = (
  { holding, member, target, mode, sourceCodes, limits }: Move,
  section: string,
  folioNo: string,
) => ({
  ...ownerOf(member),
  section,
  folioNo,
  dpTxn: mode.value,
  fromSchemeName: holding.schemeName,
  fromSchemeCode: sourceCodes,
  schemeName: target.schemeName,
  schemeCodes: limits.schemeCodes,
  schemeType: target.schemeType,
});

export const switchLine = (move: Move, folioNo: string, quantity: Quantity) => ({
  ...moveFields(move, 'switch', folioNo),
  ...quantityFields(quantity, move.holding),
});

/** The folio stands there twice: that of the target and that of the holding, which are one for a plan. */
export const transferLine = (move: Move, section: string, amount: string, plan: ExitPlan): FormFields => [
  ...Object.entries({
    ...moveFields(move, section, move.holding.folioNo),
    amountUnitType: 'amount',
    amountUnit: plainDigits(amount),
    frequencyType: plan.frequency,
  }),
  ...Object.entries({
    folioNo: move.holding.folioNo,
    noOfWithdrawal: plainCount(plan.count),
    firstOrderToday: plan.firstOrderToday,
    ...planDates(plan),
  }),
];
