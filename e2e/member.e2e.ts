import type { Locator, Page } from '@playwright/test';

import { expect, passSplash, sent, settled, signedIn, startAt, test } from './app';
import { choose, comeBack, press, scrollTo } from './forms';
import { uploadStatement } from './visits';

const folios = '/api/api/client-wise-all-investment';
const transactions = '/api/api/latest-transaction';
const statement = '/kestraN/cas/upload-cas-pdf';

const amountIn = (text: string | null) => Number(text!.replace(/[^\d.-]/g, ''));

/** What stands below a label, on each card that has it. */
const amountsUnder = async (page: Page, label: string) =>
  (await page.getByText(label, { exact: true }).locator('xpath=following-sibling::*[1]').allTextContents()).map(
    amountIn,
  );

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

async function middleOf(text: Locator) {
  const { x, width } = (await text.boundingBox())!;
  return x + width / 2;
}

async function openMember(page: Page, name: RegExp) {
  const row = page.getByRole('button', { name });
  const text = await row.textContent();
  await row.click();
  await press(page, 'MF Report');
  return amountIn(text!.match(/₹([\d,]+?)₹/)![1]);
}

test('one figure is the same in a member’s row, the member’s report, the folios and their transactions', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server));
  await passSplash(page);
  await press(page, 'Portfolio');

  await page.getByRole('button', { name: /^Shalini/ }).waitFor();
  await page.clock.fastForward('20:00');
  server.faults.set(folios, { drop: true, times: 1 });
  const value = await openMember(page, /^Shalini/);
  await expect(page.getByText('The folios could not be loaded.')).toBeVisible();
  expect(await amountsUnder(page, 'Current Value')).toContain(value);
  await press(page, 'Try Again');
  await expect(page.getByText('Folio: 70218804')).toBeVisible();
  expect(sum(await amountsUnder(page, 'Current'))).toBe(value);
  const [above, below] = ['XIRR', 'Abs. Rtn.'].map((label) => page.getByText(label, { exact: true }).last());
  expect(await middleOf(above)).toBeCloseTo(await middleOf(below), 0);

  // The totals are older than the folios, and asked about first. News of them changes what stands below them too.
  server.state.invest(server.state.account('shalini')!, 50_000);
  server.faults.set('/api/api/data-available', { reply: { status: 1 } });
  await page.clock.fastForward('13:00');
  await comeBack(page);
  await expect.poll(async () => sum(await amountsUnder(page, 'Current'))).toBe(value + 50_000);

  // News of the folios changes the totals above them too.
  server.state.invest(server.state.account('shalini')!, 50_000);
  await page.clock.fastForward('31:00');
  await page.getByRole('button', { name: 'Refresh' }).last().press('Enter');
  await expect(page.getByText('₹21,58,797', { exact: true }).last()).toBeVisible();
  const current = await amountsUnder(page, 'Current');
  expect(sum(current)).toBe(value + 100_000);

  server.faults.set(transactions, { refuse: 'Please try later.', times: 1 });
  await press(page, /^Transaction Details/);
  await expect(page.getByText('Please try later.')).toBeVisible();
  await press(page, 'Try Again');
  await expect(page.getByText('Transaction Date:')).toHaveCount(2);
  const [folio, ...lots] = [
    ...(await amountsUnder(page, 'Current')).slice(-1),
    ...(await amountsUnder(page, 'Current Value')).slice(-2),
  ];
  expect(folio).toBe(current[1]);
  expect(sum(lots)).toBe(folio);

  const { portfolio } = server.state;
  const open = portfolio.folios.find(({ number }) => number === '70218804')!;
  portfolio.buy(open, 50_000);
  await page.clock.fastForward('31:00');
  await comeBack(page);
  await expect(page.getByText('Transaction Date:')).toHaveCount(3);
});

test('late folios stay with their member, a turned card stays turned, and an ended session leaves nothing behind', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server));
  await passSplash(page);
  await press(page, 'Portfolio');

  const answer = server.faults.hold(folios);
  await openMember(page, /^Shalini/);
  await press(page, 'Back');
  await press(page, 'Close');
  await openMember(page, /^Venkat/);
  answer();
  await settled(page);
  await expect(page.getByText('Folio: 88120401')).toBeVisible();
  await expect(page.getByText('Folio: 70218804')).toHaveCount(0);

  // The first cards of a list never go away, so one further down has to remember its side.
  const card = page.getByText('Folio: 88120415');
  await scrollTo(page, card);
  await card.locator('xpath=following-sibling::button').click();
  const back = page.getByRole('button', { name: /Joint Holder 1/ });
  await expect(back).toBeVisible();
  await scrollTo(page, page.getByText('Folio: 88120430'));
  await expect(back).toHaveCount(0);
  await scrollTo(page, back, -500);
  await back.click();
  await expect(back).toBeHidden();

  server.faults.set('/api/api/fund-analysis', { status: 401 });
  await page.getByRole('button', { name: 'Fund Analysis' }).first().click();
  await expect(page.getByText('Folio: 88120401')).toHaveCount(0);
  const kept = () => page.evaluate(() => Object.keys(localStorage).filter((key) => /folio/i.test(key)));
  await expect.poll(kept).toEqual([]);
});

test('a statement is refused, lost, taken, and opens the report of who it belongs to', async ({
  page,
  server,
  openApp,
}) => {
  const choose = async (name: string) => {
    await press(page, /^Select Client/);
    await page.getByRole('option', { name }).click();
  };
  await openApp({}, signedIn(server));
  await passSplash(page);
  await press(page, 'More');
  await press(page, 'Upload CAS');
  await press(page, 'Proceed To Upload');
  await choose('Sunita Nadkarni');

  await uploadStatement(page, 'Upload File', 'a letter');
  await expect(page.getByText('Please choose the PDF that the registrar sent you.')).toBeVisible();
  await press(page, 'Ok');
  server.faults.set(statement, { drop: true, times: 1 });
  await uploadStatement(page, 'Upload File');
  await expect(page.getByText(/problem while communicating with server/)).toBeVisible();
  await press(page, 'Upload File');
  await expect(page.getByText('Please select file.')).toBeVisible();

  // What ends after the dialog was closed promises no report of whoever is chosen by then.
  const answer = server.faults.hold(statement);
  await uploadStatement(page, 'Upload File');
  await press(page, 'Close');
  await press(page, 'Upload CAS');
  await press(page, 'Proceed To Upload');
  await choose('Tanvi Nadkarni');
  answer();
  await expect(page.getByText('CAS Uploaded Successfully.')).toBeVisible();
  await press(page, 'Ok');
  const report = page.getByRole('button', { name: 'View Report' });
  await expect(report).toHaveCount(0);

  await choose('Sunita Nadkarni');
  await uploadStatement(page, 'Upload File');
  await press(page, 'Ok');
  await report.click();
  await expect(page.getByText('PAN: AGTPN7730C')).toHaveCount(1);
  await expect(page.getByText('Folio: 40381102')).toBeVisible();
  const [current] = await amountsUnder(page, 'Current');
  await expect(page.getByText(`₹${current.toLocaleString('en-IN')}`, { exact: true })).toHaveCount(2);
  await press(page, /^Transaction Details/);
  await expect(page.getByText('Transaction Date:')).toHaveCount(1);
  const clients = sent(server, statement).map(({ fields }) => (fields as [string, unknown][])[1]);
  expect(clients).toEqual(Array(4).fill(['client_id', '310402']));
});

test('nothing of one member stands under another, after a restart either', async ({ page, server, openApp }) => {
  const holdings = '/api/api/get-sell-scheme-list';
  const ofVikram = page.getByText(/10294417/).filter({ visible: true });
  await openApp({}, signedIn(server));
  await startAt(page, 'SellSelectClient');
  await expect(ofVikram).not.toHaveCount(0);
  server.faults.hold(holdings);
  await choose(page, /^Select Family Member/, /Sunita/);
  await expect.poll(() => sent(server, holdings)).toHaveLength(2);
  await settled(page);
  await expect(ofVikram).toHaveCount(0);

  await page.reload();
  await startAt(page, 'MemberReport', { member: { ID: '310401', Name: 'Vikram Nadkarni' } });
  await expect(ofVikram).not.toHaveCount(0);
  await page.reload();
  server.faults.hold(folios);
  await startAt(page, 'MemberReport', { member: { ID: '310403', Name: 'Aditya Nadkarni' } });
  await expect.poll(() => sent(server, folios)).toHaveLength(2);
  await settled(page);
  await expect(ofVikram).toHaveCount(0);
});
