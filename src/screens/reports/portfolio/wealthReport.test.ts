import { expect, it } from 'vitest';

import { mfReport } from '@/shared/family/mfReport';

import { detailOf } from './openDetail';
import { sectionsOf, wealthReport, type ReportType } from './wealthReport';

const report = (reply: object) => wealthReport('310401').question.read({ status: 1, ...reply })!;

it.each<[ReportType, object, object]>([
  [
    'investment',
    { type: 'Equity', Investement: '5,09,300.00', Valuation: '7,59,945.50' },
    { route: 'EquityDetail', known: ['₹5,09,300', '₹7,59,945'] },
  ],
  [
    'investment',
    { type: 'Equity', Investement: '0.00', Valuation: '0' },
    { refusal: 'You have no investment or valuation in Equity' },
  ],
  // What the platform leaves open may be there.
  ['investment', { type: 'FD/Bonds', Investement: '', Valuation: '0' }, { route: 'FDDetail' }],
  ['investment', { type: 'Mutual Fund', Valuation: '1' }, { route: 'MemberReport' }],
  ['investment', { type: 'Equi Trade (Fabits)', Valuation: '1' }, { route: 'EquiTradeDetail', known: [] }],
  ['investment', { type: 'Gold', Valuation: '1' }, { refusal: 'Asset not found.' }],
  [
    'insurance',
    { type: 'Others', PremiumPerYear: '0', RiskCover: '0.00' },
    { refusal: 'You have no Premium or Risk Cover in Others' },
  ],
  ['insurance', { type: 'Vehicle', PremiumPerYear: '0', RiskCover: '350000' }, { route: 'VehicleDetail' }],
  ['liability', { type: 'Loan Against MF', TotalOutstanding: '0', interestRate: 9.5 }, { route: 'VoltDetail' }],
])('a row of %s %j leads on or says why not', (kind, row, expected) => {
  const { Investment } = report({ Investment: [row] });
  expect(detailOf(Investment[0]!, kind)).toMatchObject(expected);
});

it('a member’s funds are told as in the family’s report, and only there a missing amount is unknown', () => {
  const funds = { type: 'Mutual Fund', Investement: '1.00', Valuation: '2.00' };
  const { familyMembers } = mfReport().question.read({
    status: true,
    Client: [{ ID: 310401, Investment: '42,10,000.00', Valuation: '61,90,318.00' }],
  })!;
  const figuresOf = (...[summary]: typeof familyMembers) =>
    sectionsOf(report({ Investment: [funds, { type: 'Equity' }] }), summary)[0]?.rows.map(({ figures }) =>
      figures.map(({ value }) => value),
    );
  expect(figuresOf()).toEqual([['₹1', '₹2'], ['', '']]); // prettier-ignore
  expect(figuresOf(...familyMembers)?.[0]).toEqual(['₹42,10,000', '₹61,90,318']);
});

it('loans have a section only where the platform follows them', () => {
  expect(sectionsOf(report({ Liabilities: null })).map(({ kind }) => kind)).toEqual(['investment', 'insurance']);
  expect(sectionsOf(report({ Liabilities: [] }))).toHaveLength(3);
});
