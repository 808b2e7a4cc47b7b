import type { transactionModes } from '@/config/tables/orders';
import { plainCount } from '@/utils/money';

import { ownerOf } from '../buy/draft';
import type { ExitLimits } from '../exchanges/exits';
import type { Held } from '../exchanges/exchange';
import { quantityFields, type Quantity } from '../parts/quantity';
import { planDates, type ExitPlan } from '../parts/exitPlan';

/** What the lines of a redemption and of an SWP have in common. */
export interface Sale extends Held {
  limits: ExitLimits;
  mode: (typeof transactionModes)[number];
  /** The bank account that is paid into, where the exchange asks for one. */
  account?: string;
  quantity: Quantity;
}

const saleFields = ({ holding, member, limits, mode, account, quantity }: Sale) => ({
  ...ownerOf(member),
  schemeType: holding.schemeType,
  schemeCodes: limits.schemeCodes,
  schemeName: holding.schemeName,
  dpTxn: mode.value,
  folioNo: holding.folioNo,
  ...(account !== undefined && { bankAc: account }),
  ...quantityFields(quantity, holding),
});

export const redemptionLine = (sale: Sale) => ({ ...saleFields(sale), section: 'redemption' });

export const swpLine = (sale: Sale, plan: ExitPlan) => ({
  ...saleFields(sale),
  section: 'swp',
  firstOrderToday: plan.firstOrderToday,
  ...planDates(plan),
  frequencyType: plan.frequency,
  noOfWithdrawal: plainCount(plan.count),
});
