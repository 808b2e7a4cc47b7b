import type { EChartsType } from 'echarts/core';

/** Taps and moves along the chart count. To the library alone, a finger that scrolls past would touch the chart too. */
export function followFinger(element: HTMLElement, view: EChartsType) {
  const { handler } = view.getZr();
  const act = ({ clientX, clientY }: MouseEvent, ...steps: Parameters<typeof handler.dispatch>[0][]) => {
    for (const step of steps) handler.dispatch(step, { zrX: clientX, zrY: clientY });
  };
  const hide = (event: Event) => event.stopPropagation();
  const first = { capture: true, passive: true };
  let start: PointerEvent | undefined;

  element.addEventListener('touchstart', hide, first);
  element.addEventListener('touchmove', hide, first);
  element.addEventListener('pointerdown', (event) => {
    start = event.pointerType === 'touch' ? event : undefined;
  });
  element.addEventListener('pointermove', (event) => {
    if (!start) return;
    const [along, across] = [event.clientX - start.clientX, event.clientY - start.clientY];
    if (Math.abs(along) > Math.abs(across)) act(event, 'mousemove');
  });
  element.addEventListener(
    'click',
    (event) => {
      if (!start) return;
      hide(event);
      act(event, 'mousemove', 'mousedown', 'mouseup', 'click');
    },
    first,
  );
}
