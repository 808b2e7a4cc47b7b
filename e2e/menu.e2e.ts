import type { Page } from '@playwright/test';

import { expect, openScreen, passSplash, settled, signedIn, signInAs, test, waitForNotices } from './app';
import { heading } from './forms';
import { swipe } from './touch';

const openMenu = (page: Page) => page.getByRole('button', { name: 'Menu' }).click();
const entry = (page: Page, name: string) => page.getByRole('button', { name });
const storePage = 'https://play.google.com/store/apps/details?id=in.zentaro.investor';

test('the menu shares the app and looks for a newer one', async ({ page, server, openApp, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await context.route('https://play.google.com/**', (route) => route.fulfill({ body: 'the store' }));
  await openApp({}, signedIn(server));
  await passSplash(page);
  await expect(entry(page, 'Logout')).toHaveCount(0);
  await openMenu(page);
  await expect(entry(page, 'Profile of Vikram Nadkarni')).toBeVisible();

  await entry(page, 'Share').click();
  await expect(page.getByText('The link is copied.')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(storePage);

  await entry(page, 'Check for Updates').click();
  await expect(page.getByText('Your app is already up to date.')).toBeVisible();

  server.state.version = '99.0';
  await entry(page, 'Check for Updates').click();
  const update = page.getByRole('button', { name: 'Update', exact: true });
  const [store] = await Promise.all([context.waitForEvent('page'), update.click()]);
  await expect(store).toHaveURL(storePage);
  await expect(entry(page, 'Check for Updates New version')).toBeVisible();

  await page.keyboard.press('Escape');
  await expect(entry(page, 'Logout')).toHaveCount(0);
});

test('a newer app announces itself at home after ten seconds, over nothing else, and then rests for two days', async ({
  page,
  server,
  openApp,
}) => {
  server.state.version = '99.0';
  const news = page.getByRole('heading', { name: "What's New in the App" });
  const openHome = async (moveOn = async () => {}) => {
    await passSplash(page);
    await entry(page, 'Later').click();
    await expect(entry(page, 'Menu')).toBeVisible();
    await expect(news).toHaveCount(0);
    await moveOn();
    await page.clock.runFor(10_000);
  };
  await openApp({}, signedIn(server));
  await openHome(async () => {
    await openScreen(page, 'Help');
    await heading(page, 'Help');
  });
  await settled(page);
  await expect(news).toHaveCount(0);
  await entry(page, 'Back').click();
  await expect(news).toBeVisible();
  await expect(page.getByText('Goals on your home screen')).toBeVisible();
  await entry(page, 'Not Now').click();
  await expect(news).toHaveCount(0);

  await page.reload();
  await openHome();
  await expect(news).toHaveCount(0);
  await openMenu(page);
  await entry(page, "What's New").click();
  await expect(news).toBeVisible();
});

test('after a logout the next investor’s menu shows nothing of the first', async ({ page, server, openApp }) => {
  await openApp({}, { ...signedIn(server), onboardingShown: 'true' });
  await passSplash(page);
  await openMenu(page);
  await expect(page.getByRole('button', { name: 'photos.example.com' })).toBeVisible();
  await entry(page, 'Logout').click();
  await entry(page, 'Cancel').click();
  await entry(page, 'Logout').click();
  await entry(page, 'OK').click();
  const events = await page.evaluate(() => globalThis.__ANALYTICS__);
  expect(events).toContainEqual({ name: 'logout_action', parameters: { arnID: 1042, clientID: 310401 } });

  server.faults.set('/kestraN/app/arn-social-media', { drop: true });
  await signInAs(page, 'investor2');
  await openMenu(page);
  await expect(entry(page, 'Profile of Kaizad Sethna')).toBeVisible();
  await expect(page.getByRole('img', { name: 'Ombra' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'example.com' })).toHaveCount(0);
  await expect(page.getByText('Nadkarni')).toHaveCount(0);
});

test.describe('by touch', () => {
  test.use({ hasTouch: true });

  test('a finger draws the menu out and back; the screen’s side takes taps all the same', async ({
    page,
    server,
    openApp,
  }) => {
    await openApp({}, signedIn(server));
    await passSplash(page);
    await waitForNotices(page);
    // Now and then the browser keeps the touches on one spot of a fresh page to itself, so the finger tries another.
    let y = 200;
    await expect(async () => {
      y += 100;
      await swipe(page, { x: 8, y }, { x: 250, y });
      await expect(entry(page, 'Logout')).toBeVisible({ timeout: 2000 });
    }).toPass({ timeout: 30_000 });
    await swipe(page, { x: 300, y: 600 }, { x: 40, y: 600 });
    await expect(entry(page, 'Logout')).toHaveCount(0);
    await entry(page, 'Menu').click({ position: { x: 4, y: 20 } });
    await expect(entry(page, 'Logout')).toBeVisible();
  });
});
