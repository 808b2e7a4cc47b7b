/*
 * Importing this module wires the navigator up: it hands over the screen fetcher, the back key's
 * handler and the start of journeys, before Routes ever renders. Routes then draws one native
 * stack, from the sign-in routes or the main ones as useShowAuth says. A component is looked up
 * with screenOf, which only reads what fetchScreen has already loaded, so a route's area must have
 * been fetched before the route is drawn.
 */
import { DefaultTheme, NavigationContainer, type NavigationState } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';

import { toastForCommonError } from '@/components/messages';
import { brand } from '@/config/brand';
import { dropAlerts } from '@/platform/alert';
import { setNavigatorBack } from '@/platform/backKey';
import { showScreensToJourneys } from '@/platform/journeys';
import { logScreenViewEvent } from '@/session/analytics';
import { forgetReplies } from '@/session/sessionActions';
import { AppNavigator, beginBeforeSignIn, provideScreens, useShowAuth } from '@/session/navigator';
import { mainRoutes, signInRoutes, type RouteName } from '@/session/routes';
import { colors } from '@/theme/colors';

import { fetchScreen, screenOf } from './registry';

provideScreens(fetchScreen, toastForCommonError);

const container = AppNavigator.navigationRef;

setNavigatorBack(() => {
  // Asked in this order because a container that is not mounted yet has no history to go back in.
  // The answer is true only if the press was used to go back.
  const canGoBack = container.isReady() && container.canGoBack();
  if (canGoBack) AppNavigator.goBack();
  return canGoBack;
});

showScreensToJourneys({
  names: [...signInRoutes, ...mainRoutes],
  open: (name, params) => AppNavigator.navigate(name, params),
  beginAnew() {
    dropAlerts();
    forgetReplies();
    // Not awaited, so the answer below is the flag as it stands now, not the outcome of this
    // navigation.
    void AppNavigator.navigate('Dashboard');
    return AppNavigator.isUserCameOnDashboard;
  },
});

const Stack = createNativeStackNavigator<any>();

/** The browser's tab names the distributor, not the route. */
const documentTitle = { formatter: () => brand.displayName };

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.white } };

/** Wizards and web pages lose what was typed when a swipe leaves them. */
const withoutSwipeBack: RouteName[] = [
  'WebView',
  'VideoKYCDashboard',
  'BSERegistration',
  'BSERegistrationV2',
  'NSERegistration',
  'DuzOzeOnboarding',
];

function logTopScreen(state?: NavigationState) {
  // Takes the focused route of the root stack: with Dashboard and WebView open and index 1, it
  // logs WebView.
  const name = state?.routes[state.index]?.name;
  if (name) logScreenViewEvent({ screen_name: name, screen_class: name });
}

/** Every screen, before and after sign-in. */
export function Routes() {
  // As a state initializer it runs during the first render, before useShowAuth is read below; an
  // effect would come too late.
  useState(beginBeforeSignIn);
  const routes = useShowAuth() ? signInRoutes : mainRoutes;
  return (
    <NavigationContainer ref={container} theme={theme} documentTitle={documentTitle} onStateChange={logTopScreen}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        {routes.map((name) => (
          <Stack.Screen
            key={name}
            name={name}
            getComponent={() => screenOf(name)}
            options={{ gestureEnabled: !withoutSwipeBack.includes(name) }}
          />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
