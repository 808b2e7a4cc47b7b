import { StyleSheet, View } from 'react-native';

import type { FigureProps } from '@/components/Figures';
import { Text } from '@/components/Text';
import { FittingText } from '@/platform/FittingText';
import { textOn } from '@/theme/contrast';
import { corner, shadow, space } from '@/theme/layout';
import { textLooks } from '@/theme/text';

interface Props {
  title: string;
  totals: readonly FigureProps[];
  color: string;
}

/** What a kind of wealth comes to. */
export function SectionTotal({ title, totals, color }: Props) {
  const ink = { color: textOn(color) };
  return (
    <View style={[styles.card, { backgroundColor: color }]}>
      <Text look="title" role="heading" style={ink}>
        {title}
      </Text>
      <View style={styles.totals}>
        {totals.map(({ label, value }) => (
          <View key={label} style={styles.total}>
            <Text look="label" style={ink}>
              {label}
            </Text>
            <FittingText style={[textLooks.total, ink]} numberOfLines={1}>
              {value || '-'}
            </FittingText>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...shadow.card, gap: space.m, padding: space.l, borderRadius: corner.card },
  totals: { flexDirection: 'row', gap: space.l },
  total: { flex: 1, gap: space.xs },
});
