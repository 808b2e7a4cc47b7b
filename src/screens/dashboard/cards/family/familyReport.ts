import { familyMFMonthlyReportBarGraph, familyMFReportMonthlyGraph, type AxisChart } from '@/components/chart/charts';
import { downSymbol, upSymbol } from '@/config/symbols';
import { portfoliTabNames, showLiveSip } from '@/config/tables/reports';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { getFamilyMFReportData, setLiveSIPDataFormat, type FamilyLiveSIPSummary } from '@/utils/reports';

import type { HomeMFReport } from '../../layoutProps';
import type { Looks } from '../looks';

declare module '@/session/routes' {
  interface RouteParams {
    /** `gotTo` is the place of the tab that opens first. */
    Portfolio: { gotTo: number } | undefined;
  }
}

export const liveSIPTab = Object.values(portfoliTabNames).indexOf(portfoliTabNames.LiveSIP);

const arrowOf = (sign?: string) => (sign === '+' ? upSymbol : sign ? downSymbol : '');

/** What is missing is unknown, and not a zero. */
const known = (source: unknown, text: unknown) => (source === undefined || source === '' ? '-' : String(text));

/** What the family card shows of the platform's summary. */
export function familyReport(summary: HomeMFReport, look: Looks['familyReport']) {
  const figures = getFamilyMFReportData(summary);
  const { dayChangeSign, dayChangeAmt } = figures;
  const isGain = figures.currentFloatValue >= figures.investedFloatAmt;
  const percent = dayChangeAmt ? `${arrowOf(dayChangeSign)}${dayChangeAmt}` : '';
  const amount = known(summary.dayChangeAmountNew, figures.dayChangeAmountNew);
  const changeColor = dayChangeSign === '+' ? look.rise : percent ? 'appRed' : look.chart.labels;
  return {
    currentValue: known(summary.CurrentValue, figures.currentValue),
    currentColor: inkOn(colors[look.ground], colors[isGain ? look.gain : look.loss]),
    showsDayChange: summary.showTodaysGain !== false,
    dayChange: {
      text: amount + (percent && ` (${percent})`),
      percent,
      color: inkOn(colors[look.panel], colors[changeColor]),
    },
    invested: known(summary.InvestedAmt, figures.investedAmt),
    profitLoss: known(summary.ProfitLossAmt, figures.profitLossAmt),
    absoluteReturn: known(summary.AbsReturnAmt, figures.absReturnAmt),
    xirr: known(summary.XIRR, figures.xirr),
    months: figures.monthsLabels,
    investedData: figures.investedData,
    currentData: figures.currentData,
  };
}

export type FamilyReport = ReturnType<typeof familyReport>;

export function monthlyChart(
  { months, investedData, currentData }: Pick<FamilyReport, 'months' | 'investedData' | 'currentData'>,
  { type, background, labels }: Looks['familyReport']['chart'],
  height: number,
): AxisChart {
  const chart = {
    months,
    investedData,
    currentData,
    height,
    backgroundColor: colors[background],
    labelColor: colors[labels],
  };
  if (type !== 'area') return familyMFMonthlyReportBarGraph({ ...chart, type });
  return familyMFReportMonthlyGraph({
    ...chart,
    investedAmountGraphColor: colors.cynicalBlack,
    currentAmountGraphColor: colors.garfield,
  });
}

/** The strip of live SIPs, or nothing where it is not shown. */
export const liveSIPStrip = (summary: FamilyLiveSIPSummary, isAlways = false, isInBuild = showLiveSip) =>
  isAlways || (isInBuild && (summary.familyTotalSipCount ?? -1) >= 0) ? setLiveSIPDataFormat(summary) : undefined;
