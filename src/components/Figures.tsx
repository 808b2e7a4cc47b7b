import { StyleSheet, View } from 'react-native';

import { FittingText } from '@/platform/FittingText';
import { space } from '@/theme/layout';
import { textLooks, textTones, type TextTone } from '@/theme/text';

import { Text } from './Text';

export interface FigureProps {
  label: string;
  /** What is missing shows as "-", never as a zero. */
  value?: string | number;
  tone?: TextTone;
}

const shown = (value?: string | number) => (value === undefined || value === '' ? '-' : value);

const places = ['flex-start', 'center', 'flex-end'] as const;
const textPlaces = ['left', 'center', 'right'] as const;

/** A figure and, above it, what it is. */
export const Figure = ({ label, value, tone = 'plain', place = 0 }: FigureProps & { place?: 0 | 1 | 2 }) => (
  <View style={[styles.figure, { alignItems: places[place] }]}>
    <Text look="label" style={{ textAlign: textPlaces[place] }}>
      {label}
    </Text>
    <FittingText
      // An amount or a day becomes smaller before it breaks; words may go on in a second line.
      numberOfLines={/\s/.test(String(value)) && String(value).length > 12 ? 2 : 1}
      style={[textLooks.figure, { color: textTones[tone](), textAlign: textPlaces[place] }]}
    >
      {shown(value)}
    </FittingText>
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
  figure: { flex: 1, justifyContent: 'space-between', gap: 2 },
  right: { flexShrink: 1, textAlign: 'right' },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  lineLabel: { flex: 1 },
  mark: { width: 14, height: 14, borderRadius: 4 },
});
