import type { Page } from '@playwright/test';

import { expect, passSplash, sent, settled, signedIn, test } from './app';
import { answer, faultAtField, press } from './forms';
import { allowDigiLocker, fillUpToFatca, fillUpToPhoto, givePaper, signContract } from './kyc';

const save = '/api/api/save-video-kyc-data';
const check = '/api/robo-advisory/kyc-check-by-pan';
const execute = '/api/onboardings/execute';
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).last();

test.beforeEach(async ({ context }) => {
  await context.grantPermissions(['geolocation', 'camera', 'microphone']);
  await context.setGeolocation({ latitude: 12.3, longitude: 76.65 });
});

async function begin(page: Page) {
  await passSplash(page);
  await button(page, 'Ok').click();
  await button(page, 'Continue').click();
  await expect(page.getByText('Complete Process for Video KYC')).toBeVisible();
  await button(page, 'Continue').click();
  await expect(page.getByText('Step 1 of 9')).toBeVisible();
}

async function film(page: Page) {
  await button(page, 'Start').click();
  // A camera films in real time, and on a busy machine the first try may end before it has given a picture.
  await expect(async () => {
    await button(page, 'Record').click();
    await page.waitForTimeout(1000);
    await button(page, 'Recording').click();
    await expect(button(page, 'Upload')).toBeVisible({ timeout: 3000 });
  }).toPass();
  await button(page, 'Upload').click();
}

const keptPapers = (page: Page) =>
  page.evaluate(() => Object.keys(localStorage).filter((key) => /InformationData|acceptedKYC/.test(key)));

test('a newcomer hands in the papers past lost readings and a refusal, and again what was corrected after a lost reply', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({ brand: 'kaveri-start' }, signedIn(server, 'meera'));
  server.faults.set('/api/channels/login', { status: 500, times: 1 });
  await begin(page);
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible();
  // The title of the page that is open leads nowhere, and nothing is kept for it.
  await page.getByRole('tab', { name: 'Personal Information' }).click();
  await answer(page, { City: 'Mysuru' });
  await button(page, 'Next').dblclick();

  await expect(page.getByText('Step 2 of 9')).toBeVisible();
  await button(page, 'Next').click();
  await faultAtField(page, 'Please enter correct PAN Card image.');
  server.faults.set('/api/files/upload', { drop: true, times: 1 });
  await givePaper(page, server, 'meera', 'PAN card', 'pan');
  await button(page, 'Read this picture again').click();
  await expect(page.getByRole('textbox', { name: 'Pan Number' })).toHaveValue('BMDPK6207E');
  // The next card is another one: what was read from the first counts no more.
  server.faults.set('/api/files/upload', { drop: true, times: 1 });
  await givePaper(page, server, 'meera', 'PAN card', 'face');
  await button(page, 'Read this picture again').waitFor();
  await button(page, 'Next').click();
  await faultAtField(page, 'Please enter correct PAN Card image.');
  await givePaper(page, server, 'meera', 'PAN card', 'pan');
  await expect(button(page, 'Read this picture again')).toBeHidden();
  await answer(page, { 'Pan Number': 'bmdpk6207e' });
  await button(page, 'Next').click();

  await button(page, 'Allow').click();
  await page.getByRole('dialog', { name: 'Aadhaar Digi Locker' }).getByRole('button', { name: 'Back' }).click();
  await allowDigiLocker(page);
  // The second half of this step is lost; the permanent address stays what it is.
  server.faults.set('/api/onboardings/updateForm corrAddressProof', { status: 500, times: 1 });
  await button(page, 'Next').click();
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible();
  await button(page, 'Next').click();
  // An emptied field waits for new letters; without any, what the card says comes back.
  const father = page.getByRole('textbox', { name: 'Father/Spouse Name' });
  await expect(father).toHaveValue('Ramesh Kulkarni');
  await father.fill('');
  await expect(father).toHaveValue('');
  await answer(page, { Gender: 'Female', 'Mother Name': 'Savita Kulkarni' });
  await expect(father).toHaveValue('Ramesh Kulkarni');
  await button(page, 'Next').click();
  await expect(page.getByText('FATCA Declaration')).toBeInViewport();
  await page.getByRole('tab', { name: /^Correspondance/ }).click();
  await expect(page.getByText('Corresponding address same as Address')).toBeVisible();
  await button(page, 'Next').click();
  await givePaper(page, server, 'meera', 'Signature', 'signature');
  await button(page, 'Next').click();
  await givePaper(page, server, 'meera', 'Photo', 'face');
  await button(page, 'Next').click();

  server.faults.set(save, { refuse: 'The register is closed today.', times: 1 });
  await signContract(page);
  await expect(page.getByText('The register is closed today.')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'THANK YOU' })).toBeHidden();
  const release = server.faults.hold(save);
  server.faults.set(save, { drop: true, times: 1 });
  await button(page, 'Go for Aadhaar E-Sign').dblclick();
  await signContract(page);
  await expect.poll(() => sent(server, save).length).toBe(2);
  server.faults.set(check, { drop: true, times: 1 });
  release();
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible();
  // They have arrived. Whatever is corrected then is signed and goes in as well, and they prove nothing of it.
  await page.getByRole('tab', { name: /^Photo/ }).click();
  await givePaper(page, server, 'meera', 'Photo', 'face');
  server.faults.set(save, { status: 503, drop: true, times: 1 });
  await button(page, 'Next').click();
  await signContract(page);
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible();
  await button(page, 'Go for Aadhaar E-Sign').click();
  await signContract(page);
  await expect(page.getByRole('heading', { name: 'THANK YOU' })).toBeVisible();

  const [onboarding, ...others] = server.state.kyc.onboardings;
  expect(others).toEqual([]);
  expect(Object.fromEntries(onboarding.sections)).toMatchObject({
    addressProof: { type: 'aadhaarDigiLocker', pincode: '570001' },
    corrAddressProof: { sameAsPermanent: 'true' },
    userForensics: { userData: { thankyou: { browserData: { userLat: 12.3, userLong: 76.65 } } } },
  });
  expect(sent(server, save)).toHaveLength(4);
  expect(await keptPapers(page)).toEqual([]);
  expect(page.url()).toBe(`${server.url}/`);

  await button(page, 'Next').click();
  await button(page, 'Ok').click();
  await expect(page.getByText('BSE Registration')).toBeVisible();
  await expect(page.getByText('Step 1 of 4')).toBeVisible();
});

test('a KYC that was left goes on where it stopped, with a film; a new phone asks for the papers again', async ({
  page,
  server,
  openApp,
  openPhone,
}) => {
  server.state.account('meera')!.exchange = 'ICEX';
  await openApp({ brand: 'kaveri-start' }, signedIn(server, 'meera'));
  await begin(page);
  await fillUpToPhoto(page, server, 'meera');
  await expect(page.getByText('Step 8 of 9')).toBeVisible();
  const tab = (name: RegExp) => page.getByRole('tab', { name });
  const exposed = page.getByRole('radiogroup', { name: 'I am politically exposed person (PEP)' });
  const isSame = page.getByRole('checkbox', { name: 'Is correspondence address is same as this address' });
  await tab(/^Fatca/).click();
  await exposed.getByRole('radio', { name: 'Yes' }).click();
  await button(page, 'Next').click();
  await expect(page.getByText('Step 7 of 9')).toBeVisible();
  await tab(/^Address/).click();
  await isSame.uncheck();
  await button(page, 'Next').click();
  await expect(page.getByText('Step 4 of 9')).toBeVisible();
  const phoneOfNow = async () => {
    await page.clock.runFor(400);
    return page.evaluate(() => ({ ...localStorage }));
  };
  const phone = await phoneOfNow();

  const startWith = async (stored: Record<string, string>) => {
    await page.goto(`${server.outsideURL}/papers`);
    await page.goto(`${server.url}/reset-password`);
    await page.evaluate((entries) => {
      localStorage.clear();
      for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);
      localStorage.removeItem('lastAlertOfKYCOn');
    }, stored);
    await page.goto(server.url);
    await passSplash(page);
  };
  const comeBackWith = async (stored: Record<string, string>) => {
    await startWith(stored);
    await button(page, 'Resume Video KYC Process').click();
  };

  // On another phone nobody declares what only stands there, …
  const other = await openPhone({ brand: 'kaveri-start' }, signedIn(server, 'meera'));
  await passSplash(other);
  await press(other, 'Resume Video KYC Process');
  await expect(other.getByText('Step 2 of 9')).toBeVisible();
  await fillUpToFatca(other, server, 'meera');
  await expect(other.getByRole('radio', { checked: true })).toHaveCount(0);

  // … and on this one what was answered stays answered.
  await comeBackWith(phone);
  await expect(page.getByText('Step 6 of 9')).toBeVisible();
  await tab(/^Address/).click();
  for (const place of [4, 5]) {
    await allowDigiLocker(page);
    await button(page, 'Next').click();
    await expect(page.getByText(`Step ${place} of 9`)).toBeVisible();
  }
  await button(page, 'Next').click();
  await expect(page.getByText('Step 6 of 9')).toBeVisible();
  await button(page, 'Next').click();
  await givePaper(page, server, 'meera', 'Signature', 'signature');
  await button(page, 'Next').click();
  expect(Object.fromEntries(server.state.kyc.onboardings[0].sections)).toMatchObject({
    corrAddressProof: { type: 'aadhaarDigiLocker' },
    fatca: { fatcaData: { pep: 'YES', rpep: 'NO' } },
  });
  await expect(page.getByText('Step 8 of 9')).toBeVisible();

  await comeBackWith(await phoneOfNow());
  await expect(page.getByText('Step 8 of 9')).toBeVisible();
  await givePaper(page, server, 'meera', 'Photo', 'face');
  server.faults.set(`${execute} start`, { status: 500, times: 1 });
  await button(page, 'Next').click();
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible();
  await button(page, 'Start').click();
  await expect(page.getByLabel(/^OTP \d{4}$/)).toBeVisible();

  // Whoever quits while the contract is written can begin that step anew.
  const release = server.faults.hold(`${execute} createPdf`);
  await film(page);
  await expect(page.getByText('Creating Contract Signed PDF')).toBeVisible();
  await button(page, 'Back').click();
  await button(page, 'Quit Process').click();
  await button(page, 'Transact').click();
  await button(page, 'Mutual Fund').click();
  await button(page, 'Resume Video KYC Process').click();
  await expect(page.getByLabel(/^OTP \d{4}$/)).toBeVisible();
  release();
  await film(page);
  server.faults.set(save, { drop: true, times: 1 });
  await signContract(page);
  await expect(page.getByRole('heading', { name: 'THANK YOU' })).toBeVisible();
  expect(server.state.account('meera')!.kycHandedIn).toBe(true);

  // At ICEX nobody is led on who doesn't want to register yet, but there is a way home.
  await expect(button(page, 'Back to Home')).toBeHidden();
  await button(page, 'Next').click();
  await button(page, 'cancel').click();
  await button(page, 'Back to Home').click();
  await expect(button(page, 'Menu')).toBeVisible();

  // Where the app was closed during the very last reply, what was typed goes once the papers are known to be in.
  await startWith(phone);
  await expect.poll(() => keptPapers(page)).toEqual([]);
});

test('papers that are on their way when somebody else signs in reach the platform in nobody’s name', async ({
  page,
  server,
  openApp,
}) => {
  const { id } = server.state.account('farhan')!;
  await openApp({ brand: 'kaveri-start' }, signedIn(server, 'meera'));
  await begin(page);
  await fillUpToPhoto(page, server, 'meera');
  await givePaper(page, server, 'meera', 'Photo', 'face');
  const asked = sent(server, check).length;
  const release = server.faults.hold(check);
  await button(page, 'Next').click();
  await signContract(page);
  await expect.poll(() => sent(server, check).length).toBe(asked + 1);
  await page.goto(`${server.url}/#${server.signInLink('farhan').split('?')[1]}`);
  await button(page, 'Yes').click();
  await expect.poll(() => page.evaluate(() => localStorage.getItem('clientID'))).toBe(id);
  release();
  await settled(page);
  expect(sent(server, save)).toEqual([]);
});

test('where the provider asks for a captcha, a wrong one stops there and a new one leads on', async ({
  page,
  server,
  openApp,
}) => {
  const { kyc } = server.state;
  kyc.asksCaptcha = true;
  await openApp({ brand: 'kaveri-start' }, signedIn(server, 'meera'));
  await begin(page);
  await answer(page, { City: 'Mysuru', 'Captcha Input': '1' });
  await button(page, 'Verify Captcha').click();
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible();
  await button(page, 'Reload Captcha').click();
  await expect(page.getByRole('textbox', { name: 'Captcha Input' })).toHaveValue('');
  await expect.poll(() => kyc.captchas.size).toBe(2);
  await answer(page, { 'Captcha Input': [...kyc.captchas.values()][1] });
  await expect(button(page, 'Reload Captcha')).not.toHaveAttribute('aria-busy');
  await button(page, 'Verify Captcha').click();
  await expect(page.getByText('Step 2 of 9')).toBeVisible();
});
