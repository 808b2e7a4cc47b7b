import { beforeEach, expect, test, vi } from 'vitest';

import { openAlert } from '@/platform/alert';
import { openToast } from '@/platform/toast';

import { showAlert, showAlertWithCustomActions, showToast } from './messages';

vi.mock('@/platform/alert', () => ({ openAlert: vi.fn() }));
vi.mock('@/platform/toast', () => ({ openToast: vi.fn() }));

beforeEach(() => vi.clearAllMocks());

const shownButtons = () => vi.mocked(openAlert).mock.lastCall![0].buttons.map(({ text, style }) => [text, style]);

test.each([
  [
    { primaryButton: 'Delete', buttonCancel: 'No' },
    [
      ['No', 'destructive'],
      ['Delete', undefined],
    ],
  ],
  [{ buttonCancel: 'No' }, [['No', 'destructive']]],
  [{ primaryButton: 'Delete' }, [['Delete', undefined]]],
  [{ title: 'Message' }, [['Ok', undefined]]],
])('an alert of %o shows its buttons in order', (options, buttons) => {
  showAlert(options);
  expect(shownButtons()).toEqual(buttons);
});

test.each([
  [undefined, 'Ok'],
  [[], 'OK'],
])('own actions %o leave one button to close the alert', (actions, text) => {
  showAlertWithCustomActions({ actions });
  expect(shownButtons()).toEqual([[text, undefined]]);
});

test('a toast at an unknown place is not shown', () => {
  showToast('Saved', 2, 'left' as 'top');
  expect(openToast).not.toHaveBeenCalled();
  showToast('Saved');
  expect(openToast).toHaveBeenCalledWith({ text: 'Saved', seconds: 2, position: 'center' });
});
