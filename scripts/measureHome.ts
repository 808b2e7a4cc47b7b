/*
 * Opens the home screen as an investor whose last figures lie in the browser's storage, and times
 * two things. While the platform's answer is held back, it takes the time from the first picture
 * to the stored figure; then it lets the answer go, waits for the charts and scrolls.
 */
import type { Browser } from '@playwright/test';

import { signedIn } from '../e2e/app';
import { startServer } from '../server';

const storedHome = {
  dashboardData: JSON.stringify({
    familyMFReport: { CurrentValue: '12,34,567.89', InvestedAmt: '10,00,000.00' },
    familyMemberAllocation: [],
    myGoals: [],
  }),
  lastDasboardUpdatedDate: 'Thu Dec 17 2020 16:12:03 GMT+0530',
};

/** Both run inside the page, which sees every frame. */
const untilFigure = `new Promise((resolve) => {
  let shown;
  const look = () => {
    const text = document.body.innerText;
    if (text.includes('Version:')) shown ??= performance.now();
    if (text.includes('12,34,567')) resolve(performance.now() - shown);
    else requestAnimationFrame(look);
  };
  look();
})`;
/**
 * Subtracts from each moment the one before it: slice(1) shifts the list by one, so moments 0, 16
 * and 50 give 16 and 34, and the result is 34.
 */
const longestFrame = `new Promise((resolve) => {
  const moments = [];
  const look = (now) => {
    moments.push(now);
    if (moments.length < 120) requestAnimationFrame(look);
    else resolve(Math.max(...moments.slice(1).map((moment, index) => moment - moments[index])));
  };
  requestAnimationFrame(look);
})`;

/** How soon a signed-in investor sees the stored figure, and how smoothly the home screen scrolls with its charts. */
export async function measureHome(browser: Browser, webApp: string) {
  const server = await startServer({ webApp });
  const answer = server.faults.hold('/api/api/data-available');
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.addInitScript(
    (entries) => {
      // The script runs in every document, also in one without a real origin, where touching
      // localStorage throws.
      if (location.origin !== 'null') Object.assign(localStorage, entries);
    },
    { ...signedIn(server), ...storedHome },
  );
  await page.goto(server.url);
  const figure = await page.evaluate<number>(untilFigure);

  answer();
  await page.getByText('Portfolio Monthly Trend').waitFor();
  await page.waitForTimeout(2000);
  await page.mouse.move(195, 400);
  // Not awaited yet: the frames have to be counted while the wheel turns below.
  const frame = page.evaluate<number>(longestFrame);
  for (let step = 0; step < 40; step++) {
    await page.mouse.wheel(0, 60);
    await page.waitForTimeout(40);
  }
  const longest = await frame;
  await page.close();
  await server.close();
  return { figure, longest };
}
