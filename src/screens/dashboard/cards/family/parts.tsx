import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import absReturn from '@/assets/images/dashboard/abs-return.svg';
import mfInvest from '@/assets/images/dashboard/mf-invest.svg';
import profitLoss from '@/assets/images/dashboard/profit-loss.svg';
import xirr from '@/assets/images/dashboard/xirr.svg';
import { CustomAnimatedButton, type CustomButtonProps } from '@/components/buttons';
import { ChartShape } from '@/components/chart/ChartShape';
import { chartHeight } from '@/components/chart/chartStyles';
import { ChartView } from '@/components/chart/ChartView';
import { MFInfoView } from '@/components/MFInfoView';
import { ShimmerShape } from '@/components/shimmer';
import { Text } from '@/components/Text';
import { FittingText } from '@/platform/FittingText';
import { colors } from '@/theme/colors';
import { layout, space } from '@/theme/layout';
import { textLooks, textTones, type TextTone } from '@/theme/text';

import type { Looks } from '../looks';

import { monthlyChart, type FamilyReport } from './familyReport';

/** What every arrangement of the family card is made of. */
export interface FamilyViewProps {
  report: FamilyReport;
  look: Looks['familyReport'];
  /** Nothing is known of the family yet. */
  isWaiting: boolean;
  openReport: () => void;
  liveSIPs?: ReactNode;
}

type Part = Pick<FamilyViewProps, 'report' | 'isWaiting'>;

interface FigureProps {
  isWaiting: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A figure, or a shape in its place until it is known; it suits light and dark grounds. */
const Figure = ({ isWaiting, style, children }: PropsWithChildren<FigureProps>) => (
  <View style={[isWaiting && styles.waiting, style]} aria-hidden={isWaiting}>
    <View style={isWaiting && styles.unknown}>{children}</View>
    {isWaiting && (
      <View style={styles.shape}>
        <ShimmerShape />
      </View>
    )}
  </View>
);

/** Letters on a dark ground. */
export const onDark = StyleSheet.create({ value: { color: colors.white }, label: { color: '#FFFFFFC8' } });

interface NamedFigureProps {
  title: string;
  value: string;
  isWaiting: boolean;
  isAtRight?: boolean;
  isOnDark?: boolean;
  tone?: TextTone;
}

/** A figure below its name, which is there from the first. */
export const NamedFigure = ({ title, value, isWaiting, isAtRight, isOnDark, tone = 'plain' }: NamedFigureProps) => (
  <View style={[styles.named, isAtRight && styles.atRight]}>
    <Text look="label" style={isOnDark && onDark.label}>
      {title}
    </Text>
    <Figure isWaiting={isWaiting}>
      <FittingText style={[textLooks.figure, { color: textTones[tone]() }, isOnDark && onDark.value]} numberOfLines={1}>
        {value}
      </FittingText>
    </Figure>
  </View>
);

export const CurrentValue = ({ report, isWaiting, style }: Part & { style?: StyleProp<TextStyle> }) => (
  <Figure isWaiting={isWaiting} style={[styles.value, isWaiting && styles.wide]}>
    <FittingText style={[textLooks.value, { color: report.currentColor }, style]} numberOfLines={1}>
      {report.currentValue}
    </FittingText>
  </Figure>
);

export const DayChange = ({ report, isWaiting }: Part) => (
  <Figure isWaiting={isWaiting}>
    <Text look="figure" style={[styles.change, { color: report.dayChange.color }]}>
      {report.dayChange.text}
    </Text>
  </Figure>
);

export const ReportButton = ({ buttonStyle, ...button }: CustomButtonProps) => (
  <CustomAnimatedButton
    text="Report"
    label="Report of the family’s funds"
    buttonStyle={StyleSheet.flatten([styles.report, buttonStyle])}
    {...button}
  />
);

const figures = [
  { title: 'Invested', image: mfInvest, value: 'invested' },
  { title: 'Total Profit / Loss', image: profitLoss, value: 'profitLoss' },
  { title: 'Absolute Return', image: absReturn, value: 'absoluteReturn' },
  { title: 'XIRR', image: xirr, value: 'xirr' },
] as const;

/** On a short phone the card closes up, so that its chart ends above the tab bar. */
export const isShort = layout.window.height < 780;

// On a narrow phone the figures need all of it.
export const hasRoom = layout.window.width >= 360;

/** What the money has earned, for a place of its own. */
export const returns = figures.slice(2);

interface GridProps extends Part {
  of?: readonly (typeof figures)[number][];
  hasPictures?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The family's other figures, two by two, with thin rules between them. */
export const FigureGrid = ({ of = figures, report, isWaiting, hasPictures = false, style }: GridProps) => (
  <View style={[styles.grid, style]}>
    {of.map(({ title, image, value }, index) => (
      <View key={value} style={[styles.tile, index % 2 === 1 && styles.right, index > 1 && styles.below]}>
        <MFInfoView
          image={hasPictures && hasRoom ? image : undefined}
          title={title}
          value={report[value]}
          isLoading={isWaiting}
          viewStyles={isShort && styles.low}
        />
      </View>
    ))}
  </View>
);

const trend = 'Portfolio Monthly Trend';

/** Columns need no room for a callout that stays; on a short phone they end above the tab bar. */
const columnsHeight = Math.min(0.53 * layout.window.width, layout.window.height - 530);

/** Its page loads out of sight, behind a shape that keeps the chart's room. */
export function MonthlyTrend({ report, look, isWaiting }: Part & Pick<FamilyViewProps, 'look'>) {
  if (report.months.length === 0 && !isWaiting) return null;
  const height = look.chart.type === 'area' ? chartHeight : columnsHeight;
  return (
    <View>
      <Text look="label" style={[styles.caption, { color: colors[look.chart.labels] }]}>
        {trend}
      </Text>
      {isWaiting ? (
        <ChartShape kind="axis" height={height} />
      ) : (
        <ChartView title={trend} chart={monthlyChart(report, look.chart, height)} />
      )}
    </View>
  );
}

const changeHeight = 1.4 * textLooks.figure.fontSize;

const styles = StyleSheet.create({
  waiting: { minWidth: 80 },
  unknown: { opacity: 0 },
  shape: StyleSheet.absoluteFill,
  named: { flexShrink: 1, gap: 2 },
  atRight: { alignItems: 'flex-end' },
  // As high as the figure at its full size, also where it has to be smaller.
  value: { maxWidth: '100%', minHeight: 1.2 * textLooks.value.fontSize, justifyContent: 'center' },
  wide: { minWidth: 140 },
  // The arrows come from another font, which would make the row higher than it is while it is loading.
  change: { lineHeight: changeHeight },
  report: { minHeight: 34, borderRadius: 17, paddingHorizontal: space.l, paddingVertical: space.xs },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { width: '50%', flexDirection: 'row', borderColor: colors.lightgrey },
  low: { paddingVertical: space.s },
  right: { borderLeftWidth: 1 },
  below: { borderTopWidth: 1 },
  caption: { marginTop: isShort ? space.s : space.m, fontFamily: textLooks.name.fontFamily, textAlign: 'center' },
});
