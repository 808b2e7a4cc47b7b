import type { Page } from '@playwright/test';
import { Big } from 'big.js';
import dayjs from 'dayjs';

import type { PlatformServer } from '../server';
import type { Exchange } from '../server/data/people';
import { schemes } from '../server/data/schemes';

import { expect, openScreen, passSplash, sent, settled, signedIn, startAt, test } from './app';
import { closePages, comeBack, heading, press, seen } from './forms';

interface List {
  exchange: Exchange;
  user: string;
  /** Under which code the order stands. */
  code: string;
  /** Where it is listed, and placed. */
  list: string;
  place: string;
  screen: [name: string, params?: object];
  /** From the open list to the tap that sends. */
  send: (page: Page) => Promise<void>;
  isForLater?: boolean;
}

const placeAll = (page: Page) => press(page, /^Place Order/);

async function execute(page: Page) {
  const now = page.getByRole('button', { name: 'Execute Order Now' });
  if (!(await now.isVisible())) await press(page, /^Edit/);
  await now.click();
  await press(page, 'Execute');
}

const lists: Record<string, List> = {
  'the cart of BSE': {
    exchange: 'BSE',
    user: 'investor',
    code: 'NADK0401',
    list: '/api/api/get-card-order-section-wise-for-client-app',
    place: '/api/api/consolidate-place-order-section-wise',
    screen: ['BSECheckoutCart', { clientID: '310401' }],
    send: placeAll,
  },
  'the cart of ICEX': {
    exchange: 'ICEX',
    user: 'tanvi',
    code: 'ICN0404',
    list: '/api/transact-online/get-card-order-section-wise-for-client-app',
    place: '/api/transact-online/icex-consolidate-place-order-section-wise',
    screen: ['ICEXCheckoutCart', { clientID: '310404' }],
    send: placeAll,
  },
  'the cart of NSE': {
    exchange: 'NSE',
    user: 'investor2',
    code: '5012097711',
    list: '/api/nse-api/nse-cart-data-new',
    place: '/api/nse-api/nse-order-place',
    screen: ['NSECheckoutCart', { clientID: '520771' }],
    send: placeAll,
  },
  'the cart of MFU': {
    exchange: 'MFU',
    user: 'zubin',
    code: '20977ZM001',
    list: '/kestraN/mfu/v1/transaction/client-detail-with-cart-item',
    place: '/kestraN/mfu/v1/transaction/purchase-sip',
    screen: ['MFUCheckout'],
    async send(page) {
      const all = page.getByRole('checkbox', { name: 'Select All' });
      if (!(await all.isVisible())) await press(page, /^Name: /);
      if (!(await all.isChecked())) await all.click();
      await placeAll(page);
    },
  },
  'the future orders': {
    exchange: 'BSE',
    user: 'investor',
    code: 'NADK0401',
    list: '/api/api/get-advance-card-order',
    place: '/api/api/place-order-from-advance-order-log',
    screen: ['TansactionLog', { selectFutureTab: true }],
    send: execute,
    isForLater: true,
  },
};

function put({ state }: PlatformServer, { exchange, code, isForLater }: List, amount: number) {
  const registration = state.registrations.find((one) => one.exchange === exchange && one.code === code)!;
  const line = { registration, kind: 'purchase' as const, scheme: schemes.flexiCap, folio: '' };
  const executeOn = isForLater ? dayjs().add(9, 'day') : undefined;
  const order = { ...line, unit: 'amount', quantity: new Big(amount), executeOn } as const;
  if (exchange !== 'MFU') return state.orders.add(order);
  const posted = { investment_type: 'lumpsum', purchase_amt: String(amount), scheme_name: schemes.flexiCap.name };
  return state.mfu.add(order, posted);
}

for (const [name, list] of Object.entries(lists)) {
  test(`${name}: what the exchange has taken and still lists goes out again only after a question`, async ({
    page,
    server,
    openApp,
  }) => {
    put(server, list, 6000);
    server.state.orders.listsPlaced = true;
    closePages(page);
    await openApp({}, signedIn(server, list.user));
    await startAt(page, ...list.screen);
    await list.send(page);
    await expect.poll(() => sent(server, list.place).length).toBe(1);
    await settled(page);

    await page.reload();
    await startAt(page, ...list.screen);
    await list.send(page);
    await expect(page.getByText(/^This went out on/)).toBeVisible();
    await press(page, 'Cancel');
    server.state.orders.listsPlaced = false;
    await list.send(page);
    await expect(page.getByText(/^No (items available in cart|transactions available)/).last()).toBeVisible();
    await expect(page.getByText(/most likely they have gone/)).toBeHidden();
    expect(sent(server, list.place)).toHaveLength(1);
  });
}

for (const [name, list] of Object.entries(lists)) {
  test(`${name}: only what stands there leaves, and what is taken off has not gone to the exchange`, async ({
    page,
    server,
    openApp,
  }) => {
    const order = put(server, list, 6000);
    await openApp({}, signedIn(server, list.user));
    await startAt(page, 'Help');
    await openScreen(page, ...list.screen);

    // The request itself never arrives.
    server.faults.set(list.place, { status: 502, times: 1 });
    await list.send(page);
    await seen(page, /^There is a problem while communicating/);
    await settled(page);

    // Another phone changes it while the investor is asked.
    await list.send(page);
    await seen(page, /^This went out on/);
    order.quantity = new Big(90_000);
    if (list.exchange === 'MFU') Object.assign(server.state.mfu.postedFor(order), { purchase_amt: '90000' });
    await press(page, 'Send');
    await seen(page, /^Your (cart has|future orders have) changed meanwhile, so nothing was placed/);
    await press(page, 'Ok');
    await seen(page, /^₹90,000/);

    // Whoever goes back while the list is read has called it off.
    const listing = server.faults.hold(list.list);
    await list.send(page);
    await press(page, 'Back');
    await heading(page, 'Help');
    listing();
    await seen(page, 'Nothing more was sent.');
    expect(sent(server, list.place)).toHaveLength(1);

    await openScreen(page, ...list.screen);
    const bin = page.getByRole('button', { name: /^Delete / }).last();
    if (!(await bin.isVisible())) await press(page, /^Name: /);
    await bin.click();
    await press(page, 'Delete');
    await seen(page, /^No (items available in cart|transactions available)/);
    await settled(page);
    await expect(page.getByText(/most likely they have gone/)).toBeHidden();
  });
}

for (const name of ['the cart of BSE', 'the future orders']) {
  test(`${name}: the log that is offered after a lost reply shows the order, whosever it was`, async ({
    page,
    server,
    openApp,
  }) => {
    const list = { ...lists[name], code: 'NADK0402' };
    put(server, list, 8200);
    await openApp({}, signedIn(server, list.user));
    await startAt(page, list.screen[0], { ...list.screen[1], clientID: '310402' });
    await seen(page, /^₹8,200/);
    server.faults.set(list.place, { drop: true, times: 1 });
    // A list that is refused reads as an empty one, and proves nothing.
    const listing = server.faults.hold(list.place);
    await list.send(page);
    await expect.poll(() => sent(server, list.place).length).toBe(1);
    server.faults.set(list.list, { refuse: 'Please try again later.', times: 1 });
    listing();
    await seen(page, /It may have gone to the exchange/);
    await press(page, 'Transaction Log');
    await expect(page.getByRole('button', { name: /^Select Family Member Sunita/ })).toBeVisible();
    await seen(page, /^₹8,200/);
    await seen(page, /^Order received/);
  });
}

test('a future order is not gone because its list is refused, and does not leave when it changes behind the question', async ({
  page,
  server,
  openApp,
}) => {
  const list = lists['the future orders'];
  const order = put(server, list, 5000);
  await openApp({}, signedIn(server));
  await startAt(page, ...list.screen);
  await press(page, /^Edit/);
  server.faults.set(list.list, { refuse: 'Please try again later.', times: 1 });
  await press(page, /^Edit Date/);
  await seen(page, /^There is a problem while communicating/);
  await comeBack(page);
  await press(page, /^Edit/);
  await press(page, /^Execute Order Now/);
  await seen(page, 'Execute Order Now?');
  order.quantity = new Big(50_000);
  await comeBack(page);
  await seen(page, /^₹50,?000/);
  await press(page, 'Execute');
  await seen(page, /^Your future orders have changed meanwhile/);
  expect(sent(server, list.place)).toHaveLength(0);
});

test('whoever leaves the cart while it is placed is not taken to the log, nor told so', async ({
  page,
  server,
  openApp,
}) => {
  const list = lists['the cart of BSE'];
  put(server, list, 6000);
  closePages(page);
  await openApp({}, signedIn(server));
  await startAt(page, 'Help');
  await openScreen(page, ...list.screen);
  const placed = server.faults.hold(list.place);
  await list.send(page);
  await expect.poll(() => sent(server, list.place).length).toBe(1);
  await press(page, 'Back');
  await heading(page, 'Help');
  placed();
  await seen(page, '1 order(s) sent to BSE.');
  await expect(page.getByText(/^We are taking you/)).toBeHidden();
});

test('NSE takes a whole section, and only as the investor has seen it', async ({ page, server, openApp }) => {
  const list = lists['the cart of NSE'];
  put(server, list, 6000);
  closePages(page);
  await openApp({}, signedIn(server, list.user));
  await passSplash(page);
  await page.getByRole('button', { name: 'Menu' }).waitFor();
  await openScreen(page, ...list.screen);
  await expect(page.getByText('₹6,000', { exact: true })).toBeVisible();
  // From another phone.
  put(server, list, 90_000);
  await placeAll(page);
  await expect(page.getByText(/^Your cart has changed/)).toBeVisible();
  await press(page, 'Ok');
  await expect(page.getByText('₹96,000', { exact: true })).toBeVisible();
  expect(sent(server, list.place)).toHaveLength(0);

  // One that was added on this phone may still be on its way.
  const added = server.faults.hold('/api/nse-api/add-to-cart');
  await openScreen(page, 'BuySelectClientNSE');
  await press(page, 'Invest In Top Scheme');
  await press(page, 'Buy Sahyadri Balanced Advantage Fund - Growth');
  await page.getByLabel(/^Lumpsum Amount/).fill('7000');
  await press(page, 'Add to Cart');
  await expect.poll(() => sent(server, '/api/nse-api/add-to-cart').length).toBe(1);
  await openScreen(page, ...list.screen);
  await placeAll(page);
  await expect(page.getByText('An order is still on its way into your cart.')).toBeVisible();
  expect(sent(server, list.place)).toHaveLength(0);
  added();
  await expect(page.getByText('Added to cart successfully.')).toBeVisible();

  // What is added while the section is on its way would go out with it.
  await page.clock.runFor(2000);
  const placed = server.faults.hold(list.place);
  await placeAll(page);
  await expect.poll(() => sent(server, list.place).length).toBe(1);
  await openScreen(page, 'BuySelectClientNSE');
  await press(page, 'Invest In Top Scheme');
  await press(page, 'Buy Sahyadri Balanced Advantage Fund - Growth');
  await page.getByLabel(/^Lumpsum Amount/).fill('90000');
  await press(page, 'Add to Cart');
  await seen(page, 'Your last order is still being placed.');
  placed();
  expect(sent(server, '/api/nse-api/add-to-cart')).toHaveLength(1);
});

for (const [exchange, user, screen, add] of [
  ['BSE', 'investor', 'BuySelectClient', '/api/api/add-order-to-card'],
  ['ICEX', 'tanvi', 'ICEXBuySelectClient', '/api/transact-online/add-order-to-card'],
  ['NSE', 'investor2', 'BuySelectClientNSE', '/api/nse-api/add-to-cart'],
]) {
  test(`${exchange}: a lost try stands for its own fund`, async ({ page, server, openApp }) => {
    await openApp({}, signedIn(server, user));
    await startAt(page, screen);
    await press(page, 'Invest In Top Scheme');
    const put = async (fund: string, amount: string) => {
      await press(page, `Buy Sahyadri ${fund} Fund - Growth`);
      await page.getByLabel(/^Lumpsum Amount/).fill(amount);
      await press(page, 'Add to Cart');
    };
    // It has arrived, but neither its reply nor the cart comes.
    server.faults.set(add, { drop: true, times: 1 });
    server.faults.set(lists[`the cart of ${exchange}`].list, { status: 502 });
    await put('Large Cap', '6000');
    await seen(page, /^There is a problem while communicating/);
    server.faults.clear();
    await press(page, 'Back');
    await put('Balanced Advantage', '9000');
    await seen(page, 'Added to cart successfully.');
    expect(sent(server, add)).toHaveLength(2);

    await page.clock.runFor(2000);
    await heading(page, 'Checkout');
    await press(page, 'Back');
    await press(page, 'Back');
    await put('Large Cap', '6500');
    await seen(page, /₹6,000.*, Sahyadri Large Cap Fund/);
    await expect(page.getByText(/^The reply to your last try/)).not.toContainText('Balanced Advantage');
    await press(page, 'That was it');
    await heading(page, 'Checkout');
    expect(sent(server, add)).toHaveLength(2);
  });
}

test('an order for a later day whose reply is lost is asked about before the same goes out today', async ({
  page,
  server,
  openApp,
}) => {
  const add = '/api/api/add-order-to-card';
  await openApp({}, signedIn(server));
  await startAt(page, 'BuySelectClient');
  await press(page, 'Invest In Top Scheme');
  await press(page, 'Buy Sahyadri Large Cap Fund - Growth');
  await page.getByLabel(/^Lumpsum Amount/).fill('6000');
  const later = page.getByRole('checkbox', { name: 'Future Order' });
  await later.click();
  await press(page, /^Order Date/);
  await press(page, 'Next month');
  await press(page, 'OK');
  server.faults.set(add, { drop: true, times: 1 });
  server.faults.set(lists['the future orders'].list, { status: 502 });
  await press(page, 'Add to Cart');
  await seen(page, /^There is a problem while communicating/);
  await later.click();
  await press(page, 'Add to Cart');
  await seen(page, /Your order may have gone through already/);
  expect(sent(server, add)).toHaveLength(1);
});
