import type { PropsWithChildren } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SOLVANE_CLIENTS, appCustomizationClient } from '@/config/build';
import { colors } from '@/theme/colors';

const frameColor = appCustomizationClient === SOLVANE_CLIENTS.OMBRA ? colors.lightGarfield : colors.white;

/** The frame of nearly every screen: keeps what it holds clear of notches, rounded corners and the home bar. */
export function SafeAreaComponent({ children }: PropsWithChildren) {
  const { top, bottom, left, right } = useSafeAreaInsets();
  return (
    <>
      <StatusBar barStyle="dark-content" backgroundColor={frameColor} />
      <View style={{ height: top, backgroundColor: frameColor }} />
      <View style={[styles.body, { paddingBottom: bottom, paddingLeft: left, paddingRight: right }]}>{children}</View>
    </>
  );
}

const styles = StyleSheet.create({ body: { flex: 1, backgroundColor: frameColor } });
