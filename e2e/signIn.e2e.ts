import type { Page } from '@playwright/test';

import { expect, formsTo, passSplash, signedIn, stopClock, test, typeDigits } from './app';
import { button, faultAtField } from './forms';

const paths = {
  login: '/api/api/login',
  sendOTP: '/api/api/access-otp',
  verifyOTPForLogin: '/api/api/verify-otp-for-login',
  forgotPassword: '/api/api/check-user-name',
  registration: '/api/robo-advisory/check-account',
  verifyOTP: '/api/robo-advisory/verify-o-t-p',
};

const lost = 'There is a problem while communicating with server.';

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const stored = (page: Page, key: string) => page.evaluate((name) => localStorage.getItem(name), key);

async function typeCredentials(page: Page, userName = 'investor', password = 'invest123') {
  await field(page, 'Username').fill(userName);
  await field(page, 'Password').fill(password);
}

const expectPinCreation = async (page: Page) => {
  await expect(page.getByText('Please create your security PIN')).toBeVisible();
  await expect(page.getByText('You are successfully logged in')).toBeVisible();
};

test('signs in by password, in spite of mistakes and a lost reply', async ({ page, server, openApp }) => {
  await openApp({ brand: 'zentaro' });
  await passSplash(page);
  await button(page, 'Login').click();
  await expect(page.getByRole('form').getByText('Please enter User Name or Email Id')).toBeVisible();
  await typeCredentials(page, ' investor ', 'wrong');
  await button(page, 'Login').click();
  await expect(page.getByText('Please enter correct username/email id and password.')).toBeVisible();

  await field(page, 'Password').fill('invest123');
  for (const fault of [{ drop: true }, { status: 401 }]) {
    server.faults.set(paths.login, { ...fault, times: 1 });
    const release = server.faults.hold(paths.login);
    await field(page, 'Password').press('Enter');
    // What the last try said is gone while this one is under way.
    await expect(page.getByText('Loading...')).toBeVisible();
    await expect(page.getByText(/^(Please enter correct|There is a problem)/)).toHaveCount(0);
    release();
    await expect(page.getByText(lost)).toBeVisible();
  }

  await field(page, 'Password').press('Enter');
  await expectPinCreation(page);
  expect(formsTo(server, paths.login).at(-1)).toEqual({ username: 'investor', password: 'invest123', loginType: '1' });
  expect(await stored(page, 'clientID')).toBe('310401');
});

test('a second tap starts no second sign-in, not even while the first one is being completed', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({ brand: 'zentaro' });
  await passSplash(page);
  await typeCredentials(page);
  await stopClock(page);
  const letGo = server.faults.hold(paths.login);
  const password = field(page, 'Password');
  await password.press('Enter');
  await password.press('Enter');
  const reply = page.waitForResponse(`**${paths.login}`);
  letGo();
  await (await reply).finished();
  await password.press('Enter');
  await page.clock.runFor(400);
  await page.clock.resume();
  await expectPinCreation(page);
  expect(formsTo(server, paths.login)).toHaveLength(1);
});

test("a distributor's own app asks for consent and lets only its investors in", async ({ page, server, openApp }) => {
  await openApp({ brand: 'kaveri' });
  await passSplash(page);
  await typeCredentials(page, 'investor2');
  await button(page, 'Login').click();
  await button(page, 'Continue').click();
  await expect(page.getByText('Please accept policy/terms and conditions.')).toBeVisible();
  await page.getByRole('checkbox').click();
  await button(page, 'Decline').click();
  await expect(page.getByText('You have to accept policy/terms and conditions to proceed.')).toBeVisible();
  expect(formsTo(server, paths.login)).toHaveLength(0);

  await button(page, 'Login').click();
  await button(page, 'Continue').click();
  await expect(page.getByText('Please enter correct username/email id and password.')).toBeVisible();
  expect(await stored(page, 'clientID')).toBeNull();

  await typeCredentials(page);
  await button(page, 'Login').click();
  await button(page, 'Continue').click();
  await expectPinCreation(page);
});

test('who forgot the PIN can go back to it, or sign in by one-time password', async ({ page, server, openApp }) => {
  await openApp({ brand: 'kaveri' }, signedIn(server, 'sunita', '{}'));
  await passSplash(page);
  await button(page, 'Forgot PIN?').click();
  await button(page, 'Back').click();
  await button(page, 'Forgot PIN?').click();

  await button(page, 'Login via OTP').click();
  await field(page, 'Username').fill('investor@');
  await button(page, 'Send OTP').click();
  await faultAtField(page, 'Please enter a valid Email Id, if your username is similar to it.');
  await field(page, 'Username').fill('nobody');
  await button(page, 'Send OTP').click();
  await expect(page.getByText('We do not know this username.')).toBeVisible();
  await field(page, 'Username').fill('investor');
  await button(page, 'Send OTP').click();
  await expect(page.getByRole('main').getByText('We have sent an OTP')).toBeVisible();
  await expect(page.getByRole('status').getByText('We have sent an OTP')).toBeVisible();

  await typeDigits(page, '12345');
  await expect(button(page, 'Verify')).toBeDisabled();
  await typeDigits(page, '78');
  server.faults.set(paths.verifyOTPForLogin, { drop: true, times: 1 });
  await button(page, 'Verify').click();
  await expect(page.getByText('Problem in communicating with server.')).toBeVisible();
  await button(page, 'Verify').click();
  await expect(page.getByText('The OTP is not correct or has expired.')).toBeVisible();
  expect(await stored(page, 'clientID')).toBe('310402');

  await button(page, 'DEL, delete').click();
  await page.keyboard.press('6');
  await button(page, 'Verify').click();
  await expectPinCreation(page);
  expect(formsTo(server, paths.verifyOTPForLogin).at(-1)).toEqual({ opt_num: '123456', username: 'investor' });
  expect(await stored(page, 'clientID')).toBe('310401');
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 320, height: 568 } });

  for (const loginScreen of ['login1', 'login2', 'login3', 'login4', 'login5']) {
    test(`every way in can be reached in ${loginScreen}`, async ({ page, openApp }) => {
      await openApp({ brand: 'kaveri-start', loginScreen });
      await passSplash(page);
      await button(page, 'Login').click();
      await expect(page.getByRole('form').getByText('Please enter User Name or Email Id')).toBeVisible();
      await button(page, 'Login via OTP').click();
      await button(page, 'Back').click();
      await button(page, 'Register Now').click();
      await expect(button(page, 'Fetch Details')).toBeVisible();
    });
  }
});

async function fillRegistration(page: Page, pan: string) {
  await field(page, 'PAN Number').fill(` ${pan} `);
  await button(page, 'Fetch Details').click();
  // As a phone fills them in.
  await field(page, 'Email ID').fill('nisha@example.com ');
  await field(page, 'Mobile Number').fill('+91 98450 12345');
  await button(page, 'Date of Birth DD/MM/YYYY').click();
  await button(page, 'OK').click();
  await button(page, 'Submit').click();
}

test('registers a new investor and signs her in', async ({ page, server, openApp }) => {
  await openApp({ brand: 'kaveri-start', isIOS: true });
  await passSplash(page);
  await button(page, 'Register Now').click();
  await button(page, 'Fetch Details').click();
  await faultAtField(page, 'Please enter correct PAN Card details.');

  server.faults.set(paths.registration, { drop: true, times: 1 });
  await fillRegistration(page, 'BQTPS4821K');
  await expect(page.getByText('Network Error')).toBeVisible();
  await expect(field(page, 'Name')).toHaveValue('Nisha Sawant');
  await expect(field(page, 'Name')).not.toBeEditable();
  await button(page, 'Submit').click();
  await expect(page.getByRole('main').getByText('We have sent an OTP')).toBeVisible();

  await typeDigits(page, '123456');
  server.faults.set(paths.login, { refuse: 'Please try again.', times: 1 });
  await button(page, 'Verify').click();
  await expect(page.getByText('Please try again.')).toBeVisible();
  await button(page, 'Verify').click();
  await expectPinCreation(page);
  expect(formsTo(server, paths.verifyOTP)).toHaveLength(2);
});

test('who registers but has an account finds it in the login form', async ({ page, openApp }) => {
  await openApp({ brand: 'kaveri-start' });
  await passSplash(page);
  await button(page, 'Show what is typed').click();
  await button(page, 'Register Now').click();
  await fillRegistration(page, 'afxpn4521k');
  await page.getByRole('checkbox').click();
  await button(page, 'Continue').click();
  // The PAN alone proves nothing.
  await expect(page.getByText('This PAN has an account with another email id and mobile number.')).toBeVisible();
  await field(page, 'Mobile Number').fill('9845031041');
  await button(page, 'Submit').click();
  await button(page, 'Continue').click();
  await expect(page.getByText('You already have an account with Kaveri Wealth.')).toBeVisible();
  await expect(field(page, 'Username')).toHaveValue('investor');
  await expect(field(page, 'Password')).toHaveAttribute('type', 'password');
  await expect(button(page, 'Hide what is typed')).toBeHidden();
  await button(page, 'Login').click();
  await page.getByRole('checkbox').click();
  await button(page, 'Continue').click();
  await expectPinCreation(page);
});

test('asks for a new password', async ({ page, server, openApp }) => {
  await openApp({ brand: 'ombra' });
  await passSplash(page);
  await button(page, 'Forgot password?').click();
  await button(page, 'Send').click();
  await faultAtField(page, 'Please enter Username.');
  await field(page, 'Username').fill('investor2');
  await field(page, 'Mobile Number').fill('1');
  await button(page, 'Send').click();
  await button(page, 'Ok').click();
  await expect(field(page, 'Username')).toHaveValue('investor2');

  await field(page, 'Mobile Number').fill(`+91 ${server.state.account('investor2')!.mobile}`);
  server.faults.set(paths.forgotPassword, { drop: true, times: 1 });
  await field(page, 'Mobile Number').press('Enter');
  await expect(page.getByText(lost)).toBeVisible();
  await button(page, 'Send').click();
  await expect(page.getByText('We have sent a link to reset your password')).toBeVisible();
  await button(page, 'Ok').click();
  await expect(button(page, 'Sign In')).toBeVisible();
});
