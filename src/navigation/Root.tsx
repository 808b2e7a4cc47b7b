import { QueryClientProvider } from '@tanstack/react-query';
import { Suspense, lazy, useEffect } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { onSessionEnded } from '@/api/api';
import { onUnanswered, queryClient } from '@/api/queries';
import { ErrorHandlerView } from '@/components/ErrorHandlerView';
import { ForceUpdatePopUp } from '@/components/ForceUpdatePopUp';
import { showFailure } from '@/components/messages';
import { TapArea } from '@/components/ModalFrame';
import { Reachability } from '@/components/Reachability';
import { askedCatalogue } from '@/config/brand';
import { setCrashReportsEnabled } from '@/platform/crashReports';
import { watchLinks } from '@/platform/links';
import { MessageHost } from '@/platform/MessageHost';
import { platformOS } from '@/platform/device';
import { setAnalyticsEventsCollectionEnabled } from '@/session/analytics';
import { hasSession } from '@/session/enterApp';
import { logoutActions } from '@/session/sessionActions';
import { AppNavigator } from '@/session/navigator';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';

import { GivingWay } from './GivingWay';
import { startNotifications } from './notifications';
import { Routes } from './Routes';
import { checkParamsInURL } from './signInLink';

onSessionEnded(() => {
  // Without a session the splash or a sign-in is under way, which goes on by itself.
  const wasSignedIn = hasSession();
  if (wasSignedIn) void AppNavigator.restart();
  logoutActions();
  return wasSignedIn;
});

onUnanswered(showFailure);

// Once for each run: Android draws all anew, in another window, when the size of the letters or the language changes.
startNotifications();
setAnalyticsEventsCollectionEnabled();
setCrashReportsEnabled(platformOS === 'ios');

const Content = askedCatalogue === undefined ? Routes : lazy(() => import('@/screens/catalogue'));

/** Everything but the first picture. */
export function Root() {
  useEffect(() => watchLinks(checkParamsInURL), []);

  return (
    <QueryClientProvider client={queryClient}>
      {/* Android lays the keyboard over the window. All pages make room for it here, at once, and for no bar below it. */}
      <KeyboardAvoidingView style={styles.window} behavior={platformOS === 'android' ? 'padding' : undefined}>
        <SafeAreaProvider>
          <ErrorHandlerView>
            <TapArea style={styles.app}>
              <Suspense>
                <Content />
              </Suspense>
              <GivingWay />
              <ForceUpdatePopUp />
              <Reachability />
            </TapArea>
            <MessageHost />
          </ErrorHandlerView>
        </SafeAreaProvider>
      </KeyboardAvoidingView>
    </QueryClientProvider>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  app: { flex: 1, width: '100%', maxWidth: layout.window.width, alignSelf: 'center', backgroundColor: colors.white },
});
