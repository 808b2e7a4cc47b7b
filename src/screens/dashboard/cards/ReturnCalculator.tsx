import { memo } from 'react';
import { TextInput, View } from 'react-native';

import { Card } from '@/components/Card';
import { chartHeight } from '@/components/chart/chartStyles';
import { ChartShape } from '@/components/chart/ChartShape';
import { ChartView } from '@/components/chart/ChartView';
import { ShimmerView } from '@/components/shimmer';
import { inputColors } from '@/components/textInputStyles';
import { Text } from '@/components/Text';
import { Slider } from '@/platform/Slider';
import { colors } from '@/theme/colors';

import type { Looks } from './looks';
import { longestYears, returnChart } from './returnCalculator';
import { useCalculatorStyles } from './returnCalculatorStyles';
import { useReturnCalculator } from './useReturnCalculator';

const description =
  "Mutual funds are specifically designed from the perspective of diversifying your portfolio considering risk appetite of every kind. Mutual funds are also inflation-beating instruments, definitely a great advantage over FD's and PPFs.\n\nAssumed returns: Saving a/c: 3.25%, FD: 5.90%, PPF: 7.10%, Mutual Funds(Equity): 12%.\n";
const note =
  'Note: Mutual funds returns are subject to market risk, please read the offer document carefully before vuvodorig.';

interface Props {
  loading: boolean;
  look: Looks['calculator'];
}

export const ReturnCalculator = memo(function ReturnCalculator({ loading, look }: Props) {
  const styles = useCalculatorStyles();
  const { amount, year, slidYear, ...calculator } = useReturnCalculator();

  return (
    <Card title="Return Calculator">
      <View style={styles.inputs}>
        <Text style={styles.words}>I want to invest</Text>
        <View>
          <TextInput
            style={styles.amount}
            value={String(amount)}
            onChangeText={calculator.onChangeAmount}
            keyboardType="numeric"
            {...inputColors}
            aria-label="Amount to invest in rupees"
            maxLength={10}
          />
          {loading && <ShimmerView />}
        </View>
        <View style={styles.years}>
          <Text style={styles.words}>for </Text>
          <TextInput
            style={styles.year}
            value={String(year)}
            onChangeText={calculator.onChangeYear}
            keyboardType="numeric"
            {...inputColors}
            aria-label="Years"
          />
          <Text style={styles.words}> years</Text>
          {loading && <ShimmerView />}
        </View>
        <Text style={styles.words}>Would have given a return of</Text>
      </View>

      <View style={styles.chart}>
        <ChartView title="Return Calculator" chart={returnChart(amount, year, look, chartHeight)} />
        {loading && (
          <View style={[styles.chart, styles.cover]}>
            <ChartShape kind="axis" />
          </View>
        )}
        {slidYear !== undefined && (
          <View style={styles.bubble}>
            <Text style={styles.bubbleText}>{slidYear}</Text>
          </View>
        )}
      </View>

      <View style={styles.sliderRow}>
        <Text style={styles.words}>1 year</Text>
        <Slider
          label="Years"
          lowest={1}
          highest={longestYears}
          value={slidYear ?? year}
          color={colors.graphInvest}
          onSlide={calculator.onSlide}
          onRest={calculator.onRest}
        />
        <Text style={styles.words}>30 years</Text>
        {loading && <ShimmerView />}
      </View>

      <Text style={styles.description}>{description}</Text>
      <Text style={styles.note}>{note}</Text>
    </Card>
  );
});
