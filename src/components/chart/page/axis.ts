import { color as colours, format, type EChartsCoreOption } from 'echarts/core';

import { axisAmount, tooltipAmount } from '../amounts';
import type { AxisChart, ChartSeries } from '../charts';

import { tooltipContent, tooltipLook } from './tooltip';

interface Point {
  seriesIndex: number;
  dataIndex: number;
}

type Pair = [along: number, down: number];

const legendHeight = 32;
/** With the room around it: a line for the place, and one for each series. */
const tooltipHeight = (series: unknown[]) => 44 + 18 * series.length;
const labelSize = 12;
const longestLabel = 72;

const exactAmount = (amount: number) => amount.toLocaleString('en-IN');

/** Above a column there is room for about ten characters. */
const columnLabel = (amount: number, symbol: string) =>
  symbol + (Math.abs(amount) < 10_000_000 ? exactAmount(amount) : tooltipAmount(amount));

const rounded = 5;

/** Columns end in round corners, with their amount beyond the end, over the middle between the two columns. */
const endOf = (amount: number | null) =>
  (amount ?? 0) < 0
    ? {
        itemStyle: { borderRadius: [0, 0, rounded, rounded] },
        label: { position: ['-5%', '105%'], verticalAlign: 'top' },
      }
    : {
        itemStyle: { borderRadius: [rounded, rounded, 0, 0] },
        label: { position: ['-5%', -4], verticalAlign: 'bottom' },
      };

function seriesOptions({ name, data, color, shape = 'column', valueSize, echoes = 0 }: ChartSeries, chart: AxisChart) {
  const { symbol = '', backgroundColor } = chart;
  // So much of the ground is in it, and nothing shines through.
  const pale = colours.lerp(0.55, [color, backgroundColor]);
  const common = { name, data, color, id: name, emphasis: { disabled: true } };
  if (shape === 'column') {
    return {
      ...common,
      type: 'bar',
      data: data.map((value, place) => {
        const end = endOf(value);
        return { value, ...end, itemStyle: { ...end.itemStyle, color: place < echoes ? pale : color } };
      }),
      barGap: '10%',
      barCategoryGap: '30%',
      barMaxWidth: 28,
      label: {
        show: !!valueSize,
        align: 'center',
        color: '#000000',
        // The lines behind do not cross out a figure.
        textBorderColor: backgroundColor,
        textBorderWidth: 4,
        fontSize: valueSize,
        formatter: ({ value }: { value: number }) => columnLabel(value, symbol),
      },
    };
  }
  const line = { ...common, type: 'line', showSymbol: false, lineStyle: { width: 3 } };
  if (shape === 'line') return line;
  const curve = { ...line, smooth: 0.3 };
  if (shape === 'curve') return curve;
  const gradient = {
    type: 'linear',
    x: 0,
    y: 0,
    x2: 0,
    y2: 1,
    colorStops: [
      { offset: 0, color: `${color}80` },
      { offset: 1, color: `${color}20` },
    ],
  };
  return { ...curve, smoothMonotone: 'x', areaStyle: { color: gradient } };
}

/** Leaves out labels that have no room, counted from the last one, which always stands there. */
function intervalOf(categories: string[], width: number, font: string) {
  const widest = Math.max(...categories.map((category) => format.getTextRect(category, font).width));
  const step = Math.ceil((categories.length * (Math.min(widest, longestLabel) + 10)) / width);
  return (index: number) => (categories.length - 1 - index) % step === 0;
}

export function axisOptions(chart: AxisChart, width: number): EChartsCoreOption {
  const { categories, series, labelColor, symbol = '', unit = '' } = chart;
  const categorySize = chart.categoryLook?.fontSize ?? labelSize;
  const categoryFont = `${categorySize}px Figtree`;
  const hasAreas = series.some(({ shape }) => shape === 'area');
  const amountText = (amount: number) => symbol + (chart.isExact ? exactAmount(amount) : tooltipAmount(amount)) + unit;

  const tooltipOf = (points: Point | Point[]) => {
    const touched = [points].flat();
    const [category = ''] = touched.map(({ dataIndex }) => categories[dataIndex]);
    const rows = touched.flatMap(({ seriesIndex, dataIndex }) => {
      const { name = '', color, data } = series[seriesIndex] ?? {};
      const amount = data?.[dataIndex];
      return amount === undefined ? [] : { name, color, value: amount === null ? '-' : amountText(amount) };
    });
    return tooltipContent(category, rows);
  };

  return {
    grid: {
      // For a tooltip that stays, or for amounts.
      top: chart.opens ? tooltipHeight(series) : chart.showAmountAxis ? 24 : 8,
      left: 12,
      right: 12,
      bottom: chart.showLegend ? legendHeight : 4,
      outerBoundsMode: 'same',
    },
    xAxis: {
      type: 'category',
      data: categories,
      boundaryGap: !hasAreas,
      axisTick: { show: false },
      axisLine: { lineStyle: { color: `${labelColor}30` } },
      axisLabel: {
        color: labelColor,
        fontSize: labelSize,
        lineHeight: 1.25 * categorySize,
        interval: intervalOf(categories, width, categoryFont),
        // Labels with a width and a line height take up all of that width, and push each other out.
        formatter: (name: string) => format.truncateText(name, longestLabel, categoryFont, '…'),
        ...chart.categoryLook,
      },
    },
    yAxis: {
      type: 'value',
      show: !!chart.showAmountAxis,
      minInterval: 1,
      axisLabel: { color: labelColor, fontSize: labelSize, formatter: axisAmount },
      splitLine: { lineStyle: { color: `${labelColor}14` } },
    },
    legend: {
      show: !!chart.showLegend,
      bottom: 4,
      icon: 'roundRect',
      itemWidth: 12,
      itemHeight: 12,
      itemGap: 20,
      selectedMode: false,
      textStyle: { color: labelColor, fontWeight: 600 },
    },
    tooltip: {
      ...tooltipLook,
      trigger: chart.isShared ? 'axis' : 'item',
      axisPointer: { type: hasAreas ? 'line' : 'shadow', shadowStyle: { color: `${labelColor}0d` } },
      alwaysShowContent: !!chart.opens,
      formatter: tooltipOf,
      // Above the finger, where it hides no labels.
      ...(chart.isShared && {
        position: ([x]: Pair, _: unknown, __: unknown, ___: unknown, size: { contentSize: Pair; viewSize: Pair }) => [
          Math.max(8, Math.min(x - size.contentSize[0] / 2, size.viewSize[0] - size.contentSize[0] - 8)),
          4,
        ],
      }),
    },
    series: series.map((one) => seriesOptions(one, chart)),
  };
}
