import { StyleSheet, View } from 'react-native';

import nextArrow from '@/assets/images/bseInvest/nextArrow.svg';
import logo from '@/assets/images/splash/ombra/logo.svg';
import { Nothing } from '@/components/Answers';
import { Card } from '@/components/Card';
import { graphicalAnalysisGraph } from '@/components/chart/charts';
import { chartHeight } from '@/components/chart/chartStyles';
import { ChartView } from '@/components/chart/ChartView';
import { Figures, type FigureProps } from '@/components/Figures';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { colors } from '@/theme/colors';
import { corner, space } from '@/theme/layout';
import { removeCommaAndConvertToNumber } from '@/utils/amounts';

import type { WealthViewProps } from './DefaultWealthReport';
import { SectionTotal } from './SectionTotal';
import type { WealthSection } from './wealthReport';

const shades = [colors.garfield, colors.lightGarfield];

const chartOf = (totals: readonly FigureProps[]) =>
  graphicalAnalysisGraph({
    slices: totals.map(({ label, value }, place) => ({
      name: label,
      y: removeCommaAndConvertToNumber(String(value).slice(1)),
      color: shades[place],
      words: String(value),
    })),
    height: chartHeight,
    backgroundColor: colors.white,
    // The amounts stand right above.
    hidesNames: true,
    showLegend: true,
  });

const OmbraWealthListRow = ({ asset, figures, onPress }: WealthSection['rows'][number] & { onPress: () => void }) => (
  <Touchable style={styles.row} onPress={onPress}>
    <View style={styles.titleRow}>
      <Picture source={asset.image ? { uri: asset.image } : logo} style={styles.picture} resizeMode="cover" />
      <Text look="name" style={styles.title}>
        {asset.type}
      </Text>
      <Picture source={nextArrow} style={styles.next} tintColor={colors.garfield} />
    </View>
    <View style={styles.divider} />
    <Figures of={figures} />
  </Touchable>
);

/** Investments and insurance, each with a chart of its totals. */
export const OmbraWealthReport = ({ sections, openDetail }: WealthViewProps) =>
  sections
    .filter(({ kind }) => kind !== 'liability')
    .map(({ kind, title, totals, rows, none }) => (
      <View key={kind} style={styles.section}>
        <SectionTotal title={title} totals={totals} color={colors.appPrimaryColor} />
        {totals.some(({ value }) => value) && (
          <Card>
            <ChartView title={title} chart={chartOf(totals)} />
          </Card>
        )}
        {rows.map((row, place) => (
          <OmbraWealthListRow key={place} {...row} onPress={() => openDetail(row.asset, kind)} />
        ))}
        {rows.length === 0 && <Nothing text={none} />}
      </View>
    ));

const styles = StyleSheet.create({
  section: { gap: space.s, paddingTop: space.s },
  row: { gap: space.m, padding: space.m, borderRadius: corner.card, backgroundColor: `${colors.white}90` },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  picture: { width: 28, height: 28 },
  title: { flex: 1 },
  next: { width: 16, height: 16 },
  divider: { borderTopWidth: 1, borderStyle: 'dashed', borderTopColor: `${colors.garfield}50` },
});
