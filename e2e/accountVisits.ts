import type { Page } from '@playwright/test';

import { choose, press } from './forms';

async function getReport(page: Page) {
  await choose(page, /^Select Financial Year/, '2025-2026');
  await press(page, 'Share Link');
}

const tool = { title: 'EMI Calculator', url: '' };

/** The investor's own pages, help and tax papers, and what the distributor's firm offers besides. */
export const accountVisits = {
  UserProfile: {},
  Settings: {
    async act(page: Page) {
      await press(page, 'Delete Account');
      await press(page, 'Ok');
      for (let presses = 0; presses < 3; presses++) await press(page, 'Delete Account');
      await press(page, 'Delete');
    },
  },
  ChangePassword: {
    async act(page: Page) {
      await page.getByRole('textbox', { name: 'Current Password' }).fill('invest123');
      for (const name of ['New Password', 'Confirm New Password']) {
        await page.getByRole('textbox', { name, exact: true }).fill('monsoon7');
      }
      await press(page, 'Change password');
    },
  },
  ChangePIN: {},
  NotificationList: { act: (page: Page) => press(page, /nominee/) },
  Help: {
    async act(page: Page) {
      await choose(page, /^Select query type/, 'Other');
      await page.getByRole('textbox', { name: 'Enter your Query' }).fill('Please call me.');
      await press(page, 'Submit');
    },
  },
  AboutUs: {},
  ContactUs: {},
  ContactUsAuth: { isSignIn: true, isTwin: true },
  FAQ: { isSignIn: true },
  CommonFAQ: { params: { module: 'volt' } },
  FinacialCalculator: { isSignIn: true, isTwin: true, params: { isFromLogin: true } },
  FinacialCalculatorUser: { params: { isFromLogin: false } },
  DetailWebView: { isSignIn: true, isTwin: true, params: tool },
  DetailWebViewUser: { params: tool },
  TaxPackage: { act: getReport },
  CapitalGain: { isTwin: true, act: getReport },
  NPSDashboard: { params: { npsData: {} } },
  BuyOnlineInsurance: { brand: 'sahyadri' },
};
