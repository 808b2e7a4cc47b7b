import { fieldsOf, listIn, listOf, numberOf, textOf, textsIn, type Fields } from '@/utils/fields';
import { getDateAndTime } from '@/utils/dates';
import type { Entry } from '@/shared/sendOnce';
import { amountOf, rupees } from '@/utils/money';

import { fullDay, momentOf, shortDay } from '../moments';
import { endpoints, own } from '../questions';

/** When bids are taken. */
export const windowOf = (fields: Fields) => ({
  opens: momentOf(fields.biddingStartDate),
  closes: momentOf(fields.biddingEndDate, 'last'),
});

type Window = ReturnType<typeof windowOf>;

const issueOf = (fields: Fields) => ({
  ...textsIn(fields, ['symbol', 'name', 'minPrice', 'maxPrice']),
  ...windowOf(fields),
  isSME: fields.subType === 'SME',
  lotSize: numberOf(fields.lotSize),
  minBidQuantity: numberOf(fields.minBidQuantity),
  issueSize: numberOf(fields.issueSize),
  /** The investor has bid for it. */
  applied: fields.applied === true,
});

export type Issue = ReturnType<typeof issueOf>;

const isForInvestors = ({ issueType, subCategorySettings }: Fields) =>
  issueType === 'EQUITY' &&
  listOf(subCategorySettings, (one) => one.subCatCode === 'IND' && one.allowUpi === true).includes(true);

const issuesIn = (data: unknown) =>
  listIn(data, (fields) => (isForInvestors(fields) ? issueOf(fields) : undefined))?.flatMap((issue) => issue ?? []);

/** Shares for which a private investor may bid by UPI. */
export const ipoIssues = () => own(endpoints.getIpoList, issuesIn);

export type Phase = 'open' | 'upcoming' | 'closed';

/** The first and the last moment count. What no date forbids is for the partner to decide. */
export function phaseOf({ opens, closes }: Window, now = Date.now()): Phase {
  if (opens && now < opens.getTime()) return 'upcoming';
  return closes && now > closes.getTime() ? 'closed' : 'open';
}

/** Open ones come first. One that the investor has bid for stands among the bids instead. */
export const currentIssues = (issues: readonly Issue[]) => [
  ...issues.filter((issue) => phaseOf(issue) === 'open' && !issue.applied),
  ...issues.filter((issue) => phaseOf(issue) === 'upcoming'),
];

export const closedIssues = (issues: readonly Issue[]) => issues.filter((issue) => phaseOf(issue) === 'closed');

export const periodOf = ({ opens, closes }: Window) => `${shortDay(opens)} - ${fullDay(closes)}`;

export const priceBand = ({ minPrice, maxPrice }: Issue) => (minPrice || maxPrice) && `₹${minPrice}-${maxPrice}`;

export const smallestInvestment = ({ lotSize, minPrice }: Issue) =>
  rupees(lotSize === undefined ? undefined : amountOf(minPrice)?.times(lotSize), 'paise');

export const crores = (size: number | undefined) => size && `${Math.round(size / 1e5) / 100} Cr`;

/** The issue that a route names, among those that are known. */
export const issueNamed = (symbol: string, issues: readonly Issue[] | undefined) =>
  issues?.find((issue) => issue.symbol === symbol);

const bidOf = ({ ipo_bid_details, ipo_details }: Fields) => {
  const bid = fieldsOf(ipo_bid_details);
  return {
    ...textsIn(bid, ['symbol', 'status', 'reason']),
    isSME: bid.subType === 'SME',
    placed: momentOf(bid.timestamp),
    reference: textOf(listOf(bid.bids, (one) => one)[0]?.bidReferenceNumber),
    window: windowOf(fieldsOf(ipo_details)),
  };
};

export type Bid = ReturnType<typeof bidOf>;

/** What the investor has bid for. */
export const ipoBids = () => own(endpoints.getIpoHistory, (data) => listIn(data, bidOf));

/** The bids for an issue as the investor tells them apart. */
export const entriesOf = (bids: readonly Bid[], symbol: string): Entry[] =>
  bids
    .filter((bid) => bid.symbol === symbol && isLive(bid))
    .map(({ reference, placed, status }) => ({
      id: `${reference} ${placed}`,
      text: [`Bid ${reference}`, placed && getDateAndTime(placed), status].filter(Boolean).join(', '),
    }));

export const isLive = ({ status }: Bid) => status === 'success';
