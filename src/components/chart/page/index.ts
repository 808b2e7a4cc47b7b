import { BarChart, CustomChart, LineChart } from 'echarts/charts';
import { GridComponent, LegendComponent, TooltipComponent } from 'echarts/components';
import { init, use as register } from 'echarts/core';
import { SVGRenderer } from 'echarts/renderers';

import type { Chart } from '../charts';

import { axisOptions } from './axis';
import { followFinger } from './finger';
import { ringOptions } from './ring';

register([BarChart, CustomChart, LineChart, GridComponent, LegendComponent, TooltipComponent, SVGRenderer]);

const element = document.getElementById('chart')!;
const view = init(element, null, { height: 1 });
followFinger(element, view);

let chart: Chart | undefined;
/** The slice that a tap has pulled out of the ring. */
let pulledOut = -1;
let timer = 0;
let drawnWidth = 0;

const look = {
  textStyle: { fontFamily: 'Figtree' },
  animation: !matchMedia('(prefers-reduced-motion: reduce)').matches,
  animationDuration: 0,
  animationDurationUpdate: 250,
};

/** Texts are measured before they are drawn, so their letters have to be there. Without them others will do. */
const letters = Promise.allSettled([400, 600].map((weight) => document.fonts.load(`${weight} 12px Figtree`)));

function draw() {
  if (!chart) return;
  const size = { width: element.clientWidth, height: chart.height };
  drawnWidth = size.width;
  view.resize({ height: chart.height });
  const options = chart.kind === 'ring' ? ringOptions(chart, size, pulledOut) : axisOptions(chart, size.width);
  view.setOption({ ...look, ...options }, { replaceMerge: 'series' });
}

/** The figures that matter most show without a touch. */
function openTooltip() {
  if (chart?.kind !== 'axis' || !chart.opens) return;
  const seriesIndex = chart.series.findIndex(({ data }) => data.length > 0);
  const series = chart.series[seriesIndex];
  if (!series) return;
  const dataIndex = chart.opens === 'first' ? 0 : series.data.length - 1;
  view.dispatchAction({ type: 'showTip', seriesIndex, dataIndex });
}

view.on('click', ({ seriesIndex = -1 }) => {
  if (chart?.kind !== 'ring') return;
  pulledOut = pulledOut === seriesIndex ? -1 : seriesIndex;
  draw();
});

// What the investor touches counts for more than what would open by itself.
element.addEventListener('pointerdown', () => clearTimeout(timer));

// Behind another screen the page has no width, and the same one as before when it comes back.
new ResizeObserver(() => {
  if (element.clientWidth && element.clientWidth !== drawnWidth) draw();
}).observe(element);

window.addEventListener('message', ({ data, source }) => {
  // Another page inside the app must not change what the investor reads here.
  if (source && source !== window.parent) return;
  chart = JSON.parse(data);
  void letters.then(draw);
  clearTimeout(timer);
  timer = window.setTimeout(openTooltip, 1000);
});
