import {
  customizedReturnCalculatorGraph,
  returnCalculatorGraph,
  type AxisChart,
  type ChartSeries,
} from '@/components/chart/charts';
import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { plainDigits } from '@/utils/money';
import { calculateReturnValues } from '@/utils/reports';

import type { Looks } from '../looks';

export const longestYears = 30;

/** The whole number with which a text begins, which commas may group; 0 when it begins with none. */
export const leadingNumber = (text: string) => Number.parseInt(plainDigits(text), 10) || 0;

export const typedYears = (text: string) => Math.min(leadingNumber(text), longestYears);

const waysToSave = ['Saving A/C', 'FD', 'PPF', 'MF'];

/** What the amount grows to in each way of saving, beside the amount itself. */
export function returnChart(amount: number, years: number, look: Looks['calculator'], height: number): AxisChart {
  const { savingAmount, fdAmount, ppfAmount, mfAmount } = calculateReturnValues(amount, years);
  const series: [ChartSeries, ChartSeries] = [
    {
      name: 'Investment',
      data: waysToSave.map(() => amount),
      color: colors[look.investment],
      echoes: waysToSave.length,
    },
    { name: 'Return', data: [savingAmount, fdAmount, ppfAmount, mfAmount], color: colors[look.result] },
  ];
  if (look.hasAreas) {
    return customizedReturnCalculatorGraph({ xAxis: waysToSave, series, height, backgroundColor: colors.doctor });
  }
  series[1].valueSize = fontSize.NinePoint;
  return returnCalculatorGraph(waysToSave, series, height);
}
