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

const shown = (value?: string | number) => (value === undefined || value === '' ? '-' : value);

const places = ['flex-start', 'center', 'flex-end'] as const;

/** A figure and, above it, what it is. */
export const Figure = ({ label, value, tone, place = 0 }: FigureProps & { place?: 0 | 1 | 2 }) => (
  <View style={[styles.figure, { alignItems: places[place] }]}>
    <Text look="label">{label}</Text>
    <Text look="figure" tone={tone} style={place === 2 && styles.right}>
      {shown(value)}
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

/** A figure at the end of the line that says what it is; a mark shows its colour in a chart. */
export const FigureLine = ({ label, value, tone, mark }: FigureProps & { mark?: string }) => (
  <View style={styles.line}>
    {mark && <View style={[styles.mark, { backgroundColor: mark }]} />}
    <Text look="label" style={styles.lineLabel}>
      {label}
    </Text>
    <Text look="figure" tone={tone} style={styles.right}>
      {shown(value)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.s },
  figure: { flex: 1, gap: 2 },
  right: { flexShrink: 1, textAlign: 'right' },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  lineLabel: { flex: 1 },
  mark: { width: 14, height: 14, borderRadius: 4 },
});
