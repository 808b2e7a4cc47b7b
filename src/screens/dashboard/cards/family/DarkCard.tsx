import { StyleSheet, View } from 'react-native';

import mfInvest from '@/assets/images/dashboard/mf-invest.svg';
import profitLoss from '@/assets/images/dashboard/profit-loss.svg';
import { Picture, type PictureSource } from '@/components/Picture';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { corner, shadow, space } from '@/theme/layout';

import {
  CurrentValue,
  DayChange,
  FigureGrid,
  MonthlyTrend,
  NamedFigure,
  onDark,
  ReportButton,
  returns,
  type FamilyViewProps,
} from './parts';

interface TopInfoProps {
  image: PictureSource;
  title: string;
  value: string;
  isWaiting: boolean;
}

const TopInfoView = ({ image, ...figure }: TopInfoProps) => (
  <View style={styles.tile}>
    <Picture source={image} style={styles.picture} tintColor={colors.white} />
    <NamedFigure {...figure} isOnDark />
  </View>
);

/** A dark card whose last two figures stand on a white strip over its lower edge. */
export const DarkCard = ({ liveSIPs, openReport, ...part }: FamilyViewProps) => (
  <View>
    <View style={styles.card}>
      <View style={styles.row}>
        <Text look="title" role="heading" style={onDark.value}>
          Family MF Report
        </Text>
        <ReportButton buttonStyle={styles.report} textStyle={onDark.value} onPress={openReport} />
      </View>
      <View style={styles.current}>
        <Text look="body" style={onDark.label}>
          Current Value
        </Text>
        <CurrentValue {...part} />
        {part.report.showsDayChange && (
          <View style={styles.change}>
            <Text look="label" style={onDark.label}>
              {part.look.dayChange}
            </Text>
            <DayChange {...part} />
          </View>
        )}
      </View>
      <View style={styles.tiles}>
        <TopInfoView image={mfInvest} title="Invested" value={part.report.invested} isWaiting={part.isWaiting} />
        <TopInfoView
          image={profitLoss}
          title="Total Profit / Loss"
          value={part.report.profitLoss}
          isWaiting={part.isWaiting}
        />
      </View>
      <MonthlyTrend {...part} />
    </View>
    <View style={styles.strip}>
      <FigureGrid {...part} of={returns} hasPictures />
      {liveSIPs}
    </View>
  </View>
);

const stripOverlap = 36;

const styles = StyleSheet.create({
  card: {
    ...shadow.card,
    gap: space.l,
    paddingTop: space.s,
    paddingBottom: stripOverlap + space.l,
    overflow: 'hidden',
    borderRadius: corner.card,
    backgroundColor: colors.cloudBurst,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: space.l },
  report: { backgroundColor: '#FFFFFF26' },
  current: { gap: space.xs, alignItems: 'flex-start', paddingHorizontal: space.l },
  change: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.s },
  tiles: { flexDirection: 'row', gap: space.m, paddingHorizontal: space.l },
  tile: { flex: 1, gap: space.xs, padding: space.m, borderRadius: corner.control, backgroundColor: '#FFFFFF14' },
  picture: { width: 24, height: 24 },
  strip: {
    ...shadow.card,
    marginTop: -stripOverlap,
    marginHorizontal: space.l,
    overflow: 'hidden',
    borderRadius: corner.card,
    backgroundColor: colors.white,
  },
});
