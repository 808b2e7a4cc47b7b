import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { coverHistory } from './backKey.web';
import type { WebPageHandle, WebPageProps } from './webPageProps';

export type { WebPageHandle, WebPageProps };

const bridge =
  '<script>window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(String(text), "*") }</script>';

/** Behind the document type, or the page would be drawn by the rules of old. */
const withBridge = (html: string) => html.replace(/^(\s*<!doctype[^>]*>)?/i, (start) => start + bridge);

const freedoms = 'allow-scripts allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox';

/** A page may tell where it stands, in a message such as `{ address: location.href }`; nobody may tell it for another. */
function reportedAddress({ data, origin }: MessageEvent): string | undefined {
  const address = data?.address;
  return typeof address === 'string' && URL.canParse(address) && new URL(address).origin === origin
    ? address
    : undefined;
}

/** A browser lets the app see into pages of its own origin only. */
function readAddress(frame: HTMLIFrameElement) {
  try {
    return frame.contentWindow?.location.href;
  } catch {
    return undefined;
  }
}

function Frame({ ref, source, title, scrollEnabled = true, isPicture = false, ...page }: Omit<WebPageProps, 'style'>) {
  const frame = useRef<HTMLIFrameElement>(null);
  const uri = source && 'uri' in source ? source.uri : undefined;
  const state = useRef({ visited: [uri ?? 'about:srcdoc'], isLoading: false, loads: 0, refusedAt: 0 });

  const startLoading = () => {
    state.current.isLoading = true;
    page.onLoadStart?.(state.current.visited.at(-1)!);
  };
  const replacePage = (address: string) => frame.current?.contentWindow?.location.replace(address);

  /** The app hears of a page only when it is there already, so a refused one is taken away again. */
  const refuse = () => {
    const { visited, loads, refusedAt } = state.current;
    // A page that leads there by itself would go on for ever.
    const isEndless = !loads || Date.now() - refusedAt < 1000;
    state.current.refusedAt = Date.now();
    replacePage(isEndless ? 'about:blank' : visited.at(-1)!);
  };

  const arriveAt = (url: string) => {
    const { visited, loads } = state.current;
    if (url === visited.at(-1)) return;
    if (page.shouldOpen?.(url) === false) {
      refuse();
      return;
    }
    if (!loads) state.current.visited = [url];
    else state.current.visited = url === visited.at(-2) ? visited.slice(0, -1) : [...visited, url];
    startLoading();
  };

  const endLoading = () => {
    const address = uri && frame.current && readAddress(frame.current);
    if (address && address !== 'about:blank') arriveAt(address);
    if (!state.current.isLoading) startLoading();
    state.current.isLoading = false;
    state.current.loads++;
    page.onLoadEnd?.();
  };

  const start = useEffectEvent(startLoading);
  const receive = useEffectEvent((event: MessageEvent) => {
    if (event.source !== frame.current?.contentWindow) return;
    const address = reportedAddress(event);
    if (address) arriveAt(address);
    else if (typeof event.data === 'string') page.onMessage?.(event.data);
  });
  useEffect(() => {
    start();
    const listen = (event: MessageEvent) => receive(event);
    const frameState = state.current;
    window.addEventListener('message', listen);
    return () => {
      window.removeEventListener('message', listen);
      if (frameState.loads > 1) coverHistory();
    };
  }, []);

  useImperativeHandle(
    ref,
    (): WebPageHandle => ({
      goBack() {
        const previous = state.current.visited.at(-2);
        if (previous) replacePage(previous);
        return previous !== undefined;
      },
      send: (text) => frame.current?.contentWindow?.postMessage(text, '*'),
    }),
    [],
  );

  return (
    <iframe
      ref={frame}
      title={title}
      src={uri}
      srcDoc={uri ? undefined : withBridge(source && 'html' in source ? source.html : '')}
      sandbox={isPicture ? 'allow-scripts' : uri ? `${freedoms} allow-same-origin` : freedoms}
      tabIndex={isPicture ? -1 : undefined}
      // The browser asks once for the whole app, so a page gets no more than the least of it, and only where it began.
      allow={uri ? 'geolocation' : undefined}
      scrolling={scrollEnabled ? undefined : 'no'}
      style={{ width: '100%', height: '100%', border: 0 }}
      onLoad={endLoading}
    />
  );
}

/** A web page inside the app, in a frame of its own. Generated HTML gets no access to what the app has stored. */
export const WebPage = ({ style, ...page }: WebPageProps) => (
  <View style={[styles.page, style]}>
    <Frame key={Object.values(page.source ?? {})[0]} {...page} />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
