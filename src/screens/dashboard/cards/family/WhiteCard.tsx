import { StyleSheet, View } from 'react-native';

import current from '@/assets/images/dashboard/current.svg';
import { Card } from '@/components/Card';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { corner, space } from '@/theme/layout';

import { CurrentValue, DayChange, FigureGrid, MonthlyTrend, ReportButton, type FamilyViewProps } from './parts';

/** Everything begins at the left; the four figures have a frame of their own. */
export const WhiteCard = ({ liveSIPs, openReport, ...part }: FamilyViewProps) => (
  <Card title="Family MF Report" action={<ReportButton onPress={openReport} />}>
    <View style={styles.current}>
      <View style={styles.row}>
        <Picture source={current} style={styles.picture} tintColor={colors.greyText} />
        <Text look="body" tone="quiet">
          Current Value
        </Text>
      </View>
      <CurrentValue {...part} />
    </View>
    {part.report.showsDayChange && (
      <View style={[styles.row, styles.change]}>
        <Text look="label">{part.look.dayChange}</Text>
        <DayChange {...part} />
      </View>
    )}
    <View style={styles.box}>
      <FigureGrid {...part} hasPictures />
      {liveSIPs}
    </View>
    <MonthlyTrend {...part} />
  </Card>
);

const styles = StyleSheet.create({
  current: { alignItems: 'flex-start', gap: space.xs, padding: space.l },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  picture: { width: 18, height: 14, marginRight: space.s },
  change: {
    marginHorizontal: space.l,
    paddingVertical: space.m,
    borderTopWidth: 1,
    borderColor: colors.lightgrey,
  },
  box: {
    marginHorizontal: space.l,
    marginBottom: space.l,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.lightgrey,
    borderRadius: corner.card,
  },
});
