import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { useAppStore, type AppStore } from '@/context/appContext';
import { logScreenViewEvent } from '@/session/analytics';
import { submitDeviceToken } from '@/session/deviceToken';
import { fetchMobileFeatureSettings } from '@/session/featureSettings';
import {
  hasNews,
  isDue,
  refresh,
  refreshAnew,
  showStored,
  threeMoreTries,
  useIsAskingForNews,
  useRecord,
  type InvestorRecord,
} from '@/session/investorRecord';
import { getAppCustomizationData, getLoginData } from '@/session/sessionStore';
import { fetchAppMasterData } from '@/session/sharedCalls';
import { asyncStorageKeys as keys, getStorageItems } from '@/session/storage';
import { getDateAndTime } from '@/utils/dates';

import { dashboard, factFinderLinks, getNotificationCount, liveSIP, recommendedFunds, vendrel } from './homeData';
import { liveIndexes } from './indexes';
import { announcements, banners } from './notices';
import { createUpdateCheck } from './updateCheck';

const others: InvestorRecord<any>[] = [liveSIP, recommendedFunds, liveIndexes, banners, announcements];

async function checkDeviceTokenSubmitted() {
  if (!(await getStorageItems(keys.isDeviceTokenSubmitted).catch(() => null))) submitDeviceToken();
}

function createRefresh(store: AppStore) {
  const updates = createUpdateCheck(store);
  const tries = threeMoreTries();
  // Not all that is shown outlives the screen, as the money does: built anew, it asks whatever is known.
  let isFirst = true;

  async function checkLocalDashboardData() {
    showStored(vendrel);
    if (!(await hasNews(dashboard))) return;
    refresh(dashboard, tries);
    refresh(vendrel);
  }

  return {
    updates,
    /** Asks for everything on the home screen, unless the family's money was known to be fresh half an hour ago. */
    checkData() {
      if (!isFirst && !isDue(dashboard)) return;
      isFirst = false;
      updates.checkAgain();
      checkLocalDashboardData();
      getNotificationCount(store);
      for (const record of others) refresh(record);
      fetchAppMasterData();
      fetchMobileFeatureSettings();
    },
    /** What was drawn from the instant-withdrawal folio is missing in the family's value too. */
    async getVendrelStatus() {
      refreshAnew(vendrel);
      if (await hasNews(dashboard)) refresh(dashboard, tries);
    },
  };
}

/** Asks whenever the home screen comes into view, from another screen or from outside the app. */
function useRefresh() {
  const store = useAppStore();
  const [{ updates, checkData, getVendrelStatus }] = useState(() => createRefresh(store));

  useEffect(() => {
    updates.checkAppUpdates();
    checkDeviceTokenSubmitted();
    showStored(factFinderLinks);
    const { dashboardScreen } = getAppCustomizationData();
    logScreenViewEvent({ screen_class: dashboardScreen, screen_name: dashboardScreen });
    const foreground = AppState.addEventListener('change', (state) => state === 'active' && checkData());
    return () => {
      foreground.remove();
      updates.end();
    };
  }, [updates, checkData]);

  useFocusEffect(useCallback(() => checkData(), [checkData]));

  return { checkData, getVendrelStatus };
}

const unknown = {};
const none: never[] = [];

/** The family's money and all that stands around it, as far as it is known by now. */
export function useHomeData() {
  const operations = useRefresh();
  const { data: family, isFetching, error } = useRecord(dashboard);
  const { data: vendrelStatus, isFetching: refreshingVendrel } = useRecord(vendrel);
  const { data: funds, isFetching: loadingRecommendedFunds } = useRecord(recommendedFunds);
  const { data: sips, isFetching: liveSIPLoading } = useRecord(liveSIP);
  const { data: links } = useRecord(factFinderLinks);
  return {
    ...operations,
    /** The first request failed: there is nothing to show, and nothing on its way. */
    isMissing: !family && !isFetching && error !== null,
    refreshingData: useIsAskingForNews(dashboard),
    lastUpdateDate: family?.date ? getDateAndTime(new Date(family.date)) : '',
    records: {
      // What is not known must not look like no money.
      loading: isFetching || !family,
      familyMFReport: family?.familyMFReport ?? unknown,
      familyMemberAllocation: family?.familyMemberAllocation ?? none,
      myGoals: family?.myGoals ?? none,
      refreshingVendrel,
      showVendrel: Boolean(vendrelStatus ? vendrelStatus.showVendrel : getLoginData().vendrel),
      vendrelData: vendrelStatus?.vendrelData ?? unknown,
      loadingRecommendedFunds,
      recommendedFunds: funds ?? none,
      liveSIPLoading,
      familyWiseLiveSIPData: sips ?? unknown,
      aimvaneFactFinderLinks: links ?? unknown,
    },
  };
}
