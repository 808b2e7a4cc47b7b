import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { space } from '@/theme/layout';

interface Props {
  name: string;
  /** In per cent. */
  percentage: number;
  color: string;
  /** What the share is worth, where that is known. */
  holdingAmount?: string;
}

/** One part of a ring, in the list beside it. */
export const AllocationRow = ({ name, percentage, color, holdingAmount = '' }: Props) => (
  <View style={styles.row}>
    <View style={[styles.mark, { backgroundColor: color }]} />
    <Text look="name" style={styles.name}>
      {name}
    </Text>
    <Text look="figure">
      {holdingAmount}
      <Text tone={holdingAmount ? 'quiet' : 'plain'}>{holdingAmount ? ` (${percentage}%)` : `${percentage}%`}</Text>
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  mark: { width: 20, height: 20, borderRadius: 6 },
  name: { flex: 1 },
});
