import type { FamilyMFTotals, MemberMFSummary } from '@/shared/family/mfReport';
import { toneOf } from '@/theme/text';
import { percent } from '@/utils/amounts';
import { cutRupees } from '@/utils/money';

/** What a family or a member has in funds, in the platform's own texts. */
interface FundFigures {
  Investment: string;
  Valuation: string;
  gainLoss: string;
  dayGain: string;
  dayGainText: string;
  absoluteReturn: string;
  Cagr: string;
}

const fundTotals = (funds: FundFigures) => ({
  headline: { label: 'Current Value', value: cutRupees(funds.Valuation) },
  change: { label: funds.dayGainText, value: cutRupees(funds.dayGain), tone: toneOf(funds.dayGain) },
  totals: [
    { label: 'Investment Cost', value: cutRupees(funds.Investment) },
    { label: 'Total Profit/Loss', value: cutRupees(funds.gainLoss), tone: toneOf(funds.gainLoss) },
    { label: 'Absolute Return', value: percent(funds.absoluteReturn) },
    { label: 'XIRR', value: percent(funds.Cagr) },
  ],
});

export const familyTotals = ({ TotalGainLoss, TotalTodayGainLoss, AbsReturn, ...family }: FamilyMFTotals) =>
  fundTotals({
    ...family,
    gainLoss: TotalGainLoss,
    dayGain: TotalTodayGainLoss,
    dayGainText: family.TodayGainLossText,
    absoluteReturn: AbsReturn,
  });

export const memberTotals = ({ GainLoss, TodayGainLoss, AbsRtn, ...member }: MemberMFSummary) =>
  fundTotals({
    ...member,
    gainLoss: GainLoss,
    dayGain: TodayGainLoss,
    dayGainText: member.TodayGainLossText,
    absoluteReturn: AbsRtn,
  });
