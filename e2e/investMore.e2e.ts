import type { Page } from '@playwright/test';

import { everyScheme } from '../server/data/schemes';

import { expect, passSplash, sent, signedIn, test } from './app';
import { choose, press, seen } from './forms';

const order = '/api/api/place-addtional-purchase-order-from-report';
const mfuStatus = '/kestraN/mfu/v1/transaction/client-enable-disable';
const mfuOrder = '/kestraN/mfu/v1/transaction/checkout-portfolio-purchase-sip';

async function openReport(page: Page, member: string) {
  await passSplash(page);
  await press(page, 'Portfolio');
  await page
    .getByRole('button', { name: new RegExp(member) })
    .first()
    .click();
  await press(page, 'MF Report');
  await page.getByRole('button', { name: 'Invest More' }).first().click();
}

test('money goes into a folio from the report, once over a lost reply', async ({ page, server, openApp }) => {
  await openApp({}, signedIn(server));
  const schemeName = 'SAHYADRI LARGE CAP FUND - IDCW PAYOUT';
  server.faults.set('/api/api/bse-scheme-details-for-report', { reply: { status: 1, data: { schemeName } }, times: 1 });
  await openReport(page, 'Vikram Nadkarni');
  const sheet = page.getByLabel('Additional Purchase');
  await expect(sheet.getByText(`Bought as: ${schemeName}`)).toBeVisible();
  await press(page, 'Checkout');
  await seen(page, /the exchange would buy the dividend option/);
  await press(page, 'Close');
  await page.getByRole('button', { name: 'Invest More' }).first().click();
  await expect(sheet.getByText('Minimum Amount ₹1000')).toBeVisible();
  await press(page, 'Checkout');
  await expect(page.getByRole('alert')).toHaveText('Please select client');
  await choose(page, /^Select Client/, /NADK0411/);
  await expect(page.getByText(/which is not matching/)).toBeVisible();
  await press(page, 'Ok');
  await choose(page, /^Select Client/, /NADK0401/);
  await sheet.getByRole('textbox', { name: /^Amount/ }).fill('900');
  await press(page, 'Checkout');
  await expect(page.getByRole('alert')).toHaveText('Please enter amount greater than 1000');
  await sheet.getByRole('textbox', { name: /^Amount/ }).fill('2,500');

  server.faults.set(order, { drop: true, times: 1 });
  await page.getByRole('button', { name: 'Checkout' }).dblclick();
  await expect(page.getByText(/Since then this has come in:\s+• .*₹2,500.*folio/)).toBeVisible();
  expect(sent(server, order)).toHaveLength(1);

  // The app ends before the investor has said a word, and the order still counts as one without an answer.
  await page.reload();
  await openReport(page, 'Vikram Nadkarni');
  await choose(page, /^Select Client/, /NADK0401/);
  await sheet.getByRole('textbox', { name: /^Amount/ }).fill('2600');
  await press(page, 'Checkout');
  await expect(page.getByText(/Since then this has come in:\s+• .*₹2,500.*folio/)).toBeVisible();
  await press(page, 'That was it');
  await expect(page.getByText(/Nothing was sent again/)).toBeVisible();
  await press(page, 'Ok');
  await expect(sheet).toBeHidden();
  expect(sent(server, order)).toHaveLength(1);
});

test('a lost check of the registration sends nobody to register', async ({ page, server, openApp }) => {
  const check = '/api/robo-advisory/check-bse-access';
  const entries = signedIn(server);
  // The exchange has come to know the investor since the sign-in.
  const loginData = JSON.stringify({ ...JSON.parse(entries.loginData), BSE_reg_status: 0 });
  server.faults.set(check, { drop: true });
  await openApp({ appType: 'robo' }, { ...entries, loginData });
  await openReport(page, 'Vikram Nadkarni');
  await expect.poll(() => sent(server, check).length).toBe(2);
  await expect(page.getByText(/problem while communicating/)).toBeVisible();
  await expect(page.getByText(/not registered/)).toBeHidden();

  server.faults.clear(check);
  await press(page, /^Invest More/);
  await expect(page.getByLabel('Additional Purchase')).toBeVisible();
});

test('MFU takes the order of a member who has an account there, and lists it', async ({ page, server, openApp }) => {
  // Money for the option that pays dividends has to buy that one.
  const payout = everyScheme.find(({ name }) => name === 'Sahyadri Balanced Advantage Fund - IDCW Payout')!;
  const { portfolio } = server.state;
  const folio = portfolio.open('310403', payout);
  portfolio.buy(folio, 90_000);
  portfolio.folios.reverse();
  server.faults.set(mfuStatus, { status: 502 });
  await openApp({}, signedIn(server, 'aditya'));
  await openReport(page, 'Aditya Nadkarni');
  // Who has nothing but MFU is not told to ask the distributor for another way.
  await expect(page.getByText(/problem while communicating/)).toBeVisible();
  await expect(page.getByText('Please contact with your Distributor')).toHaveCount(0);
  server.faults.clear(mfuStatus);
  await page.getByRole('button', { name: 'Invest More' }).first().click();
  await press(page, 'MFU');
  await page.getByLabel('Lumpsum Amount').fill('500');
  await press(page, 'Checkout');
  await expect(page.getByRole('alert')).toHaveText('Please select a client.');
  await choose(page, /^Select Client/, /Aditya/);
  await press(page, 'Checkout');
  await expect(page.getByRole('alert')).toHaveText('Minimum amount should be ₹1000');
  // As a phone in Hindi writes 5,000.
  await page.getByLabel('Lumpsum Amount').fill('५,०००');

  // Who hears nothing of an order would send it again.
  server.faults.set(mfuOrder, { reply: { status: 1, data: {} }, times: 1 });
  const taken = server.faults.hold(mfuOrder);
  // A phone's keyboard stays open under the tap.
  await page.getByRole('button', { name: 'Checkout' }).evaluate((button: HTMLElement) => button.click());
  await page.getByText('Loading...').waitFor();
  await page.keyboard.type('0');
  taken();
  await seen(page, 'Your order has been placed.');
  await press(page, 'Ok');
  await expect(page.getByLabel('Lumpsum Amount')).toHaveValue('5,000');

  server.faults.set(mfuOrder, { drop: true, times: 1 });
  await press(page, 'Checkout');
  await expect(page.getByText(/Since then this has come in:\s+• .*₹5000/)).toBeVisible();
  await press(page, 'Cancel');
  // Another amount may be one order too many as well, and so may one from another address.
  server.faults.hold('/ip');
  await page.getByLabel('Lumpsum Amount').fill('6000');
  await press(page, 'Checkout');
  await expect(page.getByText(/Since then this has come in:\s+• .*₹5000/)).toBeVisible();
  expect(sent(server, mfuOrder)).toHaveLength(2);
  const payment = page.context().waitForEvent('page');
  await press(page, 'Send mine too');
  await (await payment).getByRole('button', { name: 'Pay' }).click();
  await expect(page.getByText(/MFU has received your order/)).toBeVisible();
  await page.getByRole('button', { name: 'Ok' }).click();
  await expect(page.getByRole('heading', { name: 'Transaction Logs' })).toBeVisible();
  await expect(page.getByText('Additional Purchase')).toBeHidden();
  expect(Number(portfolio.holding(folio).value)).toBe(101_000);
});

test('NSE is told how its order is paid', async ({ page, server, openApp }) => {
  await openApp({}, signedIn(server, 'sunita'));
  await openReport(page, 'Sunita Nadkarni');
  await choose(page, /^Select Client/, /5011840027/);
  await choose(page, /^Select ReInvest/, 'Growth');
  const sheet = page.getByLabel('Additional Purchase');
  const amount = sheet.getByRole('textbox', { name: /^Amount/ });
  await amount.fill('3000');
  await choose(page, /^Payment Mode/, 'RTGS/NEFT');
  await press(page, 'Checkout');
  await expect(page.getByRole('alert')).toHaveText('Please enter RTGS/NEFT Code.');
  await page.getByLabel('RTGS/NEFT Code').fill('N2612');
  const checkOut = async () => {
    const payment = page.context().waitForEvent('page');
    await press(page, 'Checkout');
    return payment;
  };
  const payment = await checkOut();
  await expect(payment.getByText('₹3,000')).toBeVisible();
  await payment.close();
  const received = page.getByText('NSE has received your order.');
  await expect(received).toBeVisible();
  await expect(sheet).toBeHidden();

  // A slow order closes its own sheet, and not that of the next fund.
  await press(page, /^Invest More/);
  await amount.fill('4000');
  await page.getByLabel('RTGS/NEFT Code').fill('N2613');
  const answer = server.faults.hold('/api/nse-api/additional-purchase-order-nse');
  const next = checkOut();
  await expect.poll(() => sent(server, '/api/nse-api/additional-purchase-order-nse')).toHaveLength(2);
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
  await press(page, /^Invest More/);
  await expect(sheet).toBeVisible();
  answer();
  await (await next).close();
  await expect(received).toBeVisible();
  await expect(sheet).toBeVisible();
});
