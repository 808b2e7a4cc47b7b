/*
 * Turns the platform's family summary into the texts, colours and series of the family card.
 * `familyReport` has the figures formatted first and then picks colours by the look it is given;
 * the three monthly lists in its result are what `monthlyChart` draws. `liveSIPStrip` stands
 * apart, working from a summary of its own: a missing SIP count hides the strip, while a count of
 * 0 still shows it.
 */
import { familyMFMonthlyReportBarGraph } from '@/components/chart/charts';
import { downSymbol, upSymbol } from '@/config/symbols';
import { portfoliTabNames, showLiveSip } from '@/config/tables/reports';
import { colors } from '@/theme/colors';
import { getFamilyMFReportData, setLiveSIPDataFormat, type FamilyLiveSIPSummary } from '@/utils/reports';

import type { FamilyMFReportSummary } from '../layoutProps';

import type { Looks } from './looks';

declare module '@/session/routes' {
  interface RouteParams {
    /** `gotTo` is the place of the tab that opens first. */
    Portfolio: { gotTo: number } | undefined;
  }
}

/**
 * Follows the order in which the tab names are declared, so moving a name there moves this place
 * with it.
 */
export const liveSIPTab = Object.values(portfoliTabNames).indexOf(portfoliTabNames.LiveSIP);

/**
 * Without a sign there is no arrow; a sign other than '+' points down.
 */
const arrowOf = (sign?: string) => (sign === '+' ? upSymbol : sign ? downSymbol : '');

/** What the family card shows of the platform's summary. */
export function familyReport(summary: FamilyMFReportSummary, look: Looks['familyReport']) {
  const figures = getFamilyMFReportData(summary);
  const { currentFloatValue, investedFloatAmt, dayChangeSign, dayChangeAmt } = figures;
  // Equal amounts count as a gain.
  const isGain = currentFloatValue >= investedFloatAmt;
  // Stays empty when both sign and amount are missing, which also leaves out the brackets below.
  const change = `${arrowOf(dayChangeSign)}${dayChangeAmt ?? ''}`;
  // `dayChange` is `false` instead of an object only when `showTodaysGain` is exactly false; a
  // missing flag shows it.
  return {
    currentValue: figures.currentValue,
    currentColor: colors[isGain ? look.gain : look.loss],
    dayChange: summary.showTodaysGain !== false && {
      text: figures.dayChangeAmountNew + (change && ` (${change})`),
      color: colors[dayChangeSign === '+' ? look.rise : change ? look.fall : 'black'],
    },
    invested: figures.investedAmt,
    profitLoss: figures.profitLossAmt,
    absoluteReturn: String(figures.absReturnAmt ?? '-'),
    xirr: String(figures.xirr ?? '-'),
    months: figures.monthsLabels,
    investedData: figures.investedData,
    currentData: figures.currentData,
  };
}

export type FamilyReport = ReturnType<typeof familyReport>;

export const monthlyChart = (
  { months, investedData, currentData }: Pick<FamilyReport, 'months' | 'investedData' | 'currentData'>,
  { type, background, labels }: Looks['familyReport']['chart'],
  height: number,
) =>
  familyMFMonthlyReportBarGraph({
    months,
    investedData,
    currentData,
    height,
    type,
    backgroundColor: colors[background],
    labelColor: colors[labels],
  });

/** The strip of live SIPs, or nothing where it is not shown. */
export const liveSIPStrip = (summary: FamilyLiveSIPSummary, isInBuild = showLiveSip) =>
  isInBuild && (summary.familyTotalSipCount ?? -1) >= 0 ? setLiveSIPDataFormat(summary) : undefined;
