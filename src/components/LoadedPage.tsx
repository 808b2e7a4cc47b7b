import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { WebPage, type WebPageProps } from '@/platform/WebPage';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';

import { Unloaded } from './Answers';
import { WebViewLoader } from './loaders';

const Lost = ({ tryAgain }: { tryAgain: () => void }) => <Unloaded what="This page" asked={{ askAgain: tryAgain }} />;

/** A page of a partner or of the platform, with a strip while it loads, and another try when it cannot be loaded. */
export function LoadedPage({ onLoadStart, ...page }: Omit<WebPageProps, 'onLoadEnd' | 'Lost' | 'style'>) {
  const [isLoading, setIsLoading] = useState(!!page.source);
  return (
    <>
      {isLoading && <WebViewLoader />}
      <WebPage
        {...page}
        style={styles.page}
        onLoadStart={(address) => {
          onLoadStart?.(address);
          setIsLoading(true);
        }}
        onLoadEnd={() => setIsLoading(false)}
        Lost={Lost}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, minHeight: layout.window.height / 2, backgroundColor: colors.white },
});
