import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { ground } from '@/theme/ground';

import { Loader } from './loaders';
import { NavigationBar } from './NavigationBar';
import { SafeAreaComponent } from './SafeAreaComponent';

interface Props extends ComponentProps<typeof NavigationBar> {
  /** Covers the page while it acts. What is merely being read shows shapes in its own place instead. */
  isBusy?: boolean;
  /** What it is busy with. */
  loadingText?: string;
}

/** A screen with its bar. */
export const Page = ({ isBusy = false, loadingText, children, ...bar }: PropsWithChildren<Props>) => (
  <SafeAreaComponent>
    <NavigationBar {...bar} />
    <View role="main" style={styles.page}>
      {children}
      {isBusy && <Loader loadingText={loadingText} />}
    </View>
  </SafeAreaComponent>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: ground.page } });
