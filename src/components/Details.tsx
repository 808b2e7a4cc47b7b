import { StyleSheet, View } from 'react-native';

import { space } from '@/theme/layout';

import { Text } from './Text';

interface Props {
  of: readonly (readonly [label: string, value: string | undefined])[];
}

/** What is known of somebody or something, line by line, to read and to copy. */
export const Details = ({ of: details }: Props) =>
  details.map(([label, value]) => (
    <View key={label} style={styles.line}>
      <Text look="label" style={styles.label}>
        {label}
      </Text>
      <Text look="name" style={styles.value} selectable>
        {value || '-'}
      </Text>
    </View>
  ));

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', gap: space.s, paddingVertical: space.xs },
  label: { width: '30%', flexShrink: 0 },
  value: { flex: 1, minWidth: 0 },
});
