import type { PlatformServer } from '../server';

import { expect, passSplash, sent, settled, signedIn, test } from './app';
import { comeBack } from './forms';

const offersAddress = '/api/vendrel-api/get-nfo-detail';

test('a new fund opens once there is a folio for it; refused, the offers go without a word', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server));
  await passSplash(page);
  const offer = page.getByRole('link', { name: 'New fund offer: Triveni Manufacturing Fund' });
  const question = page.getByRole('alertdialog', { name: 'Folio not found!' });
  await offer.click();
  await question.getByRole('button', { name: 'Cancel' }).click();
  await expect(question).toHaveCount(0);

  await offer.click();
  await question.getByRole('button', { name: 'Create Folio' }).click();
  const folio = page.frameLocator('iframe[title="Create Folio"]');
  await expect(folio.getByText('in the name of Vikram Nadkarni')).toBeVisible();
  await folio.getByRole('button', { name: 'Create' }).click();
  await expect(folio.getByText('Your folio is ready.')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();

  await expect.poll(() => sent(server, offersAddress).length).toBe(2);
  await offer.click();
  const order = page.frameLocator('iframe[title="Triveni Manufacturing Fund"]');
  await expect(order.getByText('Units cost ₹10')).toBeVisible();
  server.faults.set(offersAddress, { drop: true, times: 1 });
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByText('Problem in communicating with server')).toBeVisible();
  await expect(offer).toHaveCount(1);

  server.faults.set(offersAddress, { refuse: 'No offers today.' });
  await page.clock.fastForward('31:00');
  await comeBack(page);
  await expect(offer).toHaveCount(0);
  await expect(page.getByText('No offers today.')).toHaveCount(0);
});

test('links lead to the distributor’s own app, and to what client firms add', async ({ page, server, openApp }) => {
  await page.context().route(/^https/, (route) => route.fulfill({ body: 'a page' }));
  const opens = async (name: string, url: string) => {
    const popup = page.waitForEvent('popup');
    await page.getByRole('link', { name }).or(page.getByRole('button', { name })).click();
    const opened = await popup;
    expect(opened.url()).toBe(url);
    await opened.close();
  };
  await openApp({ brand: 'sahyadri' }, signedIn(server));
  await passSplash(page);
  await opens('Your MFD', 'https://play.google.com/store/apps/details?id=in.kaveriwealth.investor');
  await opens('Shop on Sahyadri', 'https://shop.sahyadri.example.com/');
  await page.getByRole('button', { name: 'More links' }).click();
  await opens('Tax calendar', 'https://sahyadri.example.com/tax-calendar');
  await expect(page.getByRole('link', { name: 'Tax calendar' })).toBeVisible();
  await page.getByRole('button', { name: 'Close', exact: true }).last().click();
  await expect(page.getByRole('link', { name: 'Tax calendar' })).toHaveCount(0);
});

test('a floating button unfolds a client firm’s links', async ({ page, server, openApp }) => {
  await page.context().route(/^https/, (route) => route.fulfill({ body: 'a page' }));
  await openApp({ brand: 'tapi' }, signedIn(server));
  await passSplash(page);
  await page.getByRole('button', { name: 'New', exact: true }).click();
  const popup = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Our research' }).click();
  expect((await popup).url()).toBe('https://tapi.example.com/research');
  await expect(page.getByRole('button', { name: 'Our research' })).toHaveCount(0);
});

const celebrate = ({ state }: PlatformServer, userName: string) => {
  const today = new Date().toLocaleDateString('en-CA', { timeZone: 'Asia/Kolkata' });
  state.account(userName)!.born = `1971${today.slice(4)}`;
};

test('a newcomer is greeted before anything else is asked', async ({ page, server, openApp }) => {
  celebrate(server, 'meera');
  await openApp({ brand: 'kaveri-start' }, signedIn(server, 'meera'));
  await passSplash(page);
  await expect(page.getByRole('heading', { name: 'Happy Birthday !!!' })).toBeVisible();
  await settled(page);
  await page.clock.runFor(2000);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await page.getByRole('button', { name: "Let's go ahead" }).click();
  await expect(page.getByText(/^Your Video KYC is not verified/)).toBeVisible();
});

test('a birthday is greeted once, and remembered all day', async ({ page, server, openApp }) => {
  celebrate(server, 'investor');
  await openApp({}, signedIn(server));
  await passSplash(page);
  const greeting = page.getByRole('heading', { name: 'Happy Birthday !!!' });
  const goAhead = page.getByRole('button', { name: "Let's go ahead" });
  await expect(greeting).toBeVisible();
  await goAhead.click();
  await expect(greeting).toHaveCount(0);

  await page.reload();
  await passSplash(page);
  await page.getByRole('button', { name: 'Happy Birthday' }).click();
  await expect(greeting).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(greeting).toHaveCount(0);
});
