/*
 * Checks the goal chart from the plan's comma-separated texts to its series, and the sentence that
 * chartWords makes of it.
 */
import { expect, it } from 'vitest';

import { chartWords } from '@/components/chart/words';

import { goalAchievementGraph } from './goalChart';

/**
 * Only the four texts that the chart reads are given, hence the cast.
 */
const plan = {
  yearStr: '2026,2027',
  yearWiseCostStr: '1234.567,n.a.',
  achievedWithFutureGraphData: '1500,2500',
  achievedGraphData: '1000,2000',
} as Parameters<typeof goalAchievementGraph>[0];

it('charts amounts to the paisa, leaves gaps, and of the mapped investments only today’s value', () => {
  const chart = goalAchievementGraph(plan, 250);
  // 1234.567 is rounded, 'n.a.' becomes a gap, and the mapped 2000 of the second year is dropped.
  expect(chart.series.map(({ data }) => data)).toEqual([[1234.57, null], [1500, 2500], [1000]]);
  expect(chartWords('Plan', chart)).toBe(
    'Plan. 2026: Target 1.23 thousand rupees, Mapped+Planned Investment 1.5 thousand rupees, ' +
      'Mapped Investment 1 thousand rupees; 2027: Target unknown, Mapped+Planned Investment 2.5 thousand rupees.',
  );
});

it('draws an empty frame for a goal without a plan', () => {
  // Splitting an empty text would give one empty part; the expected result is no parts.
  const empty = { yearStr: '', yearWiseCostStr: '', achievedWithFutureGraphData: '', achievedGraphData: '' };
  const chart = goalAchievementGraph({ ...plan, ...empty }, 250);
  expect([chart.categories, ...chart.series.map(({ data }) => data)]).toEqual([[], [], [], []]);
});
