/*
 * Fills the home screen's drawer with the header, the entries, the social links and the app's
 * version. A press on an entry opens its url or else runs the action listed under its title. The
 * version check writes its result to the shared app state, from which the badge and the later
 * announcement of an update are decided.
 */
import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { appVersion } from '@/api/headers';
import { useDrawer } from '@/components/Drawer';
import { ActivityLoader } from '@/components/loaders';
import { showToast, toastForCommonError } from '@/components/messages';
import { askForUpdate } from '@/components/updateAlert';
import { Text } from '@/components/Text';
import { appCustomizationClient, appCustomizationsData, appTypes, isIOS, kestraConstants } from '@/config/build';
import { environment } from '@/config/environment';
import { openURL } from '@/platform/openURL';
import { useAction } from '@/session/actions';
import { analyticsEvents, analyticsLogEvent, eventIds, logScreenViewEvent } from '@/session/analytics';
import { appState, setAppState, useAppState } from '@/session/appState';
import { askAppVersion } from '@/session/appVersion';
import { AppNavigator } from '@/session/navigator';
import { useReturn } from '@/session/useReturn';
import { SocialLinks } from '@/shared/distributor/SocialLinks';

import { menuEntries, type SideMenuEntry } from './menu';
import { askForLogout, askForRating, shareApp } from './menuActions';
import { MenuEntry } from './MenuEntry';
import { MenuHeader } from './MenuHeader';
import { useMenuStyles } from './menuStyles';
import { announceNews, showWhatsNew } from './whatsNew';
import { WhatsNewPopUp } from './WhatsNewPopUp';

/**
 * Merges the parameters of ContactUs into the shared route types. This exists for the type checker
 * only and does nothing at run time.
 */
declare module '@/session/routes' {
  interface RouteParams {
    ContactUs: { isFromSideMenu?: boolean } | undefined;
  }
}

/** The state of the app's code, whatever version the distributor's own app has reached. */
const zentaroInfo = { version: isIOS ? '3.0.22' : '1.0.52' };

const isCommon = kestraConstants.appType === appTypes.common;
/**
 * A client without data gets an empty object, so reading content.title, content.url or
 * content.Rate gives undefined instead of throwing.
 */
const content = appCustomizationsData[appCustomizationClient ?? ''] ?? {};
const entries = menuEntries(kestraConstants.appType, appCustomizationClient, content);

function useVersionCheck() {
  return useAction(['checkForUpdates'], async () => {
    analyticsLogEvent(analyticsEvents.app_update_check, { platform: isIOS ? 'iOS' : 'android', ...eventIds() });
    const { end, hasUpdate } = await askAppVersion();
    if (end === 'lost') toastForCommonError();
    // Undefined means that the check brought no answer. Leaving here keeps the flag from an
    // earlier check and avoids telling the user that the app is up to date when nobody knows.
    if (hasUpdate === undefined) return;
    setAppState({ isUpdateAvailable: hasUpdate });
    if (hasUpdate) askForUpdate(eventIds());
    else showToast('Your app is already up to date.');
  });
}

/** A newer app that is known ten seconds after the home screen opened announces itself there, and nowhere else. */
function useNews() {
  // useContext gives undefined outside a navigator, where useNavigation would throw. The screen
  // then counts as focused.
  const screen = useContext(NavigationContext);
  const isGreeting = useAppState((state) => state.isGreeting);
  const [isPlanned, setIsPlanned] = useState(false);
  useEffect(() => {
    // The app state is read when the timer fires, so an update found during the ten seconds still
    // counts. The effect runs once per mount, so one found later plans nothing. The cleanup stops
    // the timer if the menu goes away first.
    const timer = setTimeout(() => setIsPlanned(isCommon && appState().isUpdateAvailable), 10_000);
    return () => clearTimeout(timer);
  }, []);
  const announce = () => {
    if (!isPlanned || isGreeting) return;
    // The plan is withdrawn before the announcement starts, so a later call of announce finds
    // nothing to do.
    setIsPlanned(false);
    // Handed over as a function, so the focus can be judged at the moment it is called and not
    // now.
    void announceNews(() => screen?.isFocused() ?? true);
  };
  // The text joins both conditions of announce, so it differs once the timer has planned something
  // ('false false' becomes 'true false') and again when a greeting ends.
  useReturn(announce, { again: `${isPlanned} ${isGreeting}` });
}

/** What the drawer of the home screen holds. */
export function SideMenuScreen() {
  const styles = useMenuStyles();
  const { top, bottom } = useSafeAreaInsets();
  // Also drives the badge on 'Check for Updates', which disappears again once a check finds no
  // newer app.
  const isUpdateAvailable = useAppState((state) => state.isUpdateAvailable);
  const [checkVersion, isChecking] = useVersionCheck();
  const { isOpen, close } = useDrawer();
  useNews();

  const menu = useRef<View>(null);
  // Opening the drawer moves the focus into the menu. Its tabIndex of -1 lets code focus the view
  // without making it a stop for the Tab key.
  useEffect(() => {
    if (isOpen) menu.current?.focus();
  }, [isOpen]);

  // The keys must match the entries' titles to the letter. A renamed title still compiles, but its
  // row does nothing when pressed, because the lookup gives undefined and the call is optional.
  const actions: Record<string, () => void> = {
    Home: close,
    Help: () => AppNavigator.navigate('Help'),
    'About Us': () => AppNavigator.navigate('AboutUs'),
    'Our Team': () => AppNavigator.navigate('WebView', { title: content.title, url: content.url }),
    'Contact Us': () => AppNavigator.navigate('ContactUs', { isFromSideMenu: true }),
    'Rate Us': () => askForRating(content.Rate),
    Share: shareApp,
    Settings: () => AppNavigator.navigate('Settings'),
    'Check for Updates': checkVersion,
    "What's New": () => {
      showWhatsNew();
      logScreenViewEvent({
        screen_name: analyticsEvents.whats_new_view,
        screen_class: analyticsEvents.whats_new_view,
      });
    },
    Logout: askForLogout,
  };
  // A url takes precedence, so an action under the same title would not run.
  const navigateAction = ({ title, url }: SideMenuEntry) => (url ? openURL(url) : actions[title]?.());

  return (
    <View style={[styles.menu, { paddingTop: top, paddingBottom: bottom }]}>
      <View ref={menu} tabIndex={-1} style={styles.menu}>
        <ScrollView>
          <MenuHeader />
          {entries.map((entry) => (
            <MenuEntry
              key={entry.title}
              entry={entry}
              isNew={isUpdateAvailable && entry.title === 'Check for Updates'}
              onPress={() => navigateAction(entry)}
            />
          ))}
          <SocialLinks />
        </ScrollView>
        <Pressable
          style={styles.version}
          tabIndex={-1}
          onLongPress={() => showToast(`Base Version: ${zentaroInfo.version} ${environment}`)}
        >
          <Text style={styles.versionText}>App Version {appVersion}</Text>
        </Pressable>
      </View>
      {isChecking && <ActivityLoader />}
      {isCommon && <WhatsNewPopUp />}
    </View>
  );
}
