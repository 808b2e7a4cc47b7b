import type { FamilyMFTotals } from '@/shared/family/mfReport';
import { toneOf } from '@/theme/text';
import { wholeRupees } from '@/utils/reports';

const percent = (rate: string) => `${rate || '0.0'}%`;

export const familyTotals = (family: FamilyMFTotals) => ({
  headline: { label: 'Current Value', value: wholeRupees(family.Valuation) },
  change: {
    label: family.TodayGainLossText,
    value: wholeRupees(family.TotalTodayGainLoss),
    tone: toneOf(family.TotalTodayGainLoss),
  },
  totals: [
    { label: 'Investment Cost', value: wholeRupees(family.Investment) },
    { label: 'Total Profit/Loss', value: wholeRupees(family.TotalGainLoss), tone: toneOf(family.TotalGainLoss) },
    { label: 'Absolute Return', value: percent(family.AbsReturn) },
    { label: 'XIRR', value: percent(family.Cagr) },
  ],
});
