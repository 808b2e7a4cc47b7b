import type { Page } from '@playwright/test';

import { answer, giveFile, press } from './forms';

/** What the platform doesn't know of an investor beforehand. */
export async function fillRegistration(page: Page) {
  await answer(page, {
    Gender: 'Female',
    'Marital Status': 'Married',
    'Annual Income': '12,00,000.75',
    Landmark: 'Opposite the temple tank',
    State: 'Karnataka',
    'Aadhaar Number': '500012340102',
    'IFSC Code': 'MDLB',
  });
  await page.getByRole('option', { name: /^MDLB0001042 / }).click();
  await answer(page, { 'Account Number': '30127755', 'Account Type': 'Savings' });
}

export async function addPicture(page: Page, paper: string) {
  const buffer = await page.screenshot({ type: 'jpeg' });
  await press(page, new RegExp(`^${paper}, (add|change)`));
  const source = page.getByRole('button', { name: /Upload from/ }).last();
  await giveFile(page, source, { name: 'paper.jpg', mimeType: 'image/jpeg', buffer });
  await press(page, 'Next');
}
