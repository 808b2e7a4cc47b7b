import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { AxisChart } from '@/components/chart/charts';
import { isOmbra } from '@/config/build';
import { rupeeSymbol } from '@/config/symbols';
import { getArnIDforAPI } from '@/session/sessionStore';
import { ombraColorShades } from '@/theme/chartColors';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { ground } from '@/theme/ground';
import { fieldsOf, listOf, numberOf, recordIn, textsIn, type Fields } from '@/utils/fields';

import type { AllocationPoint } from '../parts/allocation';

import type { FolioRecord } from './folios';
import { shareOf } from './graphicalAnalysis';

/** Past prices and returns, the oldest first, by the names that the platform gives them. */
const trend = {
  Prev5YearAmount: '5 Yrs.',
  Prev3YearAmount: '3 Yrs.',
  PrevYearAmount: '1 Yr',
  Prev6MonthsAmount: '6 Months',
  // In one line it would push others off a narrow phone.
  NAVAmount: 'Latest\nNAV',
};
const performance = {
  fiveYear: '5 Yrs.',
  threeYear: '3 Yrs.',
  oneYear: '1 Yr',
  sixMonth: '6 Months',
  threeMonth: '3 months',
};

/** What the platform does not tell is unknown, not zero. */
const figuresIn = (record: unknown, places: object) =>
  Object.keys(places).map((name) => numberOf(fieldsOf(record)[name]) ?? null);

const analysisOf = (fund: Fields) => ({
  ...textsIn(fund, ['SchemeCategory', 'SchemeType', 'FundType']),
  prices: figuresIn(fund.trendingDetail, trend),
  returns: figuresIn(fund.fundPerformace, performance),
  debt: numberOf(fund.dbDetail),
  equity: numberOf(fund.eqDetail),
  topFiveHolding: listOf(fund.topFiveHolding, ({ INVCOMPNAM, PERCENTAGE }) => shareOf(INVCOMPNAM, PERCENTAGE)),
});

export type FundAnalysis = ReturnType<typeof analysisOf>;

export const fundAnalysis = (memberId: string, { pcode, folio }: FolioRecord): Question<FundAnalysis> => ({
  url: API_URLS.fundAnalysis,
  form: { agent_id: getArnIDforAPI(), pcode, folio, user_id: memberId },
  read: ifSet(({ data }) => recordIn(data, analysisOf)),
  words: { lost: 'Problem in communicating with server.' },
});

const brandInk = () => inkOn(ground.page, colors.appPrimaryColor);

const frame = (height: number) => ({
  kind: 'axis' as const,
  height,
  backgroundColor: ground.page,
  labelColor: colors.black,
  // All five places have room for their names.
  categoryLook: { fontSize: 10 },
  showAmountAxis: true,
  isExact: true,
});

export const navTrendChart = ({ prices }: FundAnalysis, height: number): AxisChart => ({
  ...frame(height),
  categories: Object.values(trend),
  series: [{ name: 'NAV', data: prices, color: brandInk(), shape: 'area' }],
  symbol: rupeeSymbol,
});

export const performanceChart = ({ returns }: FundAnalysis, height: number): AxisChart => ({
  ...frame(height),
  categories: Object.values(performance),
  series: [{ name: 'Return', data: returns, color: brandInk() }],
  unit: '%',
});

export function assetAllocation({ debt, equity }: FundAnalysis): AllocationPoint[] {
  const [debtColor, equityColor] = isOmbra ? ombraColorShades : [colors.appRed, colors.textGreen];
  return [
    { name: 'Debt', share: debt, color: debtColor, amount: '' },
    { name: 'Equity', share: equity, color: equityColor, amount: '' },
  ];
}
