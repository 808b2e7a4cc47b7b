/*
 * Runs the home page of the app in a browser against the test server and checks what an investor
 * sees there in each layout. The tests prepare the server's state or hold back a reply first, then
 * open the app signed in, pass the splash and compare the screen with that same state. A held
 * reply lets a test look at the page before and after its data arrive. Further tests cover an
 * empty family, a layout that comes late or by the address, and large amounts on a screen 320
 * pixels wide.
 */
import type { Locator } from '@playwright/test';

import { grouped } from '../server/money/amounts';

import { expect, figureOf, passSplash, signedIn, startAt, test } from './app';

/**
 * Each row holds the screen, the label of its balance, the exact name of its withdrawal button and
 * the words for the goal's progress. The spelling matters, since some layouts differ just by
 * capitals or by the order of the words.
 */
const layouts = [
  ['dashboard1', 'Available Balance', 'Instant Withdrawal', '43% Achieved'],
  ['dashboard2', 'Available Balance', 'Instant Withdrawal', '43%'],
  ['dashboard3', 'Current Balance', 'Instant Withdrawal', '43% Achieved'],
  ['dashboard4', 'Current Balance', 'Withdrawal', 'Achieved 43%'],
  ['dashboard5', 'Current Balance', 'WITHDRAWAL', 'Achieved 43%'],
  ['ombra', 'Your gateway to instant funds', 'WITHDRAWAL', '43% Achieved'],
] as const;

/** The family's money, which is asked for first, and what a phone might send before it. */
const ofHome = [
  '/api/api/dashboard-client',
  '/kestraN/mutual-fund/sip_details/family-wise',
  '/api/mfu-api/get-top-performing-category',
  '/api/api/get-notification-count-of-client',
  '/api/vendrel-api/client-atm-info-new',
  '/kestraN/app/live-rates',
  '/kestraN/app/retrieve-announcement',
  '/kestraN/app/arn-banner-template',
];

// Makes a separate test of each row; the screen's name keeps the titles distinct.
for (const [dashboardScreen, balance, withdrawal, achieved] of layouts) {
  test(`${dashboardScreen} shows the same family where its shape stood, and leads into its report and to its money`, async ({
    page,
    server,
    openApp,
  }) => {
    const { portfolio } = server.state;
    const folio = server.state.instantFolioOf(server.state.account('investor')!)!;
    // The reply stays back until answer() is called, so the place of the trend can be measured
    // while the figures are still missing.
    const answer = server.faults.hold('/api/api/dashboard-client');
    // In the order in which the phone asks: on a busy machine they may arrive in another.
    const asked: string[] = [];
    // Listens before the app opens, or the earliest requests would be missed.
    page.on('request', (request) => asked.push(new URL(request.url()).pathname));
    await openApp(dashboardScreen === 'ombra' ? { client: 'OMBRA' } : { dashboardScreen }, signedIn(server));
    await passSplash(page);
    const trend = page.getByText('Portfolio Monthly Trend');
    const place = async () => (await trend.boundingBox())!.y;
    // The page opens below the notices, in the very frame in which they come.
    await expect(trend).toBeInViewport();
    const before = await place();
    answer();
    await expect(page.getByText(figureOf(server))).toBeInViewport();
    // Takes the first request that is in the list and ignores all others, so a request for
    // something else may well come earlier.
    expect(asked.find((path) => ofHome.includes(path))).toBe(ofHome[0]);
    // A precision of -1 allows a difference of less than 5 pixels: from 300 the heading may move
    // to 304, but not to 305.
    await expect.poll(place).toBeCloseTo(before, -1);
    await expect(page.getByText(balance)).toBeVisible();
    // The address of the service's page comes with the amount.
    await expect(page.getByText(`₹${grouped(portfolio.holding(folio).value)}`)).toBeVisible();
    await expect(page.getByRole('button', { name: 'Retirement at 60' })).toContainText(achieved);

    // The pattern leaves out the first letter, so that both spellings, with a capital or a small
    // one, match.
    await page.getByRole('button', { name: /eport of the family/ }).click();
    await expect(page.getByRole('tab', { name: 'MF Reports' })).toHaveAttribute('aria-selected', 'true');
    await page.getByRole('button', { name: 'Back' }).click();
    // Without exact, a name also matches as a part and regardless of capitals.
    await page.getByRole('button', { name: withdrawal, exact: true }).click();
    await expect(page.frameLocator('iframe[title="Vendrel"]').getByText('Withdraw to your bank')).toBeVisible();
  });
}

test('a family without holdings reads that it has none', async ({ page, server, openApp }) => {
  server.state.portfolio.folios.splice(0);
  await openApp({}, signedIn(server));
  await passSplash(page);
  await expect(page.getByText('No holdings yet.')).toBeVisible();
});

test('a distributor’s layout that arrives late shows at once', async ({ page, server, openApp }) => {
  // The look must change before the app opens. As the reply with it is held, the page starts with
  // the other layout, and the words for the balance tell which one is showing.
  server.state.distributor(1042)!.look.dashboardScreen = 'dashboard4';
  const answer = server.faults.hold('/kestraN/other/dashboard-view');
  await openApp({ brand: 'kaveri' }, signedIn(server));
  await passSplash(page);
  await expect(page.getByText('Available Balance')).toBeVisible();
  answer();
  await expect(page.getByText('Current Balance')).toBeVisible();
});

test('the address shows another layout on a later visit too', async ({ page, server, openApp }) => {
  await openApp({ brand: 'kaveri' }, signedIn(server));
  await passSplash(page);
  await expect(page.getByText('Available Balance')).toBeVisible();
  // Leaving before the configuration is stored would make the next visit a first one, and the test
  // would prove nothing about a later visit.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('appConfig'))).not.toBeNull();
  await page.goto(`${server.url}/?dashboardScreen=dashboard4`);
  await passSplash(page);
  await expect(page.getByText('Current Balance')).toBeVisible();
});

test.describe('on a narrow phone', () => {
  test.use({ viewport: { width: 320, height: 700 } });

  for (const dashboardScreen of ['dashboard3', 'dashboard4']) {
    test(`no digit of a large amount is cut in ${dashboardScreen}`, async ({ page, server, openApp }) => {
      const data = { FamilyMFReport: { CurrentValue: '1,23,45,67,890.00' } };
      server.faults.set('/api/api/dashboard-client', { reply: { status: 1, data } });
      const balance = { vendrel: 1, totalAmt: '12,34,56,789.12' };
      server.faults.set('/api/vendrel-api/client-atm-info-new', { reply: { status: 1, data: balance } });
      await openApp({ dashboardScreen }, signedIn(server));
      await passSplash(page);
      const amount = page.getByLabel('Amount to invest in rupees');
      await amount.fill('1234567890');
      for (const figure of [page.getByText('₹1,23,45,67,890'), page.getByText('₹12,34,56,789.12'), amount]) {
        await figure.scrollIntoViewIfNeeded();
        // Content wider than its box is cut: a scrollWidth of 210 in a clientWidth of 200 counts,
        // equal widths do not.
        const isCut = () => figure.evaluate(({ scrollWidth, clientWidth }) => scrollWidth > clientWidth);
        await expect.poll(isCut).toBe(false);
      }
    });
  }

  test('the crores of a goal stay on its card', async ({ page, server, openApp }) => {
    server.state.invest(server.state.account('investor')!, 1_234_567_890);
    await openApp({}, signedIn(server));
    await startAt(page, 'GoalTracker');
    const goal = page.getByRole('button', { name: /^60 Yrs/ });
    // The right edge of a part, in pixels of the page: x 40 and width 200 give 240.
    const endOf = async (part: Locator) => {
      const { x, width } = (await part.boundingBox())!;
      return x + width;
    };
    expect(await endOf(goal.getByText(/^₹1,24,/))).toBeLessThan(await endOf(goal));
  });
});
