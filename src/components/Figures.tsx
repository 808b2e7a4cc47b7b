import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FittingText } from '@/platform/FittingText';
import { isNarrow, layout, pageMargin, space } from '@/theme/layout';
import { textLooks, type TextTone } from '@/theme/text';

import { Text, useToneStyles } from './Text';

export interface FigureProps {
  label: string;
  /** What is missing shows as "-", never as a zero. */
  value?: string | number;
  tone?: TextTone;
  /** Where a card is about one figure, that is its total, and the others are asides. */
  look?: 'figure' | 'total' | 'aside';
}

export const asides = (figures: readonly FigureProps[]) =>
  figures.map((figure) => ({ ...figure, look: 'aside' }) as const);

const shown = (value?: string | number) => (value === undefined || value === '' ? '-' : value);

/** An amount or a day becomes smaller before it breaks; words may go on in a second line. */
const isLongText = (text: string) => /\s/.test(text) && text.length > 12;

const sizeOf = ({ look = 'figure' }: FigureProps) => textLooks[look].fontSize;
const fullSize = textLooks.figure.fontSize;

/** By the measures of the app's typeface, in letters' heights: blanks and points, small letters, capitals, digits. */
const widthOfLetter = (letter: string) =>
  /[,.\s]/.test(letter) ? 0.25 : /[a-z]/.test(letter) ? 0.52 : /[A-Z%]/.test(letter) ? 0.72 : 0.63;

/** About how many letters' heights a figure is wide, by the letters of the usual look. */
function widthOf(figure: FigureProps) {
  const text = String(shown(figure.value));
  const letters = [...text].reduce((sum, letter) => sum + widthOfLetter(letter), 0) * (isLongText(text) ? 0.6 : 1);
  return (letters * sizeOf(figure)) / fullSize;
}

/** What lies between the margins of a card. */
const cardRoom = layout.window.width - 4 * pageMargin;

/** Names break where they say so and, where it has to be, between words. */
const widthOfName = (label: string, mayBreak: boolean) =>
  0.42 * Math.max(...label.split(mayBreak && !label.includes('\n') ? ' ' : '\n').map((line) => line.length));

/** Figures in columns keep one size. Where equal columns are too narrow for that, a longer one gets more room. */
function columnsOf(rows: readonly (readonly FigureProps[])[], mayBreak = false) {
  const widthIn = (figure: FigureProps) => Math.max(widthOfName(figure.label, mayBreak), widthOf(figure));
  const [first = []] = rows;
  const widths = first.map((_, column) => Math.max(...rows.flatMap((row) => row[column] ?? []).map(widthIn)));
  const room = (cardRoom - (widths.length - 1) * space.s) / fullSize;
  const needed = widths.reduce((sum, width) => sum + width, 0);
  if (needed > room && !mayBreak) return columnsOf(rows, true);
  const isTight = Math.max(...widths) * widths.length > room;
  return { shares: isTight ? widths : undefined, scale: Math.min(1, (0.96 * room) / needed) };
}

/** Smaller figures stand on the line of the one that leads, by the measures of the app's typeface. */
const onLineOf = (leader: number, size: number) => ({ lineHeight: 1.2 * leader, top: 0.35 * (leader - size) });

interface PlacedFigure extends FigureProps {
  place?: 0 | 1 | 2;
  share?: number;
  scale?: number;
  /** The size of the largest figure beside it. */
  leader?: number;
  isFirst?: boolean;
  /** Stands in the figure's place. */
  children?: ReactNode;
}

/** A figure and, above it, what it is; or below, where the figure comes first. */
export function Figure({ place = 0, share = 1, scale = 1, leader, isFirst, children, ...figure }: PlacedFigure) {
  const tones = useToneStyles();
  const { label, value, tone = 'plain', look = 'figure' } = figure;
  const size = scale * sizeOf(figure);
  const textPlace = textPlaces[place];
  return (
    <View style={[styles.figure, isFirst && styles.first, places[place], { flex: share }]}>
      <Text look={isNarrow ? 'note' : 'label'} style={textPlace}>
        {label}
      </Text>
      {children ?? (
        <FittingText
          numberOfLines={isLongText(String(value)) ? 2 : 1}
          style={[
            textLooks[look],
            tones[tone],
            textPlace,
            scale < 1 && { fontSize: size },
            leader !== undefined && onLineOf(scale * leader, size),
          ]}
        >
          {shown(value)}
        </FittingText>
      )}
    </View>
  );
}

interface RowsProps {
  of: readonly (readonly FigureProps[])[];
  areFirst?: boolean;
}

/** Rows of figures below each other. Those of as many figures share their columns. */
export const FigureRows = ({ of: rows, areFirst }: RowsProps) =>
  rows.map((row, place) => {
    const { shares, scale } = columnsOf(rows.filter(({ length }) => length === row.length));
    const sizes = row.map(sizeOf);
    const leader = Math.max(...sizes);
    return (
      <View key={place} style={styles.row}>
        {row.map((figure, index) => (
          <Figure
            key={figure.label}
            {...figure}
            share={shares?.[index]}
            scale={scale}
            leader={leader > Math.min(...sizes) ? leader : undefined}
            place={index === 0 ? 0 : index === row.length - 1 ? 2 : 1}
            isFirst={areFirst}
          />
        ))}
      </View>
    );
  });

/** One to three figures side by side: the first at the left, the last at the right. */
export const Figures = ({ of: figures, areFirst }: { of: readonly FigureProps[]; areFirst?: boolean }) => (
  <FigureRows of={[figures]} areFirst={areFirst} />
);

/** A figure at the end of the line that says what it is; a mark shows its colour in a chart. */
export const FigureLine = ({ label, value, tone, look = 'figure', mark }: FigureProps & { mark?: string }) => (
  <View style={styles.line}>
    {mark && <View style={[styles.mark, { backgroundColor: mark }]} />}
    <Text look="label" style={styles.lineLabel}>
      {label}
    </Text>
    <Text look={look} tone={tone} style={styles.right}>
      {shown(value)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.s },
  figure: { justifyContent: 'flex-end', gap: 2 },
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
