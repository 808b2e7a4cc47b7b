import { chromium, type Browser } from '@playwright/test';

import { startServer } from '../server';

import { chromium as installedBrowser } from './chromium.cjs';
import { measureHome } from './measureHome';

const runs = 5;

const median = (numbers: number[]) => [...numbers].sort((a, b) => a - b)[Math.floor(numbers.length / 2)];

/** One start in a fresh browser profile, until the first page shows. */
async function measureStart(browser: Browser, url: string, firstWords: string) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const scripts: Promise<Buffer>[] = [];
  page.on('response', (response) => {
    if (response.url().endsWith('.js')) scripts.push(response.body());
  });
  const devtools = await context.newCDPSession(page);
  await devtools.send('Performance.enable');
  const read = async (name: string) =>
    (await devtools.send('Performance.getMetrics')).metrics.find((metric) => metric.name === name)!.value;

  await page.goto(url);
  await page.getByText(firstWords).first().waitFor();
  const busy = (await read('TaskDuration')) * 1000;
  const loaded = await Promise.all(scripts);
  await devtools.send('HeapProfiler.collectGarbage');
  const memory = await read('JSHeapUsedSize');
  await context.close();
  return { scripts: loaded.reduce((sum, body) => sum + body.length, 0), busy, memory };
}

async function measureStarts(browser: Browser, webApp: string, firstWords: string) {
  const server = await startServer({ webApp });
  const starts = [];
  for (let index = 0; index < runs; index++) starts.push(await measureStart(browser, server.url, firstWords));
  await server.close();
  const middle = (figure: 'scripts' | 'busy' | 'memory') => median(starts.map((start) => start[figure]));
  return { scripts: middle('scripts'), busy: middle('busy'), memory: middle('memory') };
}

async function main() {
  const browser = await chromium.launch({ executablePath: installedBrowser() });
  const app = await measureStarts(browser, 'release/zentaro', 'AMFI-Registered');
  const empty = await measureStarts(browser, 'dist-empty', 'Empty');
  const home = await measureHome(browser, 'release/zentaro');
  await browser.close();

  const row = (name: string, key: keyof typeof app, unit: string, size: number) =>
    console.log(
      [
        name.padEnd(24),
        ...[app, empty].map((figures) => `${(figures[key] / size).toFixed(0)} ${unit}`.padStart(10)),
        (app[key] / empty[key]).toFixed(2).padStart(7),
      ].join(''),
    );
  console.log('Until the first page answers   app     empty  ratio');
  row('Scripts', 'scripts', 'KB', 1000);
  row('Main thread busy', 'busy', 'ms', 1);
  row('Memory', 'memory', 'KB', 1000);
  console.log(
    `\nHome screen: the stored figure ${home.figure.toFixed(0)} ms after the layout may appear (at most 300)`,
  );
  console.log(`Home screen: longest frame while it scrolls ${home.longest.toFixed(0)} ms (at most 50)`);
}

main();
