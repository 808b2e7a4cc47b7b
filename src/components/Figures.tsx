import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FittingText } from '@/platform/FittingText';
import { layout, pageMargin, space } from '@/theme/layout';
import { textLooks, type TextTone } from '@/theme/text';

import { Text, useToneStyles } from './Text';

export interface FigureProps {
  label: string;
  /** What is missing shows as "-", never as a zero. */
  value?: string | number;
  tone?: TextTone;
}

const shown = (value?: string | number) => (value === undefined || value === '' ? '-' : value);

/** An amount or a day becomes smaller before it breaks; words may go on in a second line. */
const isLongText = (text: string) => /\s/.test(text) && text.length > 12;

/** About how many letters' heights a figure is wide. */
function widthOf(text: string) {
  const narrow = text.match(/[,.\s]/g)?.length ?? 0;
  return (0.65 * (text.length - narrow) + 0.25 * narrow) * (isLongText(text) ? 0.6 : 1);
}

/** What lies between the margins of a card. */
const cardRoom = layout.window.width - 4 * pageMargin;
const fullSize = textLooks.figure.fontSize;
const isNarrow = layout.window.width < 360;

/** Names break between words, or only where they say so. */
const widthOfName = (label: string) =>
  0.42 * Math.max(...label.split(label.includes('\n') ? '\n' : ' ').map((line) => line.length));

/** Figures side by side keep one size. Where equal columns are too narrow for that, a longer one gets more room. */
function columnsOf(figures: readonly FigureProps[]) {
  const widths = figures.map(({ label, value }) => Math.max(widthOfName(label), widthOf(String(shown(value)))));
  const room = (cardRoom - (figures.length - 1) * space.s) / fullSize;
  const isTight = Math.max(...widths) * figures.length > room;
  const needed = widths.reduce((sum, width) => sum + width, 0);
  return { shares: isTight ? widths : undefined, size: Math.min(1, (0.96 * room) / needed) * fullSize };
}

interface PlacedFigure extends FigureProps {
  place?: 0 | 1 | 2;
  share?: number;
  size?: number;
  isFirst?: boolean;
  /** Stands in the figure's place. */
  children?: ReactNode;
}

/** A figure and, above it, what it is; or below, where the figure comes first. */
export function Figure({
  label,
  value,
  tone = 'plain',
  place = 0,
  share,
  size = fullSize,
  isFirst,
  children,
}: PlacedFigure) {
  const tones = useToneStyles();
  const textPlace = textPlaces[place];
  return (
    <View style={[styles.figure, isFirst && styles.first, places[place], share !== undefined && { flex: share }]}>
      <Text look={isNarrow ? 'note' : 'label'} style={textPlace}>
        {label}
      </Text>
      {children ?? (
        <FittingText
          numberOfLines={isLongText(String(value)) ? 2 : 1}
          style={[textLooks.figure, tones[tone], textPlace, size !== fullSize && { fontSize: size }]}
        >
          {shown(value)}
        </FittingText>
      )}
    </View>
  );
}

/** One to three figures side by side: the first at the left, the last at the right. */
export function Figures({ of: figures, areFirst }: { of: readonly FigureProps[]; areFirst?: boolean }) {
  const { shares, size } = columnsOf(figures);
  return (
    <View style={styles.row}>
      {figures.map((figure, index) => {
        const isLast = index > 0 && index === figures.length - 1;
        const place = isLast ? 2 : index ? 1 : 0;
        const placed = { place, share: shares?.[index], size, isFirst: areFirst } as const;
        return <Figure key={figure.label} {...figure} {...placed} />;
      })}
    </View>
  );
}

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
  figure: { flex: 1, justifyContent: 'flex-end', gap: 2 },
  first: { flexDirection: 'column-reverse' },
  left: { alignItems: 'flex-start' },
  middle: { alignItems: 'center' },
  end: { alignItems: 'flex-end' },
  leftText: { textAlign: 'left' },
  middleText: { textAlign: 'center' },
  endText: { textAlign: 'right' },
  right: { flexShrink: 1, textAlign: 'right' },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  lineLabel: { flex: 1 },
  mark: { width: 14, height: 14, borderRadius: 4 },
});

const places = [styles.left, styles.middle, styles.end];
const textPlaces = [styles.leftText, styles.middleText, styles.endText];
