/*
 * Checks that an order settled on an exchange's own page shows in the investor's figures once the
 * app is in front again. For each exchange an order is put into the server's state, the app leads
 * to the outside page, and the order is completed there. The expected figure is computed from the
 * server's state, before and after, and looked for on the home screen and in the portfolio.
 */
import type { Page } from '@playwright/test';
import { Big } from 'big.js';

import { schemes } from '../server/data/schemes';

import { expect, figureOf, openScreen, passSplash, settled, signedIn, test } from './app';
import { comeBack, press } from './forms';

const payFromLog = (log: string) => async (page: Page) => {
  await openScreen(page, log);
  await press(page, /^Payment Link/);
  if (log === 'TansactionLog') await press(page, 'Go');
};

const placeFromCart = (cart: string) => async (page: Page, clientID: string) => {
  await openScreen(page, cart, { clientID });
  await press(page, /^Place Order/);
};

const ways = [
  { exchange: 'BSE', userName: 'investor', kind: 'purchase', leave: payFromLog('TansactionLog') },
  { exchange: 'MFU', userName: 'aditya', kind: 'purchase', leave: payFromLog('MFUTransactionLogs') },
  { exchange: 'ICEX', userName: 'tanvi', kind: 'redemption', leave: placeFromCart('ICEXCheckoutCart') },
  { exchange: 'NSE', userName: 'sunita', kind: 'purchase', leave: placeFromCart('NSECheckoutCart') },
] as const;

for (const { exchange, userName, kind, leave } of ways) {
  test(`a ${kind} through ${exchange} is in every figure once the investor is back from its page`, async ({
    page,
    server,
    openApp,
  }) => {
    const { state } = server;
    const client = state.account(userName)!;
    const registration = state.registrations.find((one) => one.exchange === exchange && one.client === client.id)!;
    const [held] = state.foliosOf([client]);
    const scheme = kind === 'purchase' ? schemes.flexiCap : held.scheme;
    const folio = kind === 'purchase' ? '' : held.number;
    const line = { registration, kind, scheme, folio, unit: 'amount', quantity: new Big(6000) } as const;
    // The order has to lie where its way starts. MFU and BSE orders are placed already, so that
    // the log offers a payment link; the others are just added, and the cart places them.
    if (exchange === 'MFU') state.mfu.placeAtOnce(line, { investment_type: 'lumpsum', txnVolume: '6000' });
    else if (exchange === 'BSE') state.orders.place(state.orders.add(line));
    else state.orders.add(line);

    await openApp({}, signedIn(server, userName));
    await passSplash(page);
    const before = figureOf(server, userName);
    await expect(page.getByText(before)).toBeVisible();
    const opened = page.waitForEvent('popup');
    await leave(page, client.id);
    const outside = await opened;
    // Who looks at home before paying has seen the old value last.
    await openScreen(page, 'Dashboard');
    // Coming back with nothing paid must leave the old figure standing, even after everything has
    // settled.
    await comeBack(page);
    await expect(page.getByText(before)).toBeVisible();
    await settled(page);

    await outside.getByRole('button', { name: /^(Pay|Authorise)$/ }).click();
    // The server's figure has to change before the app comes back, or the app might fetch the old
    // one again.
    await expect.poll(() => figureOf(server, userName)).not.toBe(before);
    await comeBack(page);
    await expect(page.getByText(figureOf(server, userName))).toBeVisible();
    await press(page, 'Portfolio');
    await expect(page.getByText(figureOf(server, userName)).last()).toBeVisible();
  });
}
