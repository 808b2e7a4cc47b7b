/*
 * Tries the app's gestures on catalogue pages: turning pages, pulling a list to refresh it, and
 * tapping or swiping around a pop-up. Each is made by mouse, touch, wheel or keys, and the result
 * is read from the words and roles on the page. The page's clock is moved on by hand where
 * something takes time, so the tests need not wait for it.
 */
import type { Page } from '@playwright/test';

import { expect, stopClock, test } from './app';
import { swipe, type Point } from './touch';

async function drag(page: Page, from: Point, to: Point) {
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move(to.x, to.y, { steps: 10 });
  await page.mouse.up();
}

test('pages turn by mouse, by keys and by themselves; only the present one can be used', async ({ page, openApp }) => {
  await openApp({ catalogue: 'Pages' });
  const cards = page.getByRole('slider', { name: 'Cards' });
  const offers = page.getByRole('slider', { name: 'Offers' });
  await expect(offers).toHaveAttribute('aria-valuetext', '1 of 3');

  await page.getByRole('button', { name: 'Open One' }).evaluate((button) => {
    button.scrollIntoView({ inline: 'end' });
    // Pushes everything around the card sideways, as a browser may do to bring a focused button
    // into sight. The first page must still be at rest and wholly visible afterwards.
    for (let strip = button.parentElement; strip; strip = strip.parentElement) strip.scrollLeft += 500;
  });
  await page.clock.runFor(400);
  await expect(page.getByText('At rest: One')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Open One' })).toBeInViewport({ ratio: 1 });

  await drag(page, { x: 300, y: 110 }, { x: 150, y: 110 });
  await expect(page.getByText('At rest: Two')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Open Two' })).toBeInViewport({ ratio: 1 });
  await expect(page.getByRole('button', { name: 'Open One' })).toHaveCount(0);

  await cards.press('ArrowRight');
  await expect(page.getByText('At rest: Three')).toBeVisible();
  // From the slider, the next stop must be the button of the present page. Were the buttons of
  // pages one and two still within reach, the focus could land there.
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'Open Three' })).toBeFocused();

  await page.clock.runFor(4500);
  await expect(offers).toHaveAttribute('aria-valuetext', /2|3/);
  await page.clock.runFor(9000);
  await expect(page.getByRole('button', { name: 'Open Offer' })).toBeInViewport({ ratio: 1 });
});

test.describe('by touch', () => {
  test.use({ hasTouch: true });

  test('pages follow a finger, and a wheel', async ({ page, openApp }) => {
    await openApp({ catalogue: 'Pages' });
    await expect(page.getByText('At rest: One')).toBeVisible();
    await swipe(page, { x: 330, y: 110 }, { x: 60, y: 110 });
    await expect(page.getByText('At rest: Two')).toBeVisible();
    // The wheel acts where the pointer is, so it has to lie over the cards first.
    await page.mouse.move(200, 110);
    await page.mouse.wheel(300, 0);
    await expect(page.getByText('At rest: Three')).toBeVisible();
  });

  test('a list is refreshed by pulling it down at its upper end only', async ({ page, openApp }) => {
    await openApp({ catalogue: 'Refreshing' });
    const times = (count: number) => page.getByText(`Refreshed ${count} times`).first();
    await expect(times(0)).toBeVisible();
    // The same pull by finger and then by mouse: index 0 expects one refresh, index 1 expects two.
    for (const [index, pull] of [swipe, drag].entries()) {
      await pull(page, { x: 200, y: 200 }, { x: 200, y: 400 });
      await page.clock.runFor(1500);
      await expect(times(index + 1)).toBeVisible();
    }
    await swipe(page, { x: 200, y: 600 }, { x: 200, y: 200 });
    await expect(page.getByText('Row 1', { exact: true })).not.toBeInViewport();
    // The list has been scrolled away from its upper end, so this pull may only scroll it back.
    // The count therefore stays at two.
    await swipe(page, { x: 200, y: 300 }, { x: 200, y: 450 });
    await page.clock.runFor(1500);
    await expect(times(2)).toBeVisible();

    await page.getByRole('button', { name: 'Refresh', exact: true }).press('Enter');
    await page.clock.runFor(1500);
    await expect(times(3)).toBeVisible();
  });

  test('a tap beside a pop-up presses nothing behind it, and no swipe leaves the app', async ({ page, openApp }) => {
    await openApp({ catalogue: 'PopUps' });
    const opener = page.getByRole('button', { name: 'In the middle' });
    // Measured before the pop-up opens, so that the taps beside it land exactly where the opener
    // lies.
    const { x, y } = (await opener.boundingBox())!;
    await opener.tap();
    await expect(page.getByRole('dialog')).toBeVisible();
    await stopClock(page);
    // The first tap closes the pop-up, and the second falls on the same spot right after it while
    // the clock stands still. If it reached the opener, a dialog would be there again.
    for (let taps = 0; taps < 2; taps++) await page.touchscreen.tap(x + 20, y + 20);
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await page.clock.resume();

    await swipe(page, { x: 20, y: 600 }, { x: 350, y: 600 });
    // The opener can still be tapped after the swipe from the left edge, which shows that the app
    // was not left.
    await opener.tap();
    await expect(page.getByRole('dialog')).toBeVisible();
  });
});
