import { beforeEach, expect, test, vi } from 'vitest';

import { fetchToken } from '@/platform/push';
import { answerWith, sentFields } from '@/testing/platform';
import { emptyStorage, saveForTests, stored } from '@/testing/storage';

import { keepDeviceToken, submitDeviceToken } from './deviceToken';
import { setClientID } from './sessionStore';

vi.mock('@/platform/push', () => ({ fetchToken: vi.fn() }));

const heard: unknown[] = [];

beforeEach(async () => {
  heard.length = 0;
  await emptyStorage();
  setClientID('678');
  answerWith((request) => {
    heard.push(Object.fromEntries(sentFields(request)).device_token);
    return { data: { status: 1 } };
  });
});

test('the platform hears of another token at once, and of the same one no second time', async () => {
  await saveForTests({ deviceToken: 'old', isDeviceTokenSubmitted: 'true' });
  for (const token of ['old', 'new', 'new']) await keepDeviceToken(token);
  expect(heard).toEqual(['new']);
  expect(await stored()).toEqual({ deviceToken: 'new', isDeviceTokenSubmitted: 'true' });
});

test('a token that is reported while it is being submitted leaves once', async () => {
  vi.mocked(fetchToken).mockImplementation(async () => {
    void keepDeviceToken('first');
    return 'first';
  });
  await submitDeviceToken();
  expect(await stored()).toEqual({ deviceToken: 'first', isDeviceTokenSubmitted: 'true' });
  expect(heard).toEqual(['first']);
});

test('what comes before the session has been put back is told by the home screen', async () => {
  await saveForTests({ deviceToken: 'old', isDeviceTokenSubmitted: 'true' });
  setClientID('');
  await keepDeviceToken('new');
  expect(heard).toEqual([]);
  expect(await stored()).toEqual({ deviceToken: 'new' });
});
