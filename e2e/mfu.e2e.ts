import type { Page } from '@playwright/test';

import type { PlatformServer } from '../server';
import { schemes } from '../server/data/schemes';
import { figuresOf } from '../server/money/figures';

import { abroad, expect, openScreen, passSplash, sent as asked, settled, signedIn, test } from './app';
import { choose, closePages, comeBack, press, seen } from './forms';

test.use({ timezoneId: abroad });

const desk = '/kestraN/mfu/v1/transaction';
const add = `${desk}/add-to-cart`;
const [liquid, largeCap] = ['Sahyadri Liquid Fund - Growth', 'Sahyadri Large Cap Fund - Growth'];
const lost = 'There is a problem while communicating with server.';

const fill = (page: Page, field: RegExp, text: string) => page.getByRole('textbox', { name: field }).last().fill(text);

const sent = (server: PlatformServer, path: string) =>
  asked(server, path).map(({ fields }) => fields as Record<string, unknown>);

const heldBy = ({ state }: PlatformServer, userName: string) => state.foliosOf([state.account(userName)!]);

/** From the home screen to MFU's menu, as somebody who invests through MFU alone. */
async function toMenu(page: Page) {
  await passSplash(page);
  await press(page, 'Transact');
  await press(page, 'Mutual Fund');
  await press(page, 'MFU');
}

async function toHolding(page: Page, scheme: string, transaction: string) {
  await press(page, 'My Holdings');
  await press(page, `Transact ${scheme}`);
  await press(page, transaction);
}

/** Adds what the form holds, and waits for the checkout. */
async function addToCart(page: Page, tab: string) {
  await press(page, /^Add to Cart$/i);
  await expect(page.getByText('Added to cart successfully.')).toBeVisible();
  await page.clock.runFor(2500);
  await expect(page.getByRole('tab', { name: tab, exact: true })).toHaveAttribute('aria-selected', 'true');
}

async function tickAll(page: Page, member = 'Zubin Mistry') {
  await press(page, new RegExp(`^Name: ${member}`));
  await page.getByRole('checkbox', { name: 'Select All' }).click();
}

/** The menu still lies below whatever is open. */
const backToMenu = (page: Page) => openScreen(page, 'MFUDashboard', { mayRedeem: true });

test('a purchase goes from the hub to the holdings once, over two taps and lost replies', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server, 'zubin'));
  await toMenu(page);
  await press(page, 'Purchase and SIP');
  await choose(page, /^Select AMC/, /Triveni/);
  await fill(page, /^Search Scheme/, 'FLEXI');
  await expect(page.getByRole('button', { name: /^Invest / })).toHaveCount(1);
  await press(page, /^Invest Triveni Flexi/);
  for (const [amount, words] of [
    ['5,00,0', 'Please enter valid amount'],
    ['4,999.99', 'Minimum amount should be ₹5000'],
    ['10000001', 'Maximum amount should be ₹10000000'],
  ]) {
    await fill(page, /^Lumpsum Amount/, amount);
    await press(page, 'Add to Cart');
    await seen(page, words);
  }
  expect(sent(server, add)).toHaveLength(0);

  // The reply is lost, though the order is in the cart: the app shows it, and the investor knows it.
  await fill(page, /^Lumpsum Amount/, '7500.50');
  server.faults.set(add, { drop: true, times: 1 });
  await page.getByRole('button', { name: 'Add to Cart' }).dblclick();
  await press(page, 'That was it');
  await expect(page.getByRole('tab', { name: 'Purchase', selected: true })).toBeVisible();
  expect(sent(server, add)).toHaveLength(1);

  await tickAll(page);
  await expect(page.getByText('₹7,500.5', { exact: true })).toBeVisible();
  server.faults.set(`${desk}/purchase-sip`, { drop: true, times: 1 });
  await page.getByRole('button', { name: /^Place Order/ }).dblclick();
  await expect(page.getByText(/most likely they have gone to the exchange/)).toBeVisible();
  expect(sent(server, `${desk}/purchase-sip`)).toEqual([
    {
      arn_id: 2077,
      client_id: 520781,
      can: '20977ZM001',
      ip: '203.0.113.24',
      cartIds: '[8001]',
      orderSource: 'mobile',
      investment_type: 'lumpsum',
      deskType: 'client',
    },
  ]);

  // The log leads to the payment, and the payment to the holding.
  await press(page, 'Transaction Log');
  await choose(page, /^Select Days/, 'All');
  await expect(page.getByRole('button', { name: 'Select Days All Transactions' })).toBeVisible();
  await expect(page.getByText('₹7,500.5', { exact: true }).last()).toBeVisible();
  const payment = page.waitForEvent('popup');
  await press(page, /^Payment Link/);
  await (await payment).getByRole('button', { name: 'Pay' }).click();
  await expect.poll(() => heldBy(server, 'zubin').at(-1)?.scheme.name).toBe('Triveni Flexi Cap Fund - Growth');
  await comeBack(page);
  await expect(page.getByRole('button', { name: 'Payment Link' })).toBeHidden();
  expect(Number(figuresOf(server.state.portfolio, heldBy(server, 'zubin').slice(-1)).value)).toBeCloseTo(7500, -1);
  await backToMenu(page);
  await press(page, 'My Holdings');
  await expect(page.getByRole('button', { name: 'Transact Triveni Flexi Cap Fund - Growth' })).toBeVisible();
});

/** From the filled form over the cart to the log, where the order says what it is. */
async function order(page: Page, tab: string, words: string, member?: string) {
  await addToCart(page, tab);
  await tickAll(page, member);
  await press(page, /^Place Order/);
  await expect(page.getByText('MFU has received your order.')).toBeVisible();
  await press(page, 'Ok');
  await expect(page.getByRole('heading', { name: 'Transaction Logs' })).toBeVisible();
  await expect(page.getByText(words).filter({ visible: true }).first()).toBeVisible();
  await backToMenu(page);
}

async function plan(page: Page, kind: string, amount: string) {
  await page.getByRole('radio', { name: kind }).click();
  await choose(page, new RegExp(`^${kind} Frequency`), 'Monthly');
  await choose(page, new RegExp(`^${kind} Dates`), '20');
  await fill(page, /^No. of Installments/, '12');
  await fill(page, new RegExp(`^${kind} Amount`), amount);
}

const placed = ({ state }: PlatformServer) =>
  state.orders.of(state.clients, 'MFU', 'confirming').map(({ kind, registration }) => `${registration.client} ${kind}`);

test('orders for another member and a new fund go from the menu to the log', async ({ page, server, openApp }) => {
  closePages(page);
  await openApp({}, signedIn(server, 'zubin'));
  await toMenu(page);
  await press(page, 'Invest in Top Schemes');
  await page.getByRole('radio', { name: 'Hybrid' }).click();
  await press(page, /^Invest Sahyadri Balanced/);
  await page.getByRole('option', { name: /^Dina/ }).click();
  await plan(page, 'SIP', '499');
  await press(page, 'Add to Cart');
  await seen(page, 'Minimum amount should be ₹500');
  await fill(page, /^SIP Amount/, '2500');
  await order(page, 'SIP', '₹2,500', 'Dina Mistry');

  // She has no bank account with MFU.
  await press(page, 'My Holdings');
  await choose(page, /^Select Family Member/, /^Dina/);
  await press(page, 'Transact Triveni Flexi Cap Fund - Growth');
  await press(page, 'Redemption & SWP');
  await choose(page, /^Select Value/, 'All Units');
  await order(page, 'Redemption', 'Total Units:', 'Dina Mistry');

  await press(page, 'Buy NFO');
  await press(page, /^Buy NFO Triveni/);
  await fill(page, /^Lumpsum Amount/, '999');
  await press(page, 'Add To Cart');
  await seen(page, 'Amount should be greater than ₹1000.00');
  await fill(page, /^Lumpsum Amount/, '1000');
  await order(page, 'Buy NFO', 'Triveni Next 50 Index Fund - Growth');
  expect(placed(server)).toEqual(['520782 sip', '520782 redemption', '520781 nfo']);
});

test('what is held is sold, drawn upon and moved, from the menu to the log', async ({ page, server, openApp }) => {
  closePages(page);
  const { portfolio, orders } = server.state;
  const second = portfolio.open('520781', schemes.liquid);
  portfolio.buy(second, 10_000);
  await openApp({}, signedIn(server, 'zubin'));
  await toMenu(page);
  await toHolding(page, largeCap, 'Redemption & SWP');
  await press(page, 'Add to Cart');
  await seen(page, 'Please select bank');
  await choose(page, /^Select Bank/, /Mandara/);
  await choose(page, /^Select Value/, 'All Units');
  await order(page, 'Redemption', 'Total Units:');

  await toHolding(page, liquid, 'Redemption & SWP');
  await choose(page, /^Select Bank/, /Konkan/);
  await plan(page, 'SWP', '900');
  await order(page, 'SWP', 'Swp');

  await toHolding(page, liquid, 'Switch & STP');
  await press(page, `Invest ${largeCap}`);
  await press(page, /^Select Folio/);
  await expect(page.getByRole('option')).toHaveText([second.number]);
  await page.getByRole('option').click();
  await choose(page, /^Select Value/, 'No. of Units');
  await fill(page, /^No. of Units/, '2.5');
  await order(page, 'Switch', '(Target Scheme)');

  await toHolding(page, liquid, 'Switch & STP');
  await page.getByRole('radio', { name: 'Dividend Payout' }).click();
  await press(page, /^Invest Sahyadri Large Cap Fund - IDCW Payout/);
  await plan(page, 'STP', '700');
  await order(page, 'STP', 'Sahyadri Large Cap Fund - IDCW Payout');
  expect(placed(server)).toEqual(['520781 redemption', '520781 swp', '520781 switch', '520781 stp']);
  const [, ...ofLiquid] = orders.of(server.state.clients, 'MFU', 'confirming');
  expect(new Set(ofLiquid.map(({ folio }) => folio))).toEqual(new Set([second.number]));
});

test('an order belongs to the choice on screen, however late the answers to earlier ones come', async ({
  page,
  server,
  openApp,
}) => {
  const holdings = '/api/mfu-api/get-sell-scheme-list';
  await openApp({}, signedIn(server, 'zubin'));
  await toMenu(page);
  const release = server.faults.hold(holdings);
  await press(page, 'My Holdings');
  await choose(page, /^Select Family Member/, /^Dina/);
  await expect.poll(() => sent(server, holdings).length).toBe(2);
  release();
  await settled(page);
  await expect(page.getByRole('button', { name: /^Transact / })).toHaveText(['Transact']);
  await press(page, 'Transact Triveni Flexi Cap Fund - Growth');
  await press(page, 'Add. Purchase & SIP');

  // The limits of a held folio are no longer those of a new one.
  await expect(page.getByText('Minimum Amount ₹1000')).toBeVisible();
  const answer = server.faults.hold('/kestraN/mfu/v1/mfu-threshold-list');
  await choose(page, /^Select Folio/, 'Create Folio Number');
  await fill(page, /^Lumpsum Amount/, '1,500');
  await expect(page.getByRole('button', { name: 'Add to Cart' })).toBeDisabled();
  answer();
  await press(page, 'Add to Cart');
  await seen(page, 'Minimum amount should be ₹5000');
  await choose(page, /^Select Folio/, '31661409');
  await addToCart(page, 'Purchase');
  expect(sent(server, add)).toEqual([
    expect.objectContaining({
      client_id: 520782,
      can: '20977DM001',
      txn_type: 'A',
      folio_number: '31661409',
      purchase_amt: '1500',
      arn_no: '120977',
    }),
  ]);
});

test('a refusal says why and changes nothing; a sign-out sends nothing more', async ({ page, server, openApp }) => {
  const redemption = `${desk}/redemption`;
  const cart = () => server.state.orders.of(server.state.clients, 'MFU', 'cart');
  await openApp({}, signedIn(server, 'zubin'));
  await toMenu(page);
  await toHolding(page, 'Sahyadri Tax Saver Fund - Growth', 'Redemption & SWP');
  await expect(page.getByText('Redemption is not allowed for this scheme')).toBeVisible();
  await press(page, 'Transact Sahyadri Tax Saver Fund - Growth');
  await press(page, 'Transact Sahyadri Liquid Fund - Growth');
  server.faults.set('/kestraN/mfu/v1/get-default-arn', { refuse: 'Please try later.', times: 2 });
  await press(page, 'Redemption & SWP');
  await choose(page, /^Select Bank/, /Konkan/);
  await fill(page, /^Amount \(/, '9000000');
  await press(page, 'Add to Cart');
  await seen(page, /^Maximum amount should be ₹6,\d\d,\d{3}\.00$/);
  await fill(page, /^Amount \(/, '800');
  // What was refused on the way here is asked for again with each try.
  await press(page, 'Add to Cart');
  await seen(page, 'The ARN number is not the distributor’s.');
  server.faults.set(add, { refuse: 'MFU is closed for the day.', times: 1 });
  await press(page, 'Add to Cart');
  await expect(page.getByText('MFU is closed for the day.')).toBeVisible();
  await addToCart(page, 'Redemption');
  await tickAll(page);

  const schemeDetailMap = { 1: { schemeRespDetail: { errorMsg: 'The folio is locked.' } } };
  server.faults.set(redemption, { reply: { status: 0, msg: 'Failed', data: { schemeDetailMap } }, times: 1 });
  await press(page, /^Place Order/);
  await expect(page.getByText('The folio is locked.')).toBeVisible();
  await press(page, 'Ok');
  await expect(page.getByRole('heading', { name: 'Checkout Redemption' })).toBeVisible();
  expect(cart()).toHaveLength(1);

  // The platform signs the investor out while the app still looks for the phone's address.
  const { length } = sent(server, redemption);
  const address = server.faults.hold('/ip');
  await press(page, /^Place Order/);
  await expect.poll(() => sent(server, '/ip').length).toBe(2);
  server.faults.set(`${desk}/mfu-client-transaction-logs`, { status: 401 });
  await openScreen(page, 'MFUTransactionLogs');
  await passSplash(page);
  await expect(page.getByLabel('Username')).toBeVisible();
  address();
  await settled(page);
  await page.clock.runFor(10_000);
  await settled(page);
  expect(sent(server, redemption)).toHaveLength(length);
  expect(cart()).toHaveLength(1);
});

test('a second holding that is tapped while the form of the first slides in has its own folio', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server, 'zubin'));
  await toMenu(page);
  await press(page, 'My Holdings');
  for (const scheme of [largeCap, liquid]) await press(page, `Transact ${scheme}`);
  const second = await page.getByRole('button', { name: 'Add. Purchase & SIP' }).last().elementHandle();
  await page.getByRole('button', { name: 'Add. Purchase & SIP' }).first().click();
  await expect(page.getByRole('heading', { name: 'Purchase and SIP' })).toBeVisible();
  await second!.evaluate((button: HTMLElement) => button.click());
  const { number } = heldBy(server, 'zubin').find(({ scheme }) => scheme.name === largeCap)!;
  await expect(page.getByText(largeCap).last()).toBeVisible();
  await expect(page.getByRole('button', { name: `Select Folio ${number}` })).toBeVisible();
});

test('a plan is not taken for the purchase whose reply got lost', async ({ page, server, openApp }) => {
  await openApp({}, signedIn(server, 'zubin'));
  await toMenu(page);
  await toHolding(page, largeCap, 'Add. Purchase & SIP');
  await plan(page, 'SIP', '2500');
  await addToCart(page, 'SIP');
  await press(page, 'Back');

  await page.getByRole('radio', { name: 'Lumpsum' }).click();
  server.faults.set(add, { status: 503, times: 1 });
  await press(page, 'Add to Cart');
  await expect(page.getByText(lost)).toBeVisible();
  await page.getByRole('radio', { name: 'SIP' }).click();
  await addToCart(page, 'SIP');
  expect(sent(server, add).map(({ investment_type }) => investment_type)).toEqual(['sip', 'lumpsum', 'sip']);
});
