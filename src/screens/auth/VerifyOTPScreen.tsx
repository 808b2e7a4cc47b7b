import type { ApiReply } from '@/api/types';
import { API_URLS } from '@/api/urls';
import { showToast } from '@/components/messages';
import type { LoginRecord } from '@/session/loginRecord';
import { useParams } from '@/session/navigator';

import { enter, showReply } from './enter';
import { loginFields } from './login';
import { OTPPage } from './OTPPage';
import { verifyFields } from './register';
import { usePost } from './usePost';

interface VerifyReply extends ApiReply {
  username?: string;
  password?: string;
}

const tellLoss = () => showToast('Problem in communicating with server.');
const logLoss = (message: string) => console.log('sign-in after registration:', message);

export function VerifyOTPScreen() {
  const { registerData } = useParams('VerifyOTP');
  const post = usePost();

  const loginUser = async ({ username = '', password = '' }: VerifyReply) => {
    const reply = await post<ApiReply<LoginRecord>>(API_URLS.login, loginFields(username, password), logLoss);
    if (reply?.status && reply.data) await enter(reply.data);
    else if (reply) showReply(reply.msg);
  };

  const callVerifyOTPAPI = async (otp: string) => {
    const reply = await post<VerifyReply>(API_URLS.verifyOTP, verifyFields(registerData, otp), tellLoss);
    if (reply?.status) await loginUser(reply);
    else if (reply) showReply(reply.msg);
  };

  return <OTPPage verify={callVerifyOTPAPI} />;
}
