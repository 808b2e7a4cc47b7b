import type { Page } from '@playwright/test';

import { answer, press } from './forms';

export const applicant = {
  Gender: 'Female',
  Occupation: 'Services',
  'Mode of Holding': 'Single',
  'Contact Address': '18, Fifth Cross',
  City: 'Bengaluru',
  Pincode: '560034',
  State: 'Karnataka',
};
export const fatca = { 'Birth Place': 'Hubballi', 'Wealth Source': 'Services', 'Income Slab': '10-25 Lacs' };

export async function giveBank(page: Page) {
  // As it stands on a cheque.
  await answer(page, { 'Account Number': '1234 5678 9012', 'IFSC Code': 'KNVB' });
  await page.getByRole('option', { name: /^KNVB0001059/ }).click();
  await press(page, 'Next');
}

/** Fills the wizard of BSE and ICEX from the second page on, and hands it in. */
export async function finishRegistration(page: Page) {
  await answer(page, fatca);
  await press(page, 'Next');
  await giveBank(page);
  await page.getByRole('checkbox').click();
  await press(page, 'Next');
}
