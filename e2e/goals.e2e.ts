import type { Page } from '@playwright/test';

import { expect, openScreen, passSplash, sent, settled, signedIn, test } from './app';

const goalSummary = '/api/api/goal-summary';

const achievedIn = (text: string | null) => text!.match(/\d\d% Achieved/)![0];

/** Home has goals and buttons of the same names. */
async function openTracker(page: Page) {
  await passSplash(page);
  await page.getByRole('button', { name: 'Aimvane', exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Goal Tracker' })).toBeVisible();
}

test('a goal reads the same on the home screen, in the tracker and in its details', async ({
  page,
  server,
  openApp,
}) => {
  server.faults.set(goalSummary, { drop: true, times: 1 });
  await openApp({}, signedIn(server));
  await passSplash(page);

  const tile = page.getByRole('button', { name: /^House in the hills/ });
  const achieved = achievedIn(await tile.textContent());
  await tile.click();
  await expect(page.getByText('Your goals could not be loaded.')).toBeVisible();
  await page.getByRole('button', { name: 'Try Again' }).click();

  // The goal that was tapped opens as soon as it is there, and only once.
  await expect(page.getByRole('heading', { name: 'House in the hills' })).toBeVisible();
  const target = page.getByText('₹50,00,000', { exact: true });
  await expect(target.last()).toBeVisible();
  await page.getByRole('button', { name: 'View Planned Investments' }).click();
  await expect(page.getByText('Palash Emerging Leaders Fund - Growth')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();
  const row = page.getByRole('button', { name: /House in the hills.*Target:/ });
  await expect(row).toContainText('₹50,00,000');
  await expect(row).toContainText(achieved);

  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByRole('button', { name: /^Tanvi’s degree/ }).click();
  await expect(page.getByRole('heading', { name: 'Tanvi’s degree' })).toBeVisible();
  await settled(page);
  expect(sent(server, goalSummary)).toHaveLength(2);
});

test('a goal’s page follows its tile, also where the phone has kept this morning’s goals', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({}, signedIn(server));
  await openTracker(page);
  const row = page.getByRole('button', { name: /Retirement at 60.*Target:/ });
  const before = achievedIn(await row.textContent());

  server.state.invest(server.state.account('investor')!, 4_500_000);
  server.faults.set('/api/api/data-available', { reply: { status: 1 }, times: 1 });
  await page.reload();
  await passSplash(page);
  const tile = page.getByRole('button', { name: /^Retirement at 60/ });
  await expect(tile).not.toContainText(before);
  const achieved = achievedIn(await tile.textContent());
  await page.getByRole('button', { name: 'Aimvane', exact: true }).click();
  await expect(row).toContainText(achieved);
});

test('yesterday’s goals and charts tell their day where no newer ones come', async ({ page, server, openApp }) => {
  const open = async () => {
    await openTracker(page);
    await expect(page.getByText('Retirement at 60').last()).toBeVisible();
  };
  const openCharts = async () => {
    await openScreen(page, 'GraphicalAnalysis', { member: { ID: '310401' } });
    await expect(page.getByText('Portfolio Asset Allocation')).toBeVisible();
  };
  const age = page.getByText(/^Version: 1.0.0 Last Updated On: \w{3} \d\d, \d{4}/).filter({ visible: true });
  await openApp({}, signedIn(server));
  await open();
  await expect(age).toHaveCount(0);
  await openCharts();
  await expect(age).toHaveCount(0);

  for (const path of [goalSummary, '/api/api/client-graphical-analysis']) {
    server.faults.set(path, { drop: true });
  }
  await page.clock.fastForward('24:00:00');
  await page.reload();
  await open();
  await expect(age).toBeVisible();
  await openCharts();
  await expect(age).toBeVisible();
});

test('without a goal the distributor is asked once, however often the button is tapped', async ({
  page,
  server,
  openApp,
}) => {
  const lead = '/api/api/goal-lead';
  const form = { pdflink: 'https://forms.example.com/goals.pdf', doclink: '' };
  server.faults.set(goalSummary, { reply: { status: 1, data: [], aimvaneFactFinderFormLink: form } });
  await openApp({}, signedIn(server, 'sunita'));
  await openTracker(page);
  const contact = page.getByRole('button', { name: 'Contact Us', exact: true });
  await expect(page.getByRole('button', { name: /^Fact finder form/ })).toHaveAccessibleName('Fact finder form as PDF');
  const back = async () => {
    await expect(page.getByRole('heading', { name: 'Contact Us' })).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).last().click();
  };

  server.faults.set(lead, { drop: true, times: 1 });
  await contact.click();
  await expect(page.getByText(/problem while communicating with server/)).toBeVisible();
  await back();
  const answer = server.faults.hold(lead);
  await contact.dblclick();
  answer();
  await page.getByRole('button', { name: 'Ok' }).click();
  await back();
  await expect(page.getByText('You have not created any goal yet.').last()).toBeVisible();
  await expect(contact).toHaveCount(0);
  expect(sent(server, lead)).toHaveLength(2);
});
