import { returnCalculatorRate } from '@/config/tables/reports';

import { convertNumberToIndianComma, removeCommaAndConvertToFloat } from './amounts';
import { cutRupees, rupeesOf } from './money';

export interface FamilyMFReportSummary {
  CurrentValue?: string;
  InvestedAmt?: string;
  ProfitLossAmt?: string;
  dayChangeAmountNew?: string | number;
  dayChangeAmt?: string | number;
  dayChangeSign?: string;
  AbsReturnAmt?: string | number;
  XIRR?: string | number;
  familyReportData?: { month: string; InvestmentAmt?: number; CurrentValueAmt?: number }[];
}

export interface FamilyLiveSIPSummary {
  familyTotalSipAmount?: number;
  familyTotalSipCount?: number;
}

/** What stands in the summary before the first answer. The card shows it as unknown. */
const noAmount = rupeesOf('0.0');

/** What is unknown leaves a gap in the chart, and is no zero. */
const toPaise = (amount?: number) => (amount === undefined ? null : Number(amount.toFixed(2)));

/** The platform's family summary as the family card shows it. */
export const getFamilyMFReportData = (summary: FamilyMFReportSummary) => {
  const { dayChangeAmountNew: dayChange, familyReportData } = summary;
  const dayChangeFloatValue = typeof dayChange === 'string' ? removeCommaAndConvertToFloat(dayChange) : dayChange || 0;
  const months = Array.isArray(familyReportData) ? familyReportData : [];
  return {
    currentValue: cutRupees(summary.CurrentValue, noAmount),
    currentFloatValue: removeCommaAndConvertToFloat(summary.CurrentValue),
    investedAmt: cutRupees(summary.InvestedAmt, noAmount),
    investedFloatAmt: removeCommaAndConvertToFloat(summary.InvestedAmt),
    profitLossAmt: cutRupees(summary.ProfitLossAmt, noAmount),
    dayChangeAmountNew: rupeesOf(
      dayChange && typeof dayChange === 'string' ? dayChange : convertNumberToIndianComma(dayChangeFloatValue),
    ),
    dayChangeFloatValue,
    dayChangeAmt: summary.dayChangeAmt,
    dayChangeSign: summary.dayChangeSign,
    absReturnAmt: summary.AbsReturnAmt,
    xirr: summary.XIRR,
    monthsLabels: months.map(({ month }) => month),
    investedData: months.map(({ InvestmentAmt }) => toPaise(InvestmentAmt)),
    currentData: months.map(({ CurrentValueAmt }) => toPaise(CurrentValueAmt)),
  };
};

/** One member's totals stand in less room than the family's, under shorter titles. */
export const setLiveSIPDataFormat = (summary?: FamilyLiveSIPSummary | null, isShort = false) => {
  const amount = summary?.familyTotalSipAmount ?? -1;
  const count = summary?.familyTotalSipCount ?? -1;
  return {
    amount: amount >= 0 ? rupeesOf(convertNumberToIndianComma(amount)) : '-',
    count: count >= 0 ? count : '-',
    amountTitle: isShort ? 'SIP Amount' : 'Total SIP Amount',
    countTitle: isShort ? 'SIP Count' : 'Total SIP Count',
  };
};

/** What an amount grows to in some years; savings, deposits and PPF earn interest every quarter. */
export const calculateReturnValues = (amount: number, years: number) => {
  const { savingRate, fdRate, ppfRate, mfRate } = returnCalculatorRate;
  const quarterly = (rate: number) => Math.trunc(amount * (1 + rate / 400) ** (4 * years));
  return {
    savingAmount: quarterly(savingRate),
    fdAmount: quarterly(fdRate),
    ppfAmount: quarterly(ppfRate),
    mfAmount: Math.trunc(amount * (1 + mfRate / 100) ** years),
  };
};

// Shares below the first number are widened by the second.
const widenings: [under: number, by: number][] = [
  [1, 2],
  [2, 5],
  [3, 8],
  [6, 10],
  [10, 15],
  [15, 18],
];

/** The two widths of a share's bar. Shares are widened, so that small ones are seen; no larger one has a shorter bar. */
export const getBarFlexValues = (percentage = 0) => {
  const widening = widenings.find(([limit]) => percentage < limit)?.[1] ?? (percentage <= 20 ? 20 : 25);
  const showPercentage = percentage > 0 ? Math.min(percentage + widening, 100) : 0;
  return { showPercentage, remainingPercentage: 100 - showPercentage };
};

const badges: Partial<Record<string, string>> = {
  'Mutual Fund': 'MF',
  Equity: 'EQ',
  'Post Office': 'PO',
  'Fixed Deposit': 'FD',
  'FD (Fixerra)': 'FD',
  Commodity: 'COM',
  'Real Estate': 'RE',
  'Life Insurance': 'LI',
  Mediclaim: 'MED',
  Accidental: 'ACC',
  Vehicle: 'VC',
  Others: 'OTH',
  'PMS and Alt Investment': 'PMS',
};

/** The badge of an asset class: a fixed one, or the initials of its first two words. */
export const getShortCode = (text?: string | null) => {
  const label = text ?? '';
  const words = label
    .split(label.includes('/') ? '/' : ' ')
    .map((word) => word.trim())
    .filter(Boolean);
  const initials = words.slice(0, 2).map((word) => word.charAt(0).toUpperCase());
  return badges[label] ?? (initials.length === 2 ? initials.join('') : label);
};
