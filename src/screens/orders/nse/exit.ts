import type { FieldCheck } from '@/components/faults';
import type { NseMember } from '@/shared/invest/members';
import type { NseHolding } from '@/shared/invest/nseSchemes';
import { getFormattedDate, type Day } from '@/utils/dates';
import { getfrequencyData } from '@/utils/schemeChoices';

import type { NseTarget, SaleTerms } from '../exchanges/nseExits';
import { noBank, ownerOf } from '../exchanges/nseOrder';
import { splitList } from '../exchanges/sip';
import { amountFault, missing } from '../parts/checks';
import { quantityFault, quantityFields, type Quantity } from '../parts/quantity';

import { chosenOf, reInvestCode, reInvestMode } from './choices';
import { runFault } from './runFault';

/** What the investor has chosen of a plan that takes something out of a holding. */
export interface PlanChoice {
  reInvest?: string;
  day?: string;
  /** As its label. */
  frequency?: string;
  start: Day;
  end?: Day;
}

/** What can be chosen. */
type Offered = Pick<SaleTerms, 'reinvestTag' | 'days' | 'frequency'>;

/** The plan as it would go out: what was not chosen is the first that the exchange offers. */
export const planOf = ({ reInvest, day, frequency, start, end }: PlanChoice, offered: Offered) => ({
  reInvest: reInvestMode(offered.reinvestTag, reInvest),
  day: chosenOf(splitList(offered.days), day),
  frequency: chosenOf(Object.keys(getfrequencyData(offered.frequency)), frequency),
  start,
  end,
});

export type ExitPlan = ReturnType<typeof planOf>;

/** NSE counts no least units for a sale. */
const leastOf = ({ leastAmount }: SaleTerms) => ({ leastAmount, leastUnits: '0' });

export const redemptionFault = (quantity: Quantity, holding: NseHolding, terms: SaleTerms) =>
  quantityFault(quantity, holding, leastOf(terms));

export const swpChecks = (quantity: Quantity, plan: ExitPlan, holding: NseHolding, terms: SaleTerms): FieldCheck[] => [
  ['day', missing(plan.day, 'Please select SWP date')],
  ['reInvest', missing(plan.reInvest, 'Please select SWP reInvest mode')],
  ['frequency', missing(plan.frequency, 'Please select SWP frequency Type')],
  ['amount', amountFault(quantity.text, `Please enter valid SWP ${quantity.kind.label}`)],
  ['amount', quantityFault(quantity, holding, leastOf(terms))],
  ['end', missing(plan.end, 'Please select SWP end Date')],
  ['end', runFault(plan)],
];

export const stpChecks = (quantity: Quantity, plan: ExitPlan, holding: NseHolding, target: NseTarget): FieldCheck[] => [
  ['reInvest', missing(plan.reInvest, 'Please select STP reInvest mode')],
  ['amount', quantityFault(quantity, holding, target)],
  ['day', missing(plan.day, 'Please select STP date')],
  ['frequency', missing(plan.frequency, 'Please select STP frequency Type')],
  ['end', missing(plan.end, 'Please select STP end Date')],
  ['end', runFault(plan)],
];

export interface Exit {
  holding: NseHolding;
  member: NseMember;
  quantity: Quantity;
}

const frequencyCode = (offered: Offered, { frequency = '' }: ExitPlan) =>
  getfrequencyData(offered.frequency)[frequency] ?? '';

const exitFields = ({ holding, member }: Exit, isin: string, productCode: string) => ({
  ...ownerOf(member),
  folioNo: holding.folioNo,
  schemeName: holding.schemeName,
  amcCode: holding.amcCode,
  isinNo: isin,
  productCode,
});

export const redemptionLine = (exit: Exit, terms: SaleTerms) => ({
  ...exitFields(exit, exit.holding.isin, terms.productCode),
  ...noBank,
  ...quantityFields(exit.quantity, exit.holding),
  section: 'redemption',
  reinvest: reInvestCode(terms.reinvestTag),
});

export function swpLine(exit: Exit, plan: ExitPlan, terms: SaleTerms) {
  const { amountUnitType, amountUnit } = quantityFields(exit.quantity, exit.holding);
  return {
    ...exitFields(exit, exit.holding.isin, terms.productCode),
    ...noBank,
    swpamountUnitType: amountUnitType,
    swpamountUnit: amountUnit,
    swpDate: plan.day ?? '',
    section: 'swp',
    swpStartDate: getFormattedDate(plan.start),
    swpEndDate: getFormattedDate(plan.end),
    swpFrequency: frequencyCode(terms, plan),
    reinvest: reInvestCode(terms.reinvestTag, plan.reInvest),
  };
}

/** A switch names its quantity as a transfer does. */
function moveFields(exit: Exit, target: NseTarget, reInvest: string | undefined, section: 'switch' | 'stp') {
  const { holding, quantity } = exit;
  const { amountUnitType, amountUnit } = quantityFields(quantity, holding);
  return {
    ...exitFields(exit, target.isin, target.schemeCodes),
    section,
    ...noBank,
    fromSchemeName: holding.schemeName,
    fromSchemeCode: holding.nseCode,
    switchToSchemeName: target.schemeName,
    switchToSchemeCode: target.schemeCodes,
    transferTargetReinvestTag: reInvestCode(target.reinvestTag, reInvest),
    stpAmountUnitType: amountUnitType,
    stpAmountUnit: amountUnit,
  };
}

export const switchLine = (exit: Exit, target: NseTarget, reInvest: string | undefined) =>
  moveFields(exit, target, reInvest, 'switch');

export const stpLine = (exit: Exit, target: NseTarget, plan: ExitPlan) => ({
  ...moveFields(exit, target, plan.reInvest, 'stp'),
  stpFrequency: frequencyCode(target, plan),
  stpDate: plan.day ?? '',
  StpStartDate: getFormattedDate(plan.start),
  StpEndDate: getFormattedDate(plan.end),
});
