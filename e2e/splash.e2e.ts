import type { Page } from '@playwright/test';

import type { PlatformServer } from '../server';

import { expect, passSplash, settled, signedIn, startAt, test, typeDigits } from './app';
import { answer as fillIn, press } from './forms';
import { applicant } from './registration';

const paths = { version: '/kestraN/app/app-version', status: '/api/api/check-client-status' };

const home = (page: Page) => page.getByRole('button', { name: 'More', exact: true });
const login = (page: Page) => page.getByLabel('Username');

async function expectExpiry(page: Page) {
  await expect(page.getByText('Session Expired!!')).toBeVisible();
  await page.getByRole('button', { name: 'Ok', exact: true }).click();
  await passSplash(page);
  await expect(login(page)).toBeVisible();
  expect(await page.evaluate(() => [localStorage.getItem('clientID'), localStorage.getItem('localPin')])).toEqual([
    null,
    null,
  ]);
}

test('a lost version reply keeps nobody out', async ({ page, server, openApp }) => {
  server.faults.set(paths.version, { drop: true });
  await openApp({ brand: 'kaveri' }, signedIn(server));
  await passSplash(page);
  await expect(home(page)).toBeVisible();
});

test('a 401 during the splash ends at the login', async ({ page, server, openApp }) => {
  server.faults.set(paths.version, { status: 401 });
  await openApp({ brand: 'kaveri' }, signedIn(server));
  await passSplash(page);
  await expect(login(page)).toBeVisible();
});

const endings: [string, (server: PlatformServer) => void][] = [
  ['was signed out by the platform', ({ state }) => (state.account('investor')!.signedOutAt = Date.now())],
  ['may no longer use the app', ({ state }) => (state.account('investor')!.appEnabled = false)],
  ['is no longer known', ({ state }) => (state.account('investor')!.id = '1')],
];

for (const [what, happen] of endings) {
  test(`a session ends when the client ${what}`, async ({ page, server, openApp }) => {
    const stored = signedIn(server);
    happen(server);
    await openApp({ brand: 'kaveri' }, stored);
    await passSplash(page);
    await expectExpiry(page);
  });
}

test('an expiry that comes late brings the splash back from the PIN', async ({ page, server, openApp }) => {
  const release = server.faults.hold(paths.status);
  server.state.account('investor')!.loginEnabled = false;
  await openApp({ brand: 'kaveri' }, signedIn(server, 'investor', '4827'));
  await passSplash(page);
  await expect(page.getByText('Verify 4-digit security PIN')).toBeVisible();
  release();
  await expectExpiry(page);
});

test('a 401 that comes late leads from the PIN to the login', async ({ page, server, openApp }) => {
  const release = server.faults.hold(paths.status);
  server.faults.set(paths.status, { status: 401 });
  await openApp({ brand: 'kaveri' }, signedIn(server, 'investor', '4827'));
  await passSplash(page);
  await expect(page.getByText('Verify 4-digit security PIN')).toBeVisible();
  release();
  await expect(page.getByText('Verify 4-digit security PIN')).toBeHidden();
  await passSplash(page);
  await expect(login(page)).toBeVisible();
});

test("the distributor's look is applied, and kept for a start without an answer", async ({ page, server, openApp }) => {
  const { look } = server.state.distributor(1042)!;
  look.colors.primaryBgColor = '#7a1f3d';
  const button = page.getByRole('button', { name: 'Login', exact: true });
  await openApp({ brand: 'kaveri' });
  await passSplash(page);
  await expect(button).toHaveCSS('background-color', 'rgb(122, 31, 61)');

  server.faults.set('/kestraN/other/dashboard-view', { drop: true });
  await page.reload();
  await passSplash(page);
  await expect(button).toHaveCSS('background-color', 'rgb(122, 31, 61)');
});

/** The part of a sign-in link that the app reads, behind the address of the open page. */
const linkFor = (server: PlatformServer, userName: string) =>
  `${server.url}/#${server.signInLink(userName).split('?')[1]}`;

const clientOf = (page: Page) => page.evaluate(() => localStorage.getItem('clientID'));

const question = (page: Page) => page.getByRole('alertdialog', { name: 'Sign in to another account?' });
const answer = (page: Page, choice: 'Yes' | 'No') => question(page).getByRole('button', { name: choice }).click();

test('a sign-in link puts somebody else in the place of the signed-in investor after a yes alone', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({ brand: 'kaveri' }, signedIn(server, 'sunita', '4827'));
  await page.goto(linkFor(server, 'investor'));
  // Before the PIN nobody learns whose phone this is.
  await expect(question(page)).toHaveAccessibleDescription(/^Whoever is signed in will be signed out/);
  expect(page.url()).toBe(`${server.url}/`);
  await answer(page, 'No');
  await passSplash(page);
  await expect(page.getByText('Verify 4-digit security PIN')).toBeVisible();
  expect(await clientOf(page)).toBe('310402');

  await page.goto(linkFor(server, 'investor'));
  await answer(page, 'Yes');
  await expect.poll(() => clientOf(page)).toBe('310401');
  await passSplash(page);
  await expect(home(page)).toBeVisible();

  await page.goto(linkFor(server, 'tanvi'));
  await expect(question(page)).toHaveAccessibleDescription(/^Vikram Nadkarni will be signed out/);
  await answer(page, 'Yes');
  await expect(home(page)).toBeHidden();
  await passSplash(page);
  await expect(home(page)).toBeVisible();
  expect(await clientOf(page)).toBe('310404');
});

test('a PIN is asked for at each start but the one that a sign-in link makes, whoever has set it when', async ({
  page,
  server,
  openApp,
}) => {
  const lock = page.getByText('Verify 4-digit security PIN');
  await openApp({ brand: 'kaveri', sensor: { kind: 'Fingerprint', answers: [true] } }, signedIn(server));
  await startAt(page, 'Settings');
  // Without a PIN a finger would open what is open already.
  await page.getByRole('switch', { name: 'Unlock with Biometric' }).click();
  await page.getByRole('alertdialog', { name: 'Set your PIN' }).getByRole('button', { name: 'Ok' }).click();
  await typeDigits(page, '13971397');
  await page.getByRole('button', { name: 'Update PIN' }).click();
  await expect(page.getByText('Your pin is updated successfully.')).toBeVisible();

  await page.reload();
  await passSplash(page);
  await expect(lock).toBeVisible();
  await page.goto(linkFor(server, 'investor'));
  await expect(lock).toBeHidden();
  await passSplash(page);
  await expect(home(page)).toBeVisible();

  await page.reload();
  await passSplash(page);
  await expect(lock).toBeVisible();
  await typeDigits(page, '1397');
  await expect(home(page)).toBeVisible();
});

test('of two sign-in links the one opened last counts', async ({ page, server, openApp }) => {
  const confirm = '/kestraN/app/confirm-sign-in-link';
  const confirmed = server.faults.hold(confirm);
  await openApp({ brand: 'kaveri' });
  await passSplash(page);
  for (const userName of ['investor', 'tanvi']) {
    const asked = page.waitForRequest(`**${confirm}`);
    await page.goto(linkFor(server, userName));
    await asked;
  }
  confirmed();
  await expect.poll(() => clientOf(page)).toBe('310404');
  await passSplash(page);
  await expect(home(page)).toBeVisible();
  expect(await clientOf(page)).toBe('310404');
});

test('an open question is about the link opened last, and nothing can be touched after the yes', async ({
  page,
  server,
  openApp,
}) => {
  const confirm = '/kestraN/app/confirm-sign-in-link';
  await openApp({ brand: 'kaveri' }, signedIn(server, 'sunita'));
  await passSplash(page);
  await expect(home(page)).toBeVisible();
  for (const userName of ['investor', 'tanvi']) await page.goto(linkFor(server, userName));
  await settled(page);
  const release = server.faults.hold(confirm);
  await answer(page, 'Yes');
  const cover = page.getByRole('dialog', { name: 'Signing in' });
  await expect(cover).toBeVisible();
  await expect(question(page)).toBeHidden();
  await page.goBack();
  await expect(cover).toBeVisible();
  release();
  await expect.poll(() => clientOf(page)).toBe('310404');
  await expect(cover).toBeHidden();
  await passSplash(page);
  await expect(home(page)).toBeVisible();

  // The investor's own link, opened over the question, leaves nothing to answer.
  await page.goto(linkFor(server, 'investor'));
  await expect(question(page)).toBeVisible();
  const releaseOwn = server.faults.hold(confirm);
  const asked = page.waitForRequest(`**${confirm}`);
  await page.goto(linkFor(server, 'tanvi'));
  await asked;
  await answer(page, 'Yes');
  releaseOwn();
  await passSplash(page);
  await expect(home(page)).toBeVisible();
  await settled(page);
  expect(await clientOf(page)).toBe('310404');
});

test('who signs in again finds what was typed, by the own link or after a forgotten PIN; nobody else does', async ({
  page,
  server,
  openApp,
}) => {
  const birthPlace = page.getByRole('textbox', { name: 'Birth Place' });
  const lock = page.getByText('Verify 4-digit security PIN');
  const stored = (key: string) => page.evaluate((name) => localStorage.getItem(name), key);
  const signIn = async (userName: string) => {
    await page.reload();
    await passSplash(page);
    await expect(lock).toBeVisible();
    await press(page, 'Forgot PIN?');
    await page.getByLabel('Username').fill(userName);
    await page.getByLabel('Password').fill('invest123');
    await press(page, 'Login');
    await page.getByRole('checkbox').click();
    await press(page, 'Continue');
    await expect(page.getByText('Please create your security PIN')).toBeVisible();
    expect(await stored('localPin')).toBeNull();
  };
  await openApp({ brand: 'kaveri-start' }, signedIn(server, 'arjun', '4827'));
  await passSplash(page);
  await typeDigits(page, '4827');
  await press(page, 'Ok');
  await fillIn(page, applicant);
  await press(page, 'Next');
  await birthPlace.fill('Hubballi');
  await page.clock.runFor(400);

  await page.goto(linkFor(server, 'arjun'));
  await passSplash(page);
  await press(page, 'Resume BSE Registration Process');
  await expect(birthPlace).toHaveValue('Hubballi');

  await signIn('arjun');
  await typeDigits(page, '13971397');
  await page.clock.runFor(600);
  await press(page, 'Skip');
  await press(page, 'Resume BSE Registration Process');
  await expect(birthPlace).toHaveValue('Hubballi');

  await signIn('investor');
  expect(await stored('fatcaDetailsData')).toBeNull();
});

test('a link that proves nothing changes nothing', async ({ page, server, openApp }) => {
  await openApp({ brand: 'kaveri' }, signedIn(server, 'sunita'));
  await passSplash(page);
  await expect(home(page)).toBeVisible();
  const forged = Buffer.from(JSON.stringify({ agent_id: 1042, user_id: '310401', link_token: 'x' })).toString('base64');
  await page.goto(linkFor(server, 'investor2'));
  await expect.poll(() => page.url()).toBe(`${server.url}/`);
  await settled(page);
  await expect(question(page)).toBeHidden();

  await page.goto(`${server.url}/#loginData=${forged}`);
  await answer(page, 'Yes');
  await expect(page.getByText('This sign-in link is no longer valid.')).toBeVisible();
  await expect(home(page)).toBeVisible();
  expect(await clientOf(page)).toBe('310402');
});
