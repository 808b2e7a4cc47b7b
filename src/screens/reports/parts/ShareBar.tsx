import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { corner, space } from '@/theme/layout';
import { getBarFlexValues } from '@/utils/reports';

import { shareText } from './allocation';

interface Props {
  name: string;
  /** In per cent, where that is told. */
  percentage?: number;
  color: string;
}

/** A share of the whole as a bar. */
export function ShareBar({ name, percentage, color }: Props) {
  const { showPercentage, remainingPercentage } = getBarFlexValues(percentage);
  return (
    <View style={styles.share}>
      <View style={styles.words}>
        <Text look="figure">{shareText(percentage)}</Text>
        <Text look="name" style={styles.name}>
          {name}
        </Text>
      </View>
      <View style={styles.bar}>
        <View style={{ flex: showPercentage, backgroundColor: color }} />
        <View style={{ flex: remainingPercentage }} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  share: { gap: space.xs },
  words: { flexDirection: 'row', gap: space.s },
  name: { flex: 1 },
  bar: {
    height: 12,
    flexDirection: 'row',
    overflow: 'hidden',
    borderRadius: corner.control,
    backgroundColor: colors.greyButtonBackground,
  },
});
