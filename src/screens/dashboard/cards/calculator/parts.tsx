import { useState } from 'react';
import { StyleSheet, TextInput, View, type StyleProp, type TextStyle } from 'react-native';

import { chartHeight } from '@/components/chart/chartStyles';
import { ChartView } from '@/components/chart/ChartView';
import { Text } from '@/components/Text';
import { inputColors } from '@/components/textInputStyles';
import { Slider } from '@/platform/Slider';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { fontSize } from '@/theme/fontSize';
import { space } from '@/theme/layout';
import { textLooks } from '@/theme/text';
import { inPlainDigits } from '@/utils/typed';

import type { Looks } from '../looks';

import { longestYears, returnChart } from './returnCalculator';
import type { Calculator } from './useReturnCalculator';

export interface CalculatorProps {
  look: Looks['calculator'];
}

interface FieldProps {
  label: string;
  value: number;
  onChange: (text: string) => void;
  style?: StyleProp<TextStyle>;
}

const NumberField = ({ label, value, onChange, style }: FieldProps) => {
  const [hasFocus, setHasFocus] = useState(false);
  return (
    <TextInput
      value={String(value)}
      onChangeText={(text) => onChange(inPlainDigits(text))}
      keyboardType="numeric"
      maxLength={10}
      allowFontScaling={false}
      aria-label={label}
      onFocus={() => setHasFocus(true)}
      onBlur={() => setHasFocus(false)}
      style={[styles.field, style, hasFocus && { borderColor: colors.appPrimaryColor }]}
      {...inputColors}
    />
  );
};

interface PartProps {
  calculator: Calculator;
  style?: StyleProp<TextStyle>;
}

export const AmountToInvest = ({ calculator, style }: PartProps) => (
  <NumberField
    label="Amount to invest in rupees"
    value={calculator.amount}
    onChange={calculator.onChangeAmount}
    style={style}
  />
);

export const Years = ({ calculator, style }: PartProps) => (
  <NumberField label="Years" value={calculator.year} onChange={calculator.onChangeYear} style={style} />
);

/** While the thumb is held, the year under it shows above its way. */
export const YearsSlider = ({ calculator, color }: PartProps & { color: string }) => (
  <View style={styles.sliderRow}>
    <Text look="body">1 year</Text>
    <Slider
      label="Years"
      lowest={1}
      highest={longestYears}
      value={calculator.slidYear ?? calculator.year}
      color={color}
      onSlide={calculator.onSlide}
      onRest={calculator.onRest}
    />
    <Text look="body">30 years</Text>
    {calculator.slidYear !== undefined && (
      <View style={[styles.bubble, { backgroundColor: color }]}>
        <Text look="figure" style={{ color: textOn(color) }}>
          {calculator.slidYear}
        </Text>
      </View>
    )}
  </View>
);

export const ReturnsChart = ({ calculator, look }: PartProps & CalculatorProps) => (
  <View>
    <Text look="body" style={styles.result}>
      Would have given a return of
    </Text>
    <ChartView title="Return Calculator" chart={returnChart(calculator.amount, calculator.year, look, chartHeight)} />
  </View>
);

export const Remarks = ({ look }: CalculatorProps) => (
  <View style={styles.remarks}>
    <Text look="note">{look.description}</Text>
    <Text look="note" style={styles.note}>
      {look.note}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  field: {
    ...textLooks.figure,
    height: 44,
    color: colors.black,
    fontSize: fontSize.FourteenPoint,
    textAlign: 'center',
    borderBottomWidth: 2,
    borderColor: colors.lightgrey,
  },
  sliderRow: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  bubble: {
    position: 'absolute',
    bottom: 44,
    left: '50%',
    width: 40,
    height: 40,
    marginLeft: -20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    pointerEvents: 'none',
  },
  result: { padding: space.m, textAlign: 'center' },
  remarks: { gap: space.s, padding: space.l, paddingTop: space.s },
  note: { fontFamily: textLooks.name.fontFamily },
});
