import { kestraConstants } from '@/config/build';
import type { LayoutNames } from '@/session/appState';
import type { LoginRecord } from '@/session/loginRecord';
import { fieldsOf, type Fields } from '@/utils/fields';
import { validateColorCode } from '@/utils/validators';

interface LookColors {
  primaryBgColor: string;
  secondaryBgColor: string;
  primaryTextColor: string;
  secondaryTextColor: string;
}

/** The distributor's look, as the platform sends it and the phone keeps it. */
export interface AppConfig extends Partial<LayoutNames> {
  colors?: Partial<LookColors>;
}

/** Empty names leave the layouts that the app has. */
export const withLayouts = <Names extends LayoutNames>(names: Names, { loginScreen, dashboardScreen }: AppConfig) => ({
  ...names,
  ...(loginScreen && { loginScreen }),
  ...(dashboardScreen && { dashboardScreen }),
});

type TextColors = Pick<LookColors, 'primaryTextColor' | 'secondaryTextColor'>;

/** A colour that is missing or malformed falls back to the build's own, that of a text to the present one. */
export function lookColors(received: Partial<LookColors>, present: TextColors): LookColors {
  const { primaryColor, secondryColor } = kestraConstants.colors;
  const own = {
    primaryBgColor: primaryColor,
    secondaryBgColor: secondryColor,
    primaryTextColor: present.primaryTextColor,
    secondaryTextColor: present.secondaryTextColor,
  };
  const sound = Object.entries(received).filter(([name, colour]) => name in own && colour && validateColorCode(colour));
  return { ...own, ...Object.fromEntries(sound) };
}

/**
 * When the platform last signed this client out of every phone, in seconds. A client who is switched off or no
 * longer known is signed out for good; an answer that says nothing of it leaves the session alone.
 */
export function signedOutAt({ status, data }: Fields): number {
  if (!status) return Array.isArray(data) && data.length === 0 ? Infinity : 0;
  const { app_enable, login_status, timestamp } = fieldsOf(data);
  const isOff = [app_enable, login_status].some((flag) => flag !== undefined && flag !== null && flag !== 1);
  return isOff ? Infinity : Number(timestamp) || 0;
}

interface Restored {
  record: Partial<LoginRecord>;
  localPin?: string | null;
  canUseBiometric?: string | null;
  /** A sign-in link has made this start. */
  isByLink?: boolean;
}

export type WayOn = { to: 'home' } | { to: 'SetPIN' } | { to: 'VerifyPIN'; showBiometricFirst: boolean };

/** Where a restored session goes on. Who came by a sign-in link need not set a PIN, but one that is set locks the app. */
export function wayOn({ record, localPin, canUseBiometric, isByLink }: Restored): WayOn {
  if (isByLink || (record.isSSOLogin && !localPin)) return { to: 'home' };
  return localPin ? { to: 'VerifyPIN', showBiometricFirst: canUseBiometric === 'true' } : { to: 'SetPIN' };
}
