import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { space } from '@/theme/layout';

export const Shelf = ({ children }: PropsWithChildren) => (
  <ScrollView contentContainerStyle={styles.shelf}>{children}</ScrollView>
);

/** One state of a widget and its name. */
export const Sample = ({ name, children }: PropsWithChildren<{ name: string }>) => (
  <View style={styles.sample}>
    <Text style={styles.name}>{name}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  shelf: { padding: space.l, gap: space.l },
  sample: { gap: space.s },
  name: { color: colors.greyText, fontFamily: fonts.regular, fontSize: fontSize.TenPoint },
});
