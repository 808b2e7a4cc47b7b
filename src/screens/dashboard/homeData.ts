import { api } from '@/api/api';
import { formOf } from '@/api/form';
import { getHeaders } from '@/api/headers';
import { Refusal, ask } from '@/api/queries';
import { API_URLS } from '@/api/urls';
import { toastForCommonError, toastForFailure } from '@/components/messages';
import type { AppStore } from '@/context/appContext';
import { keptAs, put, type InvestorRecord } from '@/session/investorRecord';
import { getArnIDforAPI, getClientIDString, getClientIDforAPI } from '@/session/sessionStore';
import { asyncStorageKeys as keys, getStorageItems, readRecord, save } from '@/session/storage';
import type { FamilyLiveSIPSummary } from '@/utils/reports';
import { listOf } from '@/utils/lists';
import { fullDateText } from '@/utils/storedDates';

import type {
  AimvaneFactFinderLinks,
  AllocationPoint,
  DashboardGoal,
  FamilyMFReportSummary,
  RecommendedCategory,
  VendrelStatus,
} from './layoutProps';

export const factFinderLinks = keptAs<AimvaneFactFinderLinks>(keys.aimvaneFactFinderFormLink);

export interface DashboardData {
  familyMFReport: FamilyMFReportSummary;
  familyMemberAllocation: AllocationPoint[];
  myGoals: DashboardGoal[];
  date?: string;
}

interface DashboardReply {
  status?: unknown;
  msg?: string;
  data?: {
    FamilyMFReport?: FamilyMFReportSummary;
    showTodaysGain?: unknown;
    FamilyMemberAllocationData?: { FamilyMemberAllocation?: unknown };
    MyGoalsData?: { GoalData?: unknown };
  };
  aimvaneFactFinderFormLink?: AimvaneFactFinderLinks;
}

/** Pairs of a member's name and amount; a first name is enough in the chart. */
export const getFamilyMemberAllocationfromResponse = (list: unknown): AllocationPoint[] =>
  listOf<[string, number]>(list).map(([name, y]) => ({ name: String(name).split(' ')[0], y }));

export const toDashboardData = (data: NonNullable<DashboardReply['data']>): DashboardData => ({
  // Only this text hides the day's change, not the number.
  familyMFReport: { ...data.FamilyMFReport, showTodaysGain: data.showTodaysGain !== '1' },
  familyMemberAllocation: getFamilyMemberAllocationfromResponse(
    data.FamilyMemberAllocationData?.FamilyMemberAllocation,
  ),
  myGoals: listOf(data.MyGoalsData?.GoalData),
});

export const dashboard: InvestorRecord<DashboardData> = {
  name: [keys.dashboardData],
  async load() {
    const { data: reply } = await ask<DashboardReply>({
      url: API_URLS.dashboard,
      data: formOf({ arn_id: getArnIDforAPI(), client_id: getClientIDforAPI() }),
    });
    if (reply.aimvaneFactFinderFormLink) put(factFinderLinks, reply.aimvaneFactFinderFormLink);
    if (!reply.status) throw new Refusal(reply.msg);
    return { ...toDashboardData(reply.data!), date: fullDateText() };
  },
  onFailure: toastForFailure,
  async read() {
    const [data, date] = await Promise.all([
      readRecord<DashboardData>(keys.dashboardData),
      getStorageItems(keys.lastDasboardUpdatedDate).catch(() => null),
    ]);
    return data && { ...data, date: date ?? undefined };
  },
  write({ date, ...data }) {
    save(keys.dashboardData, data);
    save(keys.lastDasboardUpdatedDate, date);
  },
};

export const vendrel: InvestorRecord<{ vendrelData: VendrelStatus; showVendrel: unknown }> = {
  ...keptAs(keys.vendrelData),
  async load() {
    const { data: reply } = await ask({
      url: API_URLS.vendrelStatus,
      data: formOf({ arnId: getArnIDforAPI(), clientId: getClientIDforAPI() }),
    });
    if (!reply.status) throw new Refusal(reply.msg);
    return { vendrelData: reply.data, showVendrel: reply.data.vendrel };
  },
  onFailure: toastForFailure,
};

export const liveSIP: InvestorRecord<FamilyLiveSIPSummary> = {
  ...keptAs(keys.sipFamilyWiseData),
  async load() {
    const { data: reply } = await ask({
      url: API_URLS.familyWiseLiveSIP,
      headers: getHeaders(),
      data: { arn_id: getArnIDforAPI(), clientId: getClientIDString() },
    });
    if (reply.status !== 1) throw new Refusal();
    return reply.data;
  },
  onFailure: (failure) => toastForFailure(failure, toastForCommonError),
};

export const recommendedFunds: InvestorRecord<RecommendedCategory[]> = {
  ...keptAs(keys.recommendedFundsData),
  async load() {
    const { data: reply } = await ask({
      url: API_URLS.recommendedFunds,
      data: formOf({ arnId: getArnIDforAPI() }),
    });
    if (!reply.status || !reply.data) throw new Refusal();
    return listOf(reply.data);
  },
  onFailure: toastForFailure,
};

/** Feeds the badge of the bell. */
export async function getNotificationCount(store: AppStore) {
  const outcome = await api<{ status?: unknown; count?: number }>({
    url: API_URLS.notificationCount,
    data: formOf({ arnId: getArnIDforAPI(), clientId: getClientIDforAPI() }),
  });
  if (outcome.end === 'failed') toastForCommonError();
  if (outcome.end === 'reply' && outcome.data?.status) store.setNotificationCount(outcome.data.count);
}
