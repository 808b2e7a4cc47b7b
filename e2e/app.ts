import { expect, test as base, type Page } from '@playwright/test';

import { PortTaken, startServer, type PlatformServer } from '../server';
import { figuresOf } from '../server/money/figures';

export { signedIn } from './signedIn';
export { expect };

interface Build {
  brand?: string;
  appType?: 'common' | 'personalize' | 'robo';
  client?: string;
  isIOS?: boolean;
  loginScreen?: string;
  dashboardScreen?: string;
  /** A part of the widgets' catalogue, in place of the app. */
  catalogue?: string;
  /** The phone's biometric sensor, and whether it knows the finger at each showing. */
  sensor?: { kind: string; answers: boolean[] };
}

const indianHour = new Date(Date.now() + 330 * 60_000).getUTCHours();
/** Where the phone's calendar shows another day than India's, by which orders go. */
export const abroad = indianHour < 16 ? 'Pacific/Pago_Pago' : 'Pacific/Kiritimati';

interface Fixtures {
  /** A platform of this journey's own, with fresh state. */
  server: PlatformServer;
  /** Opens the app as the given build, with what a phone would have stored. Time can be jumped with `page.clock`. */
  openApp: (build?: Build, stored?: Record<string, string>) => Promise<void>;
  /** Opens it on another phone as well. */
  openPhone: (build?: Build, stored?: Record<string, string>) => Promise<Page>;
}

let lastPort = 0;

/** At the address of the last one, where it is still free: the browser knows the app's scripts by their address. */
async function startAgain() {
  const start = (port: number) =>
    startServer({ port, outsidePort: 0, webApp: process.env.WEB_APP ?? 'dist', log: () => {} });
  const server = await start(lastPort).catch((error: unknown) => {
    if (error instanceof PortTaken) return start(0);
    throw error;
  });
  lastPort = Number(new URL(server.url).port);
  return server;
}

/** The app itself asks the journey's own servers alone. A page that it opens may ask anybody. */
function watch(page: Page, { url, outsideURL, mistakes }: PlatformServer) {
  page.on('request', (request) => {
    const { origin, protocol } = new URL(request.url());
    const isOwn = !protocol.startsWith('http') || [url, outsideURL].includes(origin);
    if (isOwn || request.isNavigationRequest() || request.frame() !== page.mainFrame()) return;
    mistakes.push(`The app itself asked another server: ${request.url()}`);
  });
}

async function open(page: Page, server: PlatformServer, build: Build = {}, stored: Record<string, string> = {}) {
  watch(page, server);
  await page.clock.install();
  await page.addInitScript(
    ([choice, entries]) => {
      // Pages in frames are no part of the app.
      if (window !== window.top) return;
      Object.assign(globalThis, { __BUILD__: choice });
      if (sessionStorage.getItem('isPrepared')) return;
      sessionStorage.setItem('isPrepared', 'yes');
      for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);
    },
    [build, stored] as const,
  );
  await page.goto(server.url);
}

export const test = base.extend<Fixtures>({
  context: async ({ context }, use) => {
    await use(context);
    // The next journey gets the same one, without its entries and pages, but with these.
    await context.clearPermissions();
    await context.setOffline(false);
  },
  // The page of the last journey has to be gone, or it would ask this platform.
  server: async ({ page: _page }, use) => {
    const server = await startAgain();
    await use(server);
    await server.close();
    expect(server.mistakes, 'what the app sent and no endpoint takes').toEqual([]);
  },
  openApp: async ({ page, server }, use) => {
    await use((build, stored) => open(page, server, build, stored));
  },
  openPhone: async ({ browser, server }, use) => {
    const phones: Page[] = [];
    await use(async (build, stored) => {
      const page = await browser.newPage();
      phones.push(page);
      await open(page, server, build, stored);
      return page;
    });
    for (const page of phones) await page.close();
  },
});

/** Jumps over the splash's long wait. It goes on shortly after the platform's answer. */
export async function passSplash(page: Page) {
  await page.waitForFunction(() => '__ANALYTICS__' in globalThis);
  await page.clock.runFor(1600);
}

/** Stops the app's own time, until `page.clock.resume()`. It can only stop in the future, even on a busy machine. */
export const stopClock = async (page: Page) => page.clock.pauseAt(await page.evaluate(() => Date.now() + 10_000));

/** What comes late to the home screen moves what is touched there, so gestures wait for it. */
export async function waitForNotices(page: Page) {
  for (const name of ['Market indexes', 'Announcements', 'Banners', 'New fund offers']) {
    await page.getByRole('slider', { name }).waitFor();
  }
}

/** Types on the app's own keypad. */
export async function typeDigits(page: Page, digits: string) {
  for (const digit of digits) await page.getByRole('button', { name: digit, exact: true }).click();
}

/** From the splash to the home screen of a phone whose intro has been seen. */
export async function signInAs(page: Page, userName: string) {
  await passSplash(page);
  await page.getByLabel('Username').fill(userName);
  await page.getByLabel('Password').fill('invest123');
  await page.getByRole('button', { name: 'Login', exact: true }).click();
  await typeDigits(page, '48264826');
  await page.clock.runFor(600);
}

/** Opens a screen by its route, from whatever is open, without the way that leads to it. */
export const openScreen = (page: Page, name: string, params?: object) =>
  page.evaluate(([name, params]) => __SCREENS__!.open(name, params), [name, params] as const);

/** From the splash to a screen above home, without the way that leads to it. */
export async function startAt(page: Page, name: string, params?: object) {
  await passSplash(page);
  await page.getByRole('button', { name: 'Menu' }).waitFor();
  await openScreen(page, name, params);
}

/**
 * Until the app has sent and shown what follows from all that it has been told: for what must not go out or appear.
 * What the page asks here leaves after what the app asks, and is answered after it.
 */
export const settled = (page: Page) =>
  page.evaluate(async () => {
    for (let rounds = 0; rounds < 3; rounds++) {
      await fetch('/', { cache: 'no-store' });
      await new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn)));
    }
  });

/** What an address was asked, in this order. */
export const sent = ({ requests }: PlatformServer, path: string) => requests.filter((request) => request.path === path);

export const formsTo = (server: PlatformServer, path: string): Record<string, string>[] =>
  sent(server, path).map(({ fields }) => Object.fromEntries(fields as [string, string][]));

/** The addresses of one partner: what they were asked, and how the next reply goes wrong. */
export const addressesUnder = (base: string) => ({
  sentTo: (server: PlatformServer, path: string) => sent(server, `${base}/${path}`).map(({ fields }) => fields),
  loseReply: ({ faults }: PlatformServer, path: string) => faults.set(`${base}/${path}`, { drop: true, times: 1 }),
  refuse: ({ faults }: PlatformServer, path: string, reason: string) =>
    faults.set(`${base}/${path}`, { refuse: reason, times: 1 }),
});

/** The family's value as the platform would tell it now. */
export function figureOf({ state }: PlatformServer, userName = 'investor') {
  const folios = state.foliosOf(state.membersFor(state.account(userName)!));
  return `₹${Math.trunc(Number(figuresOf(state.portfolio, folios).value)).toLocaleString('en-IN')}`;
}

/** The last form that went there. */
export const fieldsOf = (server: PlatformServer, path: string) => formsTo(server, path).at(-1)!;
