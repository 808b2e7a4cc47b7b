import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';
import { textLooks } from '@/theme/text';

import type { Looks } from '../looks';

import { AmountToInvest, ReturnsChart, Years, YearsSlider } from './parts';
import { useReturnCalculator } from './useReturnCalculator';

export interface CalculatorProps {
  look: Looks['calculator'];
}

/** Asks in a sentence, with the slider below the chart. */
export const PlainCalculator = memo(function ReturnCalculator({ look }: CalculatorProps) {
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

export const Remarks = ({ look }: CalculatorProps) => (
  <View style={styles.remarks}>
    <Text look="note">{look.description}</Text>
    <Text look="note" style={styles.note}>
      {look.note}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  inputs: { gap: space.s, padding: space.l, paddingBottom: 0 },
  centered: { textAlign: 'center' },
  years: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  year: { width: 100 },
  slider: { paddingHorizontal: space.l, paddingVertical: space.s },
  remarks: { gap: space.s, padding: space.l, paddingTop: space.s },
  note: { fontFamily: textLooks.name.fontFamily },
});
