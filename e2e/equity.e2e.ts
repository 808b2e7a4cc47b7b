/*
 * Plays an investor's journeys through the equity partner's screens: bidding for an IPO, selling
 * shares, withdrawing and paying in. The tests drive the page by its roles and words, and read the
 * simulated platform's state directly to see what really happened there. Before an act, a test may
 * have the server refuse a request, lose its reply or hold it back; such a fault has to be set
 * before the press that sends the request. Afterwards the requests sent under one address are
 * counted and compared with the account's bids, orders and payouts, so a request sent twice shows
 * up even where the screen looks right.
 */
import type { Page } from '@playwright/test';

import type { PlatformServer } from '../server';

import { addressesUnder, expect, openScreen, passSplash, signedIn, startAt, test } from './app';
import { comeBack, faultAtField, heading, press, seen } from './forms';

const under = '/kestraN/fabits/v1';
const { sentTo, loseReply, refuse } = addressesUnder(under);

/**
 * The user name has to be one the server's state knows, with an equity account. Tests keep the
 * returned account and read it again after later steps, so it must stay the live object and not
 * become a snapshot.
 */
const accountOf = ({ state }: PlatformServer, userName: string) => state.equity.accountOf(state.account(userName)!)!;

const fill = (page: Page, name: RegExp, text: string) => page.getByRole('textbox', { name }).fill(text);
const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

async function toPartner(page: Page) {
  await passSplash(page);
  await press(page, 'Transact');
  await press(page, 'Equi Trade');
}

/**
 * A cancellation takes two presses, the button itself and the "Yes" that confirms it. A refused
 * one can therefore be tried again by calling this once more.
 */
async function cancel(page: Page, name: string | RegExp) {
  await press(page, name);
  await press(page, 'Yes');
}

test('a bid goes out once, is told as what it is, and can be taken back', async ({ page, server, openApp }) => {
  const account = accountOf(server, 'investor');
  await openApp({}, signedIn(server));
  await toPartner(page);
  await press(page, 'IPO');
  await press(page, /^IPO Explore/);

  await press(page, 'Apply PANCHFOOD');
  // No UPI ID has been typed yet, so this press ends at the field and sends nothing. The count of
  // requests further down relies on that.
  await press(page, 'Submit');
  await faultAtField(page, 'Please enter a valid UPI ID');
  await fill(page, /UPI/, 'vikram@konark');
  refuse(server, 'ipo-transaction/add', 'The exchange is closed.');
  await press(page, 'Submit');
  await heading(page, 'Transaction Failed');
  await seen(page, 'The exchange is closed.');
  await press(page, 'OK');
  await seen(page, 'KOSHIKA');

  await openTab(page, 'Current & Upcoming');
  await press(page, 'Apply PANCHFOOD');
  await fill(page, /UPI/, 'vikram@konark');
  loseReply(server, 'ipo-transaction/add');
  await press(page, 'Submit');
  // The reply was lost although the bid had arrived. Recognising the bid as one's own settles the
  // matter without another request.
  await press(page, 'That was it');
  await seen(page, 'Your last bid had arrived. No other one was placed.');
  await press(page, 'DONE');
  // Two requests: the refused one and the one whose reply was lost. Neither the press without a
  // UPI ID nor the answer "That was it" adds to them.
  expect(sentTo(server, 'ipo-transaction/add')).toHaveLength(2);

  refuse(server, 'ipo-transaction/cancel', 'Too late for this one.');
  await cancel(page, 'Cancel PANCHFOOD');
  await seen(page, 'Too late for this one.');
  await cancel(page, 'Cancel PANCHFOOD');
  await seen(page, 'Your bid has been cancelled.');
  await press(page, 'Ok');
  await expect(page.getByRole('button', { name: 'Cancelled PANCHFOOD' })).toBeVisible();
  expect(account.hasBid('PANCHFOOD')).toBe(false);

  await openTab(page, 'Current & Upcoming');
  await press(page, /^PANCHFOOD/);
  await press(page, 'Apply Now');
  await fill(page, /UPI/, 'vikram@konark');
  await press(page, 'One lot more');
  // Both clicks fall on the same form, yet the count may rise from two to three only.
  await page.getByRole('button', { name: 'Submit' }).dblclick();
  await heading(page, 'IPO Requested');
  await seen(page, '₹29,532.00');
  await press(page, 'DONE');
  expect(sentTo(server, 'ipo-transaction/add')).toHaveLength(3);
  // A cancelled bid stays in the account's list, so the old and the new one make two, while hasBid
  // had already turned false for the cancelled one. The refused bid left no entry.
  expect(account.bids.filter(({ issue }) => issue.symbol === 'PANCHFOOD')).toHaveLength(2);
});

test('shares are sold and their money goes to the bank, each act once', async ({ page, server, openApp }) => {
  const account = accountOf(server, 'investor');
  await openApp({}, signedIn(server));
  await toPartner(page);
  await press(page, 'IPO');
  await seen(page, '₹18,250.75');
  await press(page, 'My Holdings(2)');
  const sellKonark = async () => {
    await press(page, /^KONARKBANK/);
    await press(page, 'Sell');
    await page.getByRole('radio', { name: 'Market' }).click();
    await fill(page, /^Quantity/, '10');
  };
  await sellKonark();
  // One share more than the 35 available, the smallest whole quantity that has to be stopped at
  // the field.
  await fill(page, /^Quantity/, '36');
  await seen(page, 'Available QTY - 35');
  await press(page, 'PLACE SELL ORDER');
  await faultAtField(page, 'Insufficient Quantity');
  await fill(page, /^Quantity/, '10');
  loseReply(server, 'place-sell-order');
  await press(page, 'PLACE SELL ORDER');
  await press(page, 'That was it');
  await seen(page, 'Your last order had arrived. No other one was placed.');
  await press(page, 'DONE');
  await openTab(page, 'Holdings');
  // The same holding and quantity as in the sale before, so this must count as an order of its own
  // and not be taken for the one already settled.
  await sellKonark();
  await page.getByRole('radio', { name: 'Limit' }).click();
  await press(page, 'PLACE SELL ORDER');
  await faultAtField(page, 'Please enter Price');
  // The charges follow each key, so also a price on its way to 1,900.50.
  await fill(page, /^Price/, '1,900.');
  await seen(page, /^Total charges & taxes: ₹/);
  await page.getByRole('button', { name: 'PLACE SELL ORDER' }).dblclick();
  await heading(page, 'Sell Order Placed');
  await press(page, 'DONE');
  expect(sentTo(server, 'place-sell-order')).toHaveLength(2);
  // The newest order comes first, which here is the limit order, not the earlier market sale. The
  // object is kept, so its status can be read again after the cancellation.
  const [order] = account.orders;
  expect(order).toMatchObject({ status: 'open', price: 1900, quantity: 10 });
  refuse(server, 'cancel-order', 'The market has closed.');
  await cancel(page, `Cancel order ${order.number}`);
  await seen(page, 'The market has closed.');
  await cancel(page, `Cancel order ${order.number}`);
  await seen(page, 'Your order has been cancelled.');
  expect(order.status).toBe('cancelled');

  await press(page, 'Back');
  const cash = account.cash;
  // The balance began at 18,250.75, so the market sale must have brought in more than 17,749.25.
  // That leaves enough for the 30,000 and the 1,000 withdrawn below.
  expect(cash).toBeGreaterThan(36000);
  await press(page, 'Withdraw');
  const withdraw = async (amount: string) => {
    await fill(page, /^Amount/, amount);
    await page.getByRole('button', { name: 'Submit' }).dblclick();
  };
  // Rounding up and adding one goes beyond the balance whatever its paise: 36,100.25 would give
  // 36,102.
  await withdraw(String(Math.ceil(cash) + 1));
  await faultAtField(page, 'Insufficient Funds');
  refuse(server, 'payout', 'The bank is closed.');
  await withdraw('30,000');
  await seen(page, 'The bank is closed.');
  loseReply(server, 'payout');
  await withdraw('30,000');
  await seen(page, /Pay Out: ₹30,000.00 in all/);
  await press(page, 'Cancel');
  await press(page, 'Back');
  await seen(page, '₹30,000.00');
  // Three tries were made for 30,000 or more, but one payout stands: the first was stopped at the
  // field, the second refused, and the third arrived although its reply was lost.
  expect(account.payouts).toEqual([30000]);

  await press(page, 'Withdraw');
  await withdraw('1000');
  // The payout without a reply was left unsettled by "Cancel", so the app asks again. This answer
  // sends the new 1,000 as well, which makes 31,000 in all.
  await press(page, 'Send mine too');
  await seen(page, 'Withdrawal initiated.');
  await page.clock.runFor(1200);
  await press(page, 'Ok');
  await heading(page, 'Dashboard');
  await seen(page, '₹31,000.00');
});

test('a withdrawal that was under way when the app ended is asked about before another one leaves', async ({
  page,
  server,
  openApp,
}) => {
  const account = accountOf(server, 'investor');
  const withdraw = async (amount: string) => {
    await startAt(page, 'IPOAddWithdrawFund', { isWithdraw: true });
    await fill(page, /^Amount/, amount);
    await press(page, 'Submit');
  };
  await openApp({}, signedIn(server));
  const reply = server.faults.hold(`${under}/payout`);
  await withdraw('500');
  // The payout has to reach the server before the page is reloaded, or the reload might stop the
  // request on its way. Its reply is still held, so the app cannot know the outcome.
  await expect.poll(() => account.payouts).toEqual([500]);
  await page.reload();
  // Let go after the reload, the reply finds nobody who waits for it. The app has to remember by
  // itself that a try was left open.
  reply();
  await withdraw('600');
  await seen(page, /^The reply to your last try/);
  await press(page, 'Cancel');
  expect(account.payouts).toEqual([500]);
});

/**
 * For each act: the screen with its form, the listing the app asks for before it sends, the
 * address that would carry the act, and the steps that fill in and submit the form. A new entry
 * gets its test from the loop below.
 */
const acts = {
  'A sale': {
    screen: 'BuySellHoldin',
    params: { id: '310401-KONARKBANK' },
    list: 'fetch-bs-orders',
    path: 'place-sell-order',
    async send(page: Page) {
      await page.getByRole('radio', { name: 'Market' }).click();
      await press(page, 'PLACE SELL ORDER');
    },
  },
  'A bid': {
    screen: 'IPOCheckout',
    params: { symbol: 'PANCHFOOD' },
    list: 'fetch-ipo-transactions',
    path: 'ipo-transaction/add',
    async send(page: Page) {
      await fill(page, /UPI/, 'vikram@konark');
      await press(page, 'Submit');
    },
  },
  'A payout': {
    screen: 'IPOAddWithdrawFund',
    params: { isWithdraw: true },
    list: 'refresh-rms-data',
    path: 'payout',
    async send(page: Page) {
      await fill(page, /^Amount/, '500');
      await press(page, 'Submit');
    },
  },
};

for (const [name, { screen, params, list, path, send }] of Object.entries(acts)) {
  test(`${name} covers its form, and is called off by "Back" as long as nothing has left`, async ({
    page,
    server,
    openApp,
  }) => {
    await openApp({}, signedIn(server));
    await startAt(page, 'Help');
    // Held from before the screen opens, the listing keeps the act waiting at "Loading...". It is
    // let go after "Back", to show that a late reply does not send what was called off.
    const listing = server.faults.hold(`${under}/${list}`);
    await openScreen(page, screen, params);
    await send(page);
    await seen(page, 'Loading...');
    await press(page, 'Back');
    await heading(page, 'Help');
    listing();
    await seen(page, 'Nothing was sent.');
    expect(sentTo(server, path)).toHaveLength(0);
  });
}

test('what was too much a moment ago is asked for once more before it is refused', async ({
  page,
  server,
  openApp,
}) => {
  const account = accountOf(server, 'investor');
  const withdraw = (amount: number) => fill(page, /^Amount/, String(amount)).then(() => press(page, 'Submit'));
  await openApp({}, signedIn(server));
  await startAt(page, 'IPODashboard');
  await seen(page, '₹18,250.75');
  await openScreen(page, 'IPOAddWithdrawFund', { isWithdraw: true });
  // The server now has 28,250.75 while the app last saw 18,250.75. A withdrawal of 20,000 is too
  // much by the old figure and fine by the new one, so the app has to ask again before it decides.
  account.opening += 10_000;
  // The first renewed question gets no reply, so the first try ends in a message and sends no
  // payout. The second try learns the new balance and goes through.
  loseReply(server, 'refresh-rms-data');
  await withdraw(20_000);
  await seen(page, /^There is a problem while communicating/);
  await withdraw(20_000);
  await seen(page, 'Withdrawal initiated.');
  expect(account.payouts).toEqual([20_000]);

  // Another phone takes the rest.
  await press(page, 'Ok');
  await openScreen(page, 'IPODashboard');
  await seen(page, '₹8,250.75');
  await openScreen(page, 'IPOAddWithdrawFund', { isWithdraw: true });
  // Added after the screen has opened, this leaves 250.75 on the server where the app last showed
  // 8,250.75. The 5,000 fits the old figure alone, and the app must come to show the new one.
  account.payouts.push(8000);
  await withdraw(5000);
  await seen(page, '₹250.75');
  // The partner needs no word to say yes.
  server.faults.set(`${under}/payout`, { reply: {} });
  await withdraw(200);
  await seen(page, 'Withdrawal initiated.');
});

test('who sells the last share and leaves the app for a moment still finds the order number', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server));
  await startAt(page, 'IPODashboard');
  await seen(page, 'My Holdings(2)');
  await openScreen(page, 'BuySellHoldin', { id: '310401-KONARKBANK' });
  await page.getByRole('radio', { name: 'Market' }).click();
  // All 35 shares go, so the holding this screen was opened for is used up. Coming back to the app
  // must not lose the result along with it.
  await fill(page, /^Quantity/, '35');
  await press(page, 'PLACE SELL ORDER');
  await heading(page, 'Sell Order Placed');
  await comeBack(page);
  await seen(page, 'Amount added successfuly.');
  await seen(page, accountOf(server, 'investor').orders[0].number);
  await press(page, 'DONE');
  await seen(page, 'Complete');
});

test('who opens the account and pays in on pages outside finds it all done in the app', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server, 'sunita'));
  await toPartner(page);
  await press(page, 'IPO');
  await press(page, /^IPO Explore/);
  await press(page, 'Apply PANCHFOOD');
  await seen(page, 'Your Onboarding is pending UCC Please contact MFD.');
  await press(page, 'Back');
  await expect(page.getByRole('heading', { name: 'Fund Management' })).toHaveCount(0);
  await press(page, 'Back');
  await press(page, 'Stocks');
  const stocks = page.frameLocator('iframe[title="Stocks"]');
  await stocks.getByRole('button', { name: 'Open my account' }).click();
  await stocks.getByText('Your account is open.').waitFor();
  await press(page, 'Close');
  await press(page, 'Ok');
  await press(page, 'IPO');
  await heading(page, 'Fund Management');
  await seen(page, 'My Holdings(0)');

  await openScreen(page, 'IPOAddWithdrawFund', { isWithdraw: false });
  await fill(page, /^Amount/, '5,000');
  await press(page, 'Submit');
  await faultAtField(page, 'Please select Payment Mode');
  await page.getByRole('radio', { name: 'UPI' }).click();
  // Waiting for the pop-up starts before the click that opens it, since one that opened earlier
  // would be missed.
  const opened = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Submit' }).dblclick();
  const payment = await opened;
  await payment.getByRole('button', { name: 'Pay' }).click();
  await payment.getByText('The money is in your account.').waitFor();
  await payment.close();
  expect(sentTo(server, 'get-order-id')).toHaveLength(1);
  await comeBack(page);
  await seen(page, 'Amount added successfuly.');
  await seen(page, '₹5,000.00');

  // A slow bid is told wherever the investor is by then, and moves nobody.
  await press(page, /^IPO Explore/);
  await press(page, 'Apply PANCHFOOD');
  await fill(page, /UPI/, 'sunita@konark');
  const exchange = server.faults.hold(`${under}/ipo-transaction/add`);
  await press(page, 'Submit');
  await press(page, 'Back');
  await openTab(page, 'Closed');
  exchange();
  await seen(page, 'IPO Requested');
  await press(page, 'Ok');
  // The "Closed" list is still there after the late reply, so the message did not lead the
  // investor away to another screen.
  await seen(page, 'GIRIJACER');
  expect(accountOf(server, 'sunita').bids).toHaveLength(1);
});
