import { ifOne, sendQuestion } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { brand, channelLogin } from '@/config/brand';
import { fieldsOf, textOf } from '@/utils/fields';

/** Keys of the partner hand-offs. The channel login is replaced by the one that the platform issues. */
const keys = {
  zentaroPublicKey: brand.zentaroPublicKey ?? '',
  channel_login_username: channelLogin.username,
  channel_login_password: channelLogin.password,
  ttl: '1 year',
};

const videoKYCConstants = { byPassCaptcha: true as unknown };

export const getConfigKeys = () => keys;

export function setSignzyCredentials({ username, password }: { username: string; password: string }) {
  keys.channel_login_username = username;
  keys.channel_login_password = password;
}

export const getVideoKYCConstants = () => videoKYCConstants;

export function setKYCByPassCheck(flag: unknown = false) {
  videoKYCConstants.byPassCaptcha = flag;
}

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
