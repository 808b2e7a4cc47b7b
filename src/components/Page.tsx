import { createContext, useContext, useEffect, useState, type ComponentProps, type PropsWithChildren } from 'react';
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

const Cover = createContext<(isCovered: boolean) => void>(() => {});

/** Covers the page for a view in it that is busy: nothing else can be touched meanwhile but the page's bar. */
export function usePageCover(isBusy: boolean) {
  const cover = useContext(Cover);
  useEffect(() => {
    if (!isBusy) return undefined;
    cover(true);
    return () => cover(false);
  }, [cover, isBusy]);
}

/** A screen with its bar. */
export function Page({ isBusy = false, loadingText, children, ...bar }: PropsWithChildren<Props>) {
  const [isCovered, setIsCovered] = useState(false);
  return (
    <SafeAreaComponent>
      <NavigationBar {...bar} />
      <View role="main" style={styles.page}>
        <Cover value={setIsCovered}>{children}</Cover>
        {(isBusy || isCovered) && <Loader loadingText={loadingText} />}
      </View>
    </SafeAreaComponent>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: ground.page } });
