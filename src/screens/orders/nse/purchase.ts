import type { FieldCheck } from '@/components/faults';
import { type Fault } from '@/components/messages';
import type { ParamsOf } from '@/session/routes';
import type { NseMandate } from '@/shared/invest/payment';
import { dayOf, getFormattedDate, type Day } from '@/utils/dates';
import { plainDigits } from '@/utils/money';
import { getfrequencyData } from '@/utils/schemeChoices';

import { isNewFolio, type PurchaseDraft } from '../buy/draft';
import { noBank, ownerOf } from '../exchanges/nseOrder';
import { amountFault, missing, amountLimitFault } from '../parts/checks';

import { reInvestCode } from './choices';
import { runFault } from './runFault';

type Purchase = ParamsOf<'BuyAddToCartNSE'>;

const purchaseFields = ({ scheme, member }: Purchase, draft: PurchaseDraft) => ({
  ...ownerOf(member),
  folioNo: isNewFolio(draft) ? '' : draft.folioNo,
  schemeName: scheme.schemeName,
  amcCode: scheme.amcCode,
  isinNo: scheme.isin,
  productCode: scheme.schemeCodes,
  reinvest: reInvestCode(scheme.reinvestTag, draft.reInvest),
  ...noBank,
});

export const nseLumpsumLine = (purchase: Purchase, draft: PurchaseDraft) => ({
  ...purchaseFields(purchase, draft),
  section: 'purchase',
  lumpsumAmount: plainDigits(draft.amount),
});

export interface NseSIPPlan {
  minimum: string;
  /** As its label. */
  frequency: string;
  day: string;
  mandate: NseMandate | undefined;
  start: Day | undefined;
  end: Day | undefined;
}

/** The last day on which a mandate pays; without one it pays for no plan. */
export const expiryOf = (mandate: NseMandate | undefined) => dayOf(mandate?.endDate);

/** A plan runs as long as its mandate, or until an earlier day of the investor's own choice. */
export const endOfPlan = (picked: Day | undefined, expiry: Day | undefined) =>
  picked && expiry && picked < expiry ? picked : expiry;

function orderFault({ start, end, mandate }: NseSIPPlan): Fault {
  if (!start || !end || start <= end) return undefined;
  return end === expiryOf(mandate)
    ? 'The mandate expires before the first installment'
    : 'The plan ends before its first installment';
}

export const nseSIPChecks = (amount: string, plan: NseSIPPlan): FieldCheck[] => [
  ['frequency', missing(plan.frequency, 'Please select SIP Frequency')],
  ['day', missing(plan.day, 'Please select SIP Installment Date')],
  ['amount', amountFault(amount)],
  ['amount', amountLimitFault(amount, plan.minimum)],
  ['mandate', missing(plan.mandate, 'Please select SIP Mandate UMRN')],
  ['end', missing(plan.end, 'Please select End Date')],
  ['end', orderFault(plan)],
  ['end', runFault(plan)],
];

export const nseSIPLine = (purchase: Purchase, draft: PurchaseDraft, plan: NseSIPPlan) => ({
  ...purchaseFields(purchase, draft),
  section: 'sip',
  sipAmount: plainDigits(draft.amount),
  sipInstallmentDate: plan.day,
  umrn: plan.mandate?.umrn ?? '',
  SipStartDate: getFormattedDate(plan.start),
  SipEndDate: getFormattedDate(plan.end),
  sipFrequency: getfrequencyData(purchase.scheme.sipFrequency)[plan.frequency] ?? '',
  untilCancelled: 'No',
});
