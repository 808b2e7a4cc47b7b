import { useImperativeHandle, useMemo, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import type { WebPageHandle, WebPageProps } from './webPageProps';

export type { WebPageHandle, WebPageProps };

const toDispatch = (text: string) =>
  `window.dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(text)} })); true;`;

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
  style,
}: WebPageProps) {
  const view = useRef<WebView>(null);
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
      ref={view}
      source={stableSource}
      accessibilityLabel={title}
      style={[styles.page, style]}
      scrollEnabled={scrollEnabled}
      showsVerticalScrollIndicator={scrollEnabled}
      javaScriptEnabled
      domStorageEnabled
      allowFileAccess
      geolocationEnabled
      mediaPlaybackRequiresUserAction
      androidLayerType="hardware"
      // Android would open what asks for a window of its own where nobody sees it.
      setSupportMultipleWindows={false}
      onLoadStart={({ nativeEvent }) => onLoadStart?.(nativeEvent.url ?? '')}
      onLoadEnd={() => onLoadEnd?.()}
      onLoadProgress={({ nativeEvent }) => onNavigate?.(nativeEvent)}
      onNavigationStateChange={(state) => onNavigate?.(state)}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => isTopFrame === false || !shouldOpen || shouldOpen(url)}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
    />
  );
}

// A fully opaque web view makes some Android phones crash while a screen slides in.
const styles = StyleSheet.create({ page: { backgroundColor: 'transparent', opacity: 0.99 } });
