/*
 * Runs onNotification through a table of platforms, taps and whether the dashboard was reached,
 * and checks the navigation, the flag of a waiting notification and the link offered. Its
 * neighbours are mocked, so each row sets their state before the call.
 */
import { beforeEach, expect, test, vi } from 'vitest';

import { showAlert } from '@/components/messages';
import { AppNavigator } from '@/session/navigator';

import { onNotification } from './notifications';

/**
 * Mock factories are lifted above the imports, so what they share must be lifted too.
 */
const phone = vi.hoisted(() => ({ isIOS: false }));

vi.mock('@/config/build', () => ({
  // A getter is read at each use, so every row's platform counts; a plain value would stay false.
  get isIOS() {
    return phone.isIOS;
  },
}));
vi.mock('@/components/messages', () => ({ showAlert: vi.fn() }));
vi.mock('@/session/deviceToken', () => ({ keepDeviceToken: vi.fn() }));
vi.mock('@/session/navigator', () => ({ AppNavigator: { navigate: vi.fn() } }));

beforeEach(() => {
  vi.clearAllMocks();
  vi.useFakeTimers();
});

const message = 'Your SIP is due. See https://example.com/sip?id=7 or http://example.com';

test.each`
  isIOS    | userInteraction | isAtHome | opens    | waits    | offersLink
  ${false} | ${true}         | ${true}  | ${true}  | ${false} | ${true}
  ${false} | ${false}        | ${true}  | ${false} | ${false} | ${false}
  ${false} | ${true}         | ${false} | ${false} | ${true}  | ${true}
  ${false} | ${false}        | ${false} | ${false} | ${true}  | ${false}
  ${true}  | ${false}        | ${true}  | ${true}  | ${false} | ${true}
  ${true}  | ${false}        | ${false} | ${false} | ${true}  | ${true}
`(
  'iOS $isIOS, tapped $userInteraction, at home $isAtHome',
  ({ isIOS, userInteraction, isAtHome, opens, waits, offersLink }) => {
    phone.isIOS = isIOS;
    // An earlier notification still waits for the home screen.
    Object.assign(AppNavigator, { isUserCameOnDashboard: isAtHome, shouldOpenNotification: true });
    onNotification({ message, userInteraction, foreground: false });
    // Fake timers hold the clock still, so both calls of Date.now() agree.
    expect(vi.mocked(AppNavigator.navigate).mock.calls).toEqual(
      opens ? [['NotificationList', { arrivedAt: Date.now() }]] : [],
    );
    // At home the flag is cleared even if nothing opens, as in row two; elsewhere an untapped
    // Android message leaves it true, as in row four.
    expect(AppNavigator.shouldOpenNotification).toBe(waits);
    vi.advanceTimersByTime(500);
    const links = vi.mocked(showAlert).mock.calls.map(([alert]) => alert?.message);
    expect(links).toEqual(offersLink ? ['https://example.com/sip?id=7'] : []);
  },
);
