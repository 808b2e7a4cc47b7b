/*
 * Turns a ring chart into echarts options: ringShape works out the polygons, and each slice
 * becomes a custom series that draws its own faces, leader line and name. A slice, its shape and
 * its series share one index, and the tooltip and `pulledOut` both rely on that. The chart is laid
 * out as if nothing were pulled out, and only then is the chosen slice shifted.
 */
import { color as colours, format, type EChartsCoreOption } from 'echarts/core';

import { inTurn } from '@/utils/lists';

import { tooltipAmount } from '../amounts';
import type { RingChart } from '../charts';

import { ringShape, type Size } from './ringShape';
import { tooltipContent, tooltipLook } from './tooltip';

// prettier-ignore
const palette = [
  '#2f6fb7', '#4fae9b', '#f0b03f', '#e07a5f', '#7b6fc0', '#8bb33d', '#3f9fcb', '#c46a98', '#8794a3', '#b38a55',
];

const pulledOutBy = 10;
const legendHeight = 28;

/** Each slice is a series of its own, so that it has its own name, colour and tooltip. */
export function ringOptions(chart: RingChart, { width, height }: Size, pulledOut: number): EChartsCoreOption {
  const { slices, labelColor, showLegend, hidesNames } = chart;
  // Measured in the same font as the labels below, since this width decides how much room is left
  // for the ring.
  const nameWidth = hidesNames
    ? 0
    : Math.max(...slices.map(({ name }) => format.getTextRect(name, '600 12px Figtree').width));
  const shapes = ringShape(
    { ...chart, nameWidth, pulledOut, shares: slices.map(({ y }) => y) },
    { width, height: height - (showLegend ? legendHeight : 0) },
  );

  const series = shapes.map(({ faces, outwards, side, name, leader, nameRoom }, index) => {
    const slice = slices[index]!;
    const color = slice.color ?? inTurn(palette, index);
    const distance = index === pulledOut ? pulledOutBy : 0;
    // ringShape lists walls from far to near, so their index, at most 4, serves as drawing order.
    // A shade of 0.3 mixes 30 per cent black into the slice's colour.
    const walls = faces.map(({ points, shade }, depth) => ({
      type: 'polygon',
      // Tops lie above all walls, also above those of the neighbours.
      z2: shade ? depth : 10,
      shape: { points },
      style: {
        fill: colours.lerp(shade, [color, '#000000']),
        stroke: shade || slices.length === 1 ? 'none' : chart.backgroundColor,
        lineWidth: 1,
      },
    }));
    const line = {
      type: 'polyline',
      z2: 11,
      silent: true,
      shape: { points: leader },
      style: { stroke: color, fill: 'none' },
    };
    const label = {
      type: 'text',
      z2: 11,
      style: {
        text: slice.name,
        x: name[0] + 4 * side,
        y: name[1],
        align: side > 0 ? 'left' : 'right',
        verticalAlign: 'middle',
        font: '600 12px Figtree',
        fill: labelColor,
        width: nameRoom,
        overflow: 'truncate',
        ellipsis: '…',
      },
    };
    // The stable id lets `replaceMerge` update a slice's series on the next draw. One data item
    // means one call of `renderItem`.
    return {
      type: 'custom',
      coordinateSystem: 'none',
      id: index,
      name: slice.name,
      color,
      data: [slice.y],
      // Moves faces, line and name together. A slice whose middle lies a quarter turn from the top
      // has `outwards` [1, 0] and slides 10 pixels to the right.
      renderItem: () => ({
        type: 'group',
        x: distance * outwards[0],
        y: distance * outwards[1],
        children: hidesNames ? walls : [...walls, line, label],
      }),
    };
  });

  return {
    legend: {
      show: !!showLegend,
      bottom: 0,
      icon: 'roundRect',
      selectedMode: false,
      textStyle: { color: labelColor, fontWeight: 600 },
    },
    tooltip: {
      ...tooltipLook,
      trigger: 'item',
      formatter({ seriesIndex }: { seriesIndex: number }) {
        const { name, y, words } = slices[seriesIndex]!;
        return tooltipContent('', [{ name, value: words ?? tooltipAmount(y, 2) }]);
      },
    },
    series,
  };
}
