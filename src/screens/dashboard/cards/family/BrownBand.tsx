import { StyleSheet, View } from 'react-native';

import current from '@/assets/images/dashboard/current.svg';
import { CustomImageButton } from '@/components/buttons';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { corner, shadow, space } from '@/theme/layout';

import { CurrentValue, MonthlyTrend, NamedFigure, type FamilyViewProps } from './parts';

/** The Ombra firm's: a brown band with the value, and a white box over its edge. */
export const BrownBand = ({ report, look, isWaiting, openReport, liveSIPs }: FamilyViewProps) => (
  <View style={styles.card}>
    <View style={styles.band}>
      <View style={styles.row}>
        <View style={styles.value}>
          <Text look="body" style={styles.label}>
            Current Value
          </Text>
          <CurrentValue report={report} isWaiting={isWaiting} />
        </View>
        <CustomImageButton
          label="Current Value, report of the family’s funds"
          image={current}
          imageStyle={styles.picture}
          containerStyle={styles.report}
          onPress={openReport}
        />
      </View>
      <View style={styles.change}>
        <Text look="label" style={styles.label}>
          {look.dayChange}
        </Text>
        {report.dayChange.percent !== '' && (
          <View style={[styles.pill, { backgroundColor: report.dayChange.color }]}>
            <Text look="figure" style={styles.white}>
              {report.dayChange.percent.replace(/^[▲▼]/, '$& ')}
            </Text>
          </View>
        )}
      </View>
    </View>
    <View style={[styles.figures, styles.box]}>
      <NamedFigure title="Total Investment" value={report.invested} isWaiting={isWaiting} />
      <NamedFigure title="Absolute Return" value={report.absoluteReturn} isWaiting={isWaiting} isAtRight tone="brand" />
    </View>
    <View style={[styles.figures, styles.below]}>
      <NamedFigure title="Total Profit / Loss" value={report.profitLoss} isWaiting={isWaiting} />
      <NamedFigure title="XIRR" value={report.xirr} isWaiting={isWaiting} isAtRight tone="brand" />
    </View>
    {liveSIPs}
    <MonthlyTrend report={report} look={look} isWaiting={isWaiting} />
  </View>
);

const overlap = 32;

const styles = StyleSheet.create({
  card: { ...shadow.card, overflow: 'hidden', borderRadius: corner.card, backgroundColor: colors.doctor },
  band: {
    gap: space.s,
    padding: space.l,
    paddingTop: space.m,
    paddingBottom: overlap + space.m,
    backgroundColor: colors.lightGarfield,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: space.m },
  value: { flexShrink: 1, alignItems: 'flex-start', gap: 2 },
  label: { color: colors.cynicalBlack },
  report: { width: 52, height: 52, borderRadius: 26, backgroundColor: `${colors.garfield}30` },
  picture: { width: 26, height: 22, tintColor: colors.garfieldDark },
  change: { minHeight: 28, flexDirection: 'row', alignItems: 'center' },
  pill: { paddingHorizontal: space.m, paddingVertical: space.xs, borderRadius: 14 },
  white: { color: colors.white },
  figures: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: space.s,
    padding: space.l,
    paddingVertical: space.m,
  },
  box: {
    ...shadow.card,
    marginTop: -overlap,
    marginHorizontal: space.l,
    borderRadius: corner.card,
    backgroundColor: colors.white,
  },
  below: { paddingHorizontal: space.xxl },
});
