import { currentSession } from '@/api/requestSession';
import { keyValueStore } from '@/platform/keyValueStore';

/** Entries whose name is not their key. */
const renamed = { mobileFeatureSettings: 'mobileStatusEnableDisable' } as const;

// prettier-ignore
const plain = [
  'appConfig', 'deviceToken', 'isDeviceTokenSubmitted', 'arnLogoUpdateTimeStamp', 'loginData', 'clientID', 'arnID',
  'loggedInTimeStamp', 'isKYCDone', 'isBSEDone', 'isNSEDone', 'isICEXDone', 'isBSEAllowed', 'isNSEAllowed',
  'isICEXAllowed', 'lastAlertOfKYCOn', 'lastAlertOfBSEOn', 'lastAlertOfNSEOn', 'localPin', 'canUseBiometric',
  'onboardingShown', 'contactUsData', 'aboutUsData', 'dashboardData', 'vendrelData', 'lastDasboardUpdatedDate',
  'recommendedFundsData', 'lastRecommendedFundsUpdatedDate', 'sipFamilyWiseData', 'whatsNewLastCheck',
  'birthdayPopUpShown', 'aimvaneFactFinderFormLink', 'familyMembersList', 'familyData', 'familyMembers',
  'lastMFReportUpdateDate', 'myGoals', 'lastGoalUpdateDate', 'personalInformationData', 'identityInformationData',
  'addressInformationData', 'correspondanceInformationData', 'formInformationData', 'acceptedKYCData', 'bseRegistrationStepCompleted',
  'bseRegistrationSingleModeOfHolding', 'bseRegistrationData', 'userDetailsData', 'seconduserDetailsData',
  'fatcaDetailsData', 'bankDetailsData', 'uploadDocumentsData', 'nseRegistrationData', 'nseRegistrationStepCompleted',
  'nseClientDetailsData', 'nseNomineeData', 'nseBankData', 'nseFatcaData', 'nseUploadDocData', 'calculators',
  'mfResearch',
  // Beginnings of names: an underscore and a family member's id follow.
  'wealthReportData', 'lastWealthReportUpdateDate', 'clientGraphicalData', 'clientFolioData',
  'lastFolioDataUpdateDate',
  // The beginning of names, one for each act whose answer is outstanding. It stays when the investor signs out.
  'unansweredAct',
] as const;

type PlainKey = (typeof plain)[number];

/** The names of all entries that the app keeps. */
export const asyncStorageKeys = { ...renamed, ...Object.fromEntries(plain.map((key) => [key, key])) } as {
  [Key in PlainKey]: Key;
} & typeof renamed;

export const getStorageItems = (key: string) => keyValueStore.get(key);

const toText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));

export const setStorageItem = (key: string, value: unknown) => keyValueStore.set(key, toText(value));

/** Writes without waiting; a failed write leaves the app with what it holds in memory. */
export function save(key: string, value: unknown) {
  // The log may leave the phone, so what was to be stored does not go into it.
  setStorageItem(key, value).catch((error) => console.log(`${key} could not be stored:`, error?.message));
}

/** For what a reply brought: taken now, it writes only as long as the session of now lasts. */
export function sessionSaver() {
  const owner = currentSession();
  return (key: string, value: unknown) => {
    if (owner === currentSession()) save(key, value);
  };
}

/** A stored record; an absent or unreadable one is nothing. */
export async function readRecord<Value>(key: string): Promise<Value | undefined> {
  try {
    return JSON.parse((await getStorageItems(key)) ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
}
