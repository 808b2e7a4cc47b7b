import { ifSet } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { InvestorRecord } from '@/session/investorRecord';
import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';
import { asyncStorageKeys as keys } from '@/session/storage';
import { fieldsOf, needed, neededListOf, neededTextsIn, numberOf, textOf, type Fields } from '@/utils/fields';

import type { MemberId } from './members';

/** One kind of investment in a family's or a member's funds: its share in per cent and what it is worth in rupees. */
export const allocationOf = ({ asset_type, holding, holdingAmount, color_code }: Fields) => ({
  asset_type: textOf(asset_type),
  holding: needed(numberOf(holding)),
  holdingAmount: numberOf(holdingAmount),
  color_code: textOf(color_code),
});

/** The family's totals; amounts are texts, grouped and with decimals, as the platform writes them. */
const totalsOf = (family: Fields) => ({
  ...neededTextsIn(family, [
    'Investment',
    'Valuation',
    'AbsReturn',
    'Cagr',
    'TotalTodayGainLoss',
    'TodayGainLossText',
    'TotalGainLoss',
  ]),
  PortfolioAssetAllocationFamily: neededListOf(family.PortfolioAssetAllocationFamily, allocationOf),
});

const memberOf = (member: Fields) => ({
  ...neededTextsIn(member, [
    'ID',
    'Name',
    'Investment',
    'Valuation',
    'GainLoss',
    'TodayGainLoss',
    'TodayGainLossText',
    'AbsRtn',
    'Cagr',
  ]),
  pan: textOf(member.pan),
  /** 0 means that there is nothing to show of this member's folios. */
  InvestmentValue: numberOf(member.InvestmentValue),
});

export type FamilyMFTotals = ReturnType<typeof totalsOf>;
export type FamilyAllocation = ReturnType<typeof allocationOf>;
export type MemberMFSummary = ReturnType<typeof memberOf>;

export interface FamilyMFReport {
  familyData: FamilyMFTotals;
  familyMembers: MemberMFSummary[];
}

const reportOf = (family: unknown, members: unknown): FamilyMFReport => ({
  familyData: totalsOf(fieldsOf(family)),
  familyMembers: neededListOf(members, memberOf),
});

/** The platform may work on it for minutes. */
const patience = 900_000;

/** The family's mutual funds: its totals, and each member's. */
export const mfReport = (): InvestorRecord<FamilyMFReport> => ({
  question: {
    url: API_URLS.mfReport,
    form: { agent_id: getArnIDforAPI(), user_id: getClientIDforAPI(), view: '2' },
    timeout: patience,
    read: ifSet(({ Family, Client }) => reportOf(Family, Client)),
    words: { lost: 'There is a problem in getting Family MF Report' },
  },
  key: [keys.familyData, keys.familyMembers],
  dateKey: keys.lastMFReportUpdateDate,
  restore(stored) {
    const { familyData, familyMembers } = fieldsOf(stored);
    const report = reportOf(familyData, familyMembers);
    return familyData && report.familyMembers.length ? report : undefined;
  },
  isFamilyMoney: true,
});

/** One member's line of the report, once it is there. */
export const memberIn = (report: FamilyMFReport | undefined, id: MemberId) =>
  report?.familyMembers.find(({ ID }) => ID === String(id));
