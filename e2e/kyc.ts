import type { Page } from '@playwright/test';

import type { PlatformServer } from '../server';
import { samplePapers } from '../server/kyc/papers';

import { answer, giveFile, press } from './forms';

/** Gives a picture of a sample paper where the wizard asks for it. */
export async function givePaper(page: Page, server: PlatformServer, user: string, label: string, paper: string) {
  await page.getByRole('button', { name: new RegExp(`^${label},`) }).click();
  const buffer = Buffer.from(samplePapers[paper](server.state.account(user)!));
  const picture = { name: `${paper}.svg`, mimeType: 'image/svg+xml', buffer };
  await giveFile(page, page.getByRole('button', { name: /Upload from/ }), picture);
  const crop = page.getByRole('dialog', { name: 'Crop the picture' });
  await crop.getByRole('button', { name: 'Next' }).click();
  await crop.waitFor({ state: 'hidden' });
}

/** Lets DigiLocker hand over the investor's address. */
export async function allowDigiLocker(page: Page) {
  await press(page, 'Allow');
  await page.frameLocator('iframe[title="Aadhaar Digi Locker"]').getByRole('button', { name: 'Allow' }).click();
  await page.getByText('We are redirecting in 3 seconds').waitFor();
  await page.clock.runFor(3000);
  await page.getByRole('textbox', { name: 'District' }).waitFor();
}

/** Fills the wizard from the PAN card on, up to the questions for taxes. */
export async function fillUpToFatca(page: Page, server: PlatformServer, user: string) {
  await givePaper(page, server, user, 'PAN card', 'pan');
  await page.getByRole('button', { name: /^Date of Birth \d/ }).waitFor();
  await press(page, 'Next');
  await allowDigiLocker(page);
  await press(page, 'Next');
  // Nobody has to tell the gender.
  await answer(page, { 'Mother Name': 'Savita Kulkarni' });
  await press(page, 'Next');
  await page.getByText('Step 6 of 9').waitFor();
}

/** Fills the wizard from the first page on, up to the one that asks for a photo. */
export async function fillUpToPhoto(page: Page, server: PlatformServer, user: string) {
  await answer(page, { City: 'Mysuru' });
  await press(page, 'Next');
  await fillUpToFatca(page, server, user);
  await press(page, 'Next');
  await givePaper(page, server, user, 'Signature', 'signature');
  await press(page, 'Next');
}

export const signContract = (page: Page) =>
  page.frameLocator('iframe[title="ESign Aadhaar"]').getByRole('button', { name: 'Sign' }).click();
