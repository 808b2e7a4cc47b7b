import { useState } from 'react';

import { useAction } from '@/api/queries';
import { API_URLS } from '@/api/urls';
import { CustomButton } from '@/components/buttons';
import { CustomTextInput } from '@/components/CustomTextInput';
import { showAlert, showToast } from '@/components/messages';
import { AppNavigator } from '@/session/navigator';

import { forgotPasswordFault } from './forgotPassword';
import { FormPage } from './FormPage';
import { formPageStyles as styles } from './formPageStyles';
import { UserNameField } from './UserNameField';
import { usePost } from './usePost';

export function ForgotPasswordScreen() {
  const [username, setUsername] = useState('');
  const [mobile, setMobile] = useState('');
  const post = usePost();

  const [callForgotPasswordAPI, isLoading] = useAction(['forgot password'], async () => {
    const reply = await post(API_URLS.forgotpassword, { username, mobile, type: '1' });
    if (!reply) return;
    if (reply.status) AppNavigator.goBack();
    showAlert({ title: 'Message', message: reply.msg });
  });

  const onSendClick = () => {
    const fault = forgotPasswordFault(username, mobile);
    if (fault) showToast(fault);
    else callForgotPasswordAPI();
  };

  return (
    <FormPage
      title="Forgot Password"
      heading="Forgot Your Password?"
      text="We will send you a reset password link on mail."
      isLoading={isLoading}
    >
      <UserNameField value={username} onChangeText={setUsername} />
      <CustomTextInput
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
      <CustomButton text="Send" buttonStyle={styles.button} onPress={onSendClick} />
    </FormPage>
  );
}
