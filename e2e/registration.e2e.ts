import type { Page } from '@playwright/test';

import { expect, formsTo, passSplash, settled, signedIn, test } from './app';
import { answer, button, faultAtField } from './forms';
import { applicant, fatca, finishRegistration, giveBank } from './registration';

const register = '/api/robo-advisory/new-robo-register-v2';
const nameOfPAN = '/api/robo-advisory/get-client-name-by-pan';
const keepStep = '/api/api/save-robo-step-data';

const holder = (place: string, name: string) => ({
  [`First Name of ${place} Applicant`]: name,
  [`${place} Applicant Email`]: `${name.toLowerCase()}@example.com`,
  [`${place} Applicant Mobile`]: '9900112233',
  [`${place} Applicant PAN Number`]: 'ABCPK1234F',
  [`${place} Applicant KYC Type`]: 'KRA Compliant',
  [`${place} Applicant Date of Birth`]: 'OK',
});

const goOn = (page: Page) => button(page, 'Next').click();

async function begin(page: Page) {
  await passSplash(page);
  if (await page.evaluate(() => JSON.parse(localStorage.getItem('loginData')!).ICEX_enable)) {
    await button(page, 'Transact').click();
    await button(page, 'Mutual Fund').click();
  }
  await button(page, 'Ok').click();
  await expect(page.getByText('Step 1 of')).toBeVisible();
}

test('registers alone after all, past a refusal and a lost reply, confirms the exchange’s mail and places an order', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({ brand: 'kaveri-start' }, signedIn(server, 'arjun'));
  // The name for the PAN comes once its page has been left.
  server.faults.set(nameOfPAN, { reply: { status: 1, data: { name: 'Arjun Madhav Hegde' } } });
  const release = server.faults.hold(nameOfPAN);
  await begin(page);
  await goOn(page);
  await faultAtField(page, 'Please select Gender.');
  await answer(page, { ...applicant, 'Mode of Holding': 'Joint' });
  await goOn(page);
  release();
  await answer(page, holder('Second', 'Asha'));
  await button(page, 'Add Another Detail').click();
  await answer(page, holder('Third', 'Nilesh'));
  await goOn(page);
  await expect(page.getByText('Step 3 of 5')).toBeVisible();

  // The second of two quick taps passes over no page.
  await page.getByRole('tab', { name: /^User Details/ }).click();
  await button(page, 'Next').dblclick();
  await expect(page.getByText('Step 2 of 5')).toBeVisible();
  await page.getByRole('tab', { name: /^User Details/ }).click();
  await answer(page, { 'Mode of Holding': 'Single' });
  await goOn(page);
  await answer(page, fatca);
  await goOn(page);
  await giveBank(page);
  await goOn(page);
  await expect(page.getByText('Please accept Terms and Conditions check')).toBeVisible();
  await page.getByRole('checkbox').click();

  server.faults.set(register, { reply: { status: false, msg: 'BSE is closed today.' }, times: 1 });
  await goOn(page);
  await expect(page.getByText('BSE is closed today.')).toBeVisible();
  await button(page, 'Ok').click();

  server.faults.set(register, { drop: true, times: 1 });
  await button(page, 'Next').dblclick();
  await expect(page.getByText('Your registration has reached the exchange.')).toBeVisible();
  await button(page, 'Ok').click();

  const registrations = formsTo(server, register);
  expect(registrations).toHaveLength(2);
  expect(registrations[1]).toMatchObject({ primary_holder_last_name: 'Madhav Hegde' });
  expect(JSON.stringify(registrations)).not.toMatch(/Asha|Nilesh|asha@|nilesh@|ABCPK1234F/);
  expect(await page.evaluate(() => Object.keys(localStorage).filter((key) => /DetailsData/.test(key)))).toEqual([]);

  await expect(page.getByText('Please Complete BSE Registration')).toBeVisible();
  const client = server.state.account('arjun')!;
  server.state.onboarding.confirm(server.state.onboarding.mailTo(client)!.token);
  await button(page, 'Refresh').press('Enter');
  await expect(page.getByText('Please Complete BSE Registration')).toBeHidden();
  await expect(page.getByText('Show BSE Instructions')).toBeVisible();

  // The way to the first order is free.
  for (const name of ['Transact', 'Mutual Fund', 'Purchase and SIP', 'Invest In Top Scheme']) {
    await button(page, name).last().click();
  }
  await button(page, 'Buy Sahyadri Large Cap Fund - Growth').click();
  await page.getByLabel(/^Lumpsum Amount/).fill('5000');
  await button(page, 'Add to Cart').click();
  await expect(page.getByText('Added to cart successfully.')).toBeVisible();
  await page.clock.runFor(2000);
  await button(page, 'Place Order, PURCHASE & SIP').click();
  await expect(page.getByText('1 order(s) sent to BSE.')).toBeVisible();
});

test('what was typed on this phone counts until another one has gone on, or until it is discarded', async ({
  page,
  server,
  openApp,
  openPhone,
}) => {
  await openApp({ brand: 'kaveri-start' }, signedIn(server, 'arjun'));
  await begin(page);
  await answer(page, applicant);
  await goOn(page);
  await answer(page, fatca);
  await goOn(page);
  await answer(page, { 'Account Number': '123456789012' });

  const comeBack = async (choice: 'Resume' | 'Restart', phone?: Record<string, string>) => {
    await page.clock.runFor(400);
    const left = await page.evaluate((entries) => {
      const stored = { ...localStorage };
      if (entries) localStorage.clear();
      Object.assign(localStorage, entries);
      localStorage.removeItem('lastAlertOfBSEOn');
      return stored;
    }, phone);
    await page.reload();
    await passSplash(page);
    await button(page, `${choice} BSE Registration Process`).click();
    return left;
  };
  const account = page.getByRole('textbox', { name: 'Account Number' });
  const city = page.getByRole('textbox', { name: 'City' });
  const turnTo = (name: RegExp) => page.getByRole('tab', { name }).click();
  await comeBack('Resume');
  await expect(account).toHaveValue('123456789012');
  await turnTo(/^User Details/);
  await city.fill('Mysuru');
  await comeBack('Resume');
  await turnTo(/^User Details/);
  await expect(city).toHaveValue('Mysuru');

  // The platform never hears of this one.
  await city.fill('Hassan');
  server.faults.set(keepStep, { status: 503, drop: true, times: 1 });
  await goOn(page);
  await expect(page.getByText('Step 2 of 4')).toBeVisible();
  await comeBack('Resume');
  await turnTo(/^User Details/);
  await expect(city).toHaveValue('Hassan');
  await goOn(page);
  await goOn(page);
  await giveBank(page);
  await expect(page.getByText('Step 4 of 4')).toBeVisible();

  // The bank account is corrected on another phone, up to the same page.
  const phone = await comeBack('Resume', signedIn(server, 'arjun'));
  await turnTo(/^Bank Details/);
  await account.fill('998877665544');
  await goOn(page);
  await expect(page.getByText('Step 4 of 4')).toBeVisible();
  await comeBack('Resume', phone);
  await turnTo(/^Bank Details/);
  await expect(account).toHaveValue('998877665544');

  // A page that was left half typed is seen before it goes anywhere.
  await turnTo(/^Bank Details/);
  await account.fill('998877665');
  await comeBack('Resume');
  await expect(page.getByText('Step 3 of 4')).toBeVisible();
  await expect(account).toHaveValue('998877665');

  // What was discarded does not come back, not even before the first page is finished.
  await comeBack('Restart');
  await button(page, 'Cancel').click();
  await button(page, 'Restart BSE Registration Process').click();
  await button(page, 'Restart').click();
  await expect(city).toHaveValue('');
  await answer(page, applicant);
  await comeBack('Resume');
  await expect(page.getByText('Step 1 of 4')).toBeVisible();
  await expect(city).toHaveValue('Bengaluru');
  await goOn(page);
  await expect(page.getByRole('textbox', { name: 'Birth Place' })).toHaveValue('');
  await settled(page);
  const other = await openPhone({ brand: 'kaveri-start' }, signedIn(server, 'arjun'));
  await passSplash(other);
  await button(other, 'Resume BSE Registration Process').click();
  await answer(other, fatca);
  await goOn(other);
  await expect(other.getByRole('textbox', { name: 'Account Number' })).toHaveValue('');
  await turnTo(/^User Details/);

  // The platform ends the session in the middle of a page.
  await answer(page, { 'Contact Address': 'a secret place' });
  server.faults.set('/api/robo-advisory/get-data-pincode', { status: 401 });
  await answer(page, { Pincode: '5600' });
  await page.clock.runFor(2000);
  await expect(button(page, 'Login')).toBeVisible();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/a secret place|userDetailsData/);
});

test('the bank account that the investor has seen last goes in, whichever phone it was given on', async ({
  page,
  server,
  openApp,
  openPhone,
}) => {
  const client = server.state.account('arjun')!;
  const build = { brand: 'kaveri-start' };
  await openApp(build, signedIn(server, 'arjun'));
  await begin(page);
  await answer(page, applicant);
  await goOn(page);
  await answer(page, fatca);
  await goOn(page);
  await giveBank(page);
  await expect(page.getByText('Step 4 of 4')).toBeVisible();

  const other = await openPhone(build, signedIn(server, 'arjun'));
  await passSplash(other);
  await button(other, 'Resume BSE Registration Process').click();
  await expect(other.getByText('Step 4 of 4')).toBeVisible();
  const correct = async (phone: Page, from: string, to: string) => {
    const account = phone.getByRole('textbox', { name: 'Account Number' });
    await phone.getByRole('tab', { name: /^Bank Details/ }).click();
    await expect(account).toHaveValue(from);
    await account.fill(to);
    await goOn(phone);
    await expect(phone.getByText('Step 4 of 4')).toBeVisible();
    await settled(phone);
  };
  await correct(other, '123456789012', '998877665544');

  // Nothing leaves as long as nobody can say what other phones have done.
  await page.getByRole('checkbox').click();
  for (const fault of [{ drop: true }, { refuse: 'Too many people are asking.' }]) {
    server.faults.set('/api/api/robo-step-status', { ...fault, times: 1 });
    await goOn(page);
    await settled(page);
    await expect(page.getByText('Problem in submitting register request')).toBeVisible();
  }
  await goOn(page);
  await expect(page.getByText(/^Your registration has been changed on another phone/)).toBeVisible();
  await button(page, 'Ok').click();
  await correct(page, '998877665544', '112233445566');
  expect(formsTo(server, register)).toEqual([]);

  // The same where the other phone goes on with a page.
  await other.getByRole('tab', { name: /^Fatca Details/ }).click();
  await goOn(other);
  await expect(other.getByText(/^Your registration has been changed on another phone/)).toBeVisible();
  await button(other, 'Ok').click();
  await expect(other.getByRole('textbox', { name: 'Account Number' })).toHaveValue('112233445566');
  await goOn(other);
  await other.getByRole('checkbox').click();
  await goOn(other);
  await expect(other.getByText(/^BSE has your papers/)).toBeVisible();
  await settled(other);

  await goOn(page);
  await expect(page.getByText('Your registration has been sent from another phone.')).toBeVisible();
  await button(page, 'Ok').click();
  await expect(page.getByText('Please Complete BSE Registration')).toBeVisible();
  expect(formsTo(server, register)).toEqual([expect.objectContaining({ acc_no_1: '112233445566' })]);

  // Once BSE's mail has expired, the finished record is there to be sent again.
  server.state.onboarding.mailTo(client)!.since -= 6 * 86_400_000;
  await other.evaluate(() => localStorage.removeItem('lastAlertOfBSEOn'));
  await other.reload();
  await passSplash(other);
  await button(other, 'Resume BSE Registration Process').click();
  await other.getByRole('checkbox').click();
  const release = server.faults.hold(register);
  server.faults.set(register, { drop: true, times: 1 });
  await goOn(other);
  await expect.poll(() => formsTo(server, register).length).toBe(2);
  server.faults.set('/api/robo-advisory/check-bse-access', { drop: true, times: 1 });
  release();
  await expect(other.getByText('Problem in submitting register request')).toBeVisible();
  // It has arrived, and what is corrected now has not.
  await correct(other, '112233445566', '665544332211');
  await goOn(other);
  await expect(other.getByText(/as you sent it before/)).toBeVisible();
  expect(formsTo(server, register)).toHaveLength(2);
});

interface Case {
  who: string;
  user: string;
  path: string;
  answers: Record<string, string>;
  record: Record<string, string>;
}

const cases: Case[] = [
  {
    who: 'a minor with a guardian',
    user: 'diya',
    path: register,
    answers: {
      // Who only looks into the picker has not changed the date, though no adult has it.
      'Date of Birth': 'OK',
      'Tax Status': 'ON BEHALF OF MINOR',
      'Client Guardian First Name': 'Suresh',
      'Client Guardian Last Name': 'Rao',
      'Client Guardian DOB': 'OK',
      'Client Guardian Relation': 'FATHER',
      'Guardian PAN Exempt': 'No',
    },
    record: {
      primary_holder_first_name: 'Diya',
      pan_no_1: 'AKRPR2210D',
      guardian_pan: 'AKRPR2210D',
      dob: '24/01/2014',
    },
  },
  {
    who: 'a non-resident with a nominee',
    user: 'farhan',
    path: register,
    answers: {
      'Tax Status': 'NRI - REPATRIABLE (NRE)',
      'Nominee Name': 'Sana Sait',
      'Nominee Relation': 'Spouse',
      'Nominee ID': 'Pan',
      'Nominee Pan': 'abcpk1234f ',
    },
    record: {
      nominee_name: 'Sana Sait',
      nominee1_id_number: 'ABCPK1234F',
      nominee1_pincode: '560034',
      foreign_pin_code: '00000',
      foreign_country_name: 'United Arab Emirates',
    },
  },
  {
    who: 'an investor of ICEX',
    user: 'nikhil',
    path: '/api/robo-advisory/registration-new-icex',
    answers: {},
    record: { nominee_name: '', nominee_percent: '0' },
  },
];

for (const { who, user, path, answers, record } of cases) {
  test(`the exchange accepts the papers of ${who}`, async ({ page, server, openApp }) => {
    await openApp({ brand: 'kaveri-start' }, signedIn(server, user));
    await begin(page);
    await answer(page, applicant);
    await answer(page, answers);
    if (user === 'farhan') {
      await page.getByRole('checkbox', { name: 'Detail same as applicant' }).click();
      await answer(page, { 'Nominee Pincode': '५६० ०३४ ', 'Foreign Address': '31, Marina Way' });
      await page.getByRole('textbox', { name: 'City', exact: true }).last().fill('Dubai');
      await page.getByRole('textbox', { name: 'Pincode', exact: true }).last().fill('٠٠٠٠٠');
      await answer(page, { State: 'Dubai', Country: 'United Arab Emirates' });
    }
    await goOn(page);
    await finishRegistration(page);
    await expect(page.getByText(/BSE has your papers|You are registered with ICEX/)).toBeVisible();
    expect(formsTo(server, path)).toEqual([expect.objectContaining(record)]);
  });
}

test('who has MFU besides registers for the exchange only when it is chosen', async ({ page, server, openApp }) => {
  const { registrations } = server.state;
  const { id } = server.state.account('roshan')!;
  const place = registrations.findIndex(({ client, exchange }) => client === id && exchange === 'BSE');
  const [registration] = registrations.splice(place, 1);
  await openApp({ appType: 'robo' }, signedIn(server, 'roshan'));
  await passSplash(page);
  // The home screen has its own reminder.
  await button(page, 'cancel').click();
  await button(page, 'Transact').click();
  await button(page, 'Mutual Fund').click();
  await button(page, 'BSE').click();
  await expect(page.getByText(/process of BSE client registration/)).toBeVisible();
  await button(page, 'cancel').click();

  registrations.push(registration);
  await button(page, 'Mutual Fund').click();
  await button(page, 'BSE').click();
  await expect(button(page, 'Purchase and SIP')).toBeVisible();
});
