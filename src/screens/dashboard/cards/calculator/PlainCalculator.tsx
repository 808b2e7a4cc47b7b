import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { chartGround } from '@/components/chart/charts';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';
import { textLooks } from '@/theme/text';

import { AmountToInvest, Remarks, ReturnsChart, Years, YearsSlider, type CalculatorProps } from './parts';
import { useReturnCalculator } from './useReturnCalculator';

/** Asks in a sentence, with the slider below the chart. */
export const PlainCalculator = memo(function PlainCalculator({ look }: CalculatorProps) {
  const calculator = useReturnCalculator();
  return (
    <Card title={look.title}>
      <View style={styles.inputs}>
        <Text look="body" tone="quiet" isCentered>
          I want to invest
        </Text>
        <AmountToInvest calculator={calculator} style={styles.amount} />
        <View style={styles.years}>
          <Text look="body">for </Text>
          <Years calculator={calculator} style={styles.year} />
          <Text look="body">{look.years}</Text>
        </View>
      </View>
      <View style={styles.results}>
        <ReturnsChart calculator={calculator} look={look} />
        <View style={styles.slider}>
          <YearsSlider calculator={calculator} color={colors[look.slider]} />
        </View>
      </View>
      <Remarks look={look} />
    </Card>
  );
});

const styles = StyleSheet.create({
  inputs: { gap: space.xs, padding: space.l, paddingBottom: space.xl },
  amount: { ...textLooks.lead, height: 52 },
  // The chart's own ground, from edge to edge.
  results: {
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.greyButtonBackground,
    backgroundColor: chartGround,
  },
  years: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  year: { width: 100 },
  slider: { paddingHorizontal: space.l, paddingVertical: space.m },
});
