import { useState } from 'react';

import { useAction } from '@/api/queries';
import { API_URLS } from '@/api/urls';
import { CustomButton } from '@/components/buttons';
import { showToast } from '@/components/messages';
import { AppNavigator } from '@/session/navigator';
import { waitFor } from '@/utils/timing';

import { showReply } from './enter';
import { FormPage } from './FormPage';
import { formPageStyles as styles } from './formPageStyles';
import { userNameFault } from './loginViaOTP';
import { UserNameField } from './UserNameField';
import { usePost } from './usePost';

export function LoginViaOTPScreen() {
  const [username, setUsername] = useState('');
  const post = usePost();

  const [callSendOTP, isLoading] = useAction(['send OTP'], async () => {
    const reply = await post(API_URLS.sendOTP, { username });
    if (!reply) return;
    if (reply.status) await AppNavigator.navigate('VerifyLoginViaOTP', { username });
    await waitFor(0.3);
    if (reply.msg || !reply.status) showReply(reply.msg);
  });

  const onSendClick = () => {
    const fault = userNameFault(username);
    if (fault) showToast(fault);
    else callSendOTP();
  };

  return (
    <FormPage
      title="Login via OTP"
      heading="Please enter your username to login"
      text="We will send you a OTP on registered email and phone number."
      isLoading={isLoading}
    >
      <UserNameField returnKeyType="send" value={username} onChangeText={setUsername} onSubmitEditing={onSendClick} />
      <CustomButton text="Send OTP" buttonStyle={styles.button} onPress={onSendClick} />
    </FormPage>
  );
}
