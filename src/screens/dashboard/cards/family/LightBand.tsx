import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { corner, shadow, space } from '@/theme/layout';

import { CurrentValue, DayChange, FigureGrid, MonthlyTrend, ReportButton, type FamilyViewProps } from './parts';

/** A light band around a white panel. */
export function LightBand({ liveSIPs, openReport, ...part }: FamilyViewProps) {
  const styles = useStyles();
  return (
    <View style={styles.band}>
      <View style={styles.row}>
        <View style={styles.value}>
          <CurrentValue {...part} />
          <Text look="body" tone="quiet">
            Current Value
          </Text>
        </View>
        <ReportButton onPress={openReport} />
      </View>
      <View style={styles.panel}>
        <FigureGrid {...part} />
        {liveSIPs}
        {part.report.showsDayChange && (
          <View style={[styles.row, styles.change]}>
            <Text look="label">{part.look.dayChange}</Text>
            <DayChange {...part} />
          </View>
        )}
      </View>
      <View style={styles.trend}>
        <MonthlyTrend {...part} />
      </View>
    </View>
  );
}

const useStyles = brandStyles(() =>
  StyleSheet.create({
    band: {
      ...shadow.card,
      gap: space.l,
      padding: space.l,
      paddingBottom: 0,
      overflow: 'hidden',
      borderRadius: corner.card,
      borderBottomWidth: 3,
      borderBottomColor: `${colors.appPrimaryColor}40`,
      backgroundColor: colors.greenWhite,
    },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: space.m },
    value: { flexShrink: 1, gap: 2 },
    panel: {
      overflow: 'hidden',
      borderWidth: 1,
      borderColor: `${colors.appPrimaryColor}60`,
      borderRadius: corner.card,
      backgroundColor: colors.white,
    },
    change: { paddingHorizontal: space.l, paddingVertical: space.m, borderTopWidth: 1, borderColor: colors.lightgrey },
    trend: { marginHorizontal: -space.l },
  }),
);
