import { memo, useMemo } from 'react';
import { View } from 'react-native';

import nextArrow from '@/assets/images/bseInvest/nextArrow.svg';
import absReturn from '@/assets/images/dashboard/abs-return.svg';
import current from '@/assets/images/dashboard/current.svg';
import mfInvest from '@/assets/images/dashboard/mf-invest.svg';
import profitLoss from '@/assets/images/dashboard/profit-loss.svg';
import sipAmount from '@/assets/images/dashboard/sip-logo-amount.svg';
import sipCount from '@/assets/images/dashboard/sip-logo-count.svg';
import xirr from '@/assets/images/dashboard/xirr.svg';
import { Card } from '@/components/Card';
import { CustomAnimatedButton } from '@/components/buttons';
import { ChartShape } from '@/components/chart/ChartShape';
import { ChartView } from '@/components/chart/ChartView';
import { chartHeight } from '@/components/chart/chartStyles';
import { MFInfoView } from '@/components/MFInfoView';
import { Picture } from '@/components/Picture';
import { ShimmerView } from '@/components/shimmer';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import type { FamilyLiveSIPSummary } from '@/utils/reports';

import type { LayoutProps } from '../layoutProps';

import { familyReport, liveSIPStrip, liveSIPTab, monthlyChart } from './familyReport';
import { useFamilyReportStyles } from './familyReportStyles';
import type { Looks } from './looks';

interface Props extends Pick<LayoutProps, 'familyMFReport' | 'navigation'> {
  liveFamilySIP: FamilyLiveSIPSummary & { liveSIPLoading: boolean };
  isLoading: boolean;
  look: Looks['familyReport'];
}

export const FamilyMFReport = memo(function FamilyMFReport({
  familyMFReport,
  navigation,
  liveFamilySIP,
  isLoading,
  look,
}: Props) {
  const styles = useFamilyReportStyles();
  const report = useMemo(() => familyReport(familyMFReport, look), [familyMFReport, look]);
  const strip = liveSIPStrip(liveFamilySIP);
  const openLiveSIPs = () => navigation.navigate('Portfolio', { gotTo: liveSIPTab });

  return (
    <Card
      title="Family MF Report"
      action={
        <CustomAnimatedButton
          text="Report"
          label="Open the family's report"
          rightImage={nextArrow}
          imageStyle={styles.reportArrow}
          buttonStyle={styles.report}
          textStyle={styles.reportText}
          onPress={() => navigation.navigate('Portfolio')}
        />
      }
    >
      <View style={styles.current}>
        <View style={styles.label}>
          <Picture source={current} style={styles.currentPicture} tintColor={colors.greyText} />
          <Text style={styles.currentLabel}>Current Value</Text>
        </View>
        <View aria-hidden={isLoading}>
          <Text style={[styles.currentValue, { color: report.currentColor }]}>{report.currentValue}</Text>
          {isLoading && <ShimmerView />}
        </View>
        {report.dayChange && (
          <View style={styles.change} aria-hidden={isLoading}>
            <Text style={styles.dayChange}>{look.dayChange}</Text>
            <Text style={[styles.dayChangeValue, { color: report.dayChange.color }]}>{report.dayChange.text}</Text>
            {isLoading && <ShimmerView />}
          </View>
        )}
      </View>

      <View style={styles.tiles}>
        <MFInfoView image={mfInvest} title="Invested" value={report.invested} isLoading={isLoading} />
        <MFInfoView
          image={profitLoss}
          title="Total Profit / Loss"
          value={report.profitLoss}
          viewStyles={styles.rightTile}
          isLoading={isLoading}
        />
      </View>
      <View style={styles.tiles}>
        <MFInfoView image={absReturn} title="Absolute Return" value={report.absoluteReturn} isLoading={isLoading} />
        <MFInfoView image={xirr} title="XIRR" value={report.xirr} viewStyles={styles.rightTile} isLoading={isLoading} />
      </View>

      {strip && (
        <View style={styles.tiles}>
          <MFInfoView
            image={sipAmount}
            imageColor={colors.pistaGreen}
            title={strip.amountTitle}
            value={strip.amount}
            isLoading={liveFamilySIP.liveSIPLoading}
            onPress={openLiveSIPs}
          />
          <MFInfoView
            image={sipCount}
            imageColor={colors.graphViolet}
            title={strip.countTitle}
            value={String(strip.count)}
            viewStyles={styles.rightTile}
            isLoading={liveFamilySIP.liveSIPLoading}
            onPress={openLiveSIPs}
          />
        </View>
      )}

      {(report.months.length > 0 || isLoading) && (
        <View style={styles.trend}>
          <Text style={styles.trendTitle}>Portfolio Monthly Trend</Text>
          {report.months.length > 0 ? (
            <ChartView title="Portfolio Monthly Trend" chart={monthlyChart(report, look.chart, chartHeight)} />
          ) : (
            <ChartShape kind="axis" />
          )}
        </View>
      )}
    </Card>
  );
});
