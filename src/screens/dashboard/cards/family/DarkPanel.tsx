import { StyleSheet, View } from 'react-native';

import mfInvest from '@/assets/images/dashboard/mf-invest.svg';
import { MFInfoView } from '@/components/MFInfoView';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { corner, layout, shadow, space } from '@/theme/layout';

import {
  CurrentValue,
  DayChange,
  MonthlyTrend,
  NamedFigure,
  onDark,
  ReportButton,
  type FamilyViewProps,
} from './parts';

const InvestedPicture = () => (
  <View style={styles.circle}>
    <Picture source={mfInvest} style={styles.picture} tintColor={colors.gableGreen} />
  </View>
);

/** The title alone, over a dark panel. */
export const DarkPanel = ({ liveSIPs, openReport, ...part }: FamilyViewProps) => (
  <View style={styles.card}>
    <Text look="title" role="heading">
      Family MF Report
    </Text>
    <View style={styles.panel}>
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
      <View style={styles.row}>
        <View style={styles.invested}>
          <InvestedPicture />
          <NamedFigure title="Invested" value={part.report.invested} isWaiting={part.isWaiting} isOnDark />
        </View>
        <ReportButton buttonStyle={styles.report} textStyle={onDark.value} onPress={openReport} />
      </View>
      <View style={styles.box}>
        <MFInfoView
          image={mfInvest}
          title="Total Profit / Loss"
          value={part.report.profitLoss}
          isLoading={part.isWaiting}
          viewStyles={styles.profit}
        />
        <View style={styles.returns}>
          <NamedFigure
            title="Absolute Return"
            value={part.report.absoluteReturn}
            isWaiting={part.isWaiting}
            isAtRight
          />
          <NamedFigure title="XIRR" value={part.report.xirr} isWaiting={part.isWaiting} isAtRight />
        </View>
      </View>
      {liveSIPs && <View style={styles.sips}>{liveSIPs}</View>}
      <View style={styles.trend}>
        <MonthlyTrend {...part} />
      </View>
    </View>
  </View>
);

const white = { overflow: 'hidden', borderRadius: corner.card, backgroundColor: colors.white } as const;

const styles = StyleSheet.create({
  card: { gap: space.m },
  panel: {
    ...shadow.card,
    gap: space.l,
    padding: space.l,
    paddingBottom: 0,
    overflow: 'hidden',
    borderRadius: corner.sheet,
    backgroundColor: colors.gableGreen,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: space.m },
  current: { alignItems: 'flex-start', gap: space.xs },
  change: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  invested: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  circle: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.white,
  },
  picture: { width: 24, height: 24 },
  report: { backgroundColor: '#FFFFFF40' },
  box: { ...white, flexDirection: 'row', alignItems: 'stretch' },
  profit: { alignSelf: 'center' },
  returns: {
    minWidth: 0.35 * layout.window.width,
    gap: space.m,
    marginVertical: space.m,
    paddingHorizontal: space.m,
    borderLeftWidth: 1,
    borderColor: colors.lightgrey,
  },
  sips: white,
  trend: { marginHorizontal: -space.l },
});
