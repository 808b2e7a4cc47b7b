import type { EChartsType } from 'echarts/core';

/** How far a finger may slip while it taps. */
const slip = 10;

const madeOfTouches = ['touchstart', 'touchmove', 'mousemove', 'mousedown', 'mouseup', 'mouseout', 'click'];

/** Taps and moves along the chart count. To the library alone, a finger that scrolls past would touch the chart too. */
export function followFinger(element: HTMLElement, view: EChartsType) {
  const { handler } = view.getZr();
  const act = ({ clientX, clientY }: MouseEvent, ...steps: Parameters<typeof handler.dispatch>[0][]) => {
    for (const step of steps) handler.dispatch(step, { zrX: clientX, zrY: clientY });
  };
  let isTouched = false;
  let start: PointerEvent | undefined;
  const wayOf = ({ clientX, clientY }: PointerEvent): [along: number, across: number] =>
    start ? [Math.abs(clientX - start.clientX), Math.abs(clientY - start.clientY)] : [0, 0];

  // Some browsers place the mouse events that follow a touch beside the chart, which would close what the tap opened.
  for (const name of madeOfTouches) {
    element.addEventListener(name, (event) => isTouched && event.stopPropagation(), { capture: true, passive: true });
  }
  element.addEventListener('pointerdown', (event) => {
    isTouched = event.pointerType === 'touch';
    start = isTouched ? event : undefined;
  });
  element.addEventListener('pointermove', (event) => {
    isTouched = event.pointerType === 'touch';
    const [along, across] = wayOf(event);
    if (along > across) act(event, 'mousemove');
  });
  // A finger that scrolls ends otherwise.
  element.addEventListener('pointerup', (event) => {
    if (start && Math.max(...wayOf(event)) < slip) act(event, 'mousemove', 'mousedown', 'mouseup', 'click');
    start = undefined;
  });
}
