import { ifSet } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { FigureProps } from '@/components/Figures';
import type { InvestorRecord } from '@/session/investorRecord';
import { getArnIDforAPI } from '@/session/sessionStore';
import { asyncStorageKeys as keys } from '@/session/storage';
import type { MemberMFSummary } from '@/shared/family/mfReport';
import { fieldsOf, listOf, textOf, type Fields } from '@/utils/fields';

import { cutAmount, percent } from '../parts/amounts';

const rowOf = (row: Fields) => ({
  type: textOf(row.type),
  ColourCode: textOf(row.ColourCode),
  image: textOf(row.image),
  Investement: textOf(row.Investement),
  Valuation: textOf(row.Valuation),
  PremiumPerYear: textOf(row.PremiumPerYear),
  RiskCover: textOf(row.RiskCover),
  TotalOutstanding: textOf(row.TotalOutstanding),
  interestRate: textOf(row.interestRate),
});

export type WealthAssetRow = ReturnType<typeof rowOf>;

const reportOf = (reply: Fields) => ({
  TotalInvestmentMF: textOf(reply.TotalInvestmentMF),
  TotalValuationMF: textOf(reply.TotalValuationMF),
  TotalPremium: textOf(reply.TotalPremium),
  TotalRiskCover: textOf(reply.TotalRiskCover),
  TotalLiabilityOutstanding: textOf(reply.TotalLiabilityOutstanding),
  Investment: listOf(reply.Investment, rowOf),
  Insurance: listOf(reply.Insurance, rowOf),
  /** Not every distributor follows loans. */
  Liabilities: Array.isArray(reply.Liabilities) ? listOf(reply.Liabilities, rowOf) : undefined,
});

export type WealthReportReply = ReturnType<typeof reportOf>;

/** All that a member has, by class. */
export const wealthReport = (member: string): InvestorRecord<WealthReportReply> => ({
  question: {
    url: API_URLS.wealthReport,
    form: { agent_id: getArnIDforAPI(), advisor: 'all', branch: 'all', view: '1', user_id: member },
    timeout: 900_000,
    read: ifSet(reportOf),
    words: { refused: '', lost: 'There is a problem in getting Wealth Report', offline: '' },
  },
  key: `${keys.wealthReportData}_${member}`,
  dateKey: `${keys.lastWealthReportUpdateDate}_${member}`,
  restore: (stored) => reportOf(fieldsOf(stored)),
  isFamilyMoney: true,
});

/** The kinds of a row. */
export const reportTypes = { investment: 'investment', insurance: 'insurance', liability: 'liability' } as const;

export type ReportType = keyof typeof reportTypes;

export interface WealthSection {
  kind: ReportType;
  title: string;
  totals: FigureProps[];
  rows: { asset: WealthAssetRow; figures: FigureProps[] }[];
  /** Said when there is no row. */
  none: string;
}

/** The report as its views draw it. The member's funds are told as in the family's report, where that is known. */
export function sectionsOf(report: WealthReportReply, funds?: MemberMFSummary): WealthSection[] {
  const investedIn = (asset: WealthAssetRow) =>
    funds && asset.type === 'Mutual Fund' ? [funds.Investment, funds.Valuation] : [asset.Investement, asset.Valuation];
  const sections: WealthSection[] = [
    {
      kind: reportTypes.investment,
      title: 'Investment Portfolio Total',
      totals: [
        { label: 'Investment', value: cutAmount(report.TotalInvestmentMF) },
        { label: 'Current Value', value: cutAmount(report.TotalValuationMF) },
      ],
      rows: report.Investment.map((asset) => {
        const [invested, current] = investedIn(asset);
        return {
          asset,
          figures: [
            { label: 'Investment', value: cutAmount(invested) },
            { label: 'Current Value', value: cutAmount(current) },
          ],
        };
      }),
      none: 'Investment data not available.',
    },
    {
      kind: reportTypes.insurance,
      title: 'Insurance Portfolio Total',
      totals: [
        { label: 'Premium/Year', value: cutAmount(report.TotalPremium) },
        { label: 'Risk Cover', value: cutAmount(report.TotalRiskCover) },
      ],
      rows: report.Insurance.map((asset) => ({
        asset,
        figures: [
          { label: 'Premium/Year', value: cutAmount(asset.PremiumPerYear) },
          { label: 'Risk Cover', value: cutAmount(asset.RiskCover) },
        ],
      })),
      none: 'Insurance data not available.',
    },
  ];
  if (!report.Liabilities) return sections;
  return [
    ...sections,
    {
      kind: reportTypes.liability,
      title: 'Liabilities',
      totals: [{ label: 'Total Outstanding', value: cutAmount(report.TotalLiabilityOutstanding) }],
      rows: report.Liabilities.map((asset) => ({
        asset,
        figures: [
          // The report does not name the lender; the page behind the row does.
          { label: 'Lender Name (Loan ID)' },
          { label: 'Interest Rate', value: percent(asset.interestRate) },
        ],
      })),
      none: 'Liabilities data not available',
    },
  ];
}
