import { expect, test } from 'vitest';

import { faultIn } from '@/components/faults';

import { firstDraft, type PurchaseDraft } from '../buy/draft';

import { endOfPlan, expiryOf, nseLumpsumLine, nseSIPLine, type NseSIPPlan, nseSIPChecks } from './purchase';

type Purchase = Parameters<typeof nseSIPLine>[0];

const mandate = { umrn: 'KNVB01', endDate: '31-DEC-2031' };

const plan: NseSIPPlan = {
  minimum: '500',
  frequency: 'Monthly',
  day: '5',
  mandate,
  start: '2027-01-05',
  end: '2029-01-05',
};

test.each<[string, Partial<NseSIPPlan>, string | undefined]>([
  ['', { frequency: '' }, 'Please select SIP Frequency'],
  ['', { day: '' }, 'Please select SIP Installment Date'],
  ['0', {}, 'Please enter correct amount'],
  ['5oo', {}, 'Please enter correct amount'],
  ['499.99', {}, 'Amount should be greater or equal to ₹500'],
  ['500', { mandate: undefined }, 'Please select SIP Mandate UMRN'],
  ['500', { end: undefined }, 'Please select End Date'],
  ['500', { start: '2029-01-10' }, 'The plan ends before its first installment'],
  ['500', { start: '2032-01-05', end: '2031-12-31' }, 'The mandate expires before the first installment'],
  ['500', { day: '20', end: '2027-01-19' }, 'This plan would never run: day 20 of the month comes after its end.'],
  ['500', {}, undefined],
])('a plan of %j with %j', (amount, part, words) =>
  expect(faultIn(nseSIPChecks(amount, { ...plan, ...part }))?.words).toBe(words),
);

test.each([
  ['nothing picked', undefined, '2031-12-31'],
  ['a day while the mandate holds', '2028-06-01', '2028-06-01'],
  ['a day that another mandate allowed', '2032-01-01', '2031-12-31'],
] as const)('with %s a plan ends in time', (_, picked, end) => {
  expect(endOfPlan(picked, expiryOf(mandate))).toBe(end);
});

test('a mandate that never expires pays for no plan', () =>
  expect(expiryOf({ umrn: 'KNVB02', endDate: '' })).toBeUndefined());

const purchase = {
  member: { clientId: '7', clientCode: '5012', appId: '702' },
  scheme: {
    schemeName: 'Alpha',
    amcCode: 'A',
    isin: 'INF1',
    schemeCodes: 'AGR',
    reinvestTag: 'Z,X',
    sipFrequency: 'Q,OM',
    folioNo: '',
  },
} as Purchase;

const draft = (part: Partial<PurchaseDraft>) => ({ ...firstDraft(purchase), amount: '1,500.50', ...part });
const sent = (line: object) => Object.entries(line).map(([name, value]) => `${name}=${value}`);
const common = ['arnId=NaN', 'clientId=7', 'iin=5012', 'appId=702'];
const scheme = ['schemeName=Alpha', 'amcCode=A', 'isinNo=INF1', 'productCode=AGR'];
const bank = ['bankAc=', 'ifscCode=', 'bank='];

test('a line says what was chosen, in the order and form that the exchange reads', () => {
  expect(sent(nseLumpsumLine(purchase, draft({ folioNo: '123/4', reInvest: 'Payout' })))).toEqual([
    ...common,
    'folioNo=123/4',
    ...scheme,
    'reinvest=N',
    ...bank,
    'section=purchase',
    'lumpsumAmount=1500.50',
  ]);
  expect(sent(nseSIPLine(purchase, draft({ reInvest: 'of another scheme' }), plan))).toEqual([
    ...common,
    'folioNo=',
    ...scheme,
    'reinvest=Z',
    ...bank,
    'section=sip',
    'sipAmount=1500.50',
    'sipInstallmentDate=5',
    'umrn=KNVB01',
    'SipStartDate=Jan 05, 2027',
    'SipEndDate=Jan 05, 2029',
    'sipFrequency=OM',
    'untilCancelled=No',
  ]);
});
