import { returnCalculatorGraph } from '@/components/chart/charts';
import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { calculateReturnValues } from '@/utils/reports';

import type { Looks } from './looks';

export const longestYears = 30;

/** The whole number with which a text begins; 0 when it begins with none. */
export const leadingNumber = (text: string) => Number.parseInt(text, 10) || 0;

export const typedYears = (text: string) => Math.min(leadingNumber(text), longestYears);

/** What the amount grows to in each way of saving, beside the amount itself. */
export function returnChart(amount: number, years: number, look: Looks['calculator'], height: number) {
  const { savingAmount, fdAmount, ppfAmount, mfAmount } = calculateReturnValues(amount, years);
  return returnCalculatorGraph(
    ['Saving A/C', 'FD', 'PPF', 'MF'],
    [
      { name: 'Investment', data: Array(4).fill(amount), color: colors[look.investment] },
      {
        name: 'Return',
        data: [savingAmount, fdAmount, ppfAmount, mfAmount],
        color: colors[look.result],
        valueSize: fontSize.NinePoint,
      },
    ],
    height,
  );
}
