import type { Page } from '@playwright/test';

import { expect, passSplash, test, typeDigits } from './app';
import { agree, answer, choose, heading, press, seen } from './forms';
import { fillUpToPhoto, givePaper, signContract } from './kyc';
import { applicant, finishRegistration } from './registration';

const user = 'nisha@example.com';

async function takeDay(page: Page, field: RegExp, day: string) {
  const [, month, year] = day.split(' ');
  await press(page, field);
  await press(page, 'Change year');
  for (const option of [year, month.slice(0, 3), day]) await page.getByRole('option', { name: option }).click();
  await press(page, 'OK');
}

test('a newcomer opens an account, proves who she is, registers, and begins her first plan', async ({
  page,
  context,
  server,
  openApp,
}) => {
  await context.grantPermissions(['geolocation', 'camera', 'microphone']);
  await openApp({ brand: 'kaveri-start' }, { onboardingShown: 'true' });
  await passSplash(page);
  await press(page, 'Register Now');
  await answer(page, { 'PAN Number': 'BQTPS4821K' });
  await press(page, 'Fetch Details');
  await answer(page, { 'Email ID': user, 'Mobile Number': '9845012345' });
  await takeDay(page, /^Date of Birth/, '19 July 1993');
  await press(page, 'Submit');
  await page.getByRole('checkbox').click();
  await press(page, 'Continue');
  await seen(page, /We have sent an OTP/);
  await typeDigits(page, '123456');
  await press(page, 'Verify');
  await seen(page, 'Please create your security PIN');
  await typeDigits(page, '48264826');
  await page.clock.runFor(600);

  const client = server.state.account(user)!;
  // It stands on her Aadhaar card.
  client.address = '5, Temple Road, Mysuru 570001';
  await press(page, 'Ok');
  await press(page, 'Continue');
  await press(page, 'Continue');
  await seen(page, /Step 1 of 9/);
  await fillUpToPhoto(page, server, user);
  await givePaper(page, server, user, 'Photo', 'face');
  await press(page, 'Next');
  await signContract(page);
  await heading(page, 'THANK YOU');
  await press(page, 'Next');
  await press(page, 'Ok');

  await answer(page, applicant);
  await press(page, 'Next');
  await finishRegistration(page);
  await seen(page, /BSE has your papers/);
  await press(page, 'Ok');
  const { onboarding } = server.state;
  onboarding.confirm(onboarding.mailTo(client)!.token);

  for (const name of ['Transact', 'Mutual Fund', 'Purchase and SIP', 'Invest In Top Scheme']) await press(page, name);
  await press(page, 'Buy Sahyadri Large Cap Fund - Growth');
  await page.getByRole('radio', { name: 'SIP' }).click();
  await choose(page, /^SIP Frequency/, 'MONTHLY');
  await press(page, /Go to Mandates List/);
  await press(page, 'Create Mandate');
  await choose(page, /^Banks/, 'KNVB0001059 | 123456789012 | Savings');
  await press(page, '₹5000');
  await takeDay(page, /^End Date/, '31 March 2036');
  await press(page, 'Generate Mandate');
  await page.clock.runFor(1500);
  await agree(page, 'Auth Link');
  await press(page, 'Back');
  await choose(page, /^Mandate ID/, /Konkan Navkar Bank - 9012 - ₹5,000/);
  await choose(page, /^SIP Installment Date/, '20');
  await page.getByLabel(/^SIP Amount/).fill('2500');
  await press(page, 'Add to Cart');
  await expect(page.getByText('Added to cart successfully.')).toBeVisible();
  await page.clock.runFor(2000);
  await press(page, /^Place Order/);
  await expect(page.getByText('1 order(s) sent to BSE.')).toBeVisible();
});
