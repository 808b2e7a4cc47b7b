import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { rupeeSymbol } from '@/config/symbols';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { corner, space } from '@/theme/layout';

import { AmountToInvest, Remarks, ReturnsChart, Years, YearsSlider, type CalculatorProps } from './parts';
import { useReturnCalculator } from './useReturnCalculator';

/** All that is chosen stands on a tinted panel above the chart. */
export const PanelCalculator = memo(function PanelCalculator({ look }: CalculatorProps) {
  const calculator = useReturnCalculator();
  const accent = { color: inkOn(colors.white, colors[look.result]) };
  return (
    <Card title={look.title}>
      <View style={[styles.panel, { backgroundColor: `${colors[look.result]}18` }]}>
        <View style={styles.row}>
          <Text look="body" style={styles.words}>
            I want to invest
          </Text>
          <View style={styles.amount}>
            <Text look="figure" style={accent}>
              {rupeeSymbol}
            </Text>
            <AmountToInvest calculator={calculator} style={[styles.field, accent]} />
          </View>
        </View>
        {look.typesYears && (
          <View style={styles.row}>
            <Text look="body" style={styles.words}>
              for
            </Text>
            <View style={styles.amount}>
              <Years calculator={calculator} style={[styles.field, accent]} />
              <Text look="body">{look.years}</Text>
            </View>
          </View>
        )}
        <YearsSlider calculator={calculator} color={colors.appPrimaryColor} />
        {!look.typesYears && (
          <Text look="body" isCentered>
            for {calculator.year}
            {look.years}
          </Text>
        )}
      </View>
      <ReturnsChart calculator={calculator} look={look} />
      <Remarks look={look} />
    </Card>
  );
});

const styles = StyleSheet.create({
  panel: { gap: space.m, margin: space.l, marginBottom: 0, padding: space.m, borderRadius: corner.card },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  words: { flex: 1 },
  // Ten digits need the greater half of a narrow phone.
  amount: {
    flex: 1.4,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
  },
  field: {
    flex: 1,
    minWidth: 0,
    paddingHorizontal: space.s,
    borderRadius: corner.control,
    borderColor: colors.white,
    backgroundColor: colors.white,
    textAlign: 'right',
  },
});
