import { expect, passSplash, sent, signedIn, test } from './app';
import { press } from './forms';

const invest = 'Invest Sahyadri Large Cap Fund - Growth';

test('a recommended fund is ordered for the member chosen, and the list waits behind the form', async ({
  page,
  server,
  openApp,
}) => {
  const members = '/api/api/get-family-member';
  await openApp({}, signedIn(server));
  await passSplash(page);
  await press(page, 'Large Cap');
  await page.getByRole('button', { name: invest }).dblclick();
  await page.getByRole('option', { name: /NADK0408/ }).click();
  expect(sent(server, members)).toHaveLength(1);
  await expect(page.getByRole('button', { name: /^Venkatanarasimha.*, change the member/ })).toBeVisible();
  await page.getByLabel(/^Lumpsum Amount/).fill('5000');
  await press(page, 'Add to Cart');
  await expect(page.getByText('Added to cart successfully.')).toBeVisible();
  const [order] = server.state.orders.of(server.state.clients, 'BSE', 'cart');
  expect([order.registration.code, order.scheme.code]).toEqual(['NADK0408', 'SHY101']);

  await page.clock.runFor(2000);
  await expect(page.getByRole('heading', { name: 'Checkout' })).toBeVisible();
  await press(page, 'Back');
  await press(page, 'Back');
  await expect(page.getByRole('button', { name: invest })).toBeVisible();
  await page.keyboard.press('Escape');
  await press(page, 'Short Duration');
  await press(page, 'Invest Neelgiri Short Duration Fund - Growth');
  await expect(page.getByText('BSE Scheme not mapped properly in this category')).toBeVisible();
});

test('who has MFU besides chooses the way, and each way has its own members and form', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server, 'roshan'));
  await passSplash(page);
  await press(page, 'Short Duration');
  await press(page, 'Invest Neelgiri Short Duration Fund - Growth');
  await press(page, 'BSE');
  await expect(page.getByText('BSE Scheme not mapped properly in this category')).toBeVisible();
  await press(page, 'MFU');
  await page.getByRole('option', { name: /20977RS001/ }).click();
  await expect(page.getByRole('button', { name: 'Roshan Sethna, change the member' })).toBeVisible();
  await expect(page.getByText('Neelgiri Short Duration Fund - Growth').last()).toBeVisible();
});

test('the investor of another exchange comes to its own form', async ({ page, server, openApp }) => {
  await openApp({}, signedIn(server, 'investor2'));
  await passSplash(page);
  await press(page, 'Large Cap');
  await press(page, invest);
  await page.getByRole('option', { name: /5012097728/ }).click();
  await page.getByLabel(/^Lumpsum Amount/).fill('5000');
  await press(page, 'Add to Cart');
  await expect(page.getByText('Added to cart successfully.')).toBeVisible();
  const [order] = server.state.orders.of(server.state.clients, 'NSE', 'cart');
  expect([order.registration.code, order.scheme.code]).toEqual(['5012097728', 'SHY101']);
});

for (const [who, user, appType, words] of [
  ['whom the distributor lets order nothing', 'rohan', 'common', 'not enabled to you. Kindly contact your advisor.'],
  ['whose exchange takes no such orders', 'tanvi', 'common', 'No exchange is assigned by MFD.'],
  ['whom BSE does not know yet', 'arjun', 'robo', 'You are not registered in BSE Star MF.'],
  ['who has not handed in any papers', 'meera', 'robo', 'Your Video KYC is not verified.'],
] as const) {
  test(`an investor ${who} hears why nothing can be bought`, async ({ page, server, openApp }) => {
    await openApp({ appType }, signedIn(server, user));
    await passSplash(page);
    // The home screen itself reminds newcomers of what they lack, once a day.
    if (appType === 'robo') await press(page, /^cancel$/i);
    await press(page, 'Large Cap');
    await press(page, invest);
    await expect(page.getByText(words)).toBeVisible();
    await expect(page.getByRole('option')).toHaveCount(0);
  });
}
