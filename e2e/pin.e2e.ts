/*
 * Follows the security PIN through its life: created, confirmed, asked for after a reload,
 * replaced by a fingerprint, and lost. The tests seed the phone's storage through signedIn or
 * change localStorage directly, then reload or open a screen so that the app meets the new state.
 * Digits go in by typeDigits or the keyboard, and the label that counts them shows what was
 * accepted.
 */
import type { Page } from '@playwright/test';

import { expect, passSplash, signedIn, test, typeDigits } from './app';
import { button } from './forms';

const home = (page: Page) => button(page, 'More');

test('a newcomer sets a PIN, sees the slides once, and unlocks the app with the PIN from then on', async ({
  page,
  openApp,
}) => {
  await openApp();
  await passSplash(page);
  await page.getByLabel('Username').fill('investor');
  await page.getByLabel('Password').fill('invest123');
  await button(page, 'Login').click();

  await typeDigits(page, '4827');
  await expect(page.getByText('Confirm your security PIN')).toBeVisible();
  // The last two digits are swapped, so the confirmation fails. The four places stay full, which
  // is why the next digit is turned away with a message.
  await typeDigits(page, '4872');
  await expect(page.getByText('PIN is not matching')).toBeVisible();
  await typeDigits(page, '5');
  await expect(page.getByRole('status').getByText('All 4 places are full. DEL deletes.')).toBeAttached();
  // Emptying all four places leads back from confirming to creating, so the eight digits that
  // follow are the new PIN and its repetition.
  for (let taps = 0; taps < 4; taps++) await button(page, 'DEL, delete').click();
  await expect(page.getByText('Please create your security PIN')).toBeVisible();
  await typeDigits(page, '48274827');

  for (const title of ['Track Your Financial Goals!', 'Family Portfolio Tracker!', 'Invest Online!']) {
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
    await button(page, 'Next').click();
  }
  await expect(page.getByRole('heading', { name: 'Boost Your Returns!' })).toBeVisible();
  await button(page, 'Next').click();
  await expect(home(page)).toBeVisible();

  // Storage outlives the reload, so the app now asks for the PIN and goes home without the slides.
  // The wrong try must empty the places, or the right digits would find no room.
  await page.reload();
  await passSplash(page);
  await typeDigits(page, '4872');
  await expect(page.getByText('Please enter correct PIN')).toBeVisible();
  await expect(page.getByLabel('0 of 4 digits entered')).toBeVisible();
  await typeDigits(page, '4827');
  await expect(page.getByText('Authenticated Successfully')).toBeVisible();
  await expect(home(page)).toBeVisible();
  // On an array, toContain looks for an element equal to '4827'. The fields inside localPin are
  // therefore spread out beside the stored texts, since a PIN within the JSON text would not match
  // as a whole.
  const kept = await page.evaluate(() =>
    Object.values(localStorage).concat(Object.values(JSON.parse(localStorage.localPin))),
  );
  expect(kept).not.toContain('4827');
});

test('the old PIN opens nothing once the session is gone', async ({ page, openApp, server }) => {
  await openApp({ brand: 'kaveri' }, signedIn(server, 'investor', '4827'));
  await passSplash(page);
  await button(page, 'Forgot PIN?').click();
  // Another distributor's investor is refused, but the session before hers has ended by then.
  await page.getByLabel('Username').fill('investor2');
  await page.getByLabel('Password').fill('invest123');
  await button(page, 'Login').click();
  await page.getByRole('checkbox').click();
  await button(page, 'Continue').click();
  await expect(page.getByText('Please enter correct username/email id and password.')).toBeVisible();

  // Going back reaches the PIN screen again, but the right PIN now has to end at the login.
  // Waiting for Username first gives the absence of the success message some meaning.
  await button(page, 'Back').click();
  await typeDigits(page, '4827');
  await expect(page.getByLabel('Username')).toBeVisible();
  await expect(page.getByText('Authenticated Successfully')).toBeHidden();
});

test('a finger opens the app, also at the second try', async ({ page, openApp, server }) => {
  // The sensor turns the finger down once and then accepts it. The flags are the text 'true', as
  // localStorage holds strings.
  await openApp(
    { brand: 'kaveri-start', sensor: { kind: 'Fingerprint', answers: [false, true] } },
    { ...signedIn(server, 'investor', '4827'), canUseBiometric: 'true', isKYCDone: 'true' },
  );
  await passSplash(page);
  await button(page, 'Use Fingerprint').click();
  await expect(page.getByText('Authenticated Successfully')).toBeVisible();
  await expect(button(page, 'Use Fingerprint')).toBeHidden();
  const flags = await page.evaluate(() => [localStorage.getItem('isKYCDone'), localStorage.getItem('isICEXDone')]);
  expect(flags).toEqual(['true', 'false']);
});

test('a PIN that is gone asks for a new one, and an alert hears no digits for it', async ({
  page,
  openApp,
  server,
}) => {
  await openApp({ brand: 'kaveri' }, signedIn(server, 'investor', '4827'));
  await passSplash(page);
  await expect(button(page, 'Forgot PIN?')).toBeVisible();
  await page.evaluate(() => localStorage.removeItem('localPin'));
  await page.reload();
  await passSplash(page);
  await expect(page.getByRole('alertdialog', { name: 'Set your PIN' })).toBeVisible();
  // The alert is open, so 1 and 2 must be lost. After Ok the 3 counts as the first digit: 1 of 4,
  // not 3 of 4.
  await page.keyboard.type('12');
  await button(page, 'Ok').click();
  await page.keyboard.type('3');
  await expect(page.getByLabel('1 of 4 digits entered')).toBeVisible();

  // Opens the PIN check although no PIN is stored. Any digits must then lead to creating one, even
  // those of the former PIN.
  await page.evaluate(() => __SCREENS__!.open('VerifyPIN', { showBiometricFirst: false }));
  await typeDigits(page, '4827');
  await expect(page.getByRole('heading', { name: 'Please create your security PIN' })).toBeVisible();

  // Once the phone has no room for it.
  await page.evaluate(() => {
    // Fails one write of localPin and puts the real setItem back before throwing. Other keys are
    // stored as usual, so the app keeps working, and the next attempt to save the PIN succeeds.
    const { setItem } = Storage.prototype;
    Storage.prototype.setItem = function (key, text) {
      if (key !== 'localPin') return setItem.call(this, key, text);
      Storage.prototype.setItem = setItem;
      throw new DOMException('Full', 'QuotaExceededError');
    };
  });
  await typeDigits(page, '48264826');
  await expect(page.getByText('Your PIN could not be saved.')).toBeVisible();
  // Saves again without retyping: the PIN entered twice as 4826 must still be at hand after the
  // failed write.
  await button(page, 'Create PIN').click();
  await expect(button(page, 'Skip')).toBeVisible();
});
