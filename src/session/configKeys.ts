import { brand, channelLogin } from '@/config/brand';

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
