/*
 * Gives the investor a long history, then walks through the app from one long list to the next and
 * scrolls each on a slowed processor. One page is used for the whole walk, so each way starts
 * where the one before it ended. For each list it returns the longest frame and the growth of
 * memory, which the caller compares with its limits and prints.
 */
import { Big } from 'big.js';
import type { Browser, Page } from '@playwright/test';

import { signedIn } from '../e2e/app';
import { press } from '../e2e/forms';
import { startServer, type PlatformServer } from '../server';

/** Makes the investor one who has been at it for long. */
function addHistory({ state }: PlatformServer) {
  const client = state.account('investor')!;
  const [folio] = state.foliosOf([client]);
  // These purchases all go into one folio, the one whose transactions the first list shows.
  for (let count = 0; count < 5000; count++) state.portfolio.buy(folio, 500);
  // Adds 500 folios, numbered 80000001 to 80000500, each with a monthly SIP. With the 1,500
  // holdings added below they make up the 2,000 folios of the list.
  state.portfolio.add(
    Array.from({ length: 500 }, (_, place) => ({
      number: String(80_000_001 + place),
      client: client.id,
      scheme: 'index',
      sip: { amount: 2000, day: 5, from: 6 },
    })),
  );
  state.addHoldings(client, { folios: 1500, transactions: 1500 });
  const [registration] = state.registrationsFor(client, 'BSE');
  for (let count = 0; count < 300; count++) {
    const { scheme } = folio;
    const order = {
      registration,
      kind: 'purchase',
      scheme,
      folio: '',
      unit: 'amount',
      quantity: new Big(5000),
    } as const;
    state.orders.place(state.orders.add(order));
  }
}

/** Runs inside the page, which sees every frame. */
const frames = `new Promise((resolve) => {
  const moments = [];
  const look = (now) => {
    moments.push(now);
    if (moments.length < 150) requestAnimationFrame(look);
    else resolve(moments.slice(1).map((moment, index) => moment - moments[index]));
  };
  requestAnimationFrame(look);
})`;

/**
 * Starts the recording first and awaits it last, so that it covers the turning of the wheel: 60
 * steps of 90 pixels, 5,400 in all. It returns the longest of the 149 gaps between 150 frames.
 */
async function scroll(page: Page) {
  const moving = page.evaluate<number[]>(frames);
  for (let step = 0; step < 60; step++) {
    await page.mouse.wheel(0, 90);
    await page.waitForTimeout(30);
  }
  return Math.max(...(await moving));
}

/** The longest frame of a list that scrolls on a phone four times slower, and by how much it makes memory grow. */
async function measureScrolling(page: Page) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable');
  const memory = async () => {
    // Collects first, so that the difference of two readings shows what is kept and not what
    // merely waits to be cleared.
    await devtools.send('HeapProfiler.collectGarbage');
    const { metrics } = await devtools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'JSHeapUsedSize')!.value;
  };
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.waitForTimeout(2000);
  await page.mouse.move(195, 500);
  // The first rows fill the window that moves along from then on.
  await scroll(page);
  const before = await memory();
  // What else the machine does makes a frame longer, never shorter.
  const longest = Math.min(await scroll(page), await scroll(page), await scroll(page));
  // Covers the three measured scrolls together, without the first one that filled the window.
  const growth = (await memory()) - before;
  // The page goes on to the next list, and the way there should run at full speed again.
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await devtools.detach();
  return { longest, growth };
}

const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

/** From the home screen through the long lists, each with what shows that it is there. */
const ways: Record<string, [go: (page: Page) => Promise<void>, sign: string | RegExp]> = {
  "a folio's 5,000 transactions": [
    async (page) => {
      await press(page, 'Portfolio');
      await press(page, /^Vikram/);
      await press(page, 'MF Report');
      await page.getByRole('button', { name: 'Transaction Details' }).first().click();
    },
    'Transaction Date:',
  ],
  "a member's 2,000 folios": [(page) => press(page, 'Back'), 'Folio: 10294417'],
  '500 SIPs': [
    async (page) => {
      // Leaves the folios, where the way before this one ended; the steps fail from any other
      // screen.
      await press(page, 'Back');
      await press(page, 'Close');
      await openTab(page, 'Live SIP');
    },
    'SIP Start Date:',
  ],
  "a member's 10,000 transactions": [(page) => openTab(page, 'Transactions'), 'Transaction Date'],
  '300 orders in a log': [
    async (page) => {
      await press(page, 'Back');
      await press(page, 'Transact');
      await press(page, 'Mutual Fund');
      await press(page, 'Transaction Log');
    },
    /^Message/,
  ],
};

/** How smoothly long lists scroll. */
export async function measureLists(browser: Browser, webApp: string) {
  const server = await startServer({ webApp });
  // Comes before the page opens, so that its first requests already meet the long history.
  addHistory(server);
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.addInitScript((entries) => {
    if (location.origin !== 'null') Object.assign(localStorage, entries);
  }, signedIn(server));
  await page.goto(server.url);
  const lists: Record<string, Awaited<ReturnType<typeof measureScrolling>>> = {};
  // Keeps the order in which the ways are written; a new one has to fit between its neighbours.
  for (const [list, [go, sign]] of Object.entries(ways)) {
    await go(page);
    // Passes over hidden matches, which a screen left behind may still hold in the page.
    await page.getByText(sign).filter({ visible: true }).first().waitFor();
    lists[list] = await measureScrolling(page);
  }
  await page.close();
  await server.close();
  return lists;
}
