/*
 * Turns replies for the home screen into typed records and describes each request as an
 * InvestorRecord: what to ask, how to read the reply, under which key the result is kept and how a
 * stored copy is read back. Stored copies arrive as unknown, just like replies, so they pass
 * through field readers too. The account's ids are read when a record function is called, so each
 * description holds the ids of that moment.
 */
import { ifOne, ifSet } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { InvestorRecord } from '@/session/investorRecord';
import { getArnIDforAPI, getClientIDString, getClientIDforAPI } from '@/session/sessionStore';
import { asyncStorageKeys as keys } from '@/session/storage';
import { noticeLinks } from '@/shared/goals/factFinder';
import { fieldsOf, listOf, needed, neededListOf, neededTextsIn, numberOf, textOf, type Fields } from '@/utils/fields';

import type { AllocationPoint, DashboardGoal, HomeMFReport, RecommendedCategory, VendrelStatus } from './layoutProps';

const connectionLost = 'Problem in communicating with server';

export interface DashboardData {
  familyMFReport: HomeMFReport;
  familyMemberAllocation: AllocationPoint[];
  myGoals: DashboardGoal[];
}

/**
 * Serves replies and stored copies alike. It leaves out showTodaysGain, because the two write that
 * flag differently: the text '1' in a reply, a boolean in a stored copy. dayChangeAmountNew stays
 * a number if it came as one; anything else goes through textOf.
 */
const summaryOf = (summary: Fields): HomeMFReport => ({
  ...neededTextsIn(summary, ['CurrentValue', 'InvestedAmt', 'ProfitLossAmt', 'AbsReturnAmt', 'XIRR']),
  dayChangeAmountNew:
    typeof summary.dayChangeAmountNew === 'number' ? summary.dayChangeAmountNew : textOf(summary.dayChangeAmountNew),
  dayChangeAmt: textOf(summary.dayChangeAmt),
  dayChangeSign: textOf(summary.dayChangeSign),
  familyReportData: neededListOf(summary.familyReportData, ({ month, InvestmentAmt, CurrentValueAmt }) => ({
    month: textOf(month),
    InvestmentAmt: needed(numberOf(InvestmentAmt)),
    CurrentValueAmt: needed(numberOf(CurrentValueAmt)),
  })),
});

/**
 * Its output has the field names of its input, so one reader fits both the reply's GoalData and
 * the stored myGoals.
 */
const goalOf = ({ goalId, GoalName, GoalImage, achievedPercent }: Fields): DashboardGoal => ({
  goalId: textOf(goalId),
  GoalName: textOf(GoalName),
  GoalImage: textOf(GoalImage),
  achievedPercent: numberOf(achievedPercent),
});

/** Pairs of a member's name and amount; a first name is enough in the chart. */
const allocationOf = (pairs: unknown): AllocationPoint[] =>
  neededListOf(pairs, ({ 0: name, 1: amount }) => ({
    name: needed(textOf(name)).split(' ')[0] || 'Member',
    y: needed(numberOf(amount)) ?? 0,
  }));

export function toDashboardData(data: Fields): DashboardData {
  // The shares lie one level down, as pairs: ['Sunita Nadkarni', 12.5] is cut at the first space
  // and becomes { name: 'Sunita', y: 12.5 }. Without that group the list is empty.
  const shares = fieldsOf(data.FamilyMemberAllocationData).FamilyMemberAllocation;
  return {
    // Only this text hides the day's change, not the number.
    familyMFReport: { ...summaryOf(fieldsOf(data.FamilyMFReport)), showTodaysGain: data.showTodaysGain !== '1' },
    familyMemberAllocation: allocationOf(shares),
    myGoals: listOf(fieldsOf(data.MyGoalsData).GoalData, goalOf),
  };
}

/**
 * Expects the shape that toDashboardData returns, not that of the reply. The shares are { name, y
 * } objects by now, so allocationOf, which reads positions 0 and 1, would not fit them.
 */
function restoreDashboard(stored: unknown): DashboardData {
  const { familyMFReport, familyMemberAllocation, myGoals } = fieldsOf(stored);
  const summary = fieldsOf(familyMFReport);
  // The flag is spread in last and is a boolean here: only a stored false hides the day's change,
  // and a copy without the flag shows it.
  return {
    familyMFReport: { ...summaryOf(summary), showTodaysGain: summary.showTodaysGain !== false },
    familyMemberAllocation: listOf(familyMemberAllocation, ({ name, y }) => ({
      name: textOf(name),
      y: numberOf(y) ?? 0,
    })),
    myGoals: listOf(myGoals, goalOf),
  };
}

export const dashboard = (): InvestorRecord<DashboardData> => ({
  question: {
    url: API_URLS.dashboard,
    form: { arn_id: getArnIDforAPI(), client_id: getClientIDforAPI() },
    read: ifSet(({ data }) => toDashboardData(fieldsOf(data))),
    notice: noticeLinks,
    words: { lost: connectionLost },
  },
  key: keys.dashboardData,
  dateKey: keys.lastDasboardUpdatedDate,
  restore: restoreDashboard,
  isFamilyMoney: true,
});

const vendrelOf = (status: Fields): VendrelStatus => ({
  vendrel: status.vendrel,
  name: textOf(status.name),
  totalAmt: textOf(status.totalAmt),
  atm_url: textOf(status.atm_url),
  passbook_url: textOf(status.passbook_url),
  folio: textOf(status.folio),
});

export const vendrel = (): InvestorRecord<{ vendrelData: VendrelStatus; showVendrel: unknown }> => ({
  question: {
    url: API_URLS.vendrelStatus,
    form: { arnId: getArnIDforAPI(), clientId: getClientIDforAPI() },
    read: ifSet(({ data }) => {
      // The flag is copied out beside the record as it came, so its type stays unknown and whoever
      // needs a boolean has to convert it.
      const vendrelData = vendrelOf(fieldsOf(data));
      return { vendrelData, showVendrel: vendrelData.vendrel };
    }),
    words: { lost: connectionLost },
  },
  key: keys.vendrelData,
  dateKey: keys.lastVendrelUpdateDate,
  restore(stored) {
    const { vendrelData, showVendrel } = fieldsOf(stored);
    return { vendrelData: vendrelOf(fieldsOf(vendrelData)), showVendrel };
  },
  isFamilyMoney: true,
});

/**
 * Input and output share their field names, so the same function reads the reply's data and
 * restores the stored copy.
 */
const sipsOf = (value: unknown) => {
  const { familyTotalSipAmount, familyTotalSipCount } = fieldsOf(value);
  return { familyTotalSipAmount: numberOf(familyTotalSipAmount), familyTotalSipCount: numberOf(familyTotalSipCount) };
};

export const liveSIP = (): InvestorRecord<ReturnType<typeof sipsOf>> => ({
  question: {
    url: API_URLS.familyWiseLiveSIP,
    json: { arn_id: getArnIDforAPI(), clientId: getClientIDString() },
    read: ifOne(({ data }) => sipsOf(data)),
    words: { refused: '' },
  },
  key: keys.sipFamilyWiseData,
  restore: sipsOf,
});

const categoriesOf = (value: unknown): RecommendedCategory[] =>
  listOf(value, ({ catId, categoryName, categoryImage }) => ({
    catId: textOf(catId),
    categoryName: textOf(categoryName),
    categoryImage: textOf(categoryImage),
  }));

/**
 * A reply without data reads as undefined, not as an empty list. An empty array is truthy, so "no
 * categories" still passes through categoriesOf as an answer of its own.
 */
export const recommendedFunds = (): InvestorRecord<RecommendedCategory[]> => ({
  question: {
    url: API_URLS.recommendedFunds,
    form: { arnId: getArnIDforAPI() },
    read: ifSet(({ data }) => (data ? categoriesOf(data) : undefined)),
    words: { refused: '', lost: connectionLost },
  },
  key: keys.recommendedFundsData,
  restore: categoriesOf,
});
