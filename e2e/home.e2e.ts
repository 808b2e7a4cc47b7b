import type { PlatformServer } from '../server';

import { expect, figureOf, passSplash, sent, settled, signInAs, signedIn, test } from './app';
import { comeBack, passRest } from './forms';
import { pinch, swipe } from './touch';

const dashboard = '/api/api/dashboard-client';
const question = '/api/api/data-available';
const settings = '/api/app-api/mobile-feature-setting';
const vendrel = '/api/vendrel-api/client-atm-info-new';
const indexes = '/kestraN/app/live-rates';

const storedRecord = (date: string) => ({
  dashboardData: JSON.stringify({
    familyMFReport: { CurrentValue: '12,34,567.89', InvestedAmt: '10,00,000.00', showTodaysGain: true },
    familyMemberAllocation: [],
    myGoals: [],
  }),
  lastDasboardUpdatedDate: date,
});

const storedFigure = '₹12,34,567';
/** Before the platform's sample family last changed. */
const old = 'Thu Dec 17 2020 16:12:03 GMT+0530';

const asked = (server: PlatformServer, path: string) => sent(server, path).length;

test('a first visit fetches the family’s money, in up to four attempts, and keeps it', async ({
  page,
  server,
  openApp,
}) => {
  server.faults.set(dashboard, { drop: true, times: 4 });
  let answer = server.faults.hold(dashboard);
  await openApp({}, signedIn(server));
  await passSplash(page);
  const problem = page.getByText('Problem in communicating with server', { exact: true });
  for (const attempts of [1, 2, 3, 4]) {
    await expect.poll(() => asked(server, dashboard)).toBe(attempts);
    await expect(problem).toHaveCount(0);
    const loseThisOne = answer;
    answer = server.faults.hold(dashboard);
    loseThisOne();
    await page.clock.runFor(3000);
  }
  answer();
  await expect(problem).toBeVisible();
  // What is not known is not told as zero.
  expect(await page.locator('body').ariaSnapshot()).not.toMatch(/₹0|No holdings yet|once it is known/);
  await expect(page.getByText('Version: 1.0.0')).toHaveText('Version: 1.0.0');

  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByText(figureOf(server))).toBeVisible();
  await expect(page.getByRole('button', { name: 'Try Again' })).toHaveCount(0);
  await expect(page.getByText(/Last Updated On: \w{3} \d\d, \d{4} \d\d:\d\d:\d\d/)).toBeVisible();
  expect(asked(server, question)).toBe(0);
  const stored = await page.evaluate(() => JSON.parse(localStorage.dashboardData));
  expect(`₹${stored.familyMFReport.CurrentValue}`).toContain(figureOf(server));
});

test('what was stored shows before any reply, and rests for half an hour once the platform stands by it', async ({
  page,
  server,
  openApp,
}) => {
  server.faults.set(question, { reply: { status: 0 } });
  const answer = server.faults.hold(question);
  await openApp({}, { ...signedIn(server), ...storedRecord(old) });
  await passSplash(page);
  await expect(page.getByText(storedFigure)).toBeVisible();
  answer();
  await expect.poll(() => asked(server, question)).toBe(1);
  await expect(page.getByText('Last Updated On: Dec 17, 2020 16:12:03')).toBeVisible();

  await page.clock.fastForward('29:00');
  await comeBack(page);
  await page.clock.fastForward('02:00');
  await settled(page);
  for (const path of [question, settings]) expect(asked(server, path), path).toBe(1);
  await comeBack(page);
  await expect.poll(() => asked(server, question)).toBe(2);
  await settled(page);
  expect(asked(server, dashboard)).toBe(0);
});

test('newer figures replace the stored ones; refused or lost, the stored ones stay', async ({
  page,
  server,
  openApp,
}) => {
  server.faults.set(dashboard, { refuse: 'Your statement is being prepared.', times: 1 });
  await openApp({}, { ...signedIn(server), ...storedRecord(old) });
  await passSplash(page);
  await expect(page.getByText('Your statement is being prepared.')).toBeVisible();
  await expect(page.getByText(storedFigure)).toBeVisible();

  // The half hour begins with an answer, so the next return asks again.
  server.faults.set(dashboard, { drop: true, times: 1 });
  await comeBack(page);
  await expect.poll(() => asked(server, dashboard)).toBe(2);
  await expect(page.getByText(storedFigure)).toBeVisible();
  await page.clock.runFor(3000);
  await expect(page.getByText(figureOf(server))).toBeVisible();
  await expect(page.getByText(storedFigure)).toHaveCount(0);
});

test('what the investor draws from the liquid fund leaves the family’s value too', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server));
  await passSplash(page);
  const before = page.getByText(figureOf(server));
  await expect(before).toBeVisible();
  // The clock that jumped over the splash is ahead of the platform's, which would hide the withdrawal.

  await page.getByRole('button', { name: 'Withdraw' }).click();
  const bank = page.frameLocator('iframe[title="Vendrel"]');
  await bank.getByLabel('Amount in rupees').fill('25000');
  await bank.getByRole('button', { name: 'Withdraw' }).click();
  await expect(bank.getByText('within minutes')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByText(figureOf(server))).toBeVisible();
  await expect(before).toHaveCount(0);
});

test('the next family on the same phone never sees the first one’s money', async ({ page, server, openApp }) => {
  const late = [dashboard, vendrel].map((path) => server.faults.hold(path));
  await openApp({}, { ...signedIn(server), ...storedRecord(old), onboardingShown: 'true' });
  await passSplash(page);
  await expect.poll(() => asked(server, dashboard)).toBe(1);

  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByText('Logout').click();
  await page.getByRole('button', { name: 'OK' }).click();
  await signInAs(page, 'investor2');

  await expect(page.getByText('Version: 1.0.0')).toBeVisible();
  // From the first moment, and not with the layout half a second later.
  expect(await page.getByText('Portfolio Monthly Trend').count()).toBe(1);
  await page.clock.runFor(600);
  await expect(page.getByText('Current Value')).toBeVisible();
  await expect(page.getByText(storedFigure)).toHaveCount(0);
  for (const answer of late) answer();
  await expect(page.getByText(figureOf(server, 'investor2'))).toBeVisible();
  await expect(page.getByText(figureOf(server))).toHaveCount(0);
});

test('a tab whose investor has signed out in another one shows the next family, and leaves their entries alone', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server));
  await passSplash(page);
  await expect(page.getByText(figureOf(server))).toBeVisible();
  const late = server.faults.hold(dashboard);
  await page.clock.fastForward('31:00');
  server.faults.set(question, { reply: { status: 1 } });
  await comeBack(page);
  await expect.poll(() => asked(server, dashboard)).toBe(2);

  const other = await page.context().newPage();
  await other.goto(`${server.url}/api/nothing`);
  const next = signedIn(server, 'investor2');
  await other.evaluate((entries) => {
    localStorage.clear();
    Object.assign(localStorage, entries);
  }, next);
  await other.close();
  late();
  await passSplash(page);
  await expect(page.getByText(figureOf(server, 'investor2'))).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem('clientID'))).toBe(next.clientID);
});

test('the More grid stays open under what it opens; notices lead to their pages', async ({ page, server, openApp }) => {
  await openApp({}, signedIn(server));
  await passSplash(page);
  await page.context().route('https://learn.example.com/**', (route) => route.fulfill({ body: 'Step-up SIP' }));
  const link = page.waitForEvent('popup');
  await page.getByRole('link', { name: /^A SIP that grows/ }).click();
  const opened = await link;
  expect(opened.url()).toBe('https://learn.example.com/step-up-sip');
  // What opens here cannot reach back into the app's own tab.
  expect(await opened.evaluate(() => window.opener)).toBeNull();
  await opened.close();

  await page.getByRole('button', { name: 'More', exact: true }).click();
  await page.getByRole('button', { name: 'Upload CAS' }).click();
  const upload = page.getByRole('dialog', { name: 'Upload CAS' });
  await upload.getByRole('button', { name: 'Close' }).first().click();
  await expect(upload).toHaveCount(0);
  await page.clock.runFor(500);
  await expect(page.getByRole('dialog', { name: 'More' })).toBeVisible();
  await page.keyboard.press('Escape');
  await page.clock.runFor(200);
  await expect(page.getByRole('dialog', { name: 'More' })).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Home', exact: true })).toHaveAttribute('aria-current', 'page');
});

test('what arrives late above the family’s value does not move it, and peeps out; no scrolling ends what is typed', async ({
  page,
  server,
  openApp,
}) => {
  const late = [
    indexes,
    '/kestraN/app/retrieve-announcement',
    '/kestraN/app/arn-banner-template',
    '/kestraN/app/app-redirection-info',
    '/api/vendrel-api/get-nfo-detail',
  ].map((path) => server.faults.hold(path));
  await openApp({}, signedIn(server));
  await passSplash(page);
  const value = page.getByText(figureOf(server));
  await expect(value).toBeInViewport();
  const place = async () => (await value.boundingBox())!.y;
  const before = await place();
  for (const answer of late) answer();
  // A tenth of it, with its corners: less would look like a fault of the drawing.
  await expect(page.getByRole('link', { name: 'New fund offer: Triveni' })).toBeInViewport({ ratio: 0.1 });
  await expect(page.getByText('Bharat 50')).toBeInViewport();
  await expect.poll(place).toBeCloseTo(before, 0);

  const amount = page.getByLabel('Amount to invest in rupees');
  await amount.fill('5');
  await page.mouse.wheel(0, 40);
  await page.clock.runFor(500);
  await page.keyboard.type('0000');
  await expect(amount).toHaveValue('50000');
});

test('a balance or funds that got lost are told as that, and come with another try or the next visit', async ({
  page,
  server,
  openApp,
}) => {
  server.faults.set(vendrel, { drop: true, times: 2 });
  server.faults.set('/api/mfu-api/get-top-performing-category', { drop: true, times: 1 });
  await openApp({}, signedIn(server));
  await passSplash(page);
  await expect(page.getByText('The balance could not be loaded.')).toBeVisible();
  await expect(page.getByText('The recommended funds could not be loaded.')).toBeVisible();
  // The address of the service's page was lost as well, so a tap asks for it anew.
  await page.getByRole('button', { name: 'Withdraw' }).click();
  await expect.poll(() => asked(server, vendrel)).toBe(2);
  await expect(page.getByText('The balance could not be loaded.')).toBeVisible();
  await page.getByRole('button', { name: 'Try Again' }).first().click();
  await expect(page.getByText('The balance could not be loaded.')).toHaveCount(0);
  await settled(page);
  await expect(page.getByRole('button', { name: 'Flexi Cap' })).toHaveCount(0);
  await comeBack(page);
  await expect(page.getByRole('button', { name: 'Flexi Cap' })).toBeVisible();
});

test('a morning without answers: yesterday’s balance tells its day, and the market’s levels are gone until the next visit', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server));
  await passSplash(page);
  const market = page.getByText('Bharat 50');
  const balanceOf = page.getByText(/^Last Updated On: \w{3} \d\d, \d{4}/);
  await expect(market).toBeVisible();
  await expect(page.getByRole('main').getByText('Vikram Nadkarni')).toBeVisible();
  await expect(balanceOf).toHaveCount(0);

  for (const path of [vendrel, indexes]) server.faults.set(path, { drop: true, times: 1 });
  await page.clock.fastForward('24:00:00');
  await comeBack(page);
  await expect(balanceOf).toBeVisible();
  await expect(market).toHaveCount(0);
  await comeBack(page);
  await expect(market).toBeVisible();
  await expect(balanceOf).toHaveCount(0);
});

test('pictures and charts that were lost for a moment come by themselves', async ({ page, server, openApp }) => {
  const lost = new Set<string>();
  const files = ['**/pictures/banner-step-up.svg', '**/page-*.js'];
  for (const file of files) {
    await page.route(file, (route) => {
      lost.add(file);
      return route.abort();
    });
  }
  await openApp({}, signedIn(server));
  await passSplash(page);
  await expect.poll(() => lost.size).toBe(2);
  const chart = page.locator('iframe[title="Return Calculator"]');
  const banner = page.getByRole('link', { name: 'Banner 1' });
  // Its words can be read meanwhile.
  await expect(banner.getByLabel('Loading')).toHaveCount(0);
  for (const file of files) await page.unroute(file);
  const comes = page.waitForResponse(/banner-step-up/);
  await page.clock.runFor(10_000);
  await comes;
  await expect(chart).toBeAttached();
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 320, height: 640 } });

  test('the family’s chart ends above the tab bar', async ({ page, server, openApp }) => {
    await openApp({}, signedIn(server));
    await passSplash(page);
    await expect(page.getByText(figureOf(server))).toBeInViewport();
    const boxOf = async (role: 'img' | 'button', name: string) => (await page.getByRole(role, { name }).boundingBox())!;
    const bar = await boxOf('button', 'Transact');
    // While something arrives above, the page moves for a moment.
    const end = async () => {
      const { y, height } = await boxOf('img', 'Portfolio Monthly Trend');
      return y + height;
    };
    await expect.poll(end).toBeLessThan(bar.y);
  });
});

test.describe('by touch', () => {
  test.use({ hasTouch: true });

  test('the page follows a finger, whatever arrives above meanwhile', async ({ page, server, openApp }) => {
    const showNotices = server.faults.hold('/kestraN/app/retrieve-announcement');
    await openApp({}, signedIn(server));
    await passSplash(page);
    await page.getByRole('slider', { name: 'New fund offers' }).waitFor();
    const value = page.getByText(figureOf(server));
    const { x, y } = (await value.boundingBox())!;
    await swipe(page, { x, y: y + 100 }, { x, y }, async () => {
      showNotices();
      await page.getByRole('slider', { name: 'Announcements' }).waitFor();
    });
    const moved = y - (await value.boundingBox())!.y;
    expect(moved).toBeGreaterThan(50);
    expect(moved).toBeLessThan(200);
  });

  test('two fingers enlarge a banner where it stands; made smaller, it fits again', async ({
    page,
    server,
    openApp,
  }) => {
    await openApp({}, signedIn(server));
    await passSplash(page);
    await page.getByRole('button', { name: 'Banner 1, full screen' }).click();
    const picture = page.getByLabel('Banner', { exact: true });
    await expect(page.getByRole('dialog', { name: 'Picture' })).toBeVisible();
    await expect(picture).toHaveCSS('transform', 'matrix(1, 0, 0, 1, 0, 0)');
    await passRest(page);
    await pinch(page, { x: 200, y: 400 }, 100, 200);
    await expect(picture).toHaveCSS('transform', 'matrix(2, 0, 0, 2, 0, 0)');
    await pinch(page, { x: 200, y: 400 }, 200, 100);
    await expect(picture).toHaveCSS('transform', 'matrix(1, 0, 0, 1, 0, 0)');
  });
});
