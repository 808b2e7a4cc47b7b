import type { Page } from '@playwright/test';

import type { PlatformServer } from '../server';
import { lendingSchemes } from '../server/data/lending';

import { openScreen } from './app';
import { closePages, press } from './forms';
import { addPicture, fillRegistration } from './lendingSteps';

const account = ({ state }: PlatformServer) => state.lending.accountOf(state.account('investor')!)!;

async function moveMoney(page: Page) {
  closePages(page);
  for (const [way, button] of [
    ['Add Fund', 'Generate Link'],
    ['Withdraw', 'Withdraw'],
  ]) {
    await press(page, way);
    await page.getByRole('textbox').fill('500');
    await press(page, button);
    await page.getByRole('heading', { name: 'Transaction Log' }).waitFor();
    if (way === 'Withdraw') await press(page, 'Ok');
    await openScreen(page, 'DuzOzeDashboard');
  }
}

export const lendingVisits = {
  P2PDashboard: {},
  DuzOzeDashboard: { act: moveMoney },
  LDCWalletTransactions: {},
  LDCInvestorDetails: {},
  LDCAddToCart: {
    async act(page: Page) {
      await press(page, /^FMPP One Year/);
      await page.getByRole('textbox').fill('10000');
      await press(page, 'Add to Cart');
    },
  },
  LDCCreateInvestment: {
    prepare(server: PlatformServer) {
      account(server).add(lendingSchemes[0], 10000, false);
      account(server).add(lendingSchemes[1], 10000, false);
    },
    async act(page: Page) {
      await press(page, 'Delete FMPP One Year');
      await press(page, 'Delete');
      await page.getByRole('checkbox').last().click();
      await press(page, 'Confirm Investment');
      await press(page, 'Confirm');
    },
  },
  LDCInvestedSchemes: {
    async act(page: Page) {
      await press(page, /^ID: /);
      await page.getByRole('switch').click();
      await press(page, /Auto.Renew$/);
    },
  },
  DuzOzeOnboarding: {
    prepare: ({ state }: PlatformServer) => state.lending.accounts.clear(),
    async act(page: Page) {
      await fillRegistration(page);
      await press(page, 'Register');
      await press(page, 'Ok');
      for (const paper of ['Pan Card', 'Aadhaar Front', 'Aadhaar Back']) await addPicture(page, paper);
      await press(page, 'Upload Documents');
      await press(page, 'Ok');
      await press(page, 'Resend Email');
    },
  },
};
