import type { Locator, Page } from '@playwright/test';

import { expect, passSplash, sent, settled, signedIn, test } from './app';
import { choose, comeBack, press, seen } from './forms';

const wealth = '/api/api/wealth-report';
const details = '/api/api/wealth-report-details';
const report = '/api/api/mf-report-new';

const openPortfolio = (page: Page) => page.getByRole('button', { name: 'Portfolio', exact: true }).click();

const openTab = async (page: Page, name: string) => {
  const tab = page.getByRole('tab', { name });
  await tab.click();
  await expect(tab).toBeInViewport({ ratio: 1 });
  return page.getByRole('tabpanel', { name });
};

/** A scroll that is still on its way would take the tap along. */
async function tap(row: Locator) {
  await row.scrollIntoViewIfNeeded();
  await row.click();
}

const amountIn = (text: string | null) => Number(text!.replace(/[^\d.-]/g, ''));

test('one figure is the same on the home screen, in the family’s report, in each member’s and behind each row', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server));
  await passSplash(page);
  const family = /^₹[\d,]{9,}$/;
  const atHome = await page.getByText(family).first().textContent();
  await openPortfolio(page);
  const funds = page.getByRole('tabpanel', { name: 'MF Reports' });
  await expect(funds.getByText(atHome!, { exact: true })).toBeVisible();

  const members = funds.getByRole('button', { name: /Nadkarni/ });
  await expect(members).toHaveCount(8);
  const values = (await members.allTextContents()).map((text) => amountIn(text.match(/₹([\d,]+?)₹/)![1]));
  expect(values.reduce((sum, value) => sum + value, 0)).toBe(amountIn(atHome));
  const vikram = `₹${values[0].toLocaleString('en-IN')}`;

  await members.first().click();
  await page.getByRole('button', { name: 'MF Report', exact: true }).click();
  await expect(page.getByRole('main').last().getByText(vikram, { exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await tap(funds.getByRole('button', { name: /Rohan/ }));
  await page.getByRole('button', { name: 'MF Report', exact: true }).click();
  await expect(page.getByText('No data available to show')).toBeVisible();

  const summary = await openTab(page, 'MF P&L');
  await expect(summary.getByText(vikram, { exact: true })).toBeVisible();

  const all = await openTab(page, 'Wealth Reports');
  // A foldable is closed.
  await page.setViewportSize({ width: 320, height: 844 });
  await expect(all.getByRole('button', { name: /^Mutual Fund/ }).getByText(vikram)).toBeInViewport({ ratio: 1 });
  const row = all.getByRole('button', { name: /^Equity/ });
  const [, equity] = (await row.textContent())!.match(/Current Value(₹[\d,]+)/)!;
  await tap(row);
  await expect(page.getByText(`${equity}.00`, { exact: true })).toBeVisible();
  const cards = await page
    .getByText(/^Valuation$/)
    .locator('xpath=..')
    .allTextContents();
  expect(cards.reduce((sum, text) => sum + amountIn(text), 0)).toBe(amountIn(equity));
});

test('from the home screen to a policy, past a refusal, a lost reply and another member in mid-request', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server));
  await passSplash(page);
  await openPortfolio(page);

  const answer = server.faults.hold(wealth);
  const all = await openTab(page, 'Wealth Reports');
  await choose(page, /^Select Member/, 'Sunita Nadkarni');
  answer();
  await settled(page);
  const mediclaim = all.getByRole('button', { name: /^Mediclaim/ });
  await expect(mediclaim).toContainText('₹11,900');
  await expect(all.getByText('₹34,650')).toHaveCount(0);

  // Nothing of one member stands under another's name, also when the other's cannot be loaded.
  server.faults.set(wealth, { drop: true, times: 1 });
  await choose(page, /^Select Member/, 'Tanvi Nadkarni');
  await expect(all.getByText('The wealth report could not be loaded.')).toBeVisible();
  await expect(mediclaim).toHaveCount(0);
  await all.getByRole('button', { name: 'Try Again' }).click();
  await tap(mediclaim);
  await expect(page.getByText('You have no Premium or Risk Cover in Mediclaim')).toBeVisible();

  await choose(page, /^Select Member/, 'Sunita Nadkarni');
  server.faults.set(details, { refuse: 'Your policies are being updated.', times: 1 });
  await tap(mediclaim);
  await expect(page.getByText('Your policies are being updated.')).toBeVisible();
  await expect(page.getByText('₹10,00,000', { exact: true }).last()).toBeVisible();
  server.faults.set(details, { status: 500, times: 1 });
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByText('There is a problem in getting Wealth Report.')).toBeVisible();
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByText('ARG/CC/119406')).toBeVisible();

  // The session ends while a report is on its way.
  server.faults.set(details, { status: 401 });
  await page.getByRole('button', { name: 'Refresh' }).press('Enter');
  await expect(page.getByText('ARG/CC/119406')).toHaveCount(0);
  await expect
    .poll(() => page.evaluate(() => Object.keys(localStorage).filter((key) => /wealth|family/i.test(key))))
    .toEqual([]);
});

test('the stored report stands at once, and news in it makes the home screen ask as well', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server));
  await passSplash(page);
  await openPortfolio(page);
  const funds = page.getByRole('tabpanel', { name: 'MF Reports' });
  await expect(funds.getByText('Total Members: 8')).toBeVisible();
  expect(sent(server, report)).toHaveLength(1);

  await page.getByRole('button', { name: 'Back' }).click();
  // The home screen hears that there is no news, so nothing but the report's own makes it ask again.
  const question = '/api/api/data-available';
  await page.clock.fastForward('31:00');
  await comeBack(page);
  await expect.poll(() => sent(server, question).length).toBe(1);
  await settled(page);
  server.state.invest(server.state.account('tanvi')!, 40_000);
  server.faults.set(question, { reply: { status: 1 } });
  const answer = server.faults.hold(report);
  await openPortfolio(page);
  await expect(funds.getByText('Total Members: 8')).toBeVisible();
  const before = await funds.getByRole('button', { name: /Tanvi/ }).textContent();
  answer();
  await expect(funds.getByRole('button', { name: /Tanvi/ })).not.toHaveText(before!);
  const family = await funds
    .getByText(/^₹[\d,]{9,}$/)
    .first()
    .textContent();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText(family!, { exact: true })).toBeVisible();
});

test('news of the funds that comes while the wealth report is open is in its total as well', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server));
  await passSplash(page);
  await openPortfolio(page);
  await expect(page.getByText('Total Members: 8')).toBeVisible();
  await page.clock.fastForward('20:00');
  const all = await openTab(page, 'Wealth Reports');
  const total = all.getByRole('heading', { name: 'Investment Portfolio Total' }).locator('xpath=..');
  const invested = async () => amountIn((await total.textContent())!.match(/Investment(₹[\d,]+)/)![1]);
  const before = await invested();

  server.state.invest(server.state.account('investor')!, 40_000);
  server.faults.set('/api/api/data-available', { reply: { status: 1 } });
  // Only the funds are old enough to be asked about.
  await page.clock.fastForward('13:00');
  await comeBack(page);
  await expect.poll(invested).toBe(before + 40_000);
});

test('transactions follow flow, type and member, and the family’s report opens as a document', async ({
  page,
  server,
  openApp,
  context,
}) => {
  await openApp({}, signedIn(server));
  await passSplash(page);
  await openPortfolio(page);
  const document = '/reports/mutual-funds.pdf';
  const asked = context.waitForEvent('request', (request) => request.url().includes(document)).then(() => document);
  await page.getByRole('button', { name: 'Open the report document' }).click();
  // The browser opens it at once, or shows a link to tap.
  const link = page.getByRole('link');
  expect(await Promise.race([asked, link.getAttribute('href')])).toContain(document);
  await page.bringToFront();

  const list = await openTab(page, 'Transactions');
  await expect(list.getByText('Folio: 55810263').first()).toBeVisible();
  await choose(page, /^Transaction Type/, 'Purchase');
  await expect(list.getByText('SIP Purchase')).toHaveCount(0);
  await choose(page, /^Flow Type/, 'Outflow');
  await expect(list.getByText('No transactions available.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Transaction Type All' })).toBeVisible();

  server.faults.set('/api/api/transaction-flow', { drop: true, times: 1 });
  await choose(page, /^Flow Type/, 'InFlow');
  await expect(list.getByText('The transactions could not be loaded.')).toBeVisible();
  await expect(list.getByText('No transactions available.')).toHaveCount(0);
});

test('whoever buys from the portfolio finds it in the reports that were open before', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server));
  await passSplash(page);
  await openPortfolio(page);
  const invested = async () => {
    const summary = await openTab(page, 'MF P&L');
    const line = summary.getByText('Purchase', { exact: true }).locator('xpath=../..');
    return { line, amount: amountIn(await line.getByText(/^₹/).textContent()) };
  };
  const before = await invested();
  const bought = (await openTab(page, 'Transactions')).getByText('₹2,500.00', { exact: true });
  await expect(page.getByText('Folio: 55810263').first()).toBeVisible();
  await expect(bought).toHaveCount(0);

  await openTab(page, 'MF Reports');
  await page.getByRole('button', { name: /^Vikram/ }).click();
  await press(page, 'MF Report');
  await page.getByRole('button', { name: 'Invest More' }).first().click();
  await choose(page, /^Select Client/, /NADK0401/);
  await page.getByRole('textbox', { name: /^Amount/ }).fill('2500');
  const payment = page.waitForEvent('popup');
  await press(page, 'Checkout');
  await (await payment).getByRole('button', { name: 'Pay' }).click();
  await seen(await payment, /^Thank you/);
  await comeBack(page);
  await press(page, 'Ok');
  await press(page, 'Close');
  await press(page, 'Back');

  await openTab(page, 'Transactions');
  await expect(bought).toBeVisible();
  const { line } = await invested();
  await expect(line).toContainText(`₹${(before.amount + 2500).toLocaleString('en-IN')}`);
  // Nothing has changed since, so nothing is asked again.
  const asked = server.requests.length;
  await openTab(page, 'Transactions');
  await settled(page);
  expect(server.requests).toHaveLength(asked);
});
