import type { Page } from '@playwright/test';
import { Big } from 'big.js';

import type { PlatformServer } from '../server';
import { schemes } from '../server/data/schemes';
import { figuresOf } from '../server/money/figures';

import { abroad, expect, fieldsOf, openScreen, passSplash, sent, settled, signedIn, test } from './app';
import { choose, comeBack, press, seen } from './forms';

test.use({ timezoneId: abroad });

const bse = {
  add: '/api/api/add-order-to-card',
  cart: '/api/api/get-card-order-section-wise-for-client-app',
  place: '/api/api/consolidate-place-order-section-wise',
  dates: '/api/api/calculate-sip-dates-v2',
  frequencies: '/api/api/get-bse-sip-frequency',
};
const icex = {
  add: '/api/transact-online/add-order-to-card',
  dates: '/api/api/calculate-sip-dates',
  remove: '/api/transact-online/icex-delete-scheme-form-card',
  edit: '/api/transact-online/edit-advance-order',
};
const lost = 'There is a problem while communicating with server.';
const haveLeft = /most likely they have gone to the exchange/;

/** From the home screen to the order form of a scheme that the distributor recommends. */
async function toPurchaseOf(page: Page, scheme: string) {
  await passSplash(page);
  await press(page, 'Transact');
  await press(page, 'Mutual Fund');
  await press(page, 'Purchase and SIP');
  await press(page, 'Invest In Top Scheme');
  await press(page, `Buy ${scheme}`);
}

const valueOf = ({ state }: PlatformServer, userName: string) =>
  Number(figuresOf(state.portfolio, state.foliosOf([state.account(userName)!])).value);

test('a purchase goes from the hub to the holdings once, over two taps and lost replies', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server));
  await toPurchaseOf(page, 'Sahyadri Large Cap Fund - Growth');
  const amount = page.getByLabel(/^Lumpsum Amount/);
  await press(page, 'Add to Cart');
  await seen(page, 'Please enter correct amount');
  await amount.fill('4,999.99');
  await press(page, 'Add to Cart');
  await seen(page, 'Amount should be greater or equal to ₹5000');
  expect(sent(server, bse.add)).toHaveLength(0);

  // The reply is lost, though the order is in the cart: the app shows it, and the investor knows it.
  server.faults.set(bse.add, { drop: true, times: 1 });
  await amount.fill('7,500.50');
  await page.getByRole('button', { name: 'Add to Cart' }).dblclick();
  await expect(page.getByText(/• Purchase ₹7,500.50, Sahyadri Large Cap Fund - Growth/)).toBeVisible();
  await press(page, 'That was it');
  expect(sent(server, bse.add)).toHaveLength(1);
  expect(fieldsOf(server, bse.add)).toMatchObject({ amount: '7500.50', buySellType: 'FRESH', folioNo: '' });

  // The same once more: the orders have left the cart, and the investor hears where they are.
  await expect(page.getByText('₹7,500.5', { exact: true })).toBeVisible();
  server.faults.set(bse.place, { drop: true, times: 1 });
  await page.getByRole('button', { name: 'Place Order, PURCHASE & SIP' }).dblclick();
  await expect(page.getByText(haveLeft)).toBeVisible();
  expect(sent(server, bse.place)).toHaveLength(1);

  // The log leads to the payment, and the payment to the holding.
  const before = valueOf(server, 'investor');
  await press(page, 'Transaction Log');
  await expect(page.getByText('₹7,500.50')).toBeVisible();
  await press(page, /^Payment Link Sahyadri/);
  const exchange = page.waitForEvent('popup');
  await press(page, 'Go');
  await (await exchange).getByRole('button', { name: 'Pay' }).click();
  await expect.poll(() => valueOf(server, 'investor') - before).toBeCloseTo(7500, -1);
  await expect(page.getByText(/Please pay for it/)).toBeVisible();
  await comeBack(page);
  await expect(page.getByText(/Please pay for it/)).toBeHidden();
});

test('what is placed leads on to payment and log; a refusal says why and leaves the cart as it is', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server));
  await toPurchaseOf(page, 'Triveni Flexi Cap Fund - Growth');
  await page.getByLabel(/^Lumpsum Amount/).fill('5000');
  server.faults.set(bse.add, { refuse: 'The exchange is closed for the day.', times: 1 });
  await press(page, 'Add to Cart');
  await expect(page.getByText('The exchange is closed for the day.')).toBeVisible();
  await press(page, 'Add to Cart');
  await expect(page.getByText('Added to cart successfully.')).toBeVisible();
  await page.clock.runFor(2000);

  server.faults.set(bse.place, { refuse: 'Your KYC has expired.', times: 1 });
  await press(page, 'Place Order, PURCHASE & SIP');
  await expect(
    page.getByRole('alertdialog').or(page.getByRole('dialog')).getByText('Your KYC has expired.'),
  ).toBeVisible();
  await press(page, 'Ok');
  expect(server.state.orders.of([server.state.account('investor')!], 'BSE', 'cart')).toHaveLength(1);

  await press(page, 'Place Order, PURCHASE & SIP');
  await page.clock.runFor(400);
  await expect(page.getByText('1 order(s) sent to BSE.')).toBeVisible();
  await press(page, 'Ok');
  await page.clock.runFor(3000);
  await expect(page.getByRole('heading', { name: 'Transaction Log' })).toBeVisible();
  await expect(page.getByText('Order received. Please pay for it.')).toBeVisible();

  // After another member's order the log shows that member's.
  const registration = server.state.registrations.find(({ code }) => code === 'NADK0402')!;
  const line = { registration, kind: 'purchase' as const, scheme: schemes.flexiCap, folio: '' };
  server.state.orders.add({ ...line, unit: 'amount', quantity: new Big(8200) });
  await openScreen(page, 'BSECheckoutCart', { clientID: registration.client });
  await press(page, /^Name: Sunita/);
  await press(page, 'Place Order, PURCHASE & SIP');
  await page.clock.runFor(400);
  await press(page, 'Ok');
  await page.clock.runFor(3000);
  await expect(page.getByRole('button', { name: /^Select Family Member Sunita/ })).toBeVisible();
  await expect(page.getByText('₹8,200.00').last()).toBeVisible();
});

test('the checkout opens the card, and the log the orders, of whom an order was made for', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server));
  // Vikram orders under two codes.
  const registration = server.state.registrations.find(({ code }) => code === 'NADK0401')!;
  const line = { registration, kind: 'purchase' as const, scheme: schemes.flexiCap, folio: '' };
  server.state.orders.add({ ...line, unit: 'amount', quantity: new Big(8200) });
  await passSplash(page);
  await page.getByRole('button', { name: 'Transact' }).waitFor();
  const fillIn = async (member: RegExp) => {
    await openScreen(page, 'BuySelectClient');
    await page
      .getByRole('button', { name: /^Select Family Member Vikram/ })
      .last()
      .waitFor();
    await choose(page, /^Select Family Member/, member);
    await press(page, 'Invest In Top Scheme');
    await press(page, 'Buy Sahyadri Large Cap Fund - Growth');
    await page.getByLabel(/^Lumpsum Amount/).fill('6000');
  };
  await fillIn(/^Vikram.*NADK0411/);
  await press(page, 'Add to Cart');
  await expect(page.getByText('Added to cart successfully.')).toBeVisible();
  await page.clock.runFor(2000);
  const cardOf = (code: string) => page.getByRole('button', { name: `Name: Vikram Nadkarni, ${code}` });
  await expect(cardOf('NADK0411')).toHaveAttribute('aria-expanded', 'true');
  await expect(cardOf('NADK0401')).toHaveAttribute('aria-expanded', 'false');

  await fillIn(/^Sunita/);
  await page.getByRole('checkbox', { name: 'Future Order' }).click();
  await press(page, /^Order Date/);
  await press(page, 'Next month');
  await press(page, 'OK');
  await press(page, 'Add to Cart');
  await press(page, 'Ok');
  await page.clock.runFor(2000);
  await press(page, /^Edit/);
  await press(page, /^Execute Order Now/);
  await press(page, 'Execute');
  await expect(page.getByText('Your order has been sent.')).toBeVisible();
  await page.getByRole('tab', { name: 'Current' }).click();
  await expect(page.getByRole('button', { name: /^Select Family Member Sunita/ })).toBeVisible();
  await expect(page.getByText('Order received. Please pay for it.')).toBeVisible();
});

test('a plan carries the dates of the choice on screen, however late the others come', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server));
  await toPurchaseOf(page, 'Sahyadri Large Cap Fund - Growth');
  await page.getByRole('radio', { name: 'SIP' }).click();
  await choose(page, /^SIP Frequency/, 'MONTHLY');
  await choose(page, /^Mandate ID/, /7740218/);
  await page.getByLabel(/^SIP Amount/).fill('2500');
  await press(page, 'Add to Cart');
  await seen(page, 'Please select SIP Installment Date');

  const release = server.faults.hold(bse.dates);
  await choose(page, /^SIP Installment Date/, '5');
  await choose(page, /^SIP Installment Date/, '20');
  await expect(page.getByRole('button', { name: 'Add to Cart' })).toBeDisabled();
  release();
  await settled(page);
  await press(page, 'Add to Cart');
  await expect(page.getByText('Added to cart successfully.')).toBeVisible();
  const line = fieldsOf(server, bse.add);
  expect(line).toMatchObject({ section: 'sip', frequencyType: 'MONTHLY', noOfInstallments: '480' });
  expect([line.startDate, line.endDate]).toEqual([expect.stringMatching(/ 20, /), expect.stringMatching(/ 20, /)]);
});

test('a fault stands under its field until it is mended; a lost list is no empty one', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server));
  await toPurchaseOf(page, 'Sahyadri Large Cap Fund - Growth');
  server.faults.set(bse.frequencies, { drop: true, times: 1 });
  const sip = page.getByRole('radio', { name: 'SIP' });
  await sip.click();
  await expect(page.getByText('The frequencies could not be loaded. Try again')).toBeVisible();
  await sip.click();
  await choose(page, /^SIP Frequency/, 'MONTHLY');
  await choose(page, /^Mandate ID/, /7740218/);

  const fault = page.getByRole('alert');
  const amount = page.getByLabel(/^SIP Amount/);
  await press(page, 'Add to Cart');
  await expect(fault).toHaveText('Please enter correct amount');
  await amount.fill('2500');
  await expect(fault).toBeHidden();

  // What hides the field opens.
  await press(page, 'Advance');
  await page.getByLabel('No. of Installments').fill('2');
  await press(page, 'Advance');
  await press(page, 'Add to Cart');
  await expect(fault).toHaveText('No. of Installments should be greater or equal to 12');
  await expect(fault).toBeInViewport();
  await page.getByLabel('No. of Installments').fill('24');
  await expect(fault).toBeHidden();
});

test('what was on its way when the app was closed goes out again only after a question, and is told of once it has left', async ({
  page,
  server,
  openApp,
}) => {
  const registration = server.state.registrations.find(({ code }) => code === 'NADK0402')!;
  const line = { registration, kind: 'purchase' as const, scheme: schemes.flexiCap, folio: '' };
  server.state.orders.add({ ...line, unit: 'amount', quantity: new Big(8200) });
  const openCart = async () => {
    await page.getByRole('button', { name: 'Menu' }).waitFor();
    await openScreen(page, 'BSECheckoutCart', { clientID: registration.client });
  };
  await openApp({}, signedIn(server));
  await passSplash(page);
  const listing = page.waitForResponse(`**${bse.cart}`);
  await openCart();
  const reply = await (await listing).json();
  server.faults.hold(bse.place);
  await press(page, 'Place Order, PURCHASE & SIP');
  await expect.poll(() => sent(server, bse.place).length).toBe(1);

  // The exchange is still busy with it, and the cart looks as before.
  server.faults.set(bse.cart, { reply });
  await page.reload();
  await passSplash(page);
  await openCart();
  await press(page, 'Place Order, PURCHASE & SIP');
  await expect(page.getByText(/It may still be carried out/)).toBeVisible();
  await press(page, 'Cancel');

  server.faults.clear(bse.cart);
  await press(page, 'Back');
  await openCart();
  await expect(page.getByText(haveLeft)).toBeVisible();
  await press(page, 'Ok');
  await expect(page.getByText('No items available in cart.')).toBeVisible();
  expect(sent(server, bse.place)).toHaveLength(1);
});

test('an order for a later day waits in the log, where it is changed and sent once', async ({
  page,
  server,
  openApp,
}) => {
  const execute = '/api/transact-online/place-order-from-advance-order-log';
  await openApp({}, signedIn(server, 'tanvi'));
  await toPurchaseOf(page, 'Triveni Flexi Cap Fund - Growth');
  await page.getByLabel(/^Lumpsum Amount/).fill('6000');
  await page.getByRole('checkbox', { name: 'Future Order' }).click();
  await press(page, /^Order Date/);
  await press(page, 'Next month');
  await press(page, 'OK');
  server.faults.set(icex.add, { drop: true, times: 1 });
  await press(page, 'Add to Cart');
  await expect(page.getByText(/Since then this has come in:\s+• .*₹6,000.*, Triveni Flexi Cap/)).toBeVisible();
  await press(page, 'That was it');
  await expect(page.getByText('Check transaction log for future order.')).toBeVisible();
  await press(page, 'Ok');
  await expect(page.getByText('₹6,000.00')).toBeVisible();

  await press(page, 'Edit Triveni Flexi Cap Fund - Growth, ₹6,000.00');
  await press(page, /^Edit Date/);
  await page.getByLabel(/^Enter Amount/).fill('0');
  await press(page, 'Save');
  await seen(page, 'Please enter correct amount');
  // Whoever does not wait for the reply sends nothing before the list tells which amount it would be.
  const changed = server.faults.hold(icex.edit);
  await page.getByLabel(/^Enter Amount/).fill('60000');
  await press(page, 'Save');
  await expect(page.getByLabel(/^Enter Amount/)).not.toBeEditable();
  await press(page, 'Cancel');
  await expect(page.getByText('₹6,000.00')).toBeVisible();
  await expect(page.getByText(/^On its way/)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Execute Order Now' })).toBeDisabled();
  changed();
  await expect(page.getByText('₹60,000.00')).toBeVisible();

  // Where the reply is lost, the list tells the amount, and is looked at once more before the order leaves.
  server.faults.set(icex.edit, { drop: true, times: 1 });
  // From another phone.
  server.state.orders.of([server.state.account('tanvi')!], 'ICEX', 'later')[0].quantity = new Big(90_000);
  await press(page, /^Edit Date/);
  await expect(page.getByLabel(/^Enter Amount/)).toHaveValue(/^90,000/);
  await page.getByLabel(/^Enter Amount/).fill('6500');
  await press(page, 'Save');
  await expect(page.getByText(lost)).toBeVisible();
  await expect(page.getByText('₹6,500.00')).toBeVisible();
  server.faults.set(execute, { drop: true, times: 1 });
  await press(page, /^Execute Order Now/);
  await press(page, 'Execute');
  await expect(page.getByText(haveLeft)).toBeVisible();
  await press(page, 'Transaction Log');
  await expect(page.getByRole('tab', { name: 'Current', selected: true })).toBeVisible();
  await expect(page.getByText('₹6,500.00')).toBeVisible();
  expect(sent(server, execute)).toHaveLength(1);
});

test('a new fund and a plan go through ICEX, from the hub to the log', async ({ page, server, openApp }) => {
  await openApp({}, signedIn(server, 'tanvi'));
  await passSplash(page);
  await press(page, 'Transact');
  await press(page, 'Mutual Fund');
  await press(page, 'Buy NFO');
  await press(page, 'Buy Triveni Next 50 Index Fund - Growth');
  await press(page, 'Add to Cart');
  await seen(page, 'Please enter the amount.');
  await page.getByLabel(/^Lumpsum Amount/).fill('999');
  await press(page, 'Add to Cart');
  await seen(page, 'Amount should be greater or equal to ₹1000');
  await page.getByLabel(/^Lumpsum Amount/).fill('1000');
  await press(page, 'Add to Cart');
  await expect(page.getByText('Added to cart successfully.')).toBeVisible();
  await page.clock.runFor(2000);
  await expect(page.getByRole('heading', { name: 'Checkout' })).toBeVisible();
  for (let screens = 3; screens > 0; screens--) await press(page, 'Back');

  await press(page, 'Purchase and SIP');
  await press(page, 'Invest In Existing Scheme');
  await press(page, 'Buy Triveni Flexi Cap Fund - Growth');
  await page.getByRole('radio', { name: 'SIP' }).click();
  await choose(page, /^SIP Type/, 'XSIP');
  await choose(page, /^Mandate ID/, /Malabar/);
  await choose(page, /^SIP Frequency/, 'Monthly');
  await page.getByLabel(/^SIP Amount/).fill('2500');
  // The exchange takes plans without dates, so one whose dates got lost has to wait for them.
  server.faults.set(icex.dates, { drop: true, times: 2 });
  await choose(page, /^SIP Installment Date/, '10');
  await expect(page.getByText(lost)).toBeVisible();
  await press(page, 'Add to Cart');
  await expect.poll(() => sent(server, icex.dates).length).toBe(2);
  await settled(page);
  expect(sent(server, icex.add)).toHaveLength(2);
  await press(page, 'Add to Cart');
  await expect(page.getByText('Added to cart successfully.')).toBeVisible();
  expect(fieldsOf(server, icex.add)).toMatchObject({
    section: 'sip',
    buySellType: 'ADDITIONAL',
    startDate: expect.stringMatching(/-10$/),
    endDate: expect.stringMatching(/-10$/),
  });
  await page.clock.runFor(2000);

  // Two more orders have come from another phone. Nobody sees the word that one is deleted.
  const [offer] = server.state.orders.of(server.state.clients, 'ICEX', 'cart');
  for (let orders = 0; orders < 2; orders++) server.state.orders.add(offer);
  await press(page, 'Back');
  await press(page, /^Cart/);
  await expect(page.getByText('₹5,500', { exact: true })).toBeVisible();
  await press(page, 'Delete Triveni Next 50 Index Fund - Growth');
  await press(page, 'Delete');
  await expect(page.getByText('The order is deleted.')).toBeAttached();
  await expect(page.getByText('₹4,500', { exact: true })).toBeVisible();
  // The other's deletion gets no reply, so the cart tells what is left.
  server.faults.set(icex.remove, { drop: true, times: 1 });
  await press(page, 'Delete Triveni Next 50 Index Fund - Growth');
  await press(page, 'Delete');
  await expect(page.getByText(lost)).toBeVisible();
  await expect(page.getByText('₹3,500', { exact: true })).toBeVisible();

  await press(page, 'Place Order, PURCHASE & SIP');
  await expect(page.getByText('No items available in cart.')).toBeVisible();
  for (let screens = 4; screens > 0; screens--) await press(page, 'Back');
  await press(page, 'Transaction Log');
  await expect(page.getByText('Triveni Next 50 Index Fund - Growth')).toBeVisible();
  await expect(page.getByText('Triveni Flexi Cap Fund - Growth')).toBeVisible();
});

test('after a sign-out nothing opens and nothing more is sent', async ({ page, server, openApp }) => {
  await openApp({}, signedIn(server));
  await toPurchaseOf(page, 'Sahyadri Large Cap Fund - Growth');
  await page.getByLabel(/^Lumpsum Amount/).fill('5000');
  // The order is taken; then the platform signs the investor out, before the checkout has opened.
  server.faults.set(bse.cart, { status: 401 });
  await press(page, 'Add to Cart');
  await expect.poll(() => sent(server, bse.add).length).toBe(1);
  await passSplash(page);
  await expect(page.getByLabel('Username')).toBeVisible();
  const { length } = server.requests;
  await page.clock.runFor(10_000);
  await settled(page);
  await expect(page.getByLabel('Username')).toBeVisible();
  expect(server.requests.slice(length).map(({ path }) => path)).toEqual([]);
});
