import type { Page } from '@playwright/test';

export interface Point {
  x: number;
  y: number;
}

async function move(page: Page, fingers: [from: Point, to: Point][], halfway?: () => Promise<void>) {
  const session = await page.context().newCDPSession(page);
  const placesAt = (part: number) =>
    fingers.map(([from, to], id) => ({
      id,
      x: from.x + part * (to.x - from.x),
      y: from.y + part * (to.y - from.y),
    }));
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: Point[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', placesAt(0));
  for (let step = 1; step <= 10; step++) {
    await touch('touchMove', placesAt(step / 10));
    if (step === 5) await halfway?.();
    // Moves that come within one picture reach the page as one, and no finger is that fast.
    await new Promise((resolve) => setTimeout(resolve, 20));
  }
  await touch('touchEnd', []);
  await session.detach();
}

export const swipe = (page: Page, from: Point, to: Point, halfway?: () => Promise<void>) =>
  move(page, [[from, to]], halfway);

/** Two fingers around a point, at first and at last so far apart. */
export const pinch = (page: Page, { x, y }: Point, first: number, last: number) =>
  move(page, [
    [
      { x: x - first / 2, y },
      { x: x - last / 2, y },
    ],
    [
      { x: x + first / 2, y },
      { x: x + last / 2, y },
    ],
  ]);
