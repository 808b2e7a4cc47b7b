import type { PropsWithChildren } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ground } from '@/theme/ground';

/** The frame of nearly every screen: keeps what it holds clear of notches, rounded corners and the home bar. */
export function SafeAreaComponent({ children }: PropsWithChildren) {
  const { top, bottom, left, right } = useSafeAreaInsets();
  return (
    <>
      <StatusBar barStyle="dark-content" backgroundColor={ground.color} />
      <View style={{ height: top, backgroundColor: ground.color }} />
      <View style={[styles.body, { paddingBottom: bottom, paddingLeft: left, paddingRight: right }]}>{children}</View>
    </>
  );
}

const styles = StyleSheet.create({ body: { flex: 1, backgroundColor: ground.color } });
