import type { Page } from '@playwright/test';

import { press } from './forms';

/** Loans against funds and shares of the United States, which the partners' own pages finish. */
export const partnerVisits = {
  VoltOnboarding: {
    async act(page: Page) {
      await page.getByLabel('Mobile Number').fill('9845031041');
      await press(page, 'Generate OTP');
      await page.getByLabel('Verify OTP').fill('123456');
      await press(page, 'Verify OTP');
      await press(page, 'Proceed');
    },
  },
  VoltDashboard: { act: (page: Page) => press(page, 'Withdraw') },
  VoltInvestorProfile: {},
  VoltTransactionLogs: { act: (page: Page) => press(page, 'View') },
  USEquityDashboard: {
    params: { status: true },
    act: (page: Page) => press(page, 'Re-Direct To US Equity'),
  },
};
