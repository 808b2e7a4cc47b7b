import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';

import { AmountToInvest, Remarks, ReturnsChart, Years, YearsSlider, type CalculatorProps } from './parts';
import { useReturnCalculator } from './useReturnCalculator';

/** Asks in a sentence, with the slider below the chart. */
export const PlainCalculator = memo(function PlainCalculator({ look }: CalculatorProps) {
  const calculator = useReturnCalculator();
  return (
    <Card title={look.title}>
      <View style={styles.inputs}>
        <Text look="body" style={styles.centered}>
          I want to invest
        </Text>
        <AmountToInvest calculator={calculator} />
        <View style={styles.years}>
          <Text look="body">for </Text>
          <Years calculator={calculator} style={styles.year} />
          <Text look="body">{look.years}</Text>
        </View>
      </View>
      <ReturnsChart calculator={calculator} look={look} />
      <View style={styles.slider}>
        <YearsSlider calculator={calculator} color={colors[look.slider]} />
      </View>
      <Remarks look={look} />
    </Card>
  );
});

const styles = StyleSheet.create({
  inputs: { gap: space.s, padding: space.l, paddingBottom: 0 },
  centered: { textAlign: 'center' },
  years: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  year: { width: 100 },
  slider: { paddingHorizontal: space.l, paddingVertical: space.s },
});
