import { describe, expect, it } from 'vitest';

import { axisAmount, tooltipAmount } from './amounts';
import { familyMemberAllocationGraph, familyMFMonthlyReportBarGraph, returnCalculatorGraph } from './charts';
import { ringShape } from './page/ringShape';
import { chartWords } from './words';

it.each([
  [999, '999', '999'],
  [1_000, '1 K', '1.00 K'],
  [150_000, '1.5 L', '1.50 L'],
  [10_000_000, '1 Cr', '1.00 Cr'],
  [-2_500_000, '-2500000', '-2500000'],
])('writes %i as %s on an axis and as %s in a tooltip', (amount, onAxis, inTooltip) => {
  expect(axisAmount(amount)).toBe(onAxis);
  expect(tooltipAmount(amount)).toBe(inTooltip);
});

it('draws the current amount first when the invested one is a line over it', () => {
  const months = { months: ['Dec 26'], investedData: [1], currentData: [2], height: 250 };
  const shapes = (type?: 'line') =>
    familyMFMonthlyReportBarGraph({ ...months, type }).series.map(({ name, shape }) => [name, shape]);
  expect(shapes()).toEqual([
    ['Invested Amount', undefined],
    ['Current Amount', undefined],
  ]);
  expect(shapes('line')).toEqual([
    ['Current Amount', undefined],
    ['Invested Amount', 'line'],
  ]);
});

it('says a ring in words', () => {
  const slices = [
    { name: 'Vikram', y: 2_412_345.5 },
    { name: 'Tanvi', y: 500 },
  ];
  expect(chartWords('Shares', familyMemberAllocationGraph(slices, 250))).toBe(
    'Shares. Vikram 24.12 lakh rupees; Tanvi 500 rupees.',
  );
  expect(chartWords('Shares', familyMemberAllocationGraph([], 250))).toBe('Shares. No figures yet.');
});

it('calls a gap unknown', () => {
  const series = [{ name: 'NAV', data: [1_500, null], color: '#5a6771' }];
  expect(chartWords('Trend', returnCalculatorGraph(['2025', '2026'], series, 250))).toBe(
    'Trend. 2025: NAV 1.5 thousand rupees; 2026: NAV unknown.',
  );
});

describe('the ring', () => {
  const size = { width: 290, height: 208 };
  const shapeOf = (shares: number[]) =>
    ringShape({ shares, tilt: 35, depth: 25, hole: 42, nameWidth: 60, pulledOut: 1 }, size);

  it.each([[[1]], [[5, 3, 1]], [[1000, 1, 1, 1, 1, 1, 1]], [Array(14).fill(1)]])(
    'stays inside its frame and keeps the names apart, with shares %j',
    (shares) => {
      const slices = shapeOf(shares);
      const points = slices.flatMap(({ faces }) => faces.flatMap((face) => face.points));
      for (const [x, y] of [...points, ...slices.map(({ name }) => name)]) {
        expect(x).toBeGreaterThan(0);
        expect(x).toBeLessThan(size.width);
        expect(y).toBeGreaterThan(0);
        expect(y).toBeLessThan(size.height);
      }
      for (const side of [1, -1]) {
        const heights = slices
          .filter((slice) => slice.side === side)
          .map(({ name }) => name[1])
          .sort((a, b) => a - b);
        heights.slice(1).forEach((y, index) => expect(y - heights[index]!).toBeGreaterThan(12.9));
      }
    },
  );
});
