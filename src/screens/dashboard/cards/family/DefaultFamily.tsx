import { StyleSheet, View } from 'react-native';

import nextArrow from '@/assets/images/bseInvest/nextArrow.svg';
import current from '@/assets/images/dashboard/current.svg';
import { Card } from '@/components/Card';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { space } from '@/theme/layout';

import {
  CurrentValue,
  DayChange,
  FigureGrid,
  isShort,
  MonthlyTrend,
  ReportButton,
  type FamilyViewProps,
} from './parts';

export const DefaultFamily = ({ liveSIPs, openReport, ...part }: FamilyViewProps) => (
  <Card
    title="Family MF Report"
    action={
      <ReportButton
        rightImage={nextArrow}
        imageStyle={[styles.arrow, { tintColor: textOn(colors.appPrimaryColor) }]}
        onPress={openReport}
      />
    }
  >
    <View style={styles.current}>
      <View style={styles.row}>
        <Picture source={current} style={styles.picture} tintColor={colors.greyText} />
        <Text look="body" tone="quiet">
          Current Value
        </Text>
      </View>
      <CurrentValue {...part} />
      {part.report.showsDayChange && (
        <View style={styles.row}>
          <Text look="label">{part.look.dayChange}</Text>
          <DayChange {...part} />
        </View>
      )}
    </View>
    <FigureGrid {...part} hasPictures />
    {liveSIPs}
    <MonthlyTrend {...part} />
  </Card>
);

const styles = StyleSheet.create({
  arrow: { width: 16, height: 16, marginHorizontal: 0, marginLeft: space.xs },
  current: {
    alignItems: 'center',
    gap: space.xs,
    paddingHorizontal: space.l,
    paddingVertical: isShort ? space.m : 20,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  picture: { width: 18, height: 14, marginRight: space.s },
});
