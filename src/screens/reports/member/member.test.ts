import { expect, it } from 'vitest';

import { slicesOf } from '../parts/allocation';

import { assetAllocation, fundAnalysis, navTrendChart, performanceChart } from './fundAnalysis';
import { dayTone, type FolioRecord } from './folios';

it.each([
  ['1,234.00', "Today's Profit/Loss", 'gain'],
  ['1,234.00', "Yesterday's Profit/Loss", 'plain'],
  ['-1,234.00', "Yesterday's Profit/Loss", 'loss'],
  ['0.00', "Today's Profit/Loss", 'plain'],
  ['', "Today's Profit/Loss", 'plain'],
])('a day’s gain of "%s" under "%s" is %s', (todayGainLoss, todaysGainText, tone) => {
  expect(dayTone({ todayGainLoss, todaysGainText } as FolioRecord)).toBe(tone);
});

it('leaves gaps in a fund’s charts where the platform tells nothing, and no share becomes a zero', () => {
  const trendingDetail = { Prev5YearAmount: '1,012.25', PrevYearAmount: 'n.a.', NAVAmount: 0 };
  const fund = fundAnalysis('310401', {} as FolioRecord).read({
    status: 1,
    data: { trendingDetail, dbDetail: '0', topFiveHolding: [{}] },
  })!;
  expect(navTrendChart(fund, 250).series[0]?.data).toEqual([1012.25, null, null, null, 0]);
  expect(performanceChart(fund, 250).series[0]?.data).toEqual([null, null, null, null, null]);
  expect(slicesOf(assetAllocation(fund)).map(({ words }) => words)).toEqual(['0%', '-']);
  expect(fund.topFiveHolding).toMatchObject([{ percentage: undefined }]);
});
