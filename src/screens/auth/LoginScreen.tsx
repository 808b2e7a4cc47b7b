import { useEffect, useState } from 'react';

import { API_URLS } from '@/api/urls';
import { FaultArea, useChecks } from '@/components/FieldFault';
import { submit } from '@/components/messages';
import { useAction } from '@/session/actions';
import { logScreenViewEvent } from '@/session/analytics';
import { appState, resetNotices, useAppState } from '@/session/appState';
import { AppNavigator, prepareScreen, useParams } from '@/session/navigator';

import { AgreeTermsOfUsage } from './AgreeTermsOfUsage';
import { enterInstead, readLogin } from './enter';
import { asksConsentToLogin, layoutFor, loginChecks, loginFields } from './login';
import { LoginForm } from './LoginForm';

export function LoginScreen() {
  const { isFromVerifyPin = false, account } = useParams('Login');
  const layouts = useAppState((state) => state.layouts);
  const [userName, setUserName] = useState('');
  const [password, setPassword] = useState('');
  const [isPasswordGiven, setIsPasswordGiven] = useState(false);
  const [showTermsModal, setShowTermsModal] = useState(false);

  // Who registers but has an account already comes back with it.
  const [taken, setTaken] = useState(account);
  if (account && account !== taken) {
    setTaken(account);
    setUserName(account.userName);
    setPassword(account.password);
    setIsPasswordGiven(true);
  }

  useEffect(() => {
    const { loginScreen } = appState().layouts;
    logScreenViewEvent({ screen_name: loginScreen, screen_class: loginScreen });
    prepareScreen('SetPIN');
  }, []);

  const [callLoginAPI, isLoading] = useAction(['sign in'], async (_, isInFront) => {
    setShowTermsModal(false);
    const form = loginFields(userName.trim(), password);
    const record = await submit({ url: API_URLS.login, form, read: readLogin });
    if (!record || !isInFront()) return;
    resetNotices();
    await enterInstead(record);
  });

  const { told, pass } = useChecks(loginChecks(userName, password));
  const onLoginClick = () => {
    if (!pass()) return;
    if (asksConsentToLogin()) setShowTermsModal(true);
    else callLoginAPI();
  };

  const changePassword = (text: string) => {
    setPassword(text);
    if (!text) setIsPasswordGiven(false);
  };

  return (
    <FaultArea value={told}>
      <LoginForm
        name={layoutFor(layouts)}
        userName={userName}
        password={password}
        changeUserName={setUserName}
        isPasswordGiven={isPasswordGiven}
        changePassword={changePassword}
        isLoading={isLoading}
        canGoBack={isFromVerifyPin}
        logIn={onLoginClick}
        register={() => AppNavigator.navigate('Register')}
      />
      <AgreeTermsOfUsage visible={showTermsModal} agreeAction={callLoginAPI} decline={() => setShowTermsModal(false)} />
    </FaultArea>
  );
}
