import { expect, test } from 'vitest';

import { answerWith } from '@/testing/platform';

import { getConfigKeys, getVideoKYCConstants, getVideoKYCCredentials } from './configKeys';

test('the captcha setting arrives also without a login', async () => {
  answerWith(() => ({ data: { status: 1, data: { byPassCaptcha: false, channel_login_username: 'only' } } }));
  await getVideoKYCCredentials();
  expect(getVideoKYCConstants().byPassCaptcha).toBe(false);
  expect(getConfigKeys().channel_login_username).toBe('');
});
