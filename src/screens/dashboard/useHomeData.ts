import { useEffect, useState } from 'react';

import type { Question } from '@/api/questions';
import { currentSession } from '@/api/requestSession';
import { logScreenViewEvent } from '@/session/analytics';
import { appState, useAppState } from '@/session/appState';
import { fetchAnswer, threeMoreTries, useAnswer, wasLost } from '@/session/answers';
import { submitDeviceToken } from '@/session/deviceToken';
import { fetchMobileFeatureSettings } from '@/session/featureSettings';
import {
  checkForNews,
  isDue,
  moneyMayHaveMoved,
  refresh,
  refreshBy,
  showStored,
  useIsAskingForNews,
  useRecord,
  type AskedRecord,
} from '@/session/investorRecord';
import { fetchAppMasterData } from '@/session/masterData';
import { asyncStorageKeys as keys, getStorageItems } from '@/session/storage';
import { useAppReturn, useReturn } from '@/session/useReturn';
import { factFinderLinks } from '@/shared/goals/factFinder';
import { notificationCount } from '@/shared/notificationCount';
import { getDateAndTime } from '@/utils/dates';
import { waitFor } from '@/utils/timing';

import { dashboard, liveSIP, recommendedFunds, vendrel } from './homeData';
import { liveIndexes } from './notices/indexes';
import { announcements, banners } from './notices/notices';
import { newFundOffers } from './notices/offers';
import { createUpdateCheck } from './updateCheck';

async function checkDeviceTokenSubmitted() {
  if (!(await getStorageItems(keys.isDeviceTokenSubmitted).catch(() => null))) void submitDeviceToken();
}

function createRefresh() {
  const updates = createUpdateCheck();
  const tries = threeMoreTries();
  // Not all that is shown outlives the screen, as the money does: built anew, it asks whatever is known.
  let isFirst = true;

  async function checkLocalDashboardData() {
    if (await checkForNews(dashboard())) void refresh(dashboard(), tries);
  }

  return {
    updates,
    /**
     * Asks for everything on the home screen, unless the family's money was known to be fresh half an hour ago. What
     * got lost on its way is asked for all the same.
     */
    async checkData() {
      const isOpen = isFirst || isDue(dashboard());
      // The splash or the sign-in has just asked for the settings.
      const kept = isFirst ? 'once' : 'session';
      isFirst = false;
      if (isOpen) {
        const session = currentSession();
        updates.checkAgain();
        void checkLocalDashboardData();
        // A phone sends five requests at a time. That for the family's money leaves once the stored copy has been read,
        // and is not to wait behind the notices.
        await showStored(dashboard());
        await waitFor(0);
        if (session !== currentSession()) return;
      }
      // What was drawn from the instant-withdrawal folio is missing in the family's value too.
      void refreshBy(vendrel(), 'whenDue');
      for (const record of [liveSIP(), recommendedFunds()]) if (isOpen || isDue(record)) void refresh(record);
      const others: Question<unknown>[] = [
        notificationCount(),
        liveIndexes,
        banners(),
        announcements(),
        newFundOffers(),
      ];
      for (const question of others) if (isOpen || wasLost(question)) void fetchAnswer(question);
      if (!isOpen) return;
      void fetchAppMasterData();
      void fetchMobileFeatureSettings({ kept });
    },
  };
}

/** Asks whenever the home screen comes into view, from another screen or from outside the app. */
function useRefresh() {
  const [{ updates, checkData }] = useState(createRefresh);

  useEffect(() => {
    updates.checkAppUpdates();
    void checkDeviceTokenSubmitted();
    void showStored(factFinderLinks());
    const { dashboardScreen } = appState().layouts;
    logScreenViewEvent({ screen_class: dashboardScreen, screen_name: dashboardScreen });
    return updates.end;
  }, [updates]);

  useReturn(checkData);
  // This screen is the first to hear of it, so whatever lies above it knows that its figures are due.
  useAppReturn(() => {
    moneyMayHaveMoved();
    void checkData();
  });

  return checkData;
}

function momentOf({ askedAt, confirmedAt }: AskedRecord<unknown>) {
  const moment = askedAt || confirmedAt;
  return moment ? getDateAndTime(new Date(moment)) : '';
}

const unknown = {};
const none: never[] = [];

/** The family's money and all that stands around it, as far as it is known by now. */
export function useHomeData() {
  const checkData = useRefresh();
  const family = useRecord(dashboard());
  const balance = useRecord(vendrel());
  const funds = useRecord(recommendedFunds());
  const sips = useRecord(liveSIP());
  const links = useRecord(factFinderLinks());
  const unread = useAnswer(notificationCount(), { kept: 'session', asks: false });
  const isVendrelClient = useAppState((state) => Boolean(state.loginData.vendrel));
  return {
    checkData,
    isMissing: family.isMissing,
    refreshingData: useIsAskingForNews(dashboard()),
    lastUpdateDate: momentOf(family),
    notificationCount: unread.answer ?? 0,
    records: {
      // What is not known must not look like no money.
      loading: family.isAsking || !family.answer,
      familyMFReport: family.answer?.familyMFReport ?? unknown,
      familyMemberAllocation: family.answer?.familyMemberAllocation ?? none,
      myGoals: family.answer?.myGoals ?? none,
      refreshingVendrel: balance.isAsking,
      isVendrelMissing: balance.isMissing,
      // A balance is taken for today's, unless it says otherwise.
      oldVendrelDate: balance.isLost ? momentOf(balance) : '',
      showVendrel: balance.answer ? Boolean(balance.answer.showVendrel) : isVendrelClient,
      vendrelData: balance.answer?.vendrelData ?? unknown,
      loadingRecommendedFunds: funds.isAsking,
      areFundsMissing: funds.isMissing,
      recommendedFunds: funds.answer ?? none,
      liveSIPLoading: sips.isAsking,
      familyWiseLiveSIPData: sips.answer ?? unknown,
      aimvaneFactFinderLinks: links.answer ?? unknown,
    },
  };
}
