import type { Page } from '@playwright/test';
import { Big } from 'big.js';

import type { PlatformServer } from '../server';
import { schemes } from '../server/data/schemes';
import type { OrderKind } from '../server/orders/book';

import { answer, press } from './forms';

const member = {
  clientName: 'Sunita Nadkarni',
  clientId: '310402',
  clientCode: '5011840027',
  memberId: '118042',
  moh: 'SI',
  appId: '701402',
};

const scheme = {
  schemeName: 'Sahyadri Large Cap Fund - Growth',
  returns: ['1.85', '-', '', '-11.2'],
  schemeCodes: 'SHY101GR',
  isin: 'INFSHY10101',
  amcCode: 'SAHYADRI',
  allowsPurchase: true,
  allowsSIP: true,
  minimumPurchaseAmount: '5000',
  reinvestTag: 'Z',
  sipFrequency: 'OM',
  sipDates: '5,10',
};

const holding = {
  schemeName: 'Triveni Flexi Cap Fund - Growth',
  returns: [],
  folioNo: '31870052',
  productCode: 'TRV204',
  nseCode: 'TRV204GR',
  isin: 'INFTRV20401',
  amcCode: 'TRIVENI',
  mayRedeem: true,
  mayWithdraw: true,
  totalUnits: '9,000.000',
  freeAvailableUnits: '9,000.000',
  currentValuation: '14,00,000.00',
};

/** An order that is there before the investor comes. */
function order({ state }: PlatformServer, kind: OrderKind) {
  const registration = state.registrations.find(({ code }) => code === member.clientCode)!;
  const target = kind === 'switch' ? schemes.liquid : undefined;
  const line = { registration, kind, scheme: schemes.flexiCap, target, folio: '31870052' };
  return state.orders.add({ ...line, unit: 'amount', quantity: new Big(7000) });
}

export const nseOrderVisits = {
  NSEInvestNow: { params: { mayOrder: true, mayRedeem: true, isActive: true } },
  BuySelectClientNSE: {},
  VuvodoRiTopSchemeNSE: { params: { member } },
  VuvodoRiExistingSchemeNSE: { params: { member } },
  SearchAllSchemeNSE: {
    params: { member },
    async act(page: Page) {
      await page.getByRole('textbox', { name: 'Search Scheme' }).fill('Palash');
      await press(page, /^Palash/);
    },
  },
  BuyAddToCartNSE: {
    params: { member, scheme },
    async act(page: Page) {
      await page.getByRole('radio', { name: 'SIP' }).click();
      await answer(page, {
        'SIP Frequency': 'Monthly',
        'SIP Installment Date': '10',
        'SIP Mandate (UMRN)': 'DCNB7011840027',
      });
      await page.getByLabel(/^SIP Amount/).fill('2500');
      await press(page, 'Add to Cart');
    },
  },
  SellSelectClientNSE: {},
  SellAddToCartNSE: {
    params: { member, holding },
    async act(page: Page) {
      await page.getByRole('radio', { name: 'SWP' }).click();
      await page.getByLabel(/^SWP Amount/).fill('2500');
      await press(page, 'Add to Cart');
      await press(page, /^End Date/);
      for (const button of ['Next month', 'OK']) await press(page, button);
      await press(page, 'Add to Cart');
    },
  },
  TransferSelectClientNSE: {
    act: (page: Page) => press(page, /^Transfer Triveni/),
  },
  TransferAddToCardNSE: {
    params: { member, holding },
    async act(page: Page) {
      await page.getByRole('textbox', { name: 'Search Target Scheme' }).fill('Bharat');
      await press(page, /^Triveni Bharat/);
      await page.getByLabel(/^Switch Amount/).fill('2500');
      await press(page, 'Add to Cart');
    },
  },
  NSECheckoutCart: {
    params: { clientID: member.clientId },
    prepare(server: PlatformServer) {
      for (const kind of ['purchase', 'sip', 'redemption', 'switch'] as const) order(server, kind);
    },
    async act(page: Page) {
      await page.getByRole('link', { name: 'I agree' }).first().click();
      await press(page, /close/i);
      await press(page, /^Delete/);
      await press(page, 'Delete');
      await answer(page, { 'Payment Mode': 'Debit Mandate(OTM)', 'UMRN Number': 'DCNB7011840027' });
      await press(page, 'Place Order, Lumpsum');
    },
  },
  TansactionLogNSE: {
    prepare(server: PlatformServer) {
      for (const kind of ['purchase', 'redemption'] as const) server.state.orders.place(order(server, kind));
    },
  },
};
