/*
 * Measures what a start of the web app costs and how quickly its screens answer, and prints both.
 * One browser serves the whole bench: main first takes the starts of three screens, then hands the
 * browser to the home, portfolio and list measurements, which each run a server of their own. The
 * figures are printed once the browser is closed. Those of the starts are only shown, while the
 * times of the screens are held to limits and decide the exit code.
 */
import { chromium, type Browser, type Request } from '@playwright/test';

import { startServer } from '../server';

import { chromium as installedBrowser } from './chromium.cjs';
import { measureHome } from './measureHome';
import { measureLists } from './measureLists';
import { measurePortfolio } from './measurePortfolio';

const runs = 5;
const webApp = 'release/.bench/app';

/**
 * Sorts a copy, because sort changes the array it is called on. Of five runs it takes the third;
 * of an even count it would take the upper of the two in the middle.
 */
const median = (numbers: number[]) => [...numbers].sort((a, b) => a - b)[Math.floor(numbers.length / 2)];

/** One start in a fresh browser profile, until the given words show. */
async function measureStart(browser: Browser, url: string, words: string) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const scripts: Request[] = [];
  page.on('requestfinished', (request) => void (request.url().endsWith('.js') && scripts.push(request)));
  const devtools = await context.newCDPSession(page);
  await devtools.send('Performance.enable');
  const read = async (name: string) =>
    (await devtools.send('Performance.getMetrics')).metrics.find((metric) => metric.name === name)!.value;

  await page.goto(url);
  await page.getByText(words).first().waitFor();
  // The browser counts in seconds: 0.45 becomes 450 ms. It is read before the script bodies are
  // fetched and the garbage is collected, so that neither adds to it.
  const busy = (await read('TaskDuration')) * 1000;
  const sizes = await Promise.all([...scripts].map(async (script) => (await (await script.response())!.body()).length));
  // Without a collection the heap would still count objects that nothing uses any more.
  await devtools.send('HeapProfiler.collectGarbage');
  const memory = await read('JSHeapUsedSize');
  await context.close();
  return { scripts: sizes.reduce((sum, length) => sum + length, 0), busy, memory };
}

async function measureStarts(browser: Browser, webApp: string, words: string) {
  const server = await startServer({ webApp });
  const starts = [];
  for (let index = 0; index < runs; index++) starts.push(await measureStart(browser, server.url, words));
  await server.close();
  // Each figure has a median of its own, so the three may come from different starts.
  const middle = (figure: 'scripts' | 'busy' | 'memory') => median(starts.map((start) => start[figure]));
  return { scripts: middle('scripts'), busy: middle('busy'), memory: middle('memory') };
}

/** Says a time beside its limit; beyond it the bench fails. */
function hold(what: string, time: number, limit: number, more = '') {
  const isLate = Math.round(time) > limit;
  // Sets the code without ending the process, so that the remaining lines are still printed. With
  // a limit of 300, a time of 300.4 rounds to 300 and passes, while 300.6 fails.
  if (isLate) process.exitCode = 1;
  console.log(`${isLate ? 'TOO LONG: ' : ''}${what} ${time.toFixed(0)} ms (at most ${limit})${more}`);
}

async function main() {
  const browser = await chromium.launch({ executablePath: installedBrowser() });
  const figures = {
    'first page': await measureStarts(browser, webApp, 'AMFI-Registered'),
    'login form': await measureStarts(browser, webApp, 'Forgot Password?'),
    'empty screen': await measureStarts(browser, 'release/.bench/empty', 'Empty'),
  };
  const home = await measureHome(browser, webApp);
  const portfolio = await measurePortfolio(browser, webApp);
  const lists = await measureLists(browser, webApp);
  await browser.close();

  // The row of the empty screen itself therefore reads 1.00 / 1.00 / 1.00.
  const empty = figures['empty screen'];
  const rows = Object.entries(figures).map(([until, { scripts, busy, memory }]) => ({
    until,
    'scripts, KB': Math.round(scripts / 1000),
    'busy, ms': Math.round(busy),
    'memory, KB': Math.round(memory / 1000),
    'beside empty': [scripts / empty.scripts, busy / empty.busy, memory / empty.memory]
      .map((ratio) => ratio.toFixed(2))
      .join(' / '),
  }));
  console.table(rows);
  hold('Home screen: from its first picture to the stored figure', home.figure, 300);
  hold('Home screen: longest frame while it scrolls', home.longest, 50);
  hold("Portfolio: from the tap to the family's stored report", portfolio.family, 300);
  hold("Portfolio: from the tap to the member's stored report", portfolio.member, 300);
  console.log('On a phone four times slower, longest frame while they scroll:');
  for (const [list, { longest, growth }] of Object.entries(lists)) {
    hold(`- ${list}`, longest, 50, `, memory ${growth < 0 ? '' : '+'}${Math.round(growth / 1000)} KB`);
  }
}

main();
