import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { space } from '@/theme/layout';

import { shareText } from './allocation';

interface Props {
  name: string;
  /** In per cent, where that is told. */
  percentage?: number;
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
      <Text tone={holdingAmount ? 'quiet' : 'plain'}>
        {holdingAmount ? ` (${shareText(percentage)})` : shareText(percentage)}
      </Text>
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  mark: { width: 20, height: 20, borderRadius: 6 },
  name: { flex: 1 },
});
