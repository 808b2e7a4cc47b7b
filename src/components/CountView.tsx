import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { corner, space } from '@/theme/layout';

import { Text } from './Text';

/** One part of a count-down. */
export const CountView = ({ heading = '', count = 0 }: { heading?: string; count?: number }) => (
  <View style={styles.part}>
    <View style={styles.box}>
      <Text look="lead">{count}</Text>
    </View>
    <Text look="note">{heading}</Text>
  </View>
);

const styles = StyleSheet.create({
  part: { alignItems: 'center', gap: space.xs },
  box: {
    width: 2.7 * fontSize.SixteenPoint,
    alignItems: 'center',
    paddingVertical: space.s,
    borderRadius: corner.control,
    backgroundColor: colors.lightBackgroundGrey,
  },
});
