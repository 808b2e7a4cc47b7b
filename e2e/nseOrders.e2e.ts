import type { Page } from '@playwright/test';
import { Big } from 'big.js';
import dayjs from 'dayjs';

import type { PlatformServer } from '../server';
import { schemes } from '../server/data/schemes';
import { figuresOf } from '../server/money/figures';

import {
  abroad,
  expect,
  fieldsOf,
  openScreen,
  passSplash,
  sent,
  settled,
  signedIn,
  startAt,
  stopClock,
  test,
} from './app';
import { answer, closePages, press, seen } from './forms';

test.use({ timezoneId: abroad });

const nse = {
  add: '/api/nse-api/add-to-cart',
  bank: '/api/nse-api/nse-client-info',
  cart: '/api/nse-api/nse-cart-data-new',
  mandates: '/api/nse-api/nse-get-umrn-number',
  place: '/api/nse-api/nse-order-place',
  target: '/api/nse-api/get-target-scheme-detail',
  terms: '/api/nse-api/check-scheme-avail-for-redemption',
};
const balanced = 'Sahyadri Balanced Advantage Fund - Growth';

const valueOf = ({ state }: PlatformServer, userName: string) =>
  Number(figuresOf(state.portfolio, state.foliosOf([state.account(userName)!])).value);

/** An order of the family that waits in the cart already. */
function put({ state }: PlatformServer, iin: string) {
  const registration = state.registrations.find(({ code }) => code === iin)!;
  const line = { registration, kind: 'purchase' as const, scheme: schemes.flexiCap, folio: '' };
  state.orders.add({ ...line, unit: 'amount', quantity: new Big(6000) });
}

/** From the choice of the member to the order form of a scheme that the distributor recommends. */
async function toPurchase(page: Page, member?: string) {
  if (member) {
    await press(page, /^Select Family Member .*\|/);
    await page.getByRole('option', { name: member }).click();
  }
  await press(page, 'Invest In Top Scheme');
  await press(page, `Buy ${balanced}`);
}

async function start(page: Page, member?: string) {
  await startAt(page, 'BuySelectClientNSE');
  await toPurchase(page, member);
}

test('purchases go to NSE together, once and paid by a mandate, over lost replies', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server, 'investor2'));
  put(server, '5012097711');
  const before = valueOf(server, 'investor2');
  await passSplash(page);
  await press(page, 'Transact');
  await press(page, 'Mutual Fund');
  await press(page, 'Purchase and SIP');
  await toPurchase(page);
  const amount = page.getByLabel(/^Lumpsum Amount/);
  await amount.fill('4,999.99');
  await press(page, 'Add to Cart');
  await seen(page, 'Amount should be greater or equal to ₹5000');

  server.faults.set(nse.add, { drop: true, times: 1 });
  await amount.fill('7,500.50');
  await answer(page, { 'ReInvest Mode': 'Payout' });
  await page.getByRole('button', { name: 'Add to Cart' }).dblclick();
  await press(page, 'That was it');
  expect(sent(server, nse.add)).toHaveLength(1);
  expect(fieldsOf(server, nse.add)).toMatchObject({ lumpsumAmount: '7500.50', reinvest: 'N', folioNo: '' });

  await expect(page.getByText('₹13,500.5', { exact: true })).toBeVisible();
  await answer(page, { 'Payment Mode': 'Debit Mandate(OTM)' });
  const place = page.getByRole('button', { name: 'Place Order, Lumpsum' });
  await place.click();
  await seen(page, 'Please select UMRN Number.');
  await answer(page, { 'UMRN Number': 'KNVB7012097711' });
  server.faults.set(nse.place, { drop: true, times: 1 });
  await place.dblclick();
  await expect(page.getByText(/most likely they have gone to the exchange/)).toBeVisible();
  expect(sent(server, nse.place)).toHaveLength(1);
  expect(valueOf(server, 'investor2') - before).toBeCloseTo(13500, -1);

  await press(page, 'Transaction Log');
  await expect(page.getByText('₹7,500.50')).toBeVisible();
  await expect(page.getByText('Status: Confirmed')).toHaveCount(2);
});

test('what goes out is what stands there, and nobody taps what has just slid under the finger', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server, 'investor2'));
  closePages(page);
  await passSplash(page);
  await page.getByRole('button', { name: 'Transact' }).waitFor();
  const open = () => openScreen(page, 'NSECheckoutCart', { clientID: '520771' });
  const place = page.getByRole('button', { name: 'Place Order, Lumpsum' });
  const nothing = page.getByText('No items available in cart.');
  await open();
  await expect(nothing).toBeVisible();
  await press(page, 'Back');
  await expect(nothing).toBeHidden();

  // What was added since is on its way, or lost; an empty cart would ask for it once more.
  put(server, '5012097711');
  put(server, '5012097728');
  server.faults.set(nse.cart, { drop: true, times: 1 });
  const answer = server.faults.hold(nse.cart);
  await open();
  await expect(page.getByRole('heading', { name: 'Checkout' })).toBeVisible();
  await settled(page);
  await expect(nothing).toBeHidden();
  answer();
  await expect(page.getByText('Your cart could not be loaded.')).toBeVisible();
  await expect(nothing).toBeHidden();
  await press(page, 'Try Again');
  await expect(place).toBeEnabled();
  await press(page, 'Back');
  await expect(place).toBeHidden();

  // NSE takes all that lies in a section, and an old listing may not show all of it.
  server.faults.set(nse.cart, { drop: true, times: 1 });
  await open();
  await expect(page.getByText('Your cart could not be loaded.')).toBeVisible();
  await expect(place).toBeDisabled();
  await press(page, 'Try Again');
  await expect(place).toBeEnabled();

  const roshan = page.getByRole('button', { name: /^Name: Roshan/ });
  // The list takes no taps for two seconds after it has changed, so the app's time moves in small steps until it has.
  await stopClock(page);
  await place.click();
  await expect(async () => {
    await page.clock.runFor(50);
    const isThere = page.getByRole('button', { name: /^Name: Kaizad/ }).or(page.getByText('Loading...'));
    expect(await isThere.count()).toBe(0);
  }).toPass({ intervals: [20] });
  const { x, y } = (await roshan.boundingBox())!;
  await page.mouse.click(x + 40, y + 40);
  await page.clock.runFor(400);
  await expect(roshan).toHaveAttribute('aria-expanded', 'false');
  await page.clock.resume();
  await roshan.click();
  await expect(place).toBeEnabled();
  expect(sent(server, nse.place)).toHaveLength(1);
});

test('a plan and a payment know the mandates of their own member alone', async ({ page, server, openApp }) => {
  await openApp({}, signedIn(server, 'investor2'));
  put(server, '5012097711');
  put(server, '5012097728');
  await start(page, 'Roshan');
  await page.getByRole('radio', { name: 'SIP' }).click();
  await page.getByLabel(/^SIP Amount/).fill('1000');
  await press(page, /^SIP Installment Date/);
  await page.getByRole('option', { name: '10', exact: true }).click();
  await seen(page, 'Please select SIP Frequency first.');
  await answer(page, { 'SIP Frequency': 'Monthly', 'SIP Installment Date': '10' });
  await press(page, 'Add to Cart');
  await seen(page, 'Please select SIP Mandate UMRN');
  await answer(page, { 'SIP Mandate (UMRN)': 'MLBB7012097728' });
  await expect(page.getByRole('button', { name: 'End Date Mar 31, 2031' })).toBeVisible();
  await press(page, 'Add to Cart');
  await expect(page.getByText('Added to cart successfully.')).toBeVisible();
  expect(fieldsOf(server, nse.add)).toMatchObject({
    iin: '5012097728',
    umrn: 'MLBB7012097728',
    SipStartDate: expect.stringMatching(/ 10, /),
    SipEndDate: 'Mar 31, 2031',
  });
  await page.clock.runFor(2000);

  // Kaizad's mandates come only once Roshan's card is open.
  const release = server.faults.hold(nse.mandates);
  await press(page, /^Name: Kaizad Sethna/);
  await answer(page, { 'Payment Mode': 'Debit Mandate(OTM)' });
  await press(page, /^Name: Roshan Sethna/);
  await answer(page, { 'Payment Mode': 'Debit Mandate(OTM)' });
  release();
  await settled(page);
  await press(page, /^UMRN Number/);
  await expect(page.getByRole('option')).toHaveText(['MLBB7012097728']);
  await page.getByRole('option').click();
  await press(page, 'Place Order, Lumpsum');
  await expect(page.getByText(/order received/)).toBeVisible();
  expect(fieldsOf(server, nse.place)).toMatchObject({
    clientId: '520772',
    iin: '5012097728',
    appId: '702772',
    paymentUmrnPurchase: 'MLBB7012097728',
  });
});

test('a cheque pays once', async ({ page, server, openApp }) => {
  await openApp({}, signedIn(server, 'investor2'));
  closePages(page);
  put(server, '5012097711');
  await startAt(page, 'NSECheckoutCart', { clientID: '520771' });
  await answer(page, { 'Payment Mode': 'CHEQUE', 'Instrument Number': '००१२३४' });
  await press(page, 'Place Order, Lumpsum');
  await expect(page.getByRole('alert')).toHaveText('Please enter Instrument Date.');
  await answer(page, { 'Instrument Date': 'OK', 'Instrument Branch': 'Fort', 'Bank MICR': '४००००२' });

  // The next order comes from another phone, while the checkout is open.
  const release = server.faults.hold(nse.place);
  await press(page, 'Place Order, Lumpsum');
  await expect.poll(() => sent(server, nse.place).length).toBe(1);
  expect(fieldsOf(server, nse.place)).toMatchObject({
    paymentInstrumentNopurchase: '001234',
    paymentInstrumentMicrpurchase: '400002',
  });
  put(server, '5012097711');
  release();
  await expect(page.getByRole('button', { name: /^Payment Mode ONLINE/ })).toBeVisible();
  await answer(page, { 'Payment Mode': 'CHEQUE' });
  await expect(page.getByRole('textbox', { name: 'Instrument Number' })).toHaveValue('');
});

test('a refusal says why and changes nothing; what is taken leads to the payment', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server, 'investor2'));
  await start(page);
  await page.getByLabel(/^Lumpsum Amount/).fill('5000');
  server.faults.set(nse.bank, { refuse: 'Your bank account is being checked.', times: 1 });
  await press(page, 'Add to Cart');
  await expect(page.getByText('Your bank account is being checked.')).toBeVisible();
  expect(sent(server, nse.add)).toHaveLength(0);
  await press(page, 'Add to Cart');
  await expect(page.getByText('Added to cart successfully.')).toBeVisible();
  await page.clock.runFor(2000);

  server.faults.set(nse.place, { refuse: 'Your KYC has expired.', times: 1 });
  await press(page, 'Place Order, Lumpsum');
  await expect(page.getByText('Your KYC has expired.')).toBeVisible();
  await expect(page.getByText('₹5,000.00')).toBeVisible();
  const before = valueOf(server, 'investor2');
  const exchange = page.waitForEvent('popup');
  await press(page, 'Place Order, Lumpsum');
  await (await exchange).getByRole('button', { name: 'Pay' }).click();
  await expect.poll(() => valueOf(server, 'investor2') - before).toBeCloseTo(5000, -1);
});

test('all units are sold once, over a lost reply, and gone once the investor has authorised it', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server, 'sunita'));
  await passSplash(page);
  await press(page, 'Transact');
  await press(page, 'Mutual Fund');
  await press(page, 'Redemption and SWP');
  await press(page, 'Sell Now Sahyadri Tax Saver Fund - Growth');
  await expect(page.getByText('Transaction not allowed')).toBeVisible();
  // Even a refusal without a word says why nothing happens.
  server.faults.set(nse.terms, { refuse: '' });
  await press(page, 'Sell Now Neelgiri Short Duration Fund - Growth');
  await page.getByLabel(/^Redemption Amount/).fill('499');
  await press(page, 'Add to Cart');
  await seen(page, /^There is a problem while communicating/);
  server.faults.clear(nse.terms);
  await press(page, 'Add to Cart');
  await seen(page, /minimum redemption amount ₹500/);
  await answer(page, { 'Select Value': 'All Units' });
  server.faults.set(nse.add, { drop: true, times: 1 });
  await press(page, 'Add to Cart');
  await press(page, 'That was it');
  expect(sent(server, nse.add)).toHaveLength(1);

  const folio = server.state.portfolio.folios.find(({ number }) => number === '70340028')!;
  const exchange = page.waitForEvent('popup');
  await press(page, 'Place Order, Redemption');
  await (await exchange).getByRole('button', { name: 'Authorise' }).click();
  await expect.poll(() => Number(server.state.portfolio.holding(folio).units)).toBeLessThan(0.01);
});

test('a transfer goes into the target on screen, however late another one’s details come', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server, 'investor2'));
  await startAt(page, 'TransferSelectClientNSE');
  await press(page, 'Transfer Sahyadri Liquid Fund - Growth');
  const release = server.faults.hold(nse.target);
  const search = page.getByRole('textbox', { name: 'Search Target Scheme' });
  await search.fill('Large');
  await press(page, 'Sahyadri Large Cap Fund - Growth');
  await search.fill('Balanced');
  await press(page, balanced);
  release();
  await settled(page);
  await page.getByRole('radio', { name: 'STP' }).click();
  await page.getByLabel(/^STP Amount/).fill('1,000.50');
  await press(page, 'Add to Cart');
  await seen(page, 'Please select STP end Date');
  // A plan for tomorrow alone has no such day.
  await answer(page, { 'End Date': 'OK', 'STP Date': dayjs().date() < 15 ? '25' : '10' });
  await press(page, 'Add to Cart');
  await seen(page, /^This plan would never run/);
  await press(page, /^End Date/);
  for (const button of ['Next month', 'OK']) await press(page, button);
  await press(page, 'Add to Cart');
  await expect(page.getByText('Added to cart successfully.')).toBeVisible();
  expect(fieldsOf(server, nse.add)).toMatchObject({
    section: 'stp',
    fromSchemeCode: 'SHY190GR',
    switchToSchemeName: balanced,
    switchToSchemeCode: 'SHY170GR',
    isinNo: 'INFSHY17001',
    stpAmountUnit: '1000.50',
  });
});

test('a sign-out while NSE is asked for the bank account sends no order', async ({ page, server, openApp }) => {
  await openApp({}, signedIn(server, 'investor2'));
  await start(page);
  await page.getByLabel(/^Lumpsum Amount/).fill('5000');
  server.faults.set(nse.bank, { status: 401 });
  await press(page, 'Add to Cart');
  await expect.poll(() => sent(server, nse.bank).length).toBe(1);
  await passSplash(page);
  await expect(page.getByLabel('Username')).toBeVisible();
  await page.clock.runFor(10_000);
  await settled(page);
  expect(sent(server, nse.add)).toHaveLength(0);
});
