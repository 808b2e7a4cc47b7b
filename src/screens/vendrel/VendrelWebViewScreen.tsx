import { useEffect, useEffectEvent, useRef } from 'react';

import close from '@/assets/images/common/close.svg';
import { LoadedPage } from '@/components/LoadedPage';
import { NavigationBar } from '@/components/NavigationBar';
import { SafeAreaComponent } from '@/components/SafeAreaComponent';
import { useBackKey } from '@/platform/backKey';
import type { WebPageHandle } from '@/platform/WebPage';
import { analyticsEvents, analyticsLogEvent, eventIds } from '@/session/analytics';
import { familyChanged } from '@/session/investorRecord';
import { AppNavigator, useParams } from '@/session/navigator';

declare module '@/session/routes' {
  interface RouteParams {
    VendrelWebView: {
      title?: string;
      url?: string;
    };
  }
}

/** The withdrawal service's own pages, and those of new fund offers. */
export function VendrelWebViewScreen() {
  const { title, url } = useParams('VendrelWebView');
  const page = useRef<WebPageHandle>(null);
  const name = title || 'Vendrel';

  const goBack = () => {
    if (!page.current?.goBack()) AppNavigator.goBack();
    return true;
  };
  useBackKey(goBack);

  const logOpening = useEffectEvent(() => analyticsLogEvent(analyticsEvents.vendrel, { title, ...eventIds() }));
  useEffect(() => {
    logOpening();
    // The page may have moved money, so whoever shows some asks anew.
    return () => void familyChanged();
  }, []);

  return (
    <SafeAreaComponent>
      <NavigationBar
        title={name}
        leftAction={goBack}
        showRight
        rightIcon={close}
        rightLabel="Close"
        rightAction={AppNavigator.goBack}
      />
      <LoadedPage ref={page} title={name} source={url ? { uri: url } : undefined} />
    </SafeAreaComponent>
  );
}
