import { expect, test } from 'vitest';

import { faultIn } from '@/components/faults';

import type { Purchase } from '../exchanges/exchange';

import { bseSIPChecks, bseSIPLine, type BseSIPPlan } from './bsePlan';
import { firstDraft, type PurchaseDraft } from './draft';
import { icexSIPChecks, icexSIPLine, type IcexSIPPlan } from './icexPlan';

const limits = { days: ['5', '20'], leastAmount: '500', mostAmount: '9000', leastCount: '12', mostCount: '1188' };
const mandate = { mandateId: '77', line: '77 Bank' };

const plan: BseSIPPlan = {
  limits,
  frequency: 'Monthly',
  day: '20',
  count: '480',
  mandate,
  start: '2027-01-20',
  end: '2066-12-20',
  firstOrderToday: 'Y',
};

test.each<[string, Partial<BseSIPPlan>, string | undefined]>([
  ['', {}, 'Please enter correct amount'],
  ['25x', {}, 'Please enter correct amount'],
  ['9,000.01', {}, 'Amount should be less or equal to ₹9000'],
  ['499.99', {}, 'Amount should be greater or equal to ₹500'],
  ['500', { count: '24.5' }, 'Please enter correct No. of Installments'],
  ['500', { count: '11' }, 'No. of Installments should be greater or equal to 12'],
  ['500', { count: '1189' }, 'No. of Installments should be less or equal to 1188'],
  ['500', { mandate: undefined }, 'Please select Mandate ID'],
  ['500', { day: '' }, 'Please select SIP Installment Date'],
  ['500', { start: undefined }, 'Please select SIP Start Date'],
  ['500', { end: undefined }, 'SIP End Date is not correct'],
  ['500', { day: '5' }, 'SIP Start Date should be same as Installment Date 5 of that month.'],
  ['500', { day: '1', frequency: 'daily' }, undefined],
  ['500', { day: '1', frequency: 'weekly', limits: { ...limits, days: [] } }, undefined],
  ['9000', {}, undefined],
])('a BSE plan of %j with %j', (amount, part, words) =>
  expect(faultIn(bseSIPChecks(amount, { ...plan, ...part }))?.words).toBe(words),
);

test.each<[Partial<IcexSIPPlan>, string | undefined]>([
  [{ limits: undefined }, 'SIP Scheme data not available'],
  [{ sipType: '' }, 'Please select SIP Type'],
  [{ mandate: undefined }, 'Please select Mandate ID'],
  [{ frequency: '' }, 'Please select SIP Frequency'],
  [{ day: '' }, 'Please select SIP Installment Date'],
  [{ startDate: '', endDate: '' }, undefined],
])('an ICEX plan with %j', (part, words) => {
  const checks = icexSIPChecks('500', { ...plan, sipType: 'XSIP', startDate: '2027-01-20', endDate: '', ...part });
  expect(faultIn(checks)?.words).toBe(words);
});

test('a line says what was chosen, in the order and form that the exchange reads', () => {
  const purchase = {
    member: { clientId: '7', clientCode: 'C1', memberId: '3' },
    scheme: { schemeType: 'Equity', schemeCodes: 'A-GR,A-L1', schemeName: 'Alpha', folioNo: '123/4' },
    isFrom: 'existing',
  } as Purchase;
  const draft: PurchaseDraft = { ...firstDraft(purchase), amount: '1,500.50', orderDay: '2027-01-05' };
  expect(Object.entries(bseSIPLine(purchase, draft, plan)).map(([name, value]) => `${name}=${value}`)).toEqual([
    'type=1',
    'arnId=NaN',
    'clientId=7',
    'bseClientCode=C1',
    'bseMemberId=3',
    'folioNo=123/4',
    'buySellType=ADDITIONAL',
    'schemeType=Equity',
    'schemeCodes=A-GR,A-L1',
    'orderDate=Jan 05, 2027',
    'schemeName=Alpha',
    'dpTxn=p',
    'section=sip',
    'sipType=XSIP',
    'mandateId=77',
    'amount=1500.50',
    'firstOrderToday=Y',
    'startDate=Jan 20, 2027',
    'endDate=Dec 20, 2066',
    'frequencyType=MONTHLY',
    'noOfInstallments=480',
  ]);
  const later = { ...plan, sipType: 'XSIP', startDate: '', endDate: '', firstOrderToday: 'N' } as const;
  expect(icexSIPLine(purchase, draft, later)).toMatchObject({ firstOrderToday: 'N' });
});
