import { useState } from 'react';

import { API_URLS } from '@/api/urls';
import { CustomButton } from '@/components/buttons';
import { CustomTextInput } from '@/components/CustomTextInput';
import { FaultArea, useChecks } from '@/components/FieldFault';
import { showAlert, submit } from '@/components/messages';
import { useAction } from '@/session/actions';
import { AppNavigator } from '@/session/navigator';
import { messageOf } from '@/utils/fields';

import { forgotPasswordChecks } from './forgotPassword';
import { AuthPage } from './AuthPage';
import { formPageStyles as styles } from './formPageStyles';
import { UserNameField } from './UserNameField';

export function ForgotPasswordScreen() {
  const [username, setUsername] = useState('');
  const [mobile, setMobile] = useState('');

  const [callForgotPasswordAPI, isLoading] = useAction(['forgot password'], async (_, isInFront) => {
    const reply = await submit({
      url: API_URLS.forgotpassword,
      // A phone adds a blank to what it completes.
      form: { username: username.trim(), mobile: mobile.trim(), type: '1' },
      read: (reply) => reply,
    });
    if (!reply || !isInFront()) return;
    if (reply.status) AppNavigator.goBack();
    showAlert({ title: 'Message', message: messageOf(reply) });
  });

  const { told, pass } = useChecks(forgotPasswordChecks(username.trim(), mobile.trim()));
  const onSendClick = () => {
    if (pass()) callForgotPasswordAPI();
  };

  return (
    <AuthPage
      title="Forgot Password"
      heading="Forgot Your Password?"
      text="We will send you a reset password link on mail."
      isLoading={isLoading}
    >
      <FaultArea value={told}>
        <UserNameField value={username} onChangeText={setUsername} />
        <CustomTextInput
          name="mobile"
          header="Mobile Number"
          placeHolder="Mobile Number"
          keyboardType="phone-pad"
          autoComplete="tel"
          textContentType="telephoneNumber"
          returnKeyType="send"
          value={mobile}
          onChangeText={setMobile}
          onSubmitEditing={onSendClick}
        />
      </FaultArea>
      <CustomButton text="Send" buttonStyle={styles.button} onPress={onSendClick} />
    </AuthPage>
  );
}
