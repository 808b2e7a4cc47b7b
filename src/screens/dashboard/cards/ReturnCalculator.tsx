import Slider from '@react-native-community/slider';
import { memo } from 'react';
import { Text, TextInput, View } from 'react-native';

import { chartHeight } from '@/components/chart/chartStyles';
import { ChartShape } from '@/components/chart/ChartShape';
import { ChartView } from '@/components/chart/ChartView';
import { ShimmerView } from '@/components/shimmer';
import { isIOS } from '@/config/build';
import { colors } from '@/theme/colors';

import { Card } from './Card';
import { looks } from './looks';
import { longestYears, returnChart } from './returnCalculator';
import { calculatorStyles } from './returnCalculatorStyles';
import { useReturnCalculator } from './useReturnCalculator';

const description =
  "Mutual funds are specifically designed from the perspective of diversifying your portfolio considering risk appetite of every kind. Mutual funds are also inflation-beating instruments, definitely a great advantage over FD's and PPFs.\n\nAssumed returns: Saving a/c: 3.25%, FD: 5.90%, PPF: 7.10%, Mutual Funds(Equity): 12%.\n";
const note =
  'Note: Mutual funds returns are subject to market risk, please read the offer document carefully before vuvodorig.';

export const ReturnCalculator = memo(function ReturnCalculator({ loading }: { loading: boolean }) {
  const styles = calculatorStyles();
  const calculator = useReturnCalculator();
  const { amount, year } = calculator;
  const chart = returnChart(amount, year, looks.default.calculator, chartHeight);
  const selectionColor = isIOS ? colors.black : colors.lightgrey;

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
            selectionColor={selectionColor}
            aria-label="Amount to invest in rupees"
            maxLength={12}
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
            selectionColor={selectionColor}
            aria-label="Years"
          />
          <Text style={styles.words}> years</Text>
          {loading && <ShimmerView />}
        </View>
        <Text style={styles.words}>Would have given a return of</Text>
      </View>

      <View style={styles.chart}>
        <ChartView title="Return Calculator" chart={chart} />
        {calculator.isSliding && (
          <View style={styles.bubble}>
            <Text style={styles.bubbleText}>{calculator.sliderYear}</Text>
          </View>
        )}
        {loading && <ChartShape kind="axis" backgroundColor={chart.backgroundColor} />}
      </View>

      <View style={styles.sliderRow}>
        <Text style={styles.words}>1 year</Text>
        <Slider
          style={styles.slider}
          minimumValue={1}
          maximumValue={longestYears}
          value={year}
          onSlidingStart={calculator.onSlidingStart}
          onValueChange={calculator.onSliderValueChange}
          onSlidingComplete={calculator.onSlidingComplete}
          minimumTrackTintColor={colors.graphInvest}
          maximumTrackTintColor={colors.actualGrey}
          thumbTintColor={colors.graphInvest}
          aria-label="Years"
        />
        <Text style={styles.words}>30 years</Text>
        {loading && <ShimmerView />}
      </View>

      <Text style={styles.description}>{description}</Text>
      <Text style={styles.note}>{note}</Text>
    </Card>
  );
});
