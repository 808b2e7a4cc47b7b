import { currentSession } from '@/api/requestSession';
import { keyValueStore } from '@/platform/keyValueStore';

/**
 * All entries that the app keeps, by how long they live. Signing out follows from it: what stays on the phone belongs
 * to nobody, or is of use to whoever signs in next.
 */
// prettier-ignore
const entries = {
  phone: [
    'appConfig', 'canUseBiometric', 'onboardingShown', 'birthdayPopUpShown', 'lastMFReportUpdateDate',
    'lastGoalUpdateDate', 'calculators', 'mfResearch',
  ],
  session: [
    'loginData', 'clientID', 'arnID', 'loggedInTimeStamp', 'deviceToken', 'arnLogoUpdateTimeStamp',
    'isDeviceTokenSubmitted', 'isKYCDone', 'isBSEDone', 'isNSEDone', 'isICEXDone', 'isBSEAllowed', 'isNSEAllowed',
    'isICEXAllowed', 'lastAlertOfKYCOn', 'lastAlertOfBSEOn', 'lastAlertOfNSEOn', 'whatsNewLastCheck', 'pictureFor',
  ],
  /** What locks the app. */
  pin: ['localPin'],
  /** What was typed and has not been sent. */
  draft: [
    'personalInformationData', 'identityInformationData', 'addressInformationData', 'correspondanceInformationData',
    'formInformationData', 'fatcaInformationData', 'acceptedKYCData', 'bseRegistrationStepCompleted',
    'bseRegistrationSingleModeOfHolding', 'bseRegistrationData', 'userDetailsData', 'seconduserDetailsData',
    'fatcaDetailsData', 'bankDetailsData', 'nseRegistrationData', 'nseRegistrationStepCompleted',
    'nseClientDetailsData', 'nseNomineeData', 'nseBankData', 'nseFatcaData', 'nseUploadDocData',
    'lendingRegistrationData',
  ],
  /** What the platform has told in this session; it goes before the session does where it cannot be drawn. */
  reply: [
    'contactUsData', 'aboutUsData', 'dashboardData', 'lastDasboardUpdatedDate', 'vendrelData', 'lastVendrelUpdateDate', 'recommendedFundsData',
    'lastRecommendedFundsUpdatedDate', 'sipFamilyWiseData', 'aimvaneFactFinderFormLink', 'familyMembersList',
    'familyData', 'familyMembers', 'myGoals', 'mobileStatusEnableDisable', 'moneyMovedAt', 'moneyChangedAt',
  ],
  /** The same for one family member: an underscore and the member's id follow these names. */
  memberReply: [
    'wealthReportData', 'lastWealthReportUpdateDate', 'clientGraphicalData', 'lastGraphicalDataUpdateDate', 'clientFolioData', 'lastFolioDataUpdateDate',
  ],
  /**
   * Until it is known what became of the act, whoever signs in or out meanwhile. A digest of the act follows the name.
   */
  act: ['unansweredAct'],
} as const;

type Key = (typeof entries)[keyof typeof entries][number];

const named = Object.fromEntries(Object.values(entries).flatMap((keys) => keys.map((key) => [key, key])));

/** The names of all entries. */
export const asyncStorageKeys = { ...named, mobileFeatureSettings: 'mobileStatusEnableDisable' } as {
  [Name in Key]: Name;
} & { mobileFeatureSettings: 'mobileStatusEnableDisable' };

/** Removes what the platform has told, and these besides. What is written from now on stays. */
export function removeStored(...others: ('session' | 'pin' | 'draft' | false)[]) {
  const storedNames = keyValueStore.allKeys();
  keyValueStore
    .removeMany((['reply', ...others] as const).flatMap((kind) => (kind ? entries[kind] : [])))
    .catch(() => {});
  storedNames
    .then((names) => names.filter((name) => entries.memberReply.some((part) => name.includes(part))))
    .then((names) => keyValueStore.removeMany(names))
    .catch(() => {});
}

export const getStorageItems = (key: string) => keyValueStore.get(key);

const toText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));

export const setStorageItem = (key: string, value: unknown) => keyValueStore.set(key, toText(value));

/**
 * Nobody has to wait for it: a failed write leaves the app with what it holds in memory, and the entry as it was. The
 * answer tells whether it is stored.
 */
export const save = (key: string, value: unknown) =>
  setStorageItem(key, value).then(
    () => true,
    (error) => {
      // The log may leave the phone, so what was to be stored does not go into it.
      console.log(`${key} could not be stored:`, error?.message);
      return false;
    },
  );

/** For what a reply brought: taken now, it writes only as long as the session of now lasts. */
export function sessionSaver() {
  const owner = currentSession();
  return (key: string, value: unknown) => {
    if (owner === currentSession()) void save(key, value);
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
