import { ifSet } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { submit } from '@/components/messages';
import { useParams } from '@/session/navigator';
import { textOf } from '@/utils/fields';

import { enter, readLogin } from './enter';
import { loginFields } from './login';
import { OTPPage } from './OTPPage';
import { verifyFields } from './register';

export function VerifyOTPScreen() {
  const { registerData, sentTo } = useParams('VerifyOTP');

  const callVerifyOTPAPI = async (otp: string, isInFront: () => boolean) => {
    const account = await submit({
      url: API_URLS.verifyOTP,
      form: verifyFields(registerData, otp),
      read: ifSet(({ username, password }) => loginFields(textOf(username), textOf(password))),
      words: { lost: 'Problem in communicating with server.' },
    });
    const record = account && (await submit({ url: API_URLS.login, form: account, read: readLogin }));
    if (record && isInFront()) await enter(record);
    return record !== undefined;
  };

  return <OTPPage verify={callVerifyOTPAPI} sentTo={sentTo} />;
}
