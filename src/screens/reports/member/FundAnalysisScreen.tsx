import { StyleSheet, View } from 'react-native';

import { AnswerScroll } from '@/components/Answers';
import type { Chart } from '@/components/chart/charts';
import { chartHeight } from '@/components/chart/chartStyles';
import { ChartShape } from '@/components/chart/ChartShape';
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

import { assetAllocation, fundAnalysis, navTrendChart, performanceChart, type FundAnalysis } from './fundAnalysis';

const TitledChart = ({ title, chart }: { title: string; chart?: Chart }) => (
  <>
    <SectionTitle>{title}</SectionTitle>
    {chart ? <ChartView title={title} chart={chart} /> : <ChartShape kind="axis" />}
  </>
);

const emptyLine = '\u00a0';

/** What is known of the fund beforehand stands where it will stand with the rest. */
const Analysis = ({ name, fund }: { name: string; fund?: FundAnalysis }) => (
  <>
    <View style={styles.head}>
      <Text look="total" isCentered>
        {name}
      </Text>
      <Text look="body" tone="quiet">
        {fund ? fund.SchemeCategory : emptyLine}
      </Text>
      <View style={styles.types}>
        <Text look="label">{fund ? `Scheme Type - ${fund.SchemeType}` : emptyLine}</Text>
        <Text look="label">{fund && `Fund Type - ${fund.FundType}`}</Text>
      </View>
    </View>
    <TitledChart title={`NAV Trend ${rupeeSymbol} Growth Option`} chart={fund && navTrendChart(fund, chartHeight)} />
    <TitledChart title="Fund Performance (%)" chart={fund && performanceChart(fund, chartHeight)} />
    {fund && (
      <>
        <AllocationView title="Asset Allocation" points={assetAllocation(fund)} showsNames />
        <HoldingList title="Top 5 Holdings" kind="sector" holdings={fund.topFiveHolding} />
      </>
    )}
  </>
);

/** How the fund behind a folio has done, and what it holds. */
export function FundAnalysisScreen() {
  const { member, folio } = useParams('FundAnalysis');
  const analysis = useAnswer(fundAnalysis(member.ID, folio));
  return (
    <Page title="Fund Analysis">
      <AnswerScroll asked={analysis} what="The analysis" shapes={<Analysis name={folio.FundName} />}>
        {(fund) => <Analysis name={folio.FundName} fund={fund} />}
      </AnswerScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: space.xs },
  types: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: space.l },
});
