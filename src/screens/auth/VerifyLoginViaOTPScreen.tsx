import type { ApiReply } from '@/api/types';
import { API_URLS } from '@/api/urls';
import { showToast } from '@/components/messages';
import type { LoginRecord } from '@/session/loginRecord';
import { useParams } from '@/session/navigator';
import { fontSize } from '@/theme/fontSize';
import { waitFor } from '@/utils/timing';

import { enterInstead, showReply } from './enter';
import { refusalOf } from './loginViaOTP';
import { OTPPage } from './OTPPage';
import { usePost } from './usePost';

const tellLoss = () => showToast('Problem in communicating with server.');

export function VerifyLoginViaOTPScreen() {
  const { username } = useParams('VerifyLoginViaOTP');
  const post = usePost();

  const callVerifyOTPAPI = async (otp: string) => {
    const reply = await post<ApiReply<LoginRecord>>(API_URLS.verifyOTPForLogin, { opt_num: otp, username }, tellLoss);
    if (reply?.status && reply.data) return enterInstead(reply.data);
    if (!reply) return;
    await waitFor(0.3);
    showReply(refusalOf(reply));
  };

  return <OTPPage digitSize={fontSize.ThirtyPoint} verify={callVerifyOTPAPI} />;
}
