import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { space } from '@/theme/layout';

/** A title on the page itself, where what stands below has faces of its own. */
export const Section = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.section}>
    <Text look="title" role="heading">
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { gap: space.m } });
