/*
 * Checks the crop arithmetic with plain numbers and without drawing: how `pulled` limits a frame,
 * and how `fitted` and `inPicture` lead from a picture to its cut.
 */
import { expect, test } from 'vitest';

import { fitted, inPicture, pulled } from './crop';

const shown = { width: 300, height: 200 };
/**
 * Leaves 50 points free left and right and 40 above and below.
 */
const frame = { x: 50, y: 40, width: 200, height: 120 };

// In the last case the right and bottom edges stay at 250 and 160, so 64 points remain from 186
// and 96.
test.each([
  ['the whole frame stops at the edge', frame, {}, { dx: 90, dy: -90 }, { ...frame, x: 100, y: 0 }],
  [
    'a corner moves its two sides',
    frame,
    { left: true, top: true },
    { dx: 20, dy: 10 },
    { x: 70, y: 50, width: 180, height: 110 },
  ],
  [
    'a corner stays inside',
    frame,
    { right: true, bottom: true },
    { dx: 99, dy: 99 },
    { ...frame, width: 250, height: 160 },
  ],
  [
    'something readable is left',
    frame,
    { left: true, top: true },
    { dx: 999, dy: 999 },
    { x: 186, y: 96, width: 64, height: 64 },
  ],
])('%s', (_, start, handle, by, end) => expect(pulled(start, handle, by, shown)).toEqual(end));

test('what is cut out has the picture’s own points and never reaches beyond it', () => {
  const picture = { width: 4031, height: 2688 };
  const drawn = fitted(picture, { width: 390, height: 700 });
  expect(drawn).toMatchObject({ x: 0, width: 390 });
  expect(inPicture({ ...drawn, y: 0 }, drawn, picture)).toEqual({ x: 0, y: 0, ...picture });
  // This frame reaches 0.4 beyond the drawn picture on both axes: x becomes 3374, and the width of
  // 661 is held to 657.
  const corner = inPicture({ x: 326.4, y: drawn.height - 63.6, width: 64, height: 64 }, drawn, picture);
  expect(corner.x + corner.width).toBeLessThanOrEqual(picture.width);
  expect(corner.y + corner.height).toBeLessThanOrEqual(picture.height);
});
