import type { Browser, Page } from '@playwright/test';

import { signedIn } from '../e2e/app';
import { startServer } from '../server';

const storedReport = {
  familyData: JSON.stringify({ Valuation: '12,34,567.89' }),
  familyMembers: JSON.stringify([{ ID: '310401', Name: 'Vikram Nadkarni', Valuation: '12,34,567.89' }]),
  lastMFReportUpdateDate: 'Thu Dec 17 2020 16:12:03 GMT+0530',
};

/** Both run inside the page, which sees every frame. */
const untilFigure = `new Promise((resolve) => {
  let tapped;
  addEventListener('click', () => (tapped = performance.now()), { once: true, capture: true });
  const look = () => {
    if (tapped && document.body.innerText.includes('12,34,567')) resolve(performance.now() - tapped);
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

/**
 * How soon the stored family report stands after a tap, and how smoothly 5,000 transactions scroll on a phone that is
 * four times slower.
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
    { ...signedIn(server), ...storedReport },
  );
  await page.goto(server.url);
  const button = page.getByRole('button', { name: 'Portfolio', exact: true });
  await button.waitFor();
  await page.waitForTimeout(2000);
  const figure = page.evaluate<number>(untilFigure);
  await button.click();
  const shown = await figure;
  answer();

  await page.getByRole('tab', { name: 'Transactions' }).click();
  await page.getByText('Folio: 10294417').or(page.getByText('Folio: 9000')).first().waitFor();
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.waitForTimeout(2000);
  await page.mouse.move(195, 500);
  const longest = await scroll(page);
  await page.close();
  await server.close();
  return { figure: shown, longest };
}
