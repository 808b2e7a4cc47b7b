import { useEffect, useState, type ComponentType } from 'react';
import { StatusBar } from 'react-native';

import { logAppOpened } from '@/session/analytics';
import { resetNotices } from '@/session/appState';
import type { LoginRecord } from '@/session/loginRecord';
import { arnLogoSource } from '@/session/logoTimeStamp';
import { prepareScreen } from '@/session/navigator';
import { asyncStorageKeys, readRecord } from '@/session/storage';

import { FirstSplash, hasOwnPictures } from './FirstPicture';
import type { GenericSplashProps } from './GenericSplash';
import { applyLook } from './look';
import { leaveSplash } from './leaveSplash';

export function SplashScreen() {
  const [loading, setLoading] = useState(false);
  const [logo, setLogo] = useState<GenericSplashProps['logo']>();
  const [Splash, setSplash] = useState<ComponentType<GenericSplashProps>>(() => FirstSplash);

  useEffect(() => {
    const road = new AbortController();
    resetNotices();
    logAppOpened();
    applyLook();
    void leaveSplash(road, () => setLoading(true));
    return () => road.abort();
  }, []);

  useEffect(() => {
    if (hasOwnPictures)
      import('./clients').then(
        ({ ClientSplash }) => setSplash(() => ClientSplash),
        () => {},
      );
    void readRecord<LoginRecord>(asyncStorageKeys.loginData).then((record) => {
      const source = arnLogoSource(record?.agent_logo);
      setLogo(source ? { ...source, cache: 'reload' } : null);
      if (!record) prepareScreen('Login');
      else prepareScreen(record.isSSOLogin ? 'Dashboard' : 'VerifyPIN');
    });
  }, []);

  return (
    <>
      <StatusBar hidden animated showHideTransition="slide" />
      <Splash loading={loading} logo={logo} />
    </>
  );
}
