import { platformOS } from '@/platform/device';

import { brand, isIOSOverride, type AppType, type ClientContent } from './brand';
import clients from './clients.json';

export interface BuildConfig {
  arnID: string;
  arnNumber: string;
  colors: { statusBarColor: string; primaryColor: string; secondryColor: string };
  appStoreURL: string;
  playStoreURL: string;
  appType: AppType;
  loginScreen: string;
  dashboardScreen: string;
}

export const appTypes = { common: 'common', personalize: 'personalize', robo: 'robo' } as const;

export const kestraConstants: BuildConfig = {
  arnID: brand.arnID,
  arnNumber: brand.arnNumber,
  colors: { ...brand.colors },
  appStoreURL: brand.appStoreURL,
  playStoreURL: brand.playStoreURL,
  appType: brand.appType,
  loginScreen: brand.loginScreen,
  dashboardScreen: brand.dashboardScreen,
};

/** Apps for newcomers lead their investors through identity papers and registration before the first order. */
export const isForNewcomers = kestraConstants.appType === appTypes.robo;

export const { tagline } = brand;

export const supportEmail = brand.supportEmail ?? 'support@zentaro.example.com';

export const isIOS = isIOSOverride ?? platformOS === 'ios';

/** The page that updates, rates and shares the app on this phone. */
export const storeURL = isIOS ? kestraConstants.appStoreURL : kestraConstants.playStoreURL;

export type ClientId = keyof typeof clients;

export const SOLVANE_CLIENTS = clients as { [Id in ClientId]: Id };

export const appCustomizationClient = (brand.client as ClientId | undefined) ?? null;

/** The one client whose whole look differs. */
export const isOmbra = appCustomizationClient === SOLVANE_CLIENTS.OMBRA;

/** The client firms' own content; a build carries only its own firm's. */
export const appCustomizationsData: Partial<Record<string, ClientContent>> =
  brand.client && brand.clientContent ? { [brand.client]: brand.clientContent } : {};
