import { useImperativeHandle, useMemo, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { WebView } from 'react-native-webview';

import { platformOS } from './device';
import { openURL } from './openURL';
import { answerWish, askFirst } from './pageWishes';
import type { WebPageHandle, WebPageProps } from './webPageProps';

export type { WebPageHandle, WebPageProps };

/** As a script may hold it: older phones take two of these letters for the end of a line. */
const asLiteral = (text: string) =>
  JSON.stringify(text).replace(
    /[<\u2028\u2029]/g,
    (letter) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );

const toDispatch = (text: string) =>
  `window.dispatchEvent(new MessageEvent('message', { data: ${asLiteral(text)} })); true;`;

const isOnAndroid = platformOS === 'android';

/** Anything else, such as a telephone number, is for other apps. */
const isPage = (url: string) => /^(https?|about):/i.test(url);

/** A web page inside the app. It loads anew only when its address or its text changes. */
export function WebPage({
  ref,
  source,
  title,
  onLoadStart,
  onLoadEnd,
  onNavigate,
  shouldOpen,
  onMessage,
  scrollEnabled,
  isOutside,
  style,
}: WebPageProps) {
  const view = useRef<WebView>(null);
  const [lives, setLives] = useState(1);
  const revive = () => setLives(lives + 1);
  const text = JSON.stringify(source);
  const stableSource = useMemo(() => (text ? JSON.parse(text) : undefined), [text]);

  useImperativeHandle(
    ref,
    (): WebPageHandle => ({
      goBack: () => view.current?.goBack(),
      send: (message) => view.current?.injectJavaScript(toDispatch(message)),
    }),
    [],
  );

  return (
    <WebView
      // A phone short of memory ends a page's process, mostly while the app is in the background.
      key={lives}
      onContentProcessDidTerminate={revive}
      onRenderProcessGone={revive}
      ref={view}
      source={stableSource}
      accessibilityLabel={title}
      style={[styles.page, style]}
      scrollEnabled={scrollEnabled}
      showsVerticalScrollIndicator={scrollEnabled}
      javaScriptEnabled
      domStorageEnabled
      allowFileAccess={!isOutside}
      // As the app's own labels, its own drawings keep their size when the phone's letters grow.
      textZoom={source && 'html' in source ? 100 : undefined}
      geolocationEnabled
      injectedJavaScriptBeforeContentLoaded={isOnAndroid && source && 'uri' in source ? askFirst : undefined}
      mediaPlaybackRequiresUserAction
      allowsInlineMediaPlayback
      onError={() => {}}
      renderError={() => (
        <View style={styles.failure}>
          <Text allowFontScaling={false}>This page could not be loaded.</Text>
          <Pressable role="button" onPress={revive}>
            <Text allowFontScaling={false}>Try again</Text>
          </Pressable>
        </View>
      )}
      androidLayerType="hardware"
      // Android would open what asks for a window of its own where nobody sees it.
      setSupportMultipleWindows={false}
      onLoadStart={({ nativeEvent }) => onLoadStart?.(nativeEvent.url ?? '')}
      onLoadEnd={() => onLoadEnd?.()}
      onLoadProgress={({ nativeEvent }) => onNavigate?.(nativeEvent)}
      onNavigationStateChange={(state) => onNavigate?.(state)}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        if (isPage(url)) return isTopFrame === false || !shouldOpen || shouldOpen(url);
        void openURL(url);
        return false;
      }}
      onMessage={({ nativeEvent: { data, url } }) => {
        if (!answerWish(data, url, (script) => view.current?.injectJavaScript(script))) onMessage?.(data);
      }}
    />
  );
}

// A fully opaque web view makes some Android phones crash while a screen slides in.
const styles = StyleSheet.create({
  failure: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  page: { backgroundColor: 'transparent', opacity: 0.99 },
});
