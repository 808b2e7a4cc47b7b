import { expect, test } from 'vitest';

import { answerWith } from '@/testing/platform';

import { resetSession } from './appState';
import { getConfigKeys, getVideoKYCConstants, getVideoKYCCredentials } from './configKeys';

const told = () => [getConfigKeys().channel_login_username, getVideoKYCConstants().byPassCaptcha];

test('the platform’s login to the KYC provider comes whole or not at all, and ends with the session', async () => {
  const data = { byPassCaptcha: false, channel_login_username: 'channel' };
  answerWith(() => ({ data: { status: 1, data } }));
  await getVideoKYCCredentials();
  expect(told()).toEqual(['', false]);
  Object.assign(data, { channel_login_password: 'secret' });
  await getVideoKYCCredentials();
  expect(told()).toEqual(['channel', false]);
  resetSession();
  expect(told()).toEqual(['', true]);
});
