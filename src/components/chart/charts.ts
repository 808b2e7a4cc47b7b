import { rupeeSymbol } from '@/config/symbols';

/** A chart as plain data, as it travels to the chart page. Every text in it is drawn as text, whatever it holds. */
export type Chart = AxisChart | RingChart;

export interface ChartSeries {
  name: string;
  /** What is missing leaves a gap. A series may end before the others. */
  data: (number | null)[];
  color: string;
  shape?: 'column' | 'line' | 'curve' | 'area';
  /** Writes each value above its column, in this text size. */
  valueSize?: number;
  /** So many columns from the left are there to compare with, in a pale shade of the colour. */
  echoes?: number;
}

/** What a chart stands on, unless it is told. */
export const chartGround = '#FAFAFA';

interface Frame {
  height: number;
  backgroundColor: string;
  labelColor: string;
  showLegend?: boolean;
}

export interface AxisChart extends Frame {
  kind: 'axis';
  categories: string[];
  /** Where their labels differ from the others. */
  categoryLook?: { color?: string; fontSize?: number; fontWeight?: number };
  series: ChartSeries[];
  /** The points of all series at the touched place share one tooltip. */
  isShared?: boolean;
  /** Stands before the amounts of the tooltip. */
  symbol?: string;
  /** Stands behind the figures that are no amounts. */
  unit?: '%';
  /** Amounts are written out, not in lakhs and crores. */
  isExact?: boolean;
  showAmountAxis?: boolean;
  /** The place whose tooltip opens by itself. */
  opens?: 'first' | 'last';
}

export interface Slice {
  name: string;
  y: number;
  color?: string;
  /** What the slice is worth, where that is not its size in rupees. */
  words?: string;
}

export interface RingChart extends Frame {
  kind: 'ring';
  slices: Slice[];
  /** Degrees by which the ring leans back. */
  tilt: number;
  depth: number;
  /** The hole's width. */
  hole: number;
  /** The names stand in a list beside the chart, not around the ring. */
  hidesNames?: boolean;
}

interface Monthly {
  months: string[];
  investedData: (number | null)[];
  currentData: (number | null)[];
  height: number;
  backgroundColor?: string;
  labelColor?: string;
  currentAmountGraphColor?: string;
  investedAmountGraphColor?: string;
}

export function familyMFMonthlyReportBarGraph({
  months,
  investedData,
  currentData,
  height,
  backgroundColor = '#243a54',
  labelColor = '#FFFFFF',
  currentAmountGraphColor = '#1b94fa',
  investedAmountGraphColor = '#f9c150',
  type = 'column',
}: Monthly & { type?: 'column' | 'line' }): AxisChart {
  const echoes = months.length - 1;
  const invested = { name: 'Invested Amount', data: investedData, color: investedAmountGraphColor, echoes };
  const current = { name: 'Current Amount', data: currentData, color: currentAmountGraphColor, echoes };
  return {
    kind: 'axis',
    categories: months,
    series: type === 'line' ? [current, { ...invested, shape: 'line' }] : [invested, current],
    height,
    backgroundColor,
    labelColor,
    showLegend: true,
    isShared: true,
  };
}

export const familyMFReportMonthlyGraph = ({
  months,
  investedData,
  currentData,
  height,
  backgroundColor = '#122732',
  labelColor = '#FFFFFF',
  currentAmountGraphColor = '#59e5b6',
  investedAmountGraphColor = '#258ec8',
}: Monthly): AxisChart => ({
  kind: 'axis',
  categories: months,
  categoryLook: { fontWeight: 800 },
  series: [
    { name: 'Current Amount', data: currentData, color: currentAmountGraphColor, shape: 'area' },
    { name: 'Invested Amount', data: investedData, color: investedAmountGraphColor, shape: 'area' },
  ],
  height,
  backgroundColor,
  labelColor,
  showLegend: true,
  isShared: true,
  symbol: rupeeSymbol,
  opens: 'last',
});

export const familyMemberAllocationGraph = (
  slices: Slice[] = [],
  height: number,
  backgroundColor = chartGround,
  showLegend = false,
): RingChart => ({
  kind: 'ring',
  // Who has nothing has no place in a ring.
  slices: slices.filter(({ y }) => y > 0),
  height,
  backgroundColor,
  labelColor: '#000000',
  showLegend,
  tilt: 35,
  depth: 0.12 * height,
  hole: 0.2 * height,
});

interface Donut {
  slices: Slice[];
  height: number;
  backgroundColor?: string;
  hidesNames?: boolean;
  showLegend?: boolean;
}

/** A flat ring. */
export const graphicalAnalysisGraph = ({ slices, backgroundColor = chartGround, ...donut }: Donut): RingChart => ({
  ...familyMemberAllocationGraph(slices, donut.height, backgroundColor, donut.showLegend),
  hidesNames: donut.hidesNames,
  tilt: 0,
  depth: 0,
});

export const returnCalculatorGraph = (categories: string[], series: ChartSeries[], height: number): AxisChart => ({
  kind: 'axis',
  categories,
  series,
  height,
  backgroundColor: chartGround,
  labelColor: '#000000',
  symbol: rupeeSymbol,
  isExact: true,
  showAmountAxis: true,
});

export const customizedReturnCalculatorGraph = ({
  xAxis,
  series,
  height,
  backgroundColor = chartGround,
  labelColor = '#000000',
}: {
  xAxis: string[];
  series: ChartSeries[];
  height: number;
  backgroundColor?: string;
  labelColor?: string;
}): AxisChart => ({
  kind: 'axis',
  categories: xAxis,
  series: series.map((one) => ({ ...one, shape: 'area' })),
  height,
  backgroundColor,
  labelColor,
  isShared: true,
  symbol: rupeeSymbol,
  showAmountAxis: true,
  opens: 'last',
});
