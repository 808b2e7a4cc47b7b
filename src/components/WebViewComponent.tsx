import { useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import close from '@/assets/images/common/close.svg';
import { useBackKey } from '@/platform/backKey';
import { openURL } from '@/platform/openURL';
import type { WebPageHandle } from '@/platform/WebPage';
import { AppNavigator } from '@/session/navigator';

import { LoadedPage } from './LoadedPage';
import { showAlert } from './messages';
import { NavigationBar } from './NavigationBar';
import { SafeAreaComponent } from './SafeAreaComponent';

export interface WebViewComponentProps {
  url?: string;
  title?: string;
  /** An inline page, shown instead of `url`. */
  html?: string;
  /** Pages whose address contains one of these open outside the app. */
  openURLsInBrowser?: string[];
  /** Pages whose address contains one of these are reported to `handleURL` when they start loading. */
  handleURLsfromBrowser?: string[];
  handleURL?: (fragment: string) => void;
  showNavigationBar?: boolean;
  navigation?: { goBack: () => void };
  children?: ReactNode;
}

const sourceOf = (html: string, url: string) => {
  if (html) return { html };
  return url ? { uri: url } : undefined;
};

/** A page of a partner or of the platform, with a bar that leads back and out. */
export function WebViewComponent({
  url = '',
  title = '',
  html = '',
  openURLsInBrowser = [],
  handleURLsfromBrowser = [],
  handleURL,
  showNavigationBar = true,
  navigation = AppNavigator,
  children,
}: WebViewComponentProps) {
  const page = useRef<WebPageHandle>(null);

  const shouldOpen = (address: string) => {
    const isForBrowser = openURLsInBrowser.some((fragment) => address.includes(fragment));
    if (isForBrowser) void openURL(address);
    return !isForBrowser;
  };
  const startLoading = (address: string) => {
    const fragment = handleURLsfromBrowser.find((part) => address.includes(part));
    if (fragment !== undefined) handleURL?.(fragment);
  };
  const askToClose = () =>
    showAlert({
      title: 'Message',
      message: 'Do you want to close window?',
      buttonCancel: 'Cancel',
      primaryButton: 'Ok',
      action: () => navigation.goBack(),
    });
  const goBack = () => {
    if (!page.current?.goBack()) askToClose();
    return true;
  };
  useBackKey(goBack);

  return (
    <SafeAreaComponent>
      {showNavigationBar && (
        <NavigationBar
          title={title}
          leftAction={goBack}
          showRight
          rightIcon={close}
          rightLabel="Close"
          rightAction={askToClose}
        />
      )}
      <View role="main" style={styles.main}>
        <LoadedPage
          ref={page}
          title={title || url}
          source={sourceOf(html, url)}
          shouldOpen={shouldOpen}
          onLoadStart={startLoading}
        />
      </View>
      {children}
    </SafeAreaComponent>
  );
}

const styles = StyleSheet.create({ main: { flex: 1 } });
