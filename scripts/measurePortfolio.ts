import type { Browser, Page } from '@playwright/test';

import { signedIn } from '../e2e/app';
import { startServer } from '../server';

const storedReport = {
  familyData: JSON.stringify({ Valuation: '12,34,567.89' }),
  familyMembers: JSON.stringify([{ ID: '310401', Name: 'Vikram Nadkarni', Valuation: '12,34,567.89' }]),
  lastMFReportUpdateDate: 'Thu Dec 17 2020 16:12:03 GMT+0530',
};

const storedFolios = {
  clientFolioData_310401: JSON.stringify([{ fundDesc: 'Stored Fund', folio: '1', pcode: 'A', curVal: '12,34,567.89' }]),
  lastFolioDataUpdateDate_310401: 'Thu Dec 17 2020 16:12:03 GMT+0530',
};

/** Both run inside the page, which sees every frame. */
const untilShown = (text: string) => `new Promise((resolve) => {
  let tapped;
  addEventListener('click', () => (tapped = performance.now()), { once: true, capture: true });
  const look = () => {
    if (tapped && document.body.innerText.includes('${text}')) resolve(performance.now() - tapped);
    else requestAnimationFrame(look);
  };
  look();
})`;
const frames = `new Promise((resolve) => {
  const moments = [];
  const look = (now) => {
    moments.push(now);
    if (moments.length < 150) requestAnimationFrame(look);
    else resolve(moments.slice(1).map((moment, index) => moment - moments[index]));
  };
  requestAnimationFrame(look);
})`;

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
  const longest = await scroll(page);
  const growth = (await memory()) - before;
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return { longest, growth };
}

/**
 * How soon stored reports of the family and of a member stand after a tap, and how smoothly the member's 2,000 folios
 * and 5,000 transactions scroll.
 */
export async function measurePortfolio(browser: Browser, webApp: string) {
  const server = await startServer({ webApp });
  server.state.addHoldings(server.state.account('investor')!, { folios: 2000, transactions: 5000 });
  const answer = server.faults.hold('/api/api/data-available');
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.addInitScript(
    (entries) => {
      if (location.origin !== 'null') Object.assign(localStorage, entries);
    },
    { ...signedIn(server), ...storedReport, ...storedFolios },
  );
  await page.goto(server.url);
  const tap = async (name: string | RegExp, text: string) => {
    const button = page.getByRole('button', { name });
    await button.waitFor();
    await page.waitForTimeout(2000);
    const shown = page.evaluate<number>(untilShown(text));
    await button.click();
    return shown;
  };
  const family = await tap(/^Portfolio$/, '12,34,567');
  await page.getByRole('button', { name: /^Vikram/ }).click();
  const member = await tap('MF Report', 'Stored Fund');

  answer();
  await page.getByText('Folio: 10294417').waitFor();
  const folios = await measureScrolling(page);
  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await page.getByText('Folio: 10294417').or(page.getByText('Folio: 9000')).first().waitFor();
  const transactions = await measureScrolling(page);
  await page.close();
  await server.close();
  return { family, member, folios, transactions };
}
