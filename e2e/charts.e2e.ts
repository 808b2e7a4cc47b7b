import type { Page } from '@playwright/test';

import { expect, passSplash, sent, settled, signedIn, test, waitForNotices } from './app';
import { comeBack } from './forms';
import { swipe } from './touch';

const dashboard = '/api/api/dashboard-client';
const question = '/api/api/data-available';

const familyOf = (months: [string, number, number][], members: [string, number][]) => ({
  reply: {
    status: 1,
    data: {
      FamilyMFReport: {
        CurrentValue: '45,20,000.00',
        InvestedAmt: '36,60,000.00',
        familyReportData: months.map(([month, InvestmentAmt, CurrentValueAmt]) => ({
          month,
          InvestmentAmt,
          CurrentValueAmt,
        })),
      },
      FamilyMemberAllocationData: { FamilyMemberAllocation: members },
      MyGoalsData: { GoalData: [] },
    },
  },
});

const trend = 'Portfolio Monthly Trend';
const allocation = 'Family Member Allocation';

/** The page in which a chart is drawn. */
const inside = (page: Page, title: string) => page.frameLocator(`iframe[title="${title}"]`);

test('charts say their figures in words, open the latest ones and take every name as text', async ({
  page,
  server,
  openApp,
}) => {
  const hostile = '</script><img/src/onerror=alert(1)>';
  server.faults.set(
    dashboard,
    familyOf(
      [
        ['Nov 26', 3_600_000, 4_400_000],
        [`Dec ${hostile}`, 3_660_000, 4_520_000],
      ],
      [
        ['Vikram Nadkarni', 3_000_000],
        [hostile, 1_520_000],
      ],
    ),
  );
  await openApp({}, signedIn(server));
  await passSplash(page);

  await expect(page.getByRole('img', { name: trend })).toHaveAccessibleName(
    `${trend}. Nov 26: Invested Amount 36 lakh rupees, Current Amount 44 lakh rupees; ` +
      `Dec ${hostile}: Invested Amount 36.6 lakh rupees, Current Amount 45.2 lakh rupees.`,
  );
  await expect(inside(page, trend).getByText('Nov 26')).toBeVisible();
  const { width, height } = (await page.getByRole('img', { name: trend }).boundingBox())!;
  await page.getByRole('img', { name: trend }).hover({ position: { x: 0.8 * width, y: 0.6 * height } });
  await expect(inside(page, trend).getByText('45.20 L')).toBeVisible();
  await expect(inside(page, trend).getByText(`Dec ${hostile}`).last()).toBeVisible();

  await inside(page, allocation).getByText('</script>').click();
  await expect(inside(page, allocation).getByText(`${hostile}: 15.20 L`)).toBeVisible();
  for (const title of [trend, allocation]) await expect(inside(page, title).locator('img')).toHaveCount(0);
});

test('a chart takes new figures without loading anew, and rests while they are the same', async ({
  page,
  server,
  openApp,
}) => {
  const family = (names: string[]) => familyOf([['Dec 26', 3_660_000, 4_520_000]], names.map((name) => [name, 2_260_000])); // prettier-ignore
  server.faults.set(question, { reply: { status: 1 } });
  server.faults.set(dashboard, family(['Vikram', 'Sunita']));
  await openApp({}, signedIn(server));
  await passSplash(page);
  const ring = inside(page, allocation);
  await expect(ring.getByText('Sunita')).toBeVisible();
  await ring.locator('body').evaluate((body: HTMLElement) => {
    window.addEventListener('message', () => (body.title += 'drawn '));
  });

  await page.clock.fastForward('31:00');
  await comeBack(page);
  await expect.poll(() => sent(server, dashboard).length).toBe(2);
  await settled(page);
  server.faults.set(dashboard, family(['Vikram', 'Tanvi']));
  await page.clock.fastForward('31:00');
  await comeBack(page);
  await expect(ring.getByText('Tanvi')).toBeVisible();
  await expect(ring.locator('body')).toHaveAttribute('title', 'drawn ');
});

test.describe('by touch', () => {
  test.use({ hasTouch: true, contextOptions: { reducedMotion: 'no-preference' } });

  test('a finger that scrolls past a chart opens nothing; taps and moves along it do', async ({
    page,
    server,
    openApp,
  }) => {
    const months: [string, number, number][] = [
      ['Oct 26', 50_000, 100_000],
      ['Nov 26', 50_000, 200_000],
      ['Dec 26', 50_000, 300_000],
    ];
    server.faults.set(dashboard, familyOf(months, [['Vikram', 300_000]]));
    await openApp({}, signedIn(server));
    await passSplash(page);
    await waitForNotices(page);
    // Over a frame with rounded corners the browser's driver places a finger now in the frame, now in the page.
    await page.addStyleTag({ content: '* { border-radius: 0 !important }' });
    const chart = page.getByRole('img', { name: trend });
    const shown = (amount: string) => expect(inside(page, trend).getByText(amount)).toBeVisible();
    await expect(inside(page, trend).getByText('Oct 26')).toBeVisible();

    await chart.evaluate((element) => element.scrollIntoView({ block: 'center' }));
    const placeOf = async (month: number) => {
      const { x, y, width, height } = (await chart.boundingBox())!;
      return { x: x + ((2 * month + 1) / 6) * width, y: y + 0.6 * height };
    };
    const first = await placeOf(0);
    const scrolling = await chart.evaluateHandle((element) => ({
      end: new Promise<void>((resolve) =>
        addEventListener('scrollend', ({ target }) => (target as Node).contains(element) && resolve(), true),
      ),
    }));
    await swipe(page, first, { x: first.x, y: first.y - 200 });
    // A tap on a page that still moves only stops it.
    await scrolling.evaluate(({ end }) => end);
    expect((await placeOf(0)).y).toBeLessThan(first.y - 50);
    for (const amount of ['1.00 L', '2.00 L', '3.00 L'])
      await expect(inside(page, trend).getByText(amount)).toBeHidden();

    await chart.tap({ position: { x: 60, y: 150 } });
    await shown('1.00 L');
    await swipe(page, await placeOf(0), await placeOf(1));
    await shown('2.00 L');
  });
});
