import { ifTrue, type Question } from '@/api/questions';
import type { FieldCheck } from '@/components/faults';
import type { Fault } from '@/components/messages';
import { investorIds } from '@/shared/partners/signedIn';
import { fieldsOf, listOf, messageOf, numberOf, textOf, type Fields } from '@/utils/fields';
import { amountOf, plainDigits, rupees, type Amount } from '@/utils/money';

import { endpoints } from '../questions';

import type { Issue } from './issues';

/** Rupees up to which a bid can be paid by UPI. */
export const mostPayable = 500000;

export interface BidDraft {
  lots: number;
  /** As typed; at the cut-off price the highest one counts. */
  price: string;
  atCutoff: boolean;
  upi: string;
  isTicked: boolean;
}

export function newDraft({ minBidQuantity = 0, lotSize = 0, maxPrice }: Issue): BidDraft {
  const lots = lotSize && minBidQuantity > lotSize ? Math.round(minBidQuantity / lotSize) : 1;
  return { lots, price: maxPrice, atCutoff: true, upi: '', isTicked: true };
}

export const priceOf = ({ price, atCutoff }: BidDraft, { maxPrice }: Issue) => amountOf(atCutoff ? maxPrice : price);

/** Nothing as long as nobody knows the size of a lot. */
export const quantityOf = ({ lots }: BidDraft, { lotSize }: Issue) => (lotSize ? lots * lotSize : undefined);

/** What is going to be blocked on the investor's account. */
export function payableOf(draft: BidDraft, issue: Issue): Amount | undefined {
  const quantity = quantityOf(draft, issue);
  return quantity === undefined ? undefined : priceOf(draft, issue)?.times(quantity);
}

export const isTooMuch = (payable: Amount | undefined) => payable?.gt(mostPayable) ?? false;

/** Without a price, a bid lies below the band. */
export function priceFault(draft: BidDraft, issue: Issue): Fault {
  const price = priceOf(draft, issue) ?? amountOf(0)!;
  const [least, most] = [issue.minPrice, issue.maxPrice].map(amountOf);
  if (most && price.gt(most)) return `Price should less than ₹${issue.maxPrice}`;
  if (price.eq(0) || (least && price.lt(least))) return `Price should greater than ₹${issue.minPrice}`;
  return undefined;
}

const isUpiId = (text: string) => /^[\w.-]{2,}@[a-z][a-z0-9]+$/i.test(text.trim());

export const bidChecks = (draft: BidDraft, issue: Issue): FieldCheck[] => [
  ['terms', draft.isTicked ? undefined : 'Kindly accept the terms and conditions'],
  ['upi', draft.upi.trim() ? undefined : 'Please enter a valid UPI ID'],
  ['lots', isTooMuch(payableOf(draft, issue)) ? `Amount should be less than ₹${mostPayable}` : undefined],
  ['upi', isUpiId(draft.upi) ? undefined : 'Please enter a valid UPI ID'],
  ['price', priceFault(draft, issue)],
  ['lots', quantityOf(draft, issue) === undefined ? 'The lot size of this IPO is not known yet.' : undefined],
];

const bidIn = (reply: Fields) => fieldsOf(reply.data);

/** What the partner blocks, once it has taken the bid. */
export function bidFor(draft: BidDraft, issue: Issue): Question<{ blocked: number | undefined }> {
  const { atCutoff, price, upi } = draft;
  const payable = payableOf(draft, issue);
  return {
    url: endpoints.checkoutIpo,
    json: {
      ...investorIds(),
      symbol: issue.symbol,
      quantity: quantityOf(draft, issue),
      atCutOff: atCutoff,
      price: atCutoff ? null : price === issue.maxPrice ? Number(price) : plainDigits(price),
      amount: atCutoff || !payable ? null : Number(payable),
      upiFlag: 'Y',
      upi: upi.trim(),
    },
    read: ifTrue((reply) => {
      const { status, bids } = bidIn(reply);
      return status === 'success' ? { blocked: numberOf(listOf(bids, (bid) => bid)[0]?.amount) } : undefined;
    }),
    reason: (reply) =>
      textOf(bidIn(reply).reason) || (reply.status === true ? textOf(bidIn(reply).status) : messageOf(reply)),
  };
}

export const shownPayable = (payable: Amount | undefined) => rupees(payable, 'paise');
