import { Alert } from 'react-native';
import { expect, test, vi } from 'vitest';

import { unreadFor } from './shownMessages';

vi.mock('react-native', () => ({
  Alert: { alert: vi.fn() },
  AppState: { currentState: 'active', addEventListener: () => {} },
}));

// Without the ending, tests get the browser's half.
const { dropAlerts, openAlert } = await vi.importActual<typeof import('./alert')>('./alert.ts');

test('an alert that outlives its session does nothing any more, and the next one does', () => {
  vi.useFakeTimers();
  const done: string[] = [];
  const ask = (text: string) =>
    openAlert({ title: text, message: '', buttons: [{ text, onPress: () => done.push(text) }] });
  const tap = () => {
    vi.advanceTimersByTime(unreadFor);
    vi.mocked(Alert.alert).mock.lastCall![2]![0].onPress!();
  };
  ask('Execute');
  dropAlerts();
  ask('Ok');
  tap();
  tap();
  expect(done).toEqual(['Ok']);
});
