import { expect, test } from 'vitest';

import { faultIn } from '@/components/faults';

import { quantityKinds, type Quantity } from '../parts/quantity';

import {
  planOf,
  redemptionLine,
  stpLine,
  swpLine,
  switchLine,
  type Exit,
  type PlanChoice,
  stpChecks,
  swpChecks,
} from './exit';

type Target = Parameters<typeof stpLine>[1];
type Terms = Parameters<typeof swpLine>[2];

const [rupees, units, allUnits] = quantityKinds;
const amount = (text: string): Quantity => ({ kind: rupees, text });

const holding = {
  schemeName: 'Alpha',
  folioNo: '123/4',
  amcCode: 'A',
  isin: 'INF1',
  nseCode: 'AGR',
  productCode: 'A1',
  currentValuation: '1,20,000.50',
  freeAvailableUnits: '1,200.125',
} as Exit['holding'];
const member = { clientId: '7', clientCode: '5012', appId: '702' } as Exit['member'];
const exit = (quantity: Quantity): Exit => ({ holding, member, quantity });

const offered = { reinvestTag: 'Z,X', days: '1,5', frequency: 'OM,Q', leastAmount: '500' };
const terms: Terms = { ...offered, productCode: 'N-A' };
const target = {
  ...offered,
  schemeName: 'Beta',
  schemeCodes: 'BGR',
  isin: 'INF2',
  leastUnits: '1',
} as Target;

const choice: PlanChoice = { start: '2027-01-05', end: '2028-01-05' };
const plan = planOf(choice, offered);

test('what was not chosen, or is not on offer any more, is the first that is', () => {
  const kept = planOf({ ...choice, reInvest: 'Payout', day: '5', frequency: 'Yearly' }, offered);
  expect(kept).toMatchObject({ reInvest: 'Payout', day: '5', frequency: 'Monthly' });
});

test.each<[Quantity, Partial<PlanChoice>, Partial<typeof offered>, string | undefined]>([
  [amount(''), {}, { days: '' }, 'Please select SWP date'],
  [amount(''), {}, { reinvestTag: '' }, 'Please select SWP reInvest mode'],
  [amount(''), {}, { frequency: '??' }, 'Please select SWP frequency Type'],
  [amount('0'), {}, {}, 'Please enter valid SWP Amount'],
  [{ kind: units, text: '' }, {}, {}, 'Please enter valid SWP No. of Units'],
  [amount('499'), {}, {}, 'Amount should be greater than or equal to minimum redemption amount ₹500'],
  [amount('120000.51'), {}, {}, 'Amount should be less than or equal to Current Valuation ₹120000.5'],
  [{ kind: units, text: '1201' }, {}, {}, 'Units should be less than or equal to free available units 1200.125'],
  [amount('500'), { end: undefined }, {}, 'Please select SWP end Date'],
  [amount('500'), { end: '2027-01-31' }, {}, 'This plan would never run: day 1 of the month comes after its end.'],
  [amount('500'), { end: '2027-02-01' }, {}, undefined],
  [amount('500'), { day: '5', end: choice.start }, {}, undefined],
  [amount('500'), { end: choice.start }, { frequency: 'WD' }, undefined],
  [amount('1,20,000.50'), {}, {}, undefined],
])('a withdrawal of %j with %j, offered %j', (quantity, part, offer, words) => {
  const present = { ...terms, ...offer };
  expect(faultIn(swpChecks(quantity, planOf({ ...choice, ...part }, present), holding, present))?.words).toBe(words);
});

test.each<[Quantity, Partial<PlanChoice>, Partial<typeof offered>, string | undefined]>([
  [amount(''), {}, { reinvestTag: '' }, 'Please select STP reInvest mode'],
  [amount(''), {}, { days: '' }, 'Please enter valid Amount'],
  [amount('500'), {}, { days: '' }, 'Please select STP date'],
  [amount('500'), {}, { frequency: '' }, 'Please select STP frequency Type'],
  [amount('500'), { end: undefined }, {}, 'Please select STP end Date'],
  [amount('500'), { end: choice.start }, {}, 'This plan would never run: day 1 of the month comes after its end.'],
  [{ kind: units, text: '0.5' }, {}, {}, 'Units should be greater than or equal to minimum redemption quantity 1'],
  [{ kind: allUnits, text: '' }, {}, {}, undefined],
])('a transfer of %j with %j, offered %j', (quantity, part, offer, words) => {
  const present = { ...target, ...offer };
  expect(faultIn(stpChecks(quantity, planOf({ ...choice, ...part }, present), holding, present))?.words).toBe(words);
});

const sent = (line: object) => Object.entries(line).map(([name, value]) => `${name}=${value}`);
const common = ['arnId=NaN', 'clientId=7', 'iin=5012', 'appId=702', 'folioNo=123/4', 'schemeName=Alpha', 'amcCode=A'];
const bank = ['bankAc=', 'ifscCode=', 'bank='];

test('each kind of line has its own names, in the order that the exchange reads', () => {
  expect(sent(redemptionLine(exit({ kind: allUnits, text: '' }), terms))).toEqual([
    ...common,
    'isinNo=INF1',
    'productCode=N-A',
    ...bank,
    'amountUnitType=allUnit',
    'amountUnit=1,200.125',
    'section=redemption',
    'reinvest=Z',
  ]);
  expect(sent(swpLine(exit(amount('2,500')), { ...plan, reInvest: 'Payout' }, terms))).toEqual([
    ...common,
    'isinNo=INF1',
    'productCode=N-A',
    ...bank,
    'swpamountUnitType=amount',
    'swpamountUnit=2500',
    'swpDate=1',
    'section=swp',
    'swpStartDate=Jan 05, 2027',
    'swpEndDate=Jan 05, 2028',
    'swpFrequency=OM',
    'reinvest=N',
  ]);
  const move = (section: string) => [
    ...common,
    'isinNo=INF2',
    'productCode=BGR',
    `section=${section}`,
    ...bank,
    'fromSchemeName=Alpha',
    'fromSchemeCode=AGR',
    'switchToSchemeName=Beta',
    'switchToSchemeCode=BGR',
    'transferTargetReinvestTag=N',
    'stpAmountUnitType=unit',
    'stpAmountUnit=12.5',
  ];
  const some = exit({ kind: units, text: '12.5' });
  expect(sent(switchLine(some, target, 'Payout'))).toEqual(move('switch'));
  expect(sent(stpLine(some, target, { ...plan, reInvest: 'Payout' }))).toEqual([
    ...move('stp'),
    'stpFrequency=OM',
    'stpDate=1',
    'StpStartDate=Jan 05, 2027',
    'StpEndDate=Jan 05, 2028',
  ]);
});
