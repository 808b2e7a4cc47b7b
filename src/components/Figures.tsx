import { StyleSheet, View } from 'react-native';

import { space } from '@/theme/layout';
import type { TextTone } from '@/theme/text';

import { Text } from './Text';

export interface FigureProps {
  label: string;
  /** What is missing shows as "-", never as a zero. */
  value?: string | number;
  tone?: TextTone;
}

const places = ['flex-start', 'center', 'flex-end'] as const;

/** A figure and, above it, what it is. */
export const Figure = ({ label, value, tone, place = 0 }: FigureProps & { place?: 0 | 1 | 2 }) => (
  <View style={[styles.figure, { alignItems: places[place] }]}>
    <Text look="label">{label}</Text>
    <Text look="figure" tone={tone} style={place === 2 && styles.right}>
      {value === undefined || value === '' ? '-' : value}
    </Text>
  </View>
);

/** One to three figures side by side: the first at the left, the last at the right. */
export const Figures = ({ of: figures }: { of: readonly FigureProps[] }) => (
  <View style={styles.row}>
    {figures.map((figure, index) => {
      const isLast = index > 0 && index === figures.length - 1;
      return <Figure key={figure.label} {...figure} place={isLast ? 2 : index ? 1 : 0} />;
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.s },
  figure: { flex: 1, gap: 2 },
  right: { textAlign: 'right' },
});
