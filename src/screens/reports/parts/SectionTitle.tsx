import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { space } from '@/theme/layout';

/** What the next cards of a report are about. */
export const SectionTitle = ({ children }: { children: string }) => (
  <Text look="title" role="heading" style={styles.title}>
    {children}
  </Text>
);

const styles = StyleSheet.create({ title: { paddingTop: space.s } });
