import type { ComponentType } from 'react';

import { SplashScreen } from '@/screens/splash/SplashScreen';
import { areas, type RouteName } from '@/session/routes';

type Areas = typeof areas;

/**
 * Each area's file has a screen for every route of the area. It is fetched when one of them is first opened, so the app's
 * start does not get slower as screens are added.
 */
const files: { [Area in keyof Areas]: () => Promise<{ screens: Record<Areas[Area][number], ComponentType> }> } = {
  auth: () => import('@/screens/auth'),
  pin: () => import('@/screens/pin'),
  welcome: () => import('@/screens/welcome'),
  help: () => import('@/screens/account'),
  home: () => import('./Dashboard'),
  vendrel: () => import('@/screens/vendrel'),
  reports: () => import('@/screens/reports'),
  account: () => import('@/screens/account'),
  webview: () => import('@/screens/webview'),
  hub: () => import('@/screens/hub'),
  onboarding: () => import('@/screens/onboarding'),
  bseV2: () => import('@/screens/onboarding/bseV2'),
  nse: () => import('@/screens/onboarding/nse'),
  orders: () => import('@/screens/orders'),
  loan: () => import('@/screens/loan'),
  lending: () => import('@/screens/lending'),
  equity: () => import('@/screens/equity'),
  usEquity: () => import('@/screens/usEquity'),
};

const loaded: Partial<Record<RouteName, ComponentType>> = { Splash: SplashScreen };

const areaNames = Object.keys(areas) as (keyof Areas)[];
const areaOf = (name: RouteName) => areaNames.find((area) => areas[area].some((route) => route === name))!;

export const screenOf = (name: RouteName) => loaded[name]!;

/** Tells whether the screen is there, at once or after its file was fetched. A lost file is fetched anew next time. */
export function fetchScreen(name: RouteName): boolean | Promise<boolean> {
  if (loaded[name]) return true;
  return files[areaOf(name)]().then(
    ({ screens }) => {
      Object.assign(loaded, screens);
      return true;
    },
    (error) => {
      console.log(`The file of ${name}:`, error?.stack);
      return false;
    },
  );
}
