import { useState } from 'react';

import { ifSet } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { CustomButton } from '@/components/buttons';
import { FaultArea, useChecks } from '@/components/FieldFault';
import { showToast, submit } from '@/components/messages';
import { useAction } from '@/session/actions';
import { AppNavigator } from '@/session/navigator';
import { messageOf } from '@/utils/fields';
import { waitFor } from '@/utils/timing';

import { AuthPage } from './AuthPage';
import { formPageStyles as styles } from './formPageStyles';
import { userNameFault } from './loginViaOTP';
import { UserNameField } from './UserNameField';

export function LoginViaOTPScreen() {
  const [typed, setTyped] = useState('');
  // A phone adds a blank to what it completes.
  const username = typed.trim();

  const [callSendOTP, isLoading] = useAction(['send OTP'], async (_, isInFront) => {
    const sent = await submit({ url: API_URLS.sendOTP, form: { username }, read: ifSet(messageOf) });
    if (sent === undefined || !isInFront()) return;
    await AppNavigator.navigate('VerifyLoginViaOTP', { username, sentTo: sent });
    await waitFor(0.3);
    showToast(sent);
  });

  const { told, pass } = useChecks([['userName', userNameFault(username)]]);
  const onSendClick = () => {
    if (pass()) callSendOTP();
  };

  return (
    <AuthPage
      title="Login via OTP"
      heading="Please enter your username to login"
      text="We will send you a OTP on registered email and phone number."
      isLoading={isLoading}
    >
      <FaultArea value={told}>
        <UserNameField returnKeyType="send" value={typed} onChangeText={setTyped} onSubmitEditing={onSendClick} />
      </FaultArea>
      <CustomButton text="Send OTP" buttonStyle={styles.button} onPress={onSendClick} />
    </AuthPage>
  );
}
