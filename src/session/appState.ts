import { create } from 'zustand';

import { brand, channelLogin } from '@/config/brand';
import { kestraConstants } from '@/config/build';

import type { LoginRecord } from './loginRecord';

export interface LayoutNames {
  loginScreen: string;
  dashboardScreen: string;
}

export interface FeatureSetting {
  feature_id: number;
  feature_name: string;
  mobile_status: number;
  web_status: number;
}

/** What belongs to the signed-in investor. */
const noSession = {
  arnID: '',
  clientID: '',
  loginData: {} as Partial<LoginRecord>,
  /** A sign-in link has just begun this session, and opens the app without its PIN, once. */
  isByLink: false,
  /** The investor gives way to whoever a sign-in link is for: nothing of this session may be used any more. */
  isGivingWay: false,
  /** What the distributor has switched on or off, by feature; features that are missing have their defaults. */
  featureSettings: {} as Record<number, FeatureSetting>,
  /** Orders that rest: until the request that changes or sends them is answered, and then until their list has come. */
  restingOrders: {} as Readonly<Partial<Record<string, 'answered' | 'listed'>>>,
  /** When this phone last moved the family's money, or led to where it moves: what is paid outside may follow. */
  moneyMovedAt: 0,
  /** When that money last changed, by what this phone did or by what the platform has told. */
  moneyChangedAt: 0,
  isKYCDone: false,
  isBSEDone: false,
  isNSEDone: false,
  isICEXDone: false,
  /** A BSE registration link was sent and waits for the investor's e-mail. */
  bseRegCountDown: false,
  /** The distributor's login to the KYC provider: the build's, until the platform issues another one. */
  kycLogin: channelLogin,
  /** The KYC provider's own captcha is left out, unless the platform wants it. */
  byPassCaptcha: true as unknown,
};

/** What the splash and every sign-out put back. */
const noNotices = {
  isAppUpdatesChecked: false,
  isUpdateAvailable: false,
  showUpdatePopUp: false,
  showForceUpdatePopUp: false,
  bseInstructionsModal: false,
  /** The birthday greeting lies over the home screen: whatever else has something to say there waits. */
  isGreeting: false,
};

const { primaryColor, secondryColor, statusBarColor } = kestraConstants.colors;

const ofThisRun = {
  layouts: {
    loginScreen: kestraConstants.loginScreen,
    dashboardScreen: kestraConstants.dashboardScreen,
  } as LayoutNames,
  /** A pop-up has just opened or closed, and nothing takes a tap. */
  isAtRest: false,
  /** Views take them from `colors`, and their styles from `brandStyles`, which follows the distributor's changes. */
  brandColors: {
    appPrimaryColor: primaryColor,
    appSecondryColor: secondryColor,
    statusBarColor,
    primaryTextColor: '#FFFFFF',
    secondaryTextColor: '#FFFFFF',
  },
  links: { camsOnlineCASRequestLink: brand.camsOnlineCASRequestLink } as { camsOnlineCASRequestLink?: string },
};

export type AppState = typeof noSession & typeof noNotices & typeof ofThisRun;

/**
 * All that the app holds in memory and did not ask the platform for. Views read a field of it with
 * `useAppState((state) => state.name)` and follow that field alone; everything else reads `appState()`.
 */
export const useAppState = create<AppState>()(() => ({ ...noSession, ...noNotices, ...ofThisRun }));

export const appState = useAppState.getState;
export const setAppState = useAppState.setState;

export const resetSession = () => setAppState(noSession);
export const resetNotices = () => setAppState(noNotices);
