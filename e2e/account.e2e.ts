import type { Page } from '@playwright/test';

import { expect, openScreen, passSplash, sent, settled, signedIn, startAt, test, typeDigits } from './app';
import { button, choose, faultAtField, scrollTo } from './forms';

const bell = (page: Page) => button(page, /^Notifications/);
const home = (page: Page) => button(page, 'More');

async function openFromMenu(page: Page, entry: string) {
  await button(page, 'Menu').click();
  await button(page, entry).click();
}

test('after a new password and a new PIN the next start asks for that PIN, and for nothing else', async ({
  page,
  openApp,
  server,
}) => {
  await openApp({ sensor: { kind: 'Fingerprint', answers: [false, true] } }, signedIn(server, 'investor', '4827'));
  await passSplash(page);
  await typeDigits(page, '4827');
  await openFromMenu(page, 'Settings');

  const unlock = page.getByRole('switch', { name: 'Unlock with Biometric' });
  await unlock.click();
  await expect(page.getByText('App not able verify your Biometrics.')).toBeVisible();
  await expect(unlock).not.toBeChecked();
  await unlock.click();
  await expect(unlock).toBeChecked();

  await button(page, 'Change Login Password').click();
  const [current, next, again] = ['Current Password', 'New Password', 'Confirm New Password'].map((name) =>
    page.getByRole('textbox', { name, exact: true }),
  );
  await current.fill('wrong');
  await next.fill('monsoon7');
  await again.fill('monsoon7');
  await button(page, 'Change password').click();
  await expect(page.getByText('Your current password is not correct.')).toBeVisible();
  await current.fill('invest123');
  server.faults.set('/api/api/client-change-password', { status: 400, refuse: 'This one was used before.', times: 1 });
  await button(page, 'Change password').click();
  await expect(page.getByText('This one was used before.')).toBeVisible();
  await button(page, 'Change password').click();
  await expect(page.getByText('Your password is changed successfully.')).toBeVisible();
  await page.clock.runFor(2000);

  await button(page, 'Change Pin').click();
  await typeDigits(page, '13971398');
  await button(page, 'Update PIN').click();
  await expect(page.getByText('PIN is not matching')).toBeVisible();
  await button(page, 'DEL, delete').click();
  await typeDigits(page, '7');
  await button(page, 'Update PIN').click();
  await expect(page.getByText('Your pin is updated successfully.')).toBeVisible();
  await page.clock.runFor(2000);
  await expect(button(page, 'Change Pin')).toBeVisible();

  await page.reload();
  await passSplash(page);
  await expect(button(page, 'Use Fingerprint')).toBeVisible();
  await typeDigits(page, '4827');
  await expect(page.getByText('Please enter correct PIN')).toBeVisible();
  await typeDigits(page, '1397');
  await expect(home(page)).toBeVisible();
  expect(server.state.account('investor')!.password).toBe('monsoon7');
});

test('a new password leaves this phone signed in, however slow its clock and however soon the app is closed', async ({
  page,
  openApp,
  server,
}) => {
  await openApp({}, signedIn(server));
  await startAt(page, 'ChangePassword');
  await page.clock.setSystemTime(Date.now() - 60_000);
  const passwords = { 'Current Password': 'invest123', 'New Password': 'monsoon7', 'Confirm New Password': 'monsoon7' };
  for (const [name, text] of Object.entries(passwords)) {
    await page.getByRole('textbox', { name, exact: true }).fill(text);
  }
  await button(page, 'Change password').click();
  await expect(page.getByText('Your password is changed successfully.')).toBeVisible();
  await page.reload();
  await passSplash(page);
  await expect(home(page)).toBeVisible();
  await settled(page);
  await expect(page.getByText('Session Expired!!')).toBeHidden();
  expect(server.state.account('investor')!.password).toBe('monsoon7');
});

test('who deletes the account is signed out once the platform agrees, and stays out', async ({
  page,
  openApp,
  server,
}) => {
  const disabling = '/kestraN/other/disable-client-app-login';
  server.faults.set(disabling, { reply: { status: 1, data: { appLoginDisabled: false } }, times: 1 });
  await openApp({}, { ...signedIn(server), onboardingShown: 'true' });
  await passSplash(page);
  await openFromMenu(page, 'Settings');

  const deletion = button(page, 'Delete Account');
  const confirm = async () => {
    await deletion.click();
    await expect(page.getByText('Please click 3 times continuously to delete account')).toBeVisible();
    await button(page, 'Ok').click();
    for (let press = 2; press <= 4; press++) await deletion.click();
    await button(page, 'Delete').click();
  };
  await confirm();
  await expect(page.getByText('Problem in performing operation.')).toBeVisible();
  await button(page, 'Ok').click();
  await confirm();
  await expect(page.getByText(/Your account deletion is in progress.*vikram.nadkarni@example.com/s)).toBeVisible();
  await button(page, 'Ok').click();

  await passSplash(page);
  await page.getByLabel('Username').fill('investor');
  await page.getByLabel('Password').fill('invest123');
  await button(page, 'Login').click();
  await expect(page.getByText('App login is switched off for you.')).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem('clientID'))).toBeNull();
});

test('who has read the notifications has an empty bell, whatever the platform heard of it', async ({
  page,
  openApp,
  server,
}) => {
  server.faults.set('/api/api/notification-list-by-client', { refuse: 'Closed', times: 1 });
  server.faults.set('/api/api/set-notification-count-of-client', { status: 500, times: 1 });
  await openApp({}, signedIn(server));
  await passSplash(page);
  await expect(bell(page)).toHaveAccessibleName('Notifications, 3');
  await bell(page).click();
  await expect(page.getByText('Your notifications could not be loaded.')).toBeVisible();
  await button(page, 'Try Again').click();
  await button(page, /Is your nominee still right/).click();
  await expect(page.getByRole('link', { name: 'https://kaveriwealth.example.com/nominee' })).toBeVisible();
  await button(page, 'Close').click();
  await button(page, 'Back').click();
  await expect(bell(page)).toHaveAccessibleName('Notifications');
});

test('a message to the distributor that hangs holds up no second one, and both are answered', async ({
  page,
  openApp,
  server,
}) => {
  const release = server.faults.hold('/api/api/need-help');
  await openApp({}, signedIn(server));
  await startAt(page, 'Help');
  const write = async (query: string) => {
    await choose(page, /^Select query type/, 'Other');
    await page.getByRole('textbox', { name: 'Enter your Query' }).fill(query);
    await button(page, 'Submit').click();
  };
  await write('Please call me.');
  await button(page, 'Back').click();
  await openScreen(page, 'Help');
  await write('In the morning, please.');
  release();
  const readAnswer = async () => {
    await expect(page.getByText(/^Thank you\. .+ will get back to you/)).toBeVisible();
    await button(page, 'Ok').click();
  };
  await readAnswer();
  await readAnswer();
  await expect(home(page)).toBeVisible();
});

test('questions come page by page, and the list answers what was typed last', async ({ page, openApp, server }) => {
  const path = '/kestraN/utility/faqs/get-all';
  const asked = () => sent(server, path).map(({ fields }) => `${(fields as any).search}/${(fields as any).page}`);
  await openApp({}, signedIn(server));
  await startAt(page, 'CommonFAQ');
  await expect(page.getByText('How do I start a SIP?')).toBeVisible();
  server.faults.set(path, { drop: true, times: 1 });
  await scrollTo(page, page.getByText('Is my money safe if I lose my phone?'));
  await page.clock.runFor(2000);
  await expect(page.getByText('More questions could not be loaded.')).toBeAttached();
  await button(page, 'Try Again').click();
  await expect(page.getByText('How do I change my bank account?')).toBeAttached();
  expect(asked()).toEqual(['/1', '/2', '/2']);

  const search = page.getByRole('textbox', { name: 'Search' });
  const answer = server.faults.hold(path);
  await search.fill('s');
  await search.fill('si');
  await search.fill('pledge');
  answer();
  await expect(page.getByText('Which funds can I pledge?')).toBeVisible();
  await expect(page.getByText('How do I start a SIP?')).toHaveCount(0);
  expect(asked().slice(3)).toEqual(['s/1', 'pledge/1']);

  server.faults.set(path, { reply: { status: false }, times: 1 });
  await button(page, 'Clear the search').click();
  await expect(page.getByText("Problem in fetching FAQ's.")).toBeVisible();
  await button(page, 'Try Again').click();
  await expect(page.getByText('How do I start a SIP?')).toBeVisible();
});

test('before sign-in the distributor and the calculators are there, on a later visit without a network too', async ({
  page,
  openApp,
  server,
}) => {
  const open = async () => {
    await passSplash(page);
    await button(page, 'Contact Us').click();
    await expect(page.getByRole('link', { name: 'care@kaveriwealth.example.com' })).toBeVisible();
    await button(page, 'Back').click();
    await button(page, 'Financial Calculators').click();
    await expect(page.getByRole('tab')).toHaveText(['Calculators']);
    await button(page, 'EMI Calculator').click();
    await expect(page.frameLocator('iframe').getByText('₹26,035')).toBeVisible();
  };
  await openApp({ brand: 'kaveri' });
  await open();
  server.faults.set('/api/api/agent-contact', { drop: true });
  server.faults.set('/api/api/get-calculator-mfresearch-url', { drop: true });
  await page.reload();
  await open();
});

test('a report is made once, opened in the browser, and asked for anew only with other choices', async ({
  page,
  context,
  openApp,
  server,
}) => {
  const path = '/MutualFund/brokerage/tax-package-submit-new';
  const made = () => sent(server, path).length;
  const popUp = page.getByRole('dialog', { name: 'Share Link' });
  const shareLink = button(page, 'Share Link');
  server.faults.set(path, { reply: { status: 1, link: 'https://reports.example.com' }, times: 1 });
  await openApp({}, signedIn(server));
  await passSplash(page);
  await home(page).click();
  await button(page, 'Tax Package').click();
  await shareLink.click();
  await faultAtField(page, 'Please select year.');
  await choose(page, /^Select Financial Year/, '2025-2026');
  await shareLink.click();
  await expect(page.getByText('There is a problem while generating link.')).toBeVisible();

  const answer = server.faults.hold(path);
  await shareLink.dblclick();
  await choose(page, /^Select Client/, /^Sunita Nadkarni/);
  answer();
  await expect(popUp).toContainText('Vikram Nadkarni, 2025-2026');
  // A browser without a viewer asks for the document and stays on an empty page.
  const [report] = await Promise.all([
    context.waitForEvent('page'),
    context.waitForEvent('request', (request) => request.url().includes('client=310401')),
    popUp.getByRole('button', { name: 'Open Browser' }).click(),
  ]);
  await report.close();
  await expect(popUp).toBeHidden();
  expect(made()).toBe(2);

  await choose(page, /^Select Client/, /^Vikram Nadkarni/);
  await shareLink.click();
  await popUp.getByRole('button', { name: 'Close' }).click();
  await expect(popUp).toBeHidden();
  expect(made()).toBe(2);
  await page.getByRole('checkbox', { name: 'With Indexation' }).click();
  // What becomes ready after the investor has left waits for the next visit.
  const answerLate = server.faults.hold(path);
  await shareLink.click();
  await expect(page.getByText('You may go on using the app.')).toBeVisible();
  await button(page, 'Back').click();
  answerLate();
  await button(page, 'Tax Package').click();
  await expect(popUp).toBeVisible();
  expect(made()).toBe(3);
});
