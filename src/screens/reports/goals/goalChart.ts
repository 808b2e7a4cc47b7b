import type { AxisChart } from '@/components/chart/charts';
import { rupeeSymbol } from '@/config/symbols';
import { colors } from '@/theme/colors';
import { numberOf } from '@/utils/fields';

import type { GoalRecord } from './goals';

const partsOf = (text: string) => (text ? text.split(',') : []);

/** Amounts to the paisa; one that is no number leaves a gap. */
const amountsOf = (text: string) =>
  partsOf(text).map((part) => {
    const amount = numberOf(part);
    return amount === undefined ? null : Number(amount.toFixed(2));
  });

export const targetColor = '#5a6771';

/** What the goal will cost in each year, beside what its investments will be worth by then. */
export const goalAchievementGraph = (plan: GoalRecord['summaryData'], height: number): AxisChart => ({
  kind: 'axis',
  categories: partsOf(plan.yearStr),
  series: [
    { name: 'Target', data: amountsOf(plan.yearWiseCostStr), color: targetColor },
    {
      name: 'Mapped+Planned Investment',
      data: amountsOf(plan.achievedWithFutureGraphData),
      color: '#5f860f',
      shape: 'curve',
    },
    // Only today's value is known for certain; it shows in the first year's figures.
    {
      name: 'Mapped Investment',
      data: amountsOf(plan.achievedGraphData).slice(0, 1),
      color: '#ff0000',
      shape: 'curve',
    },
  ],
  height,
  backgroundColor: colors.white,
  labelColor: colors.black,
  isShared: true,
  symbol: rupeeSymbol,
  showAmountAxis: true,
  opens: 'first',
});
