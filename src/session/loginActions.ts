import { endRequests } from '@/api/requestSession';
import { queryClient } from '@/api/queries';
import { dropAlerts } from '@/platform/alert';
import { deletePapers } from '@/platform/files';
import { keyValueStore } from '@/platform/keyValueStore';

import { resetSession } from './appState';
import type { LoginRecord } from './loginRecord';
import { setArnID, setClientID, setLoginData } from './sessionStore';
import { asyncStorageKeys as keys, save } from './storage';

/** Begins a session on this phone: the next start of the app finds it in storage. */
export function loginActions(record: LoginRecord) {
  // A sign-in link may carry the distributor's id as text; the stored digits are the same either way.
  const arnID = String(record.agent_id);
  setArnID(arnID);
  setClientID(record.user_id);
  setLoginData(JSON.stringify(record));
  save(keys.loginData, record);
  save(keys.arnID, arnID);
  save(keys.clientID, String(record.user_id));
  for (const flag of [keys.isBSEDone, keys.isKYCDone, keys.isICEXDone, keys.isNSEDone]) save(flag, false);
}

/** What the platform has told, apart from the reports kept for each family member. */
const copies = [
  keys.contactUsData,
  keys.aboutUsData,
  keys.dashboardData,
  keys.sipFamilyWiseData,
  keys.lastDasboardUpdatedDate,
  keys.vendrelData,
  keys.recommendedFundsData,
  keys.lastRecommendedFundsUpdatedDate,
  keys.aimvaneFactFinderFormLink,
  keys.mobileFeatureSettings,
  keys.familyMembersList,
  keys.familyData,
  keys.familyMembers,
  keys.myGoals,
];

// prettier-ignore
const endWithSession = [
  ...copies,
  keys.arnLogoUpdateTimeStamp, keys.loginData, keys.loggedInTimeStamp, keys.arnID, keys.localPin, keys.clientID,
  keys.isBSEDone, keys.isKYCDone, keys.isICEXDone, keys.isNSEDone, keys.lastAlertOfKYCOn, keys.lastAlertOfBSEOn,
  keys.lastAlertOfNSEOn, keys.whatsNewLastCheck, keys.isBSEAllowed, keys.isNSEAllowed, keys.isICEXAllowed,
  keys.isDeviceTokenSubmitted, keys.personalInformationData, keys.identityInformationData,
  keys.addressInformationData, keys.correspondanceInformationData, keys.formInformationData, keys.acceptedKYCData, keys.bseRegistrationStepCompleted,
  keys.bseRegistrationSingleModeOfHolding, keys.bseRegistrationData, keys.userDetailsData,
  keys.seconduserDetailsData, keys.fatcaDetailsData, keys.bankDetailsData, keys.nseRegistrationData,
  keys.nseRegistrationStepCompleted, keys.nseClientDetailsData, keys.nseNomineeData, keys.nseBankData,
  keys.nseFatcaData, keys.nseUploadDocData,
];

/** Reports kept for each family member, under names that these texts are part of. */
const keptPerMember = [
  keys.wealthReportData,
  keys.lastWealthReportUpdateDate,
  keys.clientFolioData,
  keys.lastFolioDataUpdateDate,
  keys.clientGraphicalData,
];

function remove(entries: string[]) {
  const storedNames = keyValueStore.allKeys();
  keyValueStore.removeMany(entries).catch(() => {});
  storedNames
    .then((names) => names.filter((name) => keptPerMember.some((part) => name.includes(part))))
    .then((names) => keyValueStore.removeMany(names))
    .catch(() => {});
}

/**
 * What could not be drawn must not be there at the next start: everything is asked for anew. Only answers have the
 * distributor's id in front; the mark of an order whose reply was lost stays.
 */
export function forgetReplies() {
  queryClient.removeQueries({ predicate: ({ queryKey }) => typeof queryKey[0] === 'number' });
  remove(copies);
}

/**
 * Ends the session: its requests, what was read for it, and what was stored of it. Switching the screens is
 * the caller's.
 */
export function logoutActions() {
  endRequests();
  dropAlerts();
  // Only what was read: a sign-in that is under way signs out first, and stays guarded against a second tap.
  queryClient.getQueryCache().clear();
  resetSession();
  deletePapers().catch(() => {});
  remove(endWithSession);
}
