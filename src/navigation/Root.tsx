import { QueryClientProvider } from '@tanstack/react-query';
import { Suspense, lazy, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { onSessionEnded } from '@/api/api';
import { queryClient } from '@/api/queries';
import { ErrorHandlerView } from '@/components/ErrorHandlerView';
import { ForceUpdatePopUp } from '@/components/ForceUpdatePopUp';
import { Reachability } from '@/components/Reachability';
import { askedCatalogue } from '@/config/brand';
import { AppProvider } from '@/context/appContext';
import { setCrashReportsEnabled } from '@/platform/crashReports';
import { watchLinks } from '@/platform/links';
import { MessageHost } from '@/platform/MessageHost';
import { platformOS } from '@/platform/device';
import { setAnalyticsEventsCollectionEnabled } from '@/session/analytics';
import { hasSession } from '@/session/enterApp';
import { logoutActions } from '@/session/loginActions';
import { AppNavigator as navigator } from '@/session/navigator';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';

import { AppNavigator } from './AppNavigator';
import { startNotifications } from './notifications';
import { checkParamsInURL } from './signInLink';

onSessionEnded(() => {
  // Without a session the splash or a sign-in is under way, which goes on by itself.
  if (hasSession()) navigator.restart();
  logoutActions();
});

function startServices() {
  startNotifications();
  setAnalyticsEventsCollectionEnabled();
}

const Content = askedCatalogue === undefined ? AppNavigator : lazy(() => import('@/screens/catalogue'));

/** Everything but the first picture. */
export function Root() {
  useState(startServices);

  useEffect(() => {
    watchLinks(checkParamsInURL);
    setCrashReportsEnabled(platformOS === 'ios');
  }, []);

  return (
    <QueryClientProvider client={queryClient}>
      <SafeAreaProvider>
        <ErrorHandlerView>
          <AppProvider>
            <View style={styles.app}>
              <Suspense>
                <Content />
              </Suspense>
              <ForceUpdatePopUp />
              <Reachability />
            </View>
          </AppProvider>
        </ErrorHandlerView>
        <MessageHost />
      </SafeAreaProvider>
    </QueryClientProvider>
  );
}

const styles = StyleSheet.create({
  app: { flex: 1, width: '100%', maxWidth: layout.window.width, alignSelf: 'center', backgroundColor: colors.white },
});
