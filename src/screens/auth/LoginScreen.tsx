import { useEffect, useState } from 'react';

import { useAction } from '@/api/queries';
import type { ApiReply } from '@/api/types';
import { API_URLS } from '@/api/urls';
import { showToast } from '@/components/messages';
import { useAppStore } from '@/context/appContext';
import { logScreenViewEvent } from '@/session/analytics';
import type { LoginRecord } from '@/session/loginRecord';
import { AppNavigator, prepareScreen, useParams } from '@/session/navigator';
import { getAppCustomizationData } from '@/session/sessionStore';

import { AgreeTermsOfUsage } from './AgreeTermsOfUsage';
import { enterInstead, showReply } from './enter';
import { asksConsentToLogin, layoutFor, loginFault, loginFields } from './login';
import { LoginForm } from './LoginForm';
import { usePost } from './usePost';

export function LoginScreen() {
  const { isFromVerifyPin = false } = useParams('Login');
  const { resetState } = useAppStore();
  const [userName, setUserName] = useState('');
  const [password, setPassword] = useState('');
  const [isPasswordGiven, setIsPasswordGiven] = useState(false);
  const [showTermsModal, setShowTermsModal] = useState(false);
  const post = usePost();

  useEffect(() => {
    const { loginScreen } = getAppCustomizationData();
    logScreenViewEvent({ screen_name: loginScreen, screen_class: loginScreen });
    prepareScreen('SetPIN');
  }, []);

  const [callLoginAPI, isLoading] = useAction(['sign in'], async () => {
    setShowTermsModal(false);
    const reply = await post<ApiReply<LoginRecord>>(API_URLS.login, loginFields(userName.trim(), password));
    if (!reply) return;
    if (!reply.status || !reply.data) return showReply(reply.msg);
    resetState();
    await enterInstead(reply.data);
  });

  const onLoginClick = () => {
    const fault = loginFault(userName, password);
    if (fault) showToast(fault);
    else if (asksConsentToLogin()) setShowTermsModal(true);
    else callLoginAPI();
  };

  const setCredentialsFromRegister = (userName: string, password: string) => {
    setUserName(userName);
    setPassword(password);
    setIsPasswordGiven(true);
  };
  const changePassword = (text: string) => {
    setPassword(text);
    if (!text) setIsPasswordGiven(false);
  };

  return (
    <>
      <LoginForm
        name={layoutFor(getAppCustomizationData())}
        userName={userName}
        password={password}
        changeUserName={setUserName}
        isPasswordGiven={isPasswordGiven}
        changePassword={changePassword}
        isLoading={isLoading}
        canGoBack={isFromVerifyPin}
        logIn={onLoginClick}
        register={() => AppNavigator.navigate('Register', { setCredentialsFromRegister })}
      />
      <AgreeTermsOfUsage visible={showTermsModal} agreeAction={callLoginAPI} decline={() => setShowTermsModal(false)} />
    </>
  );
}
