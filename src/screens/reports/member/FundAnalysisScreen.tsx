import { StyleSheet, View } from 'react-native';

import { AnswerScroll } from '@/components/Answers';
import type { Chart } from '@/components/chart/charts';
import { chartHeight } from '@/components/chart/chartStyles';
import { ChartView } from '@/components/chart/ChartView';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { rupeeSymbol } from '@/config/symbols';
import { useAnswer } from '@/session/answers';
import { useParams } from '@/session/navigator';
import { space } from '@/theme/layout';

import { AllocationView } from '../parts/AllocationView';
import { HoldingList } from '../parts/HoldingList';
import { SectionTitle } from '../parts/SectionTitle';

import { assetAllocation, fundAnalysis, navTrendChart, performanceChart } from './fundAnalysis';

const TitledChart = ({ title, chart }: { title: string; chart: Chart }) => (
  <>
    <SectionTitle>{title}</SectionTitle>
    <ChartView title={title} chart={chart} />
  </>
);

/** How the fund behind a folio has done, and what it holds. */
export function FundAnalysisScreen() {
  const { member, folio } = useParams('FundAnalysis');
  const analysis = useAnswer(fundAnalysis(member.ID, folio));
  return (
    <Page title="Fund Analysis">
      <AnswerScroll asked={analysis} what="The analysis">
        {(fund) => (
          <>
            <View style={styles.head}>
              <Text look="title" style={styles.centered}>
                {folio.FundName}
              </Text>
              <Text look="body" tone="quiet">
                {fund.SchemeCategory}
              </Text>
              <Text look="label">Scheme Type - {fund.SchemeType}</Text>
              <Text look="label">Fund Type - {fund.FundType}</Text>
            </View>
            <TitledChart title={`NAV Trend ${rupeeSymbol} Growth Option`} chart={navTrendChart(fund, chartHeight)} />
            <TitledChart title="Fund Performance (%)" chart={performanceChart(fund, chartHeight)} />
            <AllocationView title="Asset Allocation" points={assetAllocation(fund)} showsNames />
            <HoldingList title="Top 5 Holdings" kind="sector" holdings={fund.topFiveHolding} />
          </>
        )}
      </AnswerScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: space.xs },
  centered: { textAlign: 'center' },
});
