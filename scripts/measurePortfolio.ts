/*
 * Times two taps in a signed-in app whose reports lie in the browser's storage: one opens the
 * family's portfolio, the other a member's report. The platform's answer about new data stays held
 * throughout, so both are timed while that request is still open.
 */
import type { Browser } from '@playwright/test';

import { signedIn } from '../e2e/app';
import { startServer } from '../server';

const storedReport = {
  familyData: JSON.stringify({ Valuation: '12,34,567.89' }),
  familyMembers: JSON.stringify([{ ID: '310401', Name: 'Vikram Nadkarni', Valuation: '12,34,567.89' }]),
  lastMFReportUpdateDate: 'Thu Dec 17 2020 16:12:03 GMT+0530',
};

/**
 * The number at the end of both keys is the member's ID in the stored report above; change them
 * together.
 */
const storedFolios = {
  clientFolioData_310401: JSON.stringify([{ fundDesc: 'Stored Fund', folio: '1', pcode: 'A', curVal: '12,34,567.89' }]),
  lastFolioDataUpdateDate_310401: 'Thu Dec 17 2020 16:12:03 GMT+0530',
};

/** Runs inside the page, which sees every frame. */
const untilShown = (text: string) => `new Promise((resolve) => {
  let tapped;
  addEventListener('click', () => (tapped = performance.now()), { once: true, capture: true });
  const look = () => {
    if (tapped && document.body.innerText.includes('${text}')) resolve(performance.now() - tapped);
    else requestAnimationFrame(look);
  };
  look();
})`;

/** How soon stored reports of the family and of a member stand after a tap. */
export async function measurePortfolio(browser: Browser, webApp: string) {
  const server = await startServer({ webApp });
  server.faults.hold('/api/api/data-available');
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
    // Sent before the click and awaited after it, because the page has to be listening when the
    // tap comes. The text must not stand there beforehand, or the wait would end with the tap
    // itself.
    const shown = page.evaluate<number>(untilShown(text));
    await button.click();
    return shown;
  };
  const family = await tap(/^Portfolio$/, '12,34,567');
  await page.getByRole('button', { name: /^Vikram/ }).click();
  const member = await tap('MF Report', 'Stored Fund');
  await page.close();
  await server.close();
  return { family, member };
}
