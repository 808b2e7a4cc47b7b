import type { Page } from '@playwright/test';
import dayjs from 'dayjs';

import type { PlatformServer } from '../server';
import { schemes } from '../server/data/schemes';

import { abroad, expect, fieldsOf, passSplash, sent, settled, signedIn, test } from './app';
import { choose, press, seen } from './forms';

test.use({ timezoneId: abroad });

const bse = {
  add: '/api/api/add-order-to-card',
  place: '/api/api/consolidate-place-order-section-wise',
  limits: '/api/api/check-scheme-avaliable-for-redemption',
  target: '/api/api/bse-target-scheme-details',
  end: '/api/api/get-end-date-swp-stp',
};
const icex = { add: '/api/transact-online/add-order-to-card' };
const lost = 'There is a problem while communicating with server.';
const largeCap = 'Sahyadri Large Cap Fund - Growth';

/** From the home screen to the order form of a holding. */
async function toHolding(page: Page, row: string, button: string, scheme: string) {
  await passSplash(page);
  await press(page, 'Transact');
  await press(page, 'Mutual Fund');
  await press(page, row);
  await press(page, `${button} ${scheme}`);
}

async function findTarget(page: Page, text: string, scheme: string) {
  await page.getByLabel('Search Target Scheme').fill(text);
  await press(page, scheme);
}

const unitsOf = ({ state }: PlatformServer, number: string, name = largeCap) => {
  const folio = state.portfolio.folios.find((held) => held.number === number && held.scheme.name === name);
  return folio ? Number(state.portfolio.holding(folio).units) : 0;
};

test('units are sold once, over two taps and lost replies, and leave the folio when the investor authorises it', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server));
  await toHolding(page, 'Redemption and SWP', 'Sell Now', largeCap);
  const before = unitsOf(server, '10294417');
  await press(page, 'Add to Cart');
  await seen(page, 'Please select your Bank Account Number');
  await choose(page, /^Select Bank Account/, '50100118274471');
  await choose(page, /^Select Value/, 'No. of Units');
  const units = page.getByLabel('Redemption Unit');
  await units.fill('9,99,999');
  await press(page, 'Add to Cart');
  await seen(page, /^Units should be less than or equal to free available units/);
  expect(sent(server, bse.add)).toHaveLength(0);

  // The reply is lost, though the order is in the cart: the app shows it, and the investor knows it.
  server.faults.set(bse.add, { drop: true, times: 1 });
  await units.fill('1,000.5');
  await page.getByRole('button', { name: 'Add to Cart' }).dblclick();
  await press(page, 'Cancel');
  await choose(page, /^Select Bank Account/, '309155500093');
  await press(page, 'Add to Cart');
  await press(page, 'That was it');
  await expect(page.getByText(/^This order is as you sent it before/)).toBeVisible();
  await press(page, 'Ok');
  expect(sent(server, bse.add)).toHaveLength(1);
  expect(fieldsOf(server, bse.add)).toMatchObject({
    section: 'redemption',
    folioNo: '10294417',
    bankAc: '50100118274471',
    amountUnitType: 'unit',
    amountUnit: '1000.5',
  });

  const exchange = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Place Order, REDEMPTION & SWP' }).dblclick();
  const authorisation = await exchange;
  await page.clock.runFor(400);
  await press(page, 'Ok');
  expect(sent(server, bse.place)).toHaveLength(1);
  expect(unitsOf(server, '10294417')).toBe(before);

  // What is on its way out is free no more, and what has gone is there no more.
  await page.clock.runFor(6000);
  for (const title of ['Transaction Log', 'Checkout', 'Redemption and SWP']) {
    await expect(page.getByRole('heading', { name: title }).last()).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).last().click();
  }
  await expect(page.getByText('3,457.294')).toBeVisible();
  await authorisation.getByRole('button', { name: 'Authorise' }).click();
  await expect.poll(() => before - unitsOf(server, '10294417')).toBeCloseTo(1000.5, 3);
});

test('what a folio has not any more stays in the cart, and the exchange says why', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server, 'tanvi'));
  await toHolding(page, 'Redemption and SWP', 'Sell Now', 'Triveni Flexi Cap Fund - Growth');
  await choose(page, /^Select Value/, 'All Units');
  for (let time = 0; time < 2; time++) {
    await press(page, 'Add to Cart');
    await expect(page.getByText('Added to cart successfully.')).toBeVisible();
    await page.clock.runFor(2000);
    await expect(page.getByRole('button', { name: /^Delete Triveni/ })).toHaveCount(time + 1);
    if (!time) await press(page, 'Back');
  }
  await press(page, 'Place Order, REDEMPTION & SWP');
  await expect(page.getByText('Message: The folio has not so many free units.')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Delete Triveni/ })).toHaveCount(1);
});

test('an SWP carries the end that belongs to its count, and says so where there is none', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server));
  await toHolding(page, 'Redemption and SWP', 'Sell Now', largeCap);
  await choose(page, /^Select Bank Account/, '50100118274471');
  await page.getByRole('radio', { name: 'SWP' }).click();
  await page.getByLabel(/^SWP Amount/).fill('5000');
  await press(page, 'Advance');
  const start = (days: number) => `Start Date ${dayjs().add(days, 'day').format('MMM DD, YYYY')}`;
  await expect(page.getByRole('button', { name: start(1) })).toBeVisible();
  // The form stays open over midnight.
  await page.clock.fastForward('24:00:00');
  await expect(page.getByRole('button', { name: start(2) })).toBeVisible();
  const count = page.getByLabel('No. of Withdrawal');
  await count.fill('');
  await expect(page.getByText('Enter correct Number of Withdrawals.')).toBeVisible();

  server.faults.set(bse.end, { refuse: 'The fund house takes no such plans.', times: 1 });
  await count.fill('7');
  await expect(page.getByText('The fund house takes no such plans.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Start Date Start Date' })).toBeVisible();
  await press(page, 'Add to Cart');
  await seen(page, 'Please choose when the plan starts.');

  const release = server.faults.hold(bse.end);
  await count.fill('24');
  await count.fill('3');
  await expect(page.getByRole('button', { name: 'Add to Cart' })).toBeDisabled();
  release();
  await settled(page);
  await press(page, 'Add to Cart');
  await expect(page.getByText('Added to cart successfully.')).toBeVisible();
  expect(fieldsOf(server, bse.add)).toMatchObject({ section: 'swp', noOfWithdrawal: '3', frequencyType: 'Monthly' });
  expect(server.state.orders.of([server.state.account('investor')!], 'BSE', 'cart')).toHaveLength(1);
});

test('a switch leaves the folio on screen for the scheme on screen, however late the other one comes', async ({
  page,
  server,
  openApp,
}) => {
  const liquid = 'Sahyadri Liquid Fund - Growth';
  const { portfolio } = server.state;
  const second = portfolio.open('310401', schemes.largeCap);
  portfolio.buy(second, 10_000);
  await openApp({}, signedIn(server));
  await toHolding(page, 'Switch and STP-AMC', 'Transfer', 'Sahyadri Balanced Advantage Fund - Growth');
  await expect(page.getByText('Mode of holding which is not matching')).toBeVisible();
  await press(page, 'Ok');
  await press(page, `Transfer ${largeCap}`);

  const search = page.getByLabel('Search Target Scheme');
  await search.fill('Triveni');
  await expect(page.getByText('No scheme has this name.')).toBeVisible();
  await search.fill('Sahyadri');
  const release = server.faults.hold(bse.target);
  await press(page, 'Sahyadri Tax Saver Fund - Growth');
  await search.fill('Liquid');
  // What BSE says of the target is lost. The order asks for it, and goes out once it is there.
  server.faults.set(bse.limits, { drop: true, times: 1 });
  await press(page, liquid);
  release();
  await settled(page);
  await expect(page.getByText(lost)).toBeVisible();
  await press(page, /^Select Folio/);
  await expect(page.getByRole('option')).toHaveText([second.number]);
  await page.getByRole('option').click();
  await page.getByLabel(/^Switch Amount/).fill('9000');
  await press(page, 'Add to Cart');
  await expect(page.getByText('Added to cart successfully.')).toBeVisible();
  expect(fieldsOf(server, bse.add)).toMatchObject({
    section: 'switch',
    folioNo: second.number,
    fromSchemeName: largeCap,
    schemeName: liquid,
    schemeCodes: 'SHY190-GR',
  });
  await page.clock.runFor(2000);

  const exchange = page.waitForEvent('popup');
  await press(page, 'Place Order, SWITCH & STP-AMC');
  await (await exchange).getByRole('button', { name: 'Authorise' }).click();
  await expect.poll(() => unitsOf(server, second.number, liquid)).toBeGreaterThan(2.6);
  expect(Number(portfolio.holding(second).value)).toBe(1000);
});

test('transfers are planned on BSE for the day on which the fund house makes them', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server));
  await toHolding(page, 'Switch and STP-AMC', 'Transfer', largeCap);
  await page.getByRole('radio', { name: 'STP-AMC' }).click();
  await findTarget(page, 'Liquid', 'Sahyadri Liquid Fund - Growth');
  await choose(page, /^Select STP AMC Frequency/, 'MONTHLY');
  await choose(page, /^STP-AMC Date/, '15');
  await press(page, /^STP-AMC Start Date/);
  await press(page, 'OK');
  await page.getByLabel(/^STP AMC Amount/).fill('2500');
  await press(page, 'Add to Cart');
  await expect(page.getByText('Added to cart successfully.')).toBeVisible();
  expect(fieldsOf(server, bse.add)).toMatchObject({ section: 'stp-amc', startDate: expect.stringMatching(/ 15, /) });
});

test('transfers are planned on ICEX after the target, whose search keeps what was filled in', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server, 'tanvi'));
  await toHolding(page, 'Switch and STP', 'Transfer', 'Triveni Flexi Cap Fund - Growth');
  await findTarget(page, 'Bharat', 'Triveni Bharat 50 Index Fund - Growth');
  await page.getByRole('radio', { name: 'STP' }).click();
  await page.getByLabel(/^STP Amount/).fill('1500');
  await findTarget(page, 'Triveni', 'Triveni Bharat 50 Index Fund - Growth');
  const count = page.getByRole('textbox', { name: /^No. of Transfers/ });
  await count.fill('');
  await press(page, 'Add to Cart');
  await expect(page.getByRole('alert')).toHaveText('Enter correct Number of Withdrawals.');
  await count.fill('12');
  await press(page, 'Add to Cart');
  await expect(page.getByText('Added to cart successfully.')).toBeVisible();
  expect(fieldsOf(server, icex.add)).toMatchObject({ section: 'stp', amountUnit: '1500', noOfWithdrawal: '12' });
  await page.clock.runFor(2000);
  await expect(page.getByRole('button', { name: 'Place Order, SWITCH & STP' })).toBeVisible();
});
