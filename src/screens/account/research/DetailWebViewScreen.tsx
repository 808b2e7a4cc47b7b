/*
 * Shows a web tool inside the app's page, from the address and title in the route's parameters. A
 * loader stands above it until the web page reports the end of loading.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { WebViewLoader } from '@/components/loaders';
import { Page } from '@/components/Page';
import { WebPage } from '@/platform/WebPage';
import { useParams } from '@/session/navigator';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';

interface Tool {
  url: string;
  title: string;
}

/**
 * Both names take the same parameters, so reading them under the first name suits either.
 */
declare module '@/session/routes' {
  interface RouteParams {
    DetailWebView: Tool;
    DetailWebViewUser: Tool;
  }
}

/** One of the platform's web tools. */
export function DetailWebViewScreen() {
  const { url, title } = useParams('DetailWebView');
  // Without an address nothing is loaded and no end would come, so the loader must not start.
  const [isLoading, setIsLoading] = useState(Boolean(url));
  // An empty title falls back too, which `??` would not do.
  const name = title || 'Calculator';
  return (
    <Page title={name}>
      {isLoading && <WebViewLoader />}
      <WebPage
        title={name}
        source={url ? { uri: url } : undefined}
        style={styles.page}
        onLoadEnd={() => setIsLoading(false)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, minHeight: layout.window.height / 2, backgroundColor: colors.white },
});
