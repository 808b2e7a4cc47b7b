import { expect, it } from 'vitest';

import { assetDetails } from './details';
import { holdingsOf } from './holdings';

const { EquityDetail, FDDetail, EquiTradeDetail, FDFixerraDetail, PMSDetail } = assetDetails.investment;
const { MediclaimDetail } = assetDetails.insurance;
const { VoltDetail } = assetDetails.liability;

const read = (detail: Parameters<typeof holdingsOf>[0], summary: object, ...list: object[]) => {
  const { summaryKey, listKey, isOneRecord } = detail;
  const reply = { status: 1, [summaryKey]: summary, [listKey]: isOneRecord ? list[0] : list };
  const { header, holdings } = holdingsOf(detail, '310401').read(reply)!;
  const shown = (figures: (typeof header)[number]) =>
    Object.fromEntries(figures.map(({ label, value, tone }) => [label, tone ? `${value} ${tone}` : value]));
  return { header: shown(header.flat()), cards: holdings.map(({ rows }) => shown(rows.flat())) };
};

it.each([
  [EquityDetail, {}, { 'Current Value': '', 'Absolute Return': '', 'Total Gain/Loss': '' }],
  [EquityDetail, { TotalEquityGainLoss: '-12.5' }, { 'Total Gain/Loss': '₹-12.5 loss' }],
  [EquityDetail, { TotalEquityLatestValue: '0' }, { 'Current Value': '₹0' }],
  [FDDetail, { TotalFdCagr: '7.1%' }, { XIRR: '7.1%' }],
  [FDDetail, { TotalFdCagr: '7.1%', TotalPostalCagr: '7.2%' }, { XIRR: '7.2%' }],
  [MediclaimDetail, { RiskCover: 0, TotalPremium: 2500.5 }, { 'Risk Cover': '₹0', 'Total Premium': '₹2500.5' }],
  [VoltDetail, { interestRateLiability: 0 }, { 'Interest Rate': '0%', 'Lender Name(Load ID)': '' }],
  [
    EquiTradeDetail,
    { totalInvestment: '1234567.891', totalGainLoss: 123456.7, totalAbsReturn: -2.5 },
    {
      'Investment Cost': '₹12,34,567.89',
      'Total Gain/Loss': '₹123456.70 gain',
      'Absolute Return': '-2.50% loss',
      'Current Value': '',
    },
  ],
  [FDFixerraDetail, { total_fd: 0 }, { 'Total Gain/Loss': '', 'Total FD': '0' }],
])('a header of %o with %j', (detail, summary, shown) => {
  expect(read(detail, summary).header).toMatchObject(shown);
});

it.each([
  [PMSDetail, { ProfitLoss: 'N/A', TransactionDate: '2023-04-01' }, { 'Profit/Loss': '₹N/A plain' }],
  [PMSDetail, { TransactionDate: '2023-04-01' }, { 'Transaction Date': 'Apr 01, 2023', 'Current Value Date': '-' }],
  [PMSDetail, { TransactionDate: '0000-00-00' }, { 'Transaction Date': '-' }],
  [EquiTradeDetail, { LTP: 1.005, AverageCost: null }, { 'Current Rate': '₹1.01', 'Average Rate': '' }],
  [VoltDetail, { creaditAmount: 10000000 }, { 'Credit Amount': '₹1,00,00,000.00', 'Outstanding Amount': '' }],
])('a card of %o with %j', (detail, holding, shown) => {
  expect(read(detail, {}, holding).cards[0]).toMatchObject(shown);
});

it('a loan always has its one card', () => {
  expect(holdingsOf(VoltDetail, '310401').read({ status: true })!.holdings).toHaveLength(1);
});
