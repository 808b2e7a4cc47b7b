import { buildOverrides } from '@/platform/buildOverrides';

import generated from './brands.generated.json';

export type AppType = 'common' | 'personalize' | 'robo';
export type EnvironmentName = 'RELEASE' | 'STAGING' | 'DEVELOPMENT';

export interface TitledLink {
  title: string;
  url: string;
  screenName?: string;
}

/** What a client firm adds to its own build. Each firm uses a few of these fields. */
export interface ClientContent {
  title?: string;
  url?: string;
  copyRightText?: string;
  /** Stands above the login, where the firm has a look of its own. */
  invitation?: string;
  /** The firm's page for visitors who have not signed in. */
  landing?: { slides: { title: string; info: string; url: string }[]; about: string };
  options?: TitledLink[];
  /** The two links that stand by themselves on the home screen, and the list behind them. */
  programme?: TitledLink;
  shop?: TitledLink;
  customOptions5813?: TitledLink[];
  FAQ?: string;
  'Become a Partner'?: TitledLink[];
  'Investment Idea'?: TitledLink[];
  Login?: TitledLink[];
  More?: TitledLink[];
  /** The firm's own rows among the ways to invest. */
  transact?: TitledLink[];
  /** A menu of what else the firm offers; without an address a service is to be had on request. */
  services?: { title: string; options: { title: string; url?: string }[] };
  /** The insurance partner's portal with its token for each product, and where premiums are paid. */
  insurance?: { host: string; tokens: Record<string, string>; website: string };
  Rate?: {
    googleReview: { googleTitle: string; googleActionTitle: string; googleUrl: string };
    webVisit: { webTitle: string; webActionTitle: string; webUrl: string };
    app: { appTitle: string };
  };
}

/** One file of `brands/`, as `scripts/brandFields.cjs` has checked it. */
export interface Brand {
  displayName: string;
  slug: string;
  bundleId: string;
  environment: EnvironmentName;
  arnID: string;
  arnNumber: string;
  appType: AppType;
  loginScreen: string;
  dashboardScreen: string;
  colors: { statusBarColor: string; primaryColor: string; secondryColor: string };
  appStoreURL: string;
  playStoreURL: string;
  client?: string;
  clientContent?: ClientContent;
  /** What the firm promises, in two parts. The second stands out. */
  tagline?: [string, string];
  servers?: Partial<Record<EnvironmentName, string>>;
  ipLookupURL?: string;
  /** The hosts of whoever checks identities, and what its onboardings have to name. */
  kyc?: {
    channelHost?: string;
    fileHost?: string;
    digiLockerHost?: string;
    /** Where the platform's own page lies to which the e-sign leads back. */
    webDomain?: string;
    channelEmail?: string;
    redirectURL?: string;
  };
  camsOnlineCASRequestLink?: string;
  /** The exchange's page of offer documents. */
  offerDocumentsURL?: string;
  usBrokerDomain?: string;
  /** Where the platform helps distributors. */
  supportEmail?: string;
  zentaroPublicKey?: string;
  /** An investor may go on before the exchange's e-mail has been confirmed. */
  bseOptOut?: boolean;
}

const { version, channelLogin, chosen, brands } = generated as unknown as {
  version: string;
  channelLogin: { username: string; password: string };
  chosen: string;
  brands: Record<string, Brand>;
};

export const buildVersion = version;

export { channelLogin };

// A release build holds one brand and cannot be talked into another; the build for tests holds all.
const isOpenToChoice = Object.keys(brands).length > 1;
const overrides = isOpenToChoice ? buildOverrides() : {};

const built = (overrides.brand && brands[overrides.brand]) || brands[chosen]!;

export const brand: Brand = {
  ...built,
  ...(overrides.appType && { appType: overrides.appType }),
  ...(overrides.client !== undefined && { client: overrides.client || undefined }),
  ...(overrides.loginScreen && { loginScreen: overrides.loginScreen }),
  ...(overrides.dashboardScreen && { dashboardScreen: overrides.dashboardScreen }),
};

export const isIOSOverride = overrides.isIOS;

/** The part of the widgets' catalogue that was asked for; undefined shows the app. */
export const askedCatalogue = overrides.catalogue;

/** A browser has no fingerprint sensor; journeys play one. */
export const playedSensor = overrides.sensor;
