import { ifSet, ifTrue, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { InvestorRecord } from '@/session/investorRecord';
import { getArnIDforAPI } from '@/session/sessionStore';
import { asyncStorageKeys as keys } from '@/session/storage';
import { allocationOf } from '@/shared/family/mfReport';
import { fieldsOf, listOf, neededListOf, numberOf, textOf, type Fields } from '@/utils/fields';

const words = { lost: 'Problem in communicating with server.' };

const schemeTypeOf = ({ fund_type, ...entry }: Fields) => allocationOf({ ...entry, asset_type: fund_type });

const chartsOf = (schemeTypes: unknown, allocation: unknown) => ({
  schemeType: neededListOf(schemeTypes, schemeTypeOf),
  portfolioAssetAllocation: neededListOf(allocation, allocationOf),
});

/** How a member's funds are divided, by type of fund and by what they hold. */
export const clientGraphicalData = (memberId: string): InvestorRecord<ReturnType<typeof chartsOf>> => ({
  question: {
    url: API_URLS.clientGraphicalAnalysis,
    form: { agent_id: getArnIDforAPI(), user_id: memberId, view: '1' },
    read: ifTrue(({ SchemeType, PortfolioAssetAllocation }) => chartsOf(SchemeType, PortfolioAssetAllocation)),
    words,
  },
  key: `${keys.clientGraphicalData}_${memberId}`,
  dateKey: `${keys.lastGraphicalDataUpdateDate}_${memberId}`,
  restore(stored) {
    const { schemeType, portfolioAssetAllocation } = fieldsOf(stored);
    return {
      schemeType: listOf(schemeType, allocationOf),
      portfolioAssetAllocation: listOf(portfolioAssetAllocation, allocationOf),
    };
  },
});

export interface HoldingShare {
  name: string;
  /** In per cent, where that is told. */
  percentage?: number;
}

export const shareOf = (name: unknown, percentage: unknown): HoldingShare => ({
  name: textOf(name),
  percentage: numberOf(percentage),
});

const holdingsOf = (reply: Fields) => ({
  equityHolding: listOf(reply.EquityHolding, ({ equity, percentage }) => shareOf(equity, percentage)),
  sectorExposure: listOf(reply.SectorExposure, ({ sector, holding }) => shareOf(sector, holding)),
  debtHolding: listOf(reply.DebtHolding, ({ debt, holding }) => shareOf(debt, holding)),
});

/** The companies, sectors and loans behind a member's funds. */
export const graphicalAnalysis = (memberId: string): Question<ReturnType<typeof holdingsOf>> => ({
  url: API_URLS.graphicalAnalysis,
  form: { agent_id: getArnIDforAPI(), user_id: memberId },
  read: ifSet(holdingsOf),
  words,
});
