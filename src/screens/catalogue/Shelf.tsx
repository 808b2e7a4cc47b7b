import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { FormScroll } from '@/components/FormScroll';
import { Text } from '@/components/Text';
import { space } from '@/theme/layout';

export const Shelf = ({ children }: PropsWithChildren) => (
  <FormScroll contentContainerStyle={styles.shelf}>{children}</FormScroll>
);

/** One state of a widget and its name. */
export const Sample = ({ name, children }: PropsWithChildren<{ name: string }>) => (
  <View style={styles.sample}>
    <Text look="note">{name}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  shelf: { padding: space.l, gap: space.l },
  sample: { gap: space.s },
});
