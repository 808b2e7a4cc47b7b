import type { Page } from '@playwright/test';

import type { PlatformServer } from '../server';
import { allSpoilers, type Spoiler } from '../server/spoil';

import { expect, openScreen, passSplash, signedIn, test } from './app';
import { visits } from './visits';

/** What only a mistake of the app's own can bring about. */
function watchMistakes(page: Page) {
  const mistakes: string[] = [];
  page.on('pageerror', ({ stack, name, message }) => mistakes.push(stack || `${name}: ${message}`));
  page.on('console', (message) => {
    if (message.type() === 'error' && !message.text().startsWith('Failed to load')) mistakes.push(message.text());
  });
  return mistakes;
}

/** Waits until the app has asked for all that it wants, and has had time to draw the answers. */
function watchRequests(page: Page) {
  let open = 0;
  let last = Date.now();
  const change = (by: number) => () => {
    open += by;
    last = Date.now();
  };
  page.on('request', change(1));
  page.on('requestfinished', change(-1));
  page.on('requestfailed', change(-1));
  return async (pause = 60) => {
    let before;
    do {
      before = last;
      while (open > 0 || Date.now() - last < pause) await new Promise((resolve) => setTimeout(resolve, 10));
      // A page that is still drawing answers late, and may ask for more by then.
      await page.evaluate(() => 0);
    } while (before !== last);
  };
}

type Quiet = ReturnType<typeof watchRequests>;

const home = (page: Page) => page.getByRole('button', { name: 'Menu' });

/** Starts the app anew, with what it has stored by now. */
async function start(page: Page, server: PlatformServer, brand: string) {
  await page.goto(`${server.url}/?brand=${brand}`);
  await passSplash(page);
  await page.clock.runFor(400);
  await page.getByLabel('Password').or(home(page)).waitFor();
}

/** Goes to a screen whose replies may be spoiled. */
async function visit(page: Page, server: PlatformServer, quiet: Quiet, name: string, spoiler?: Spoiler) {
  const { route = name, from = route, brand = 'zentaro', params, isStart, isSignIn, prepare, act } = visits[name];
  prepare?.(server);
  server.faults.spoilAll = isStart ? spoiler : undefined;
  // From the second visit on it is enough to forget everything, unless the last one has led out of the app.
  const canStay = spoiler && !isStart && !isSignIn;
  if (isSignIn) await page.evaluate(() => localStorage.clear());
  if (canStay) await page.evaluate(() => __SCREENS__!.beginAnew());
  if (!canStay || !(await home(page).isVisible())) await start(page, server, brand);
  if (!isStart) {
    // The home screen's own questions do not count.
    if (!spoiler) await quiet();
    server.requests.length = 0;
    server.faults.spoilAll = spoiler;
    await openScreen(page, from, params);
  }
  if (!act) return;
  // Many ways end early now, and nobody should wait for that.
  if (spoiler) page.setDefaultTimeout(200);
  // Choices that are still on their way could not be opened.
  else await quiet(300);
  await act(page, server).finally(() => page.setDefaultTimeout(30_000));
}

// Each is six visits in one.
test.describe.configure({ timeout: 240_000 });

const rawValues = /\b(null|undefined|NaN|Infinity|Invalid Date)\b|\[object/;

for (const [name, { isSignIn, isTwin, sound = [] }] of Object.entries(visits)) {
  test(`${name} works with replies that are spoiled`, async ({ page, server, openApp }) => {
    page.setDefaultTimeout(30_000);
    page.on('request', (request) => {
      test.info().annotations.push({ type: 'asked', description: new URL(request.url()).pathname });
    });
    const mistakes = watchMistakes(page);
    const quiet = watchRequests(page);
    for (const path of sound) server.faults.set(path, {});
    await openApp({}, isSignIn ? {} : signedIn(server));
    await visit(page, server, quiet, name);
    await quiet();
    if (isTwin || !server.requests.length) return;

    for (const spoiler of allSpoilers) {
      // A spoiled reply may end the way early; what stands there then has to work as well.
      await visit(page, server, quiet, name, spoiler).catch(() => {});
      await quiet();
      await expect(page.getByRole('button').or(page.getByRole('textbox')).first(), spoiler).toBeVisible();
      expect(mistakes, spoiler).toEqual([]);
      const shown = await page.locator('body').ariaSnapshot();
      expect(shown, spoiler).not.toMatch(rawValues);
      expect(shown, spoiler).not.toContain('Oops');
    }
  });
}

test('every screen has its visit', async ({ page, openApp }) => {
  await openApp();
  await passSplash(page);
  const routes = new Set(Object.entries(visits).map(([name, { route = name }]) => route));
  expect(await page.evaluate(() => __SCREENS__!.names.toSorted())).toEqual([...routes].toSorted());
});
