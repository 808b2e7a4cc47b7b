import { ifOne, sendQuestion } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { brand } from '@/config/brand';
import { fieldsOf, textOf } from '@/utils/fields';

import { appState, setAppState } from './appState';

/** Keys of the partner hand-offs. */
export const getConfigKeys = () => ({
  zentaroPublicKey: brand.zentaroPublicKey ?? '',
  channel_login_username: appState().kycLogin.username,
  channel_login_password: appState().kycLogin.password,
  ttl: '1 year',
});

export const setSignzyCredentials = (kycLogin: { username: string; password: string }) => setAppState({ kycLogin });

export const getVideoKYCConstants = () => ({ byPassCaptcha: appState().byPassCaptcha });

export const setKYCByPassCheck = (byPassCaptcha: unknown = false) => setAppState({ byPassCaptcha });

/** Replaces the KYC provider's channel login and captcha setting by the platform's; a failure changes nothing. */
export async function getVideoKYCCredentials(signal?: AbortSignal) {
  const told = await sendQuestion(
    {
      url: API_URLS.getVideoKYCCredentials,
      method: 'GET',
      headers: { 't-token': String(Date.now()) },
      read: ifOne(({ data }) => fieldsOf(data)),
    },
    signal,
  );
  if (told.end !== 'accepted') return;
  const { channel_login_username, channel_login_password, byPassCaptcha } = told.answer;
  const [username, password] = [textOf(channel_login_username), textOf(channel_login_password)];
  if (username && password) setSignzyCredentials({ username, password });
  if (byPassCaptcha !== undefined) setKYCByPassCheck(byPassCaptcha);
}
