import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { WebPageHandle, WebPageProps } from './webPageProps';

export type { WebPageHandle, WebPageProps };

const bridge =
  '<script>window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(String(text), "*") }</script>';

const withBridge = (html: string) => {
  const [start] = html.match(/^\s*<!doctype[^>]*>/i) ?? [''];
  return start + bridge + html.slice(start.length);
};

/** A web page inside the app, in a frame of its own. Generated HTML gets no access to what the app has stored. */
export function WebPage({
  ref,
  source,
  title,
  onLoadStart,
  onLoadEnd,
  onMessage,
  scrollEnabled = true,
  style,
}: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const html = source && 'html' in source ? withBridge(source.html) : undefined;
  const uri = source && 'uri' in source ? source.uri : undefined;

  useEffect(() => onLoadStart?.(uri ?? 'about:blank'), [uri, html]);

  useEffect(() => {
    const receive = ({ source: sender, data }: MessageEvent) => {
      if (sender === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  });

  useImperativeHandle(
    ref,
    (): WebPageHandle => ({
      goBack: () => {},
      send: (text) => frame.current?.contentWindow?.postMessage(text, '*'),
    }),
    [],
  );

  return (
    <View style={[styles.page, style]}>
      <iframe
        ref={frame}
        title={title}
        src={uri}
        srcDoc={html}
        sandbox={`allow-scripts allow-forms allow-popups allow-modals allow-downloads${uri ? ' allow-same-origin' : ''}`}
        allow="camera; microphone; geolocation"
        scrolling={scrollEnabled ? undefined : 'no'}
        style={{ flex: 1, width: '100%', height: '100%', border: 0 }}
        onLoad={() => onLoadEnd?.()}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
