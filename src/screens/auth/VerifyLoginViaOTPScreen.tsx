import { API_URLS } from '@/api/urls';
import { submit } from '@/components/messages';
import { useParams } from '@/session/navigator';

import { enterInstead, readLogin } from './enter';
import { refusalOf } from './loginViaOTP';
import { OTPPage } from './OTPPage';

export function VerifyLoginViaOTPScreen() {
  const { username, sentTo } = useParams('VerifyLoginViaOTP');

  const callVerifyOTPAPI = async (otp: string, isInFront: () => boolean) => {
    const record = await submit({
      url: API_URLS.verifyOTPForLogin,
      form: { opt_num: otp, username },
      read: readLogin,
      reason: refusalOf,
      words: { lost: 'Problem in communicating with server.' },
    });
    if (record && isInFront()) await enterInstead(record);
    return record !== undefined;
  };

  return <OTPPage verify={callVerifyOTPAPI} sentTo={sentTo} />;
}
