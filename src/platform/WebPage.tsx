import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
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

function Browser({
  ref,
  source,
  title,
  onLoadStart,
  onLoadEnd,
  shouldOpen,
  onMessage,
  scrollEnabled,
  isOutside,
  Lost,
  style,
}: WebPageProps) {
  const view = useRef<WebView>(null);
  const canGoBack = useRef(false);
  const address = useRef('');
  const isReloading = useRef(false);
  /** An iPhone keeps the page before the one that was lost. */
  const [loss, setLoss] = useState<{ pageBefore?: string }>();

  const [life, setLife] = useState({ count: 1, source });
  /** A new view goes on where the last one stood: the first address may hold a token that is spent, or be a payment. */
  const goOn = () => {
    const uri = address.current;
    setLife({ count: life.count + 1, source: /^https?:/i.test(uri) ? { uri } : life.source });
  };

  const tryAgain = () => {
    isReloading.current = isOnAndroid;
    if (isOnAndroid) view.current?.reload();
    // Loading anew would mean the page before.
    else if (loss?.pageBefore) view.current?.injectJavaScript(`location.href = ${asLiteral(address.current)}; true;`);
    else goOn();
  };

  useImperativeHandle(
    ref,
    (): WebPageHandle => ({
      goBack() {
        if (loss?.pageBefore) {
          address.current = loss.pageBefore;
          setLoss(undefined);
        } else if (canGoBack.current) view.current?.goBack();
        else return false;
        return true;
      },
      send: (message) => view.current?.injectJavaScript(toDispatch(message)),
    }),
    [loss],
  );

  return (
    <View style={styles.frame}>
      <WebView
        // A phone short of memory ends a page's process, mostly while the app is in the background.
        key={life.count}
        onContentProcessDidTerminate={goOn}
        onRenderProcessGone={goOn}
        ref={view}
        source={life.source}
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
        androidLayerType="hardware"
        // Android would open what asks for a window of its own where nobody sees it.
        setSupportMultipleWindows={false}
        onLoadStart={({ nativeEvent: { url = '', loading } }) => {
          address.current = url;
          onLoadStart?.(url);
          // Android tells no end of its page about a failure, nor of an address that a script has changed.
          if (isOnAndroid && !loading) onLoadEnd?.();
        }}
        onLoad={() => setLoss(undefined)}
        onLoadEnd={() => onLoadEnd?.()}
        // The toolkit would write the address into the phone's log, with the token in it.
        onError={({ nativeEvent: { url } }) => setLoss({ pageBefore: isOnAndroid ? undefined : url })}
        renderError={() => <></>}
        renderLoading={() => <></>}
        onLoadProgress={({ nativeEvent }) => {
          canGoBack.current = nativeEvent.canGoBack;
          // Android tells the start of a page only once it has arrived.
          if (isReloading.current) onLoadStart?.(nativeEvent.url);
          isReloading.current = false;
        }}
        onNavigationStateChange={(state) => {
          canGoBack.current = state.canGoBack;
        }}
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
      {loss && <View style={styles.lost}>{Lost && <Lost tryAgain={tryAgain} />}</View>}
    </View>
  );
}

/** A web page inside the app. It loads anew only when its address or its text changes. */
export const WebPage = (page: WebPageProps) => <Browser key={Object.values(page.source ?? {})[0]} {...page} />;

const styles = StyleSheet.create({
  frame: { flex: 1 },
  // A fully opaque web view makes some Android phones crash while a screen slides in.
  page: { backgroundColor: 'transparent', opacity: 0.99 },
  // Above what Android says about the failure, with the address in it.
  lost: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: '#fff' },
});
