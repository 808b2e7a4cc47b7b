import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { corner, layout, shadow, space } from '@/theme/layout';
import { textLooks } from '@/theme/text';

import {
  CurrentValue,
  DayChange,
  FigureGrid,
  hasRoom,
  MonthlyTrend,
  ReportButton,
  type FamilyViewProps,
} from './parts';

/** A white panel before a circle in the brand's second colour. The way to the report goes with the day's change. */
export function ColourCircle({ liveSIPs, openReport, ...part }: FamilyViewProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <LinearGradient
        colors={['#FFFFFF80', colors.appSecondryColor]}
        start={{ x: 0, y: 0.5 }}
        end={{ x: 1, y: 0.5 }}
        // The value stands at the right, on the full colour.
        locations={[0.17, 0.5]}
        style={styles.circle}
      />
      <View style={styles.current}>
        <View style={styles.pill}>
          <Text look="body" style={styles.white}>
            Current Value
          </Text>
        </View>
        <View style={styles.value}>
          <CurrentValue {...part} style={textLooks.lead} />
        </View>
      </View>
      <View style={styles.panel}>
        <FigureGrid {...part} />
        {liveSIPs}
        <View style={styles.trend}>
          <MonthlyTrend {...part} />
        </View>
      </View>
      {part.report.showsDayChange && (
        <View style={styles.change}>
          <View style={styles.words}>
            <Text look="label">{part.look.dayChange}</Text>
            <DayChange {...part} />
          </View>
          <ReportButton buttonStyle={styles.report} textStyle={styles.reportText} onPress={openReport} />
        </View>
      )}
    </View>
  );
}

const { width } = layout.window;

const useStyles = brandStyles(() => {
  const border = { borderWidth: 1, borderColor: `${colors.appSecondryColor}60` };
  return StyleSheet.create({
    card: { gap: space.m, paddingTop: space.l, overflow: 'hidden', borderRadius: corner.card },
    circle: {
      position: 'absolute',
      top: -width,
      alignSelf: 'center',
      width: 1.5 * width,
      height: 1.5 * width,
      borderRadius: 0.75 * width,
    },
    current: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingRight: space.l },
    pill: {
      width: hasRoom ? 0.4 * width : undefined,
      paddingVertical: space.s,
      paddingHorizontal: space.l,
      borderTopRightRadius: 22,
      borderBottomRightRadius: 22,
      backgroundColor: '#000000A0',
    },
    white: { color: colors.white },
    // Gain and loss have colours of their own, which many a brand's colour would swallow.
    value: {
      flexShrink: 1,
      paddingHorizontal: space.l,
      paddingVertical: space.xs,
      borderRadius: 22,
      backgroundColor: colors.white,
    },
    panel: { ...shadow.card, ...border, overflow: 'hidden', borderRadius: corner.card, backgroundColor: colors.white },
    trend: { borderTopWidth: 1, borderColor: colors.lightgrey },
    change: {
      ...border,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: space.s,
      paddingLeft: space.l,
      borderRadius: 23,
      backgroundColor: colors.white,
    },
    words: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
    report: { backgroundColor: colors.appSecondryColor },
    reportText: { color: textOn(colors.appSecondryColor) },
  });
});
