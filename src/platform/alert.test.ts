import { Alert } from 'react-native';
import { expect, test, vi } from 'vitest';

import { unreadFor } from './shownMessages';

vi.mock('react-native', () => ({
  Alert: { alert: vi.fn() },
  AppState: { currentState: 'active', addEventListener: () => {} },
}));

// Without the ending, tests get the browser's half.
const { dropAlerts, openAlert } = await vi.importActual<typeof import('./alert')>('./alert.ts');

test('an alert that its window took along is put up again, and one that outlives its session does nothing', () => {
  vi.useFakeTimers();
  const done: string[] = [];
  const ask = (text: string) =>
    openAlert({ title: text, message: '', buttons: [{ text, onPress: () => done.push(text) }] });
  const shown = () => {
    vi.advanceTimersByTime(unreadFor);
    const [, , buttons, options] = vi.mocked(Alert.alert).mock.lastCall!;
    return { tap: buttons![0]!.onPress!, takeAlong: options!.onDismiss! };
  };
  ask('Pay');
  shown().takeAlong();
  shown().tap();
  ask('Execute');
  dropAlerts();
  ask('Ok');
  shown().tap();
  shown().tap();
  expect(done).toEqual(['Pay', 'Ok']);
});
