import type { FamilyMFTotals } from '@/shared/family/mfReport';
import { toneOf } from '@/theme/text';
import { wholeRupees } from '@/utils/reports';

const percent = (rate: string) => `${rate || '0.0'}%`;

export const familyTotals = (family: FamilyMFTotals) => ({
  headline: { title: 'Current Value', value: wholeRupees(family.Valuation) },
  change: {
    title: family.TodayGainLossText,
    value: wholeRupees(family.TotalTodayGainLoss),
    tone: toneOf(family.TotalTodayGainLoss),
  },
  totals: [
    { title: 'Investment Cost', value: wholeRupees(family.Investment) },
    { title: 'Total Profit/Loss', value: wholeRupees(family.TotalGainLoss), tone: toneOf(family.TotalGainLoss) },
    { title: 'Absolute Return', value: percent(family.AbsReturn) },
    { title: 'XIRR', value: percent(family.Cagr) },
  ],
});
