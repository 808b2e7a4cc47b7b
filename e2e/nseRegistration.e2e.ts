import type { Page } from '@playwright/test';

import { expect, passSplash, sent, signedIn, test } from './app';
import { answer, press } from './forms';
import { givePaper } from './kyc';

const register = '/kestraN/robo-nse/advisor-login/v1';

const goOn = (page: Page) => page.getByRole('button', { name: 'Next', exact: true }).click();

const applicant = {
  'Address Type': 'Residential',
  'Address 1': '2, Car Street',
  'Address 2': 'Hampankatta',
  Country: 'India',
  State: 'Karnataka',
  'City | Pincode': 'Mangaluru | 575003',
  'Mobile Number Belong To': 'Self',
  'Email Belong To': 'Self',
  Occupation: 'Professional',
};
const bank = {
  'Select Your Bank': 'Mandara Bank',
  'Bank Holder Name': 'Lakshmi Prabhu',
  'Bank Account Number': '१२००४५६७१२३४',
  'Bank Account Type': 'Savings',
  'Bank IFSC Code': 'MDLB0001042',
  'Bank Branch Name': 'Hampankatta',
  'Bank Address 1': '11, Light House Hill Road',
};
const fatca = {
  'Birth Place': 'Udupi',
  'Applicable Income': '10-25 Lacs',
  'Source Wealth': 'Salary',
  'Politically Exposed Person (PEP)?': 'No',
};

test('registers with NSE past a pause, a refusal and a lost reply, and leaves nothing behind', async ({
  page,
  server,
  openApp,
}) => {
  await openApp({ brand: 'kaveri-start' }, signedIn(server, 'lakshmi'));
  await passSplash(page);
  await press(page, 'Ok');
  const comeBack = async () => {
    await page.clock.runFor(400);
    await page.evaluate(() => localStorage.removeItem('lastAlertOfNSEOn'));
    await page.reload();
    await passSplash(page);
  };
  // Only a finished page is something to resume; what was typed is there all the same.
  await answer(page, { 'Father Name': 'Ganesh Prabhu' });
  await comeBack();
  const lists = page.waitForResponse(/robo-nse-master/);
  await press(page, 'Ok');
  await (await lists).finished();
  await expect(page.getByText('Step 1 of 6')).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Father Name' })).toHaveValue('Ganesh Prabhu');
  await page.getByRole('button', { name: /^City \| Pincode / }).click();
  await expect(page.getByText('Please select State First')).toBeVisible();
  await goOn(page);
  await expect(page.getByText('Please select Address Type of investor.').first()).toBeVisible();

  // A joint holder and an address abroad that are given up again must not reach the exchange.
  await answer(page, {
    ...applicant,
    'Holding Nature': 'Joint',
    '1st Holder Name': 'Anand Prabhu',
    'Tax Status': 'NRI - Repatriable (NRE)',
    'NRI Address 1': '31, Marina Way',
  });
  await answer(page, { 'Holding Nature': 'Single', 'Tax Status': 'Individual' });
  await goOn(page);

  await answer(page, {
    'Do you wish to add Nominee?': 'Yes',
    '1st Nominee Type': 'Minor',
    '1st Nominee Name': 'Isha Prabhu',
    '1st Nominee Email': 'isha@example.com',
    '1st Nominee Date of Birth': 'OK',
    '1st Nominee Mobile Number': '9900310453',
    '1st Nominee Guardian Name': 'Anand Prabhu',
    '1st Nominee Guardian PAN': 'abcpk1234f',
    'Nominee ID': 'Aadhaar',
    'Nominee Aadhaar': '४८ २१',
  });
  await press(page, 'Update');
  await answer(page, {
    '1st Nominee Country': 'India',
    '1st Nominee State': 'Maharashtra',
    '1st Nominee City | Pincode': 'Pune | 411004',
    '1st Nominee Relation': 'Daughter',
  });
  await goOn(page);
  await answer(page, bank);
  await comeBack();
  await press(page, 'Resume NSE Registration Process');
  await expect(page.getByText('Step 3 of 6')).toBeVisible();
  // An address that was left half typed is seen before it goes anywhere.
  await page.getByRole('tab', { name: /^Client Details/ }).click();
  await answer(page, { 'Address 1': '9' });
  await comeBack();
  await press(page, 'Resume NSE Registration Process');
  await expect(page.getByText('Step 1 of 6')).toBeVisible();
  await answer(page, { 'Address 1': '2, Car Street' });
  for (const step of [2, 3]) {
    await goOn(page);
    await expect(page.getByText(`Step ${step} of 6`)).toBeVisible();
  }
  await goOn(page);
  await answer(page, fatca);
  await goOn(page);
  await goOn(page);
  await expect(page.getByText('Please select Applicant Cancel Cheque Image.')).toBeVisible();
  await givePaper(page, server, 'lakshmi', 'Cancelled cheque', 'cheque');
  await page.clock.runFor(400);
  const cheque = await page.evaluate(() => JSON.parse(localStorage.getItem('nseUploadDocData')!).imgCancelChequeUri);
  const isChequeThere = () => page.evaluate((uri) => fetch(uri).then(Boolean, () => false), cheque);
  expect(await isChequeThere()).toBe(true);
  await goOn(page);
  await goOn(page);
  await expect(page.getByText('Please Accept Terms and Conditions.')).toBeVisible();
  await page.getByRole('checkbox').click();

  server.faults.set(register, { reply: { status: 0, msg: 'NSE is closed today.' }, times: 1 });
  await goOn(page);
  await expect(page.getByText('NSE is closed today.')).toBeVisible();
  await press(page, 'Ok');

  // A request that never got there is told as that. The next one goes by the investor's word alone.
  server.faults.set(register, { status: 503, drop: true, times: 1 });
  await goOn(page);
  await expect(page.getByText('Problem in submitting register request')).toBeVisible();
  expect(server.state.onboarding.isRegistered(server.state.account('lakshmi')!, 'NSE')).toBe(false);
  await goOn(page);
  await expect(page.getByText(/nothing new shows so far/)).toBeVisible();
  await press(page, 'Cancel');
  await expect(page.getByText('Step 6 of 6')).toBeVisible();
  await goOn(page);

  const release = server.faults.hold(register);
  server.faults.set(register, { drop: true, times: 1 });
  await page.getByRole('button', { name: 'Send again', exact: true }).dblclick();
  await expect.poll(() => sent(server, register).length).toBe(3);
  server.faults.set('/kestraN/robo-nse/check-access', { drop: true, times: 1 });
  release();
  await expect(page.getByText('Problem in submitting register request')).toBeVisible();
  // It has arrived, but another cheque has not.
  await page.getByRole('tab', { name: /^Upload/ }).click();
  await givePaper(page, server, 'lakshmi', 'Cancelled cheque', 'cheque');
  await goOn(page);
  await goOn(page);
  await expect(page.getByText(/as you sent it before/)).toBeVisible();
  await press(page, 'Ok');

  const forms = sent(server, register).map(({ fields }) => fields as [string, unknown][]);
  expect(forms).toHaveLength(3);
  expect(forms[2]).toHaveLength(192);
  expect(Object.fromEntries(forms[2])).toMatchObject({
    bank_name: 'MDLB',
    jh1_name: '',
    nri_addr1: '',
    nominee1_addr1: '2, Car Street, Hampankatta',
    nominee1_guard_pan: 'ABCPK1234F',
    doc_upload: { filename: 'cheque.jpeg', mimetype: 'image/jpeg' },
  });
  expect(await page.evaluate(() => Object.keys(localStorage).filter((key) => /^nse/.test(key)))).toEqual([]);
  expect(await isChequeThere()).toBe(false);
  await expect(page.getByRole('button', { name: 'Menu' })).toBeVisible();
});
