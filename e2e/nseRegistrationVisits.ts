import type { Page } from '@playwright/test';

import type { PlatformServer } from '../server';

import { expect, openScreen } from './app';
import { givePaper } from './kyc';

const register = '/kestraN/robo-nse/advisor-login/v1';
const tables = '/kestraN/robo-nse/robo-nse-master';

/** A child's registration, of which only the cheque and the terms are left. */
const papers = {
  nseClientDetailsData: {
    addr_type: '2',
    addr1: '27, Fourth Cross',
    country: 'IND',
    state: 'KA',
    city: 'Bengaluru',
    pincode: '560003',
    mobile_relation: 'SE',
    email_relation: 'SE',
    hold_nature: 'SI',
    tax_status: '02',
  },
  nseBankData: {
    bank_name: 'MDLB',
    Bank_holder_name: 'Vikram Nadkarni',
    acc_no: '120045671234',
    acc_type: 'SB',
    ifsc_code: 'MDLB0001042',
    branch_name: 'Malleshwaram',
    branch_addr1: '4, Sampige Road',
  },
  nseFatcaData: { place_birth: 'Hubballi', app_income_code: '34', source_wealth: '01', pep: 'N' },
};

const goOn = (page: Page) => page.getByRole('button', { name: 'Next', exact: true }).click();

export const nseRegistrationVisits = {
  'A new NSE registration': {
    route: 'NSERegistration',
    async act(page: Page, { requests }: PlatformServer) {
      // Without the exchange's tables there is nothing to choose.
      await expect.poll(() => requests.some(({ path }) => path === tables)).toBe(true);
      await page.getByRole('button', { name: /^Country / }).click();
      await page.getByRole('option').first().click();
      await goOn(page);
    },
  },
  NSERegistration: {
    prepare: ({ state }: PlatformServer) => {
      const known = state.registrations.findIndex(({ client, exchange }) => client === '310401' && exchange === 'NSE');
      if (known >= 0) state.registrations.splice(known, 1);
    },
    async act(page: Page, server: PlatformServer) {
      await page.evaluate((pages) => {
        for (const [key, form] of Object.entries(pages)) localStorage.setItem(key, JSON.stringify(form));
      }, papers);
      await openScreen(page, 'Dashboard');
      await openScreen(page, 'NSERegistration', { switchToStep: 4 });
      await givePaper(page, server, 'investor', 'Cancelled cheque', 'cheque');
      await goOn(page);
      await page.getByRole('checkbox').click();
      // After a lost reply the app looks whether the registration has arrived.
      server.faults.set(register, { drop: true, times: 1 });
      await goOn(page);
      await page.getByText('Your registration has reached the exchange.').waitFor();
    },
  },
};
