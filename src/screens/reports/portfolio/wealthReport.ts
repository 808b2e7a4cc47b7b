import { ifSet } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { FigureProps } from '@/components/Figures';
import type { InvestorRecord } from '@/session/investorRecord';
import { getArnIDforAPI } from '@/session/sessionStore';
import { asyncStorageKeys as keys } from '@/session/storage';
import type { MemberId } from '@/shared/family/members';
import type { MemberMFSummary } from '@/shared/family/mfReport';
import { percent } from '@/utils/amounts';
import { fieldsOf, listIn, neededListOf, neededTextsIn, textOf, textsIn, type Fields } from '@/utils/fields';
import { cutRupees } from '@/utils/money';

const amounts = [
  'Investement',
  'Valuation',
  'PremiumPerYear',
  'RiskCover',
  'TotalOutstanding',
  'interestRate',
] as const;

/** Each kind of row has amounts of its own. */
const rowWith =
  (...own: (typeof amounts)[number][]) =>
  (row: Fields) => ({
    ...textsIn(row, ['ColourCode', 'image', ...amounts]),
    ...neededTextsIn(row, ['type', ...own]),
  });

export type WealthAssetRow = ReturnType<ReturnType<typeof rowWith>>;

const reportOf = (reply: Fields) => ({
  ...neededTextsIn(reply, ['TotalInvestmentMF', 'TotalValuationMF', 'TotalPremium', 'TotalRiskCover']),
  TotalLiabilityOutstanding: textOf(reply.TotalLiabilityOutstanding),
  Investment: neededListOf(reply.Investment, rowWith('Investement', 'Valuation')),
  Insurance: neededListOf(reply.Insurance, rowWith('PremiumPerYear', 'RiskCover')),
  /** Not every distributor follows loans. */
  Liabilities: listIn(reply.Liabilities, rowWith('TotalOutstanding', 'interestRate')),
});

export type WealthReportReply = ReturnType<typeof reportOf>;

/** All that a member has, by class. */
export const wealthReport = (member: MemberId): InvestorRecord<WealthReportReply> => ({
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
  const investedIn = (asset: WealthAssetRow): [invested: string, current: string] =>
    funds && asset.type === 'Mutual Fund' ? [funds.Investment, funds.Valuation] : [asset.Investement, asset.Valuation];
  const sections: WealthSection[] = [
    {
      kind: reportTypes.investment,
      title: 'Investment Portfolio Total',
      totals: [
        { label: 'Investment', value: cutRupees(report.TotalInvestmentMF) },
        { label: 'Current Value', value: cutRupees(report.TotalValuationMF) },
      ],
      rows: report.Investment.map((asset) => {
        const [invested, current] = investedIn(asset);
        return {
          asset,
          figures: [
            { label: 'Investment', value: cutRupees(invested) },
            { label: 'Current Value', value: cutRupees(current) },
          ],
        };
      }),
      none: 'Investment data not available.',
    },
    {
      kind: reportTypes.insurance,
      title: 'Insurance Portfolio Total',
      totals: [
        { label: 'Premium/Year', value: cutRupees(report.TotalPremium) },
        { label: 'Risk Cover', value: cutRupees(report.TotalRiskCover) },
      ],
      rows: report.Insurance.map((asset) => ({
        asset,
        figures: [
          { label: 'Premium/Year', value: cutRupees(asset.PremiumPerYear) },
          { label: 'Risk Cover', value: cutRupees(asset.RiskCover) },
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
      totals: [{ label: 'Total Outstanding', value: cutRupees(report.TotalLiabilityOutstanding) }],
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
