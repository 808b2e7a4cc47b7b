import type { Page } from '@playwright/test';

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
      await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn))));
    } while (before !== last);
  };
}

/** From the splash to what follows it: the sign-in or the home screen. */
async function begin(page: Page, beforeHome = () => {}) {
  await page.waitForFunction(() => '__ANALYTICS__' in globalThis);
  beforeHome();
  await passSplash(page);
  await page.clock.runFor(400);
  await page
    .getByLabel('Password')
    .or(page.getByRole('button', { name: 'Menu' }))
    .waitFor();
}

/** Opens a screen in place of the present one. False when the last way has led out of the app. */
const openAnew = (page: Page, name: string, params?: object) =>
  page.evaluate(
    ([name, params]) => {
      // In one step, or the home screen would be drawn in between and ask for everything.
      const screens = globalThis.__SCREENS__;
      if (!screens?.beginAnew()) return false;
      screens.open(name, params);
      return true;
    },
    [name, params] as const,
  );

/** The page that lies on top: its bar's name, and whether anything stands below the bar. */
async function pageOnTop(page: Page) {
  const main = page.getByRole('main').last();
  const title = main.locator('..').getByRole('heading', { level: 1 }).first();
  const isNamed = Boolean((await main.count()) && (await title.count()));
  return {
    main,
    title,
    name: isNamed && (await title.textContent()),
    isFilled: isNamed && (await main.innerText()) !== '',
  };
}

const rawValues = /\b(null|undefined|NaN|Infinity|Invalid Date)\b|\[object/;

for (const [name, visit] of Object.entries(visits)) {
  const { route = name, from = route, params, brand, isStart, isSignIn, isTwin, sound = [], prepare, act } = visit;
  test(`${name} works with replies that are spoiled`, async ({ page, server, openApp }) => {
    page.setDefaultTimeout(60_000);
    page.on('request', (request) => {
      test.info().annotations.push({ type: 'asked', description: new URL(request.url()).pathname });
    });
    const mistakes = watchMistakes(page);
    const quiet = watchRequests(page);
    for (const path of sound) server.faults.set(path, {});
    const stored = isSignIn ? {} : signedIn(server);
    prepare?.(server);
    // Each start is a newcomer's, also when a sign-in of the last one was answered late.
    if (isSignIn) await page.addInitScript(() => window === window.top && localStorage.clear());
    await openApp({ brand }, stored);
    // Drawing the home screen costs as much as all that follows, so other visits refuse it its answers.
    await begin(page, () => {
      if (!isStart && !isSignIn && from !== 'Dashboard') server.faults.all = { status: 503 };
    });
    if (!isStart) {
      await quiet();
      server.faults.all = undefined;
      server.requests.length = 0;
      await openScreen(page, from, params);
    }
    await quiet();
    const known = await pageOnTop(page);
    const isKept = !act && !prepare && !isStart && !isSignIn && known.isFilled;
    const wholePage = isKept && (await known.main.innerText());
    if (act) {
      // Choices that are still on their way could not be opened.
      await quiet(300);
      await act(page, server);
    }
    await quiet();
    if (isTwin || !server.requests.length) return;

    const openAgain = async (spoiler: Spoiler) => {
      prepare?.(server);
      server.faults.all = { spoil: spoiler };
      if (!isStart && !isSignIn && (await openAnew(page, from, params))) return;
      if (!isStart) server.faults.all = undefined;
      await page.goto(server.url);
      await begin(page);
      server.faults.all = { spoil: spoiler };
      if (!isStart) await openScreen(page, from, params);
    };
    for (const spoiler of allSpoilers) {
      await openAgain(spoiler);
      const isKnown = !isStart && from === route && route !== 'Dashboard';
      if (isKnown && known.name) await expect((await pageOnTop(page)).title, spoiler).toHaveText(known.name);
      if (isKnown && known.isFilled) await expect((await pageOnTop(page)).main, spoiler).not.toBeEmpty();
      // Many ways end early now, and nobody should wait for that; what stands there then has to work as well.
      page.setDefaultTimeout(200);
      await act?.(page, server).catch(() => {});
      page.setDefaultTimeout(60_000);
      await quiet();
      expect(mistakes, spoiler).toEqual([]);
      const shown = await page.locator('body').ariaSnapshot();
      expect(shown, spoiler).not.toMatch(rawValues);
      expect(shown, spoiler).not.toContain('Oops');
    }
    if (!wholePage) return;
    // What the phone has kept of such replies must not last.
    server.faults.all = undefined;
    await openAnew(page, from, params);
    await expect.poll(() => page.getByRole('main').last().innerText()).toContain(wholePage);
  });
}

test('every screen has its visit', async ({ page, openApp }) => {
  await openApp();
  await passSplash(page);
  const routes = new Set(Object.entries(visits).map(([name, { route = name }]) => route));
  expect(await page.evaluate(() => __SCREENS__!.names.toSorted())).toEqual([...routes].toSorted());
});
