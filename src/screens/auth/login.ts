import type { FieldCheck } from '@/components/faults';
import { SOLVANE_CLIENTS, appCustomizationClient, appTypes, isIOS, kestraConstants } from '@/config/build';
import type { LayoutNames } from '@/session/appState';

export const loginChecks = (userName: string, password: string): FieldCheck[] => [
  ['userName', userName.trim() ? undefined : 'Please enter User Name or Email Id'],
  ['password', password ? undefined : 'Please enter password'],
];

export const loginFields = (username: string, password: string) => ({ username, password, loginType: '1' });

export const isCommon = kestraConstants.appType === appTypes.common;

const build = { appType: kestraConstants.appType, client: appCustomizationClient, isIOS };

/** The app store asks for no consent; some firms have it from their investors already. */
export const asksConsentToRegister = ({ client, isIOS }: Omit<typeof build, 'appType'> = build) =>
  !isIOS && client !== SOLVANE_CLIENTS[30671];

export const asksConsentToLogin = ({ appType, client, isIOS }: typeof build = build) =>
  appType !== appTypes.common && client !== SOLVANE_CLIENTS[30653] && asksConsentToRegister({ client, isIOS });

const layouts = ['login1', 'login2', 'login3', 'login4', 'login5'] as const;

export type LoginLayout = (typeof layouts)[number] | 'login' | 'ombra';

export const layoutFor = (
  { loginScreen }: Pick<LayoutNames, 'loginScreen'>,
  client = appCustomizationClient,
): LoginLayout =>
  client === SOLVANE_CLIENTS.OMBRA ? 'ombra' : (layouts.find((name) => name === loginScreen) ?? 'login');
