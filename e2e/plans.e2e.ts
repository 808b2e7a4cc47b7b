import type { Page } from '@playwright/test';
import dayjs from 'dayjs';

import { abroad, expect, fieldsOf, sent, settled, signedIn, startAt, test } from './app';
import { choose, press, seen } from './forms';
import { visits } from './visits';

test.use({ timezoneId: abroad });

const bse = { add: '/api/api/add-order-to-card', limits: '/api/api/bse-sip-scheme-details-v2' };
const icex = {
  add: '/api/transact-online/add-order-to-card',
  dates: '/api/api/calculate-sip-dates',
  end: '/api/transact-online/get-sip-end-date',
};
const isAdded = (page: Page) => expect(page.getByText('Added to cart successfully.')).toBeVisible();

/** Opens the form of a plan, and fills in what all plans ask. */
async function plan(page: Page, route: 'BuyAddToCart' | 'ICEXBuyAddToCart', frequency: string) {
  await startAt(page, route, visits[route].params);
  await page.getByRole('radio', { name: 'SIP' }).click();
  if (route === 'ICEXBuyAddToCart') await choose(page, /^SIP Type/, 'XSIP');
  await choose(page, /^SIP Frequency/, frequency);
  await choose(page, /^Mandate ID/, /Malabar/);
  await page.getByLabel(/^SIP Amount/).fill('2500');
  await press(page, 'Advance');
}

/** The day that stands there, a month later. */
async function pickLater(page: Page, field: RegExp) {
  await press(page, field);
  for (const button of ['Next month', 'OK']) await press(page, button);
}

test('the end that an investor picks for a daily plan says how long it is', async ({ page, server, openApp }) => {
  await openApp({}, signedIn(server));
  await plan(page, 'BuyAddToCart', 'DAILY');
  const count = page.getByLabel('No. of Installments');
  await count.fill('60');
  await settled(page);
  await pickLater(page, /^End Date/);
  await expect(count).toHaveValue(/^(88|89|90|91)$/);
  const end = await page.getByRole('button', { name: /^End Date/ }).getAttribute('aria-label');

  // A later start takes days off the plan, and adds none behind its end.
  await pickLater(page, /^Start Date/);
  await expect(page.getByRole('button', { name: end! })).toBeVisible();
  await press(page, 'Add to Cart');
  await isAdded(page);
  const line = fieldsOf(server, bse.add);
  expect(`End Date ${String(line.endDate)}`).toBe(end);
  expect(Number(line.noOfInstallments)).toBeLessThan(65);
});

test('a start that ICEX refuses gives way to the one that belongs to the day', async ({ page, server, openApp }) => {
  await openApp({}, signedIn(server, 'tanvi'));
  await plan(page, 'ICEXBuyAddToCart', 'Quarterly');
  // ICEX takes plans without dates, and says itself what it thinks of them.
  server.faults.set(icex.dates, { refuse: 'The calendar is closed.', times: 1 });
  await choose(page, /^SIP Installment Date/, '20');
  await seen(page, 'The calendar is closed.');
  await press(page, 'Add to Cart');
  await seen(page, 'Please choose when the SIP starts.');

  await choose(page, /^SIP Installment Date/, '10');
  server.faults.set(icex.end, { refuse: 'The fund house is closed on this day.', times: 1 });
  await pickLater(page, /^Start Date/);
  await seen(page, 'The fund house is closed on this day.');
  await press(page, 'Add to Cart');
  await isAdded(page);
  expect(fieldsOf(server, icex.add)).toMatchObject({
    startDate: expect.stringMatching(/-10$/),
    endDate: expect.stringMatching(/-10$/),
  });
});

test('a day that has passed since it was picked is no longer ordered for', async ({ page, server, openApp }) => {
  await openApp({}, signedIn(server, 'tanvi'));
  await startAt(page, 'ICEXBuyAddToCart', visits.ICEXBuyAddToCart.params);
  await page.getByLabel(/^Lumpsum Amount/).fill('7000');
  await page.getByRole('checkbox', { name: 'Future Order' }).click();
  await pickLater(page, /^Order Date/);
  await page.clock.fastForward(40 * 24 * 3_600_000);
  const today = dayjs().add(40, 'day').format('MMM DD, YYYY');
  await expect(page.getByRole('button', { name: `Order Date (For Future Order) ${today}` })).toBeVisible();
  await press(page, 'Add to Cart');
  await isAdded(page);
  expect(fieldsOf(server, icex.add)).toMatchObject({ orderDate: today });
});

test('an order rests until what it lacks is there, and whoever leaves meanwhile has called it off', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server));
  server.faults.set(bse.limits, { drop: true, times: 2 });
  await plan(page, 'BuyAddToCart', 'WEEKLY');
  const toast = page.getByText('There is a problem while communicating with server.');
  await expect(toast).toBeVisible();
  const again = server.faults.hold(bse.limits);
  await press(page, 'Add to Cart');
  await expect(toast).toBeHidden();
  again();
  await expect(toast).toBeVisible();

  const release = server.faults.hold(bse.limits);
  await press(page, 'Add to Cart');
  await expect(page.getByText('Loading...')).toBeVisible();
  await press(page, 'Cart, 0');
  await expect(page.getByRole('heading', { name: 'Checkout' })).toBeVisible();
  release();
  await settled(page);
  await press(page, 'Back');
  await settled(page);
  expect(sent(server, bse.add)).toHaveLength(0);

  // What was typed meanwhile, or before the limits were known, is checked against them.
  await page.getByLabel(/^SIP Amount/).fill('499');
  await press(page, 'Add to Cart');
  await seen(page, 'Amount should be greater or equal to ₹500');
  await page.getByLabel(/^SIP Amount/).fill('2500');
  await press(page, 'Add to Cart');
  await isAdded(page);
});
