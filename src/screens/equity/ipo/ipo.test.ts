import { expect, test } from 'vitest';

import { sendAct } from '@/api/questions';
import { faultIn } from '@/components/faults';
import { equityClient } from '@/shared/partners/equity';
import { answerWith } from '@/testing/platform';

import { clientFault, distributorFault } from './bidding';
import { bidChecks, bidFor, newDraft, payableOf, type BidDraft } from './checkout';
import { currentIssues, ipoIssues, periodOf, phaseOf, windowOf } from './issues';

const day = 86_400_000;
const at = (days: number) => new Date(Date.now() + days * day).toISOString();

const raw = {
  symbol: 'PANCHFOOD',
  issueType: 'EQUITY',
  subCategorySettings: [{ subCatCode: 'IND', allowUpi: true }],
  biddingStartDate: at(-1),
  biddingEndDate: at(2),
  minPrice: 304,
  maxPrice: 321,
  lotSize: 100,
  minBidQuantity: 150,
};

const issuesIn = (...records: object[]) => ipoIssues().read({ data: records })!;
const issueIn = (record: object) => issuesIn(record)[0]!;
const issue = issueIn(raw);

test('private investors see what they can bid for by UPI, open issues first', () => {
  const issues = issuesIn(
    { ...raw, symbol: 'LATER', biddingStartDate: at(1) },
    { ...raw, symbol: 'BOND', issueType: 'DEBT' },
    { ...raw, symbol: 'STAFF', subCategorySettings: [{ subCatCode: 'IND', allowUpi: false }, null] },
    { ...raw, symbol: 'UNKNOWN', subCategorySettings: null },
    { ...raw, symbol: 'BID', applied: true },
    { ...raw, symbol: 'OVER', biddingEndDate: at(-0.5) },
    raw,
  );
  expect(currentIssues(issues).map(({ symbol }) => symbol)).toEqual(['PANCHFOOD', 'LATER']);
});

test('bids are taken from the first moment to the last by the exchange’s clock, wherever the phone is', () => {
  const one = issueIn({ ...raw, biddingStartDate: '2026-12-21T10:00:00', biddingEndDate: '2026-12-23' });
  const phaseAt = (text: string) => phaseOf(one, Date.parse(`${text}+05:30`));
  expect(
    ['2026-12-21T09:59:59', '2026-12-21T10:00:00', '2026-12-23T23:59:59', '2026-12-24T00:00:00'].map(phaseAt),
  ).toEqual(['upcoming', 'open', 'open', 'closed']);
  expect(periodOf(one)).toBe('21 Dec - 23 Dec 2026');
});

const draft: BidDraft = { ...newDraft(issue), upi: 'vikram@konark' };
const faultOf = (...bid: Parameters<typeof bidChecks>) => faultIn(bidChecks(...bid))?.words;

test('a bid starts with the fewest lots at the cut-off price, which is for the exchange to name', () => {
  expect(draft.lots).toBe(2);
  expect(Number(payableOf(draft, issue))).toBe(64200);
  expect(bidFor(draft, issue).json).toMatchObject({ quantity: 200, atCutOff: true, price: null, amount: null });
  const own = { ...draft, atCutoff: false, price: '310.50' };
  expect(bidFor(own, issue).json).toMatchObject({ atCutOff: false, price: '310.50', amount: 62100 });
  expect(bidFor({ ...draft, atCutoff: false }, issue).json).toMatchObject({ price: 321 });
});

test('a closed issue is closed however its zone is written', () =>
  expect(
    phaseOf(windowOf({ biddingEndDate: '2026-12-01T17:00:00.000+0530' }), Date.parse('2026-12-01T11:31:00Z')),
  ).toBe('closed'));

const noUpi = 'Please enter a valid UPI ID';

test.each<[Partial<BidDraft>, string | undefined]>([
  [{}, undefined],
  [{ isTicked: false, upi: '' }, 'Kindly accept the terms and conditions'],
  [{ upi: ' ', lots: 99 }, noUpi],
  [{ upi: 'vikram', lots: 16 }, 'Amount should be less than ₹500000'],
  [{ upi: 'vikram' }, noUpi],
  [{ atCutoff: false, price: '321.05' }, 'Price should less than ₹321'],
  [{ atCutoff: false, price: '' }, 'Price should greater than ₹304'],
  [{ atCutoff: false, price: '1.2.3' }, 'Price should greater than ₹304'],
  [{ atCutoff: false, price: '304' }, undefined],
])('a bid with %j', (change, fault) => expect(faultOf({ ...draft, ...change }, issue)).toBe(fault));

test('a bid without its quantity does not go out', () => {
  const unknown = issueIn({ ...raw, lotSize: null });
  expect(faultOf(draft, unknown)).toMatch(/^The lot size/);
});

test.each([
  [{ status: 'success' }, 'accepted'],
  [{ status: 'rejected' }, 'refused'],
  // The partner may have taken it.
  [null, 'lost'],
])('a bid to which the platform says yes and the partner %j is %s', async (data, end) => {
  answerWith(() => ({ data: { status: true, data } }));
  expect(await sendAct(bidFor(draft, issue))).toMatchObject({ end });
});

test('500000 rupees can still be paid', () => {
  const round = issueIn({ ...raw, minPrice: 250, maxPrice: 250 });
  expect(faultOf({ ...draft, lots: 20 }, round)).toBeUndefined();
  expect(faultOf({ ...draft, lots: 21 }, round)).toBe('Amount should be less than ₹500000');
});

test('distributor and investor have to be through with the partner before a bid', () => {
  const client = (status: string) => equityClient().read({ status: true, data: { status } })!;
  const faults = (distributor: string, status: string) =>
    (['card', 'details'] as const).map(
      (place) => distributorFault(distributor, place) ?? clientFault(client(status), place),
    );
  expect(faults('Approved', 'UCC Completed')).toEqual([undefined, undefined]);
  expect(faults('Approved', 'pending UCC')).toEqual([
    'Your Onboarding is pending UCC Please contact MFD.',
    'Please contact your MFD.',
  ]);
  expect(faults('Approved', '')).toEqual(['Please contact your MFD.', 'Please contact your MFD.']);
  expect(faults('UCC Completed', 'UCC Completed')).toEqual([
    'MFD Onboarding is UCC Completed Please contact MFD.',
    'Please contact MFD.',
  ]);
});
