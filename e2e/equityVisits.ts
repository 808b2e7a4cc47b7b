/*
 * Describes a visit to each equity screen, as data for code that walks through them. A key names
 * the screen unless the entry has a route of its own, params are what the screen opens with, and
 * act is what the visitor does there. An entry without act is merely opened.
 */
import type { Page } from '@playwright/test';

import { closePages, press } from './forms';

const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

const enterAmount = async (page: Page, name: string | RegExp, amount: string) =>
  page.getByRole('textbox', { name }).fill(amount);

async function confirmCancel(page: Page, name: RegExp) {
  await press(page, name);
  await press(page, 'Yes');
}

export const equityVisits = {
  NewFabitScreen: {},
  IPODashboard: {},
  IPOList: {
    async act(page: Page) {
      await openTab(page, 'Applied IPO');
      await confirmCancel(page, /^Cancel KOSHIKA/);
      await press(page, 'Ok');
    },
  },
  IPODetail: { params: { symbol: 'PANCHFOOD' }, act: (page: Page) => press(page, 'Apply Now') },
  IPOCheckout: {
    params: { symbol: 'PANCHFOOD' },
    async act(page: Page) {
      await page.getByRole('textbox', { name: 'Enter UPI ID' }).fill('vikram@konark');
      await press(page, 'Submit');
      // Either button ends the visit, so it does not depend on which outcome the screen reports.
      await page.getByRole('button', { name: /^(DONE|OK)$/ }).click();
    },
  },
  IPOHoldings: {
    async act(page: Page) {
      await openTab(page, 'Buy Sell Order');
      await confirmCancel(page, /^Cancel order/);
    },
  },
  HoldingDetail: { params: { id: '310401-KONARKBANK' } },
  BuySellHoldin: {
    params: { id: '310401-KONARKBANK' },
    async act(page: Page) {
      await page.getByRole('radio', { name: 'Limit' }).click();
      await enterAmount(page, /^Price/, '1900');
      await press(page, /^Total charges/);
      await press(page, 'PLACE SELL ORDER');
      await page.getByRole('button', { name: /^(DONE|OK)$/ }).click();
    },
  },
  IPOAddWithdrawFund: {
    params: { isWithdraw: true },
    async act(page: Page) {
      await enterAmount(page, /^Amount/, '500');
      await press(page, 'Submit');
      await press(page, 'Ok');
    },
  },
  'Money for the equity partner': {
    route: 'IPOAddWithdrawFund',
    params: { isWithdraw: false },
    async act(page: Page) {
      // Has to listen before "Submit", or the page which that press opens would stay in front of
      // the app.
      closePages(page);
      await enterAmount(page, /^Amount/, '500');
      await page.getByRole('radio', { name: 'UPI' }).click();
      await press(page, 'Submit');
    },
  },
  MyProfile: {},
};
