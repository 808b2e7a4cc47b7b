import type { Page } from '@playwright/test';
import { Big } from 'big.js';
import dayjs from 'dayjs';

import type { PlatformServer } from '../server';
import { schemes } from '../server/data/schemes';
import type { OrderKind } from '../server/orders/book';

import { openScreen } from './app';
import { choose, press } from './forms';

const members = {
  BSE: { clientName: 'Vikram Nadkarni', clientId: '310401', clientCode: 'NADK0401', memberId: '14021', moh: 'SI' },
  ICEX: { clientName: 'Tanvi Nadkarni', clientId: '310404', clientCode: 'ICN0404', memberId: '77021', moh: 'SI' },
};

type Twin = keyof typeof members;

const scheme = {
  schemeName: 'Sahyadri Large Cap Fund - Growth',
  returns: ['1.85', '-', '', '-11.2'],
  schemeCodes: 'SHY101-GR,SHY101-GR-L1',
  amcCode: 'SAHYADRI',
  schemeType: 'Equity',
  allowsPurchase: true,
  allowsSIP: true,
  minimumPurchaseAmount: '5000',
};

const offer = {
  ...scheme,
  schemeName: 'Triveni Next 50 Index Fund - Growth',
  orderName: 'Triveni Next 50 Index Fund - Growth',
  schemeCodes: 'TRV271-GR,TRV271-GR-L1',
  amcCode: 'TRIVENI',
};

const holding = {
  ...scheme,
  folioNo: '10294417',
  productCode: 'SHY101',
  amc: 'SAHYADRI',
  totalUnits: '4,457.794',
  freeAvailableUnits: '4,457.794',
  currentValuation: '36,21,751.00',
};

/** An order that is there before the investor comes. */
function order({ state }: PlatformServer, exchange: Twin, kind: OrderKind, isForLater = false) {
  const registration = state.registrations.find(({ code }) => code === members[exchange].clientCode)!;
  return state.orders.add({
    registration,
    kind,
    scheme: schemes.largeCap,
    folio: '10294417',
    unit: 'amount',
    quantity: new Big(7000),
    executeOn: dayjs().add(isForLater ? 9 : 0, 'day'),
  });
}

async function planInstalments(page: Page, exchange: Twin) {
  await page.getByRole('radio', { name: 'SIP' }).click();
  if (exchange === 'ICEX') await choose(page, /^SIP Type/, 'XSIP');
  await choose(page, /^SIP Frequency/, exchange === 'BSE' ? 'MONTHLY' : 'Quarterly');
  await choose(page, /^SIP Installment Date/, '10');
  await choose(page, /^Mandate ID/, /Malabar/);
  await page.getByLabel(/^SIP Amount/).fill('2500');
  await press(page, 'Advance');
  await press(page, /^Start Date/);
  await press(page, 'OK');
  await press(page, 'Add to Cart');
}

async function planWithdrawals(page: Page, exchange: Twin) {
  await page.getByRole('radio', { name: 'SWP' }).click();
  if (exchange === 'BSE') await choose(page, /^Select Bank Account/, /50100118274471/);
  await page.getByLabel(/^SWP Amount/).fill('2500');
  await press(page, 'Add to Cart');
}

async function planTransfers(page: Page, exchange: Twin) {
  const search = async () => {
    await page.getByLabel('Search Target Scheme').fill('Liquid');
    await press(page, /^Sahyadri Liquid/);
  };
  if (exchange === 'ICEX') await search();
  await page.getByRole('radio', { name: /^STP/ }).click();
  if (exchange === 'BSE') {
    await search();
    await choose(page, /^Select STP AMC Frequency/, 'MONTHLY');
    await choose(page, /^STP-AMC Date/, '10');
    await press(page, /^STP-AMC Start Date/);
    await press(page, 'OK');
  }
  await page.getByLabel(/^STP (AMC )?Amount/).fill('2500');
  await press(page, 'Add to Cart');
}

/** Takes an order off its list. A tap that comes while the list is being locked for that is lost. */
async function takeOff(page: Page) {
  await press(page, /^Delete/);
  await press(page, 'Delete');
  await page.getByText('The order is deleted.').waitFor();
}

async function checkOut(page: Page, server: PlatformServer, exchange: Twin) {
  for (const kind of ['purchase', 'sip', 'redemption', 'swp'] as const) order(server, exchange, kind);
  await press(page, 'Back');
  await page.getByRole('heading', { name: 'Checkout' }).waitFor({ state: 'detached' });
  await openScreen(page, `${exchange}CheckoutCart`, { clientID: members[exchange].clientId });
  await page.getByRole('link', { name: 'I agree' }).first().click();
  await press(page, /close/i);
  await takeOff(page);
  await press(page, /Place Order, purchase/i);
  await page.clock.runFor(6000);
}

async function readTheLog(page: Page, server: PlatformServer, exchange: Twin) {
  server.state.orders.place(order(server, exchange, 'purchase'));
  server.state.orders.place(order(server, exchange, 'redemption'));
  for (const kind of ['purchase', 'sip', 'nfo'] as const) order(server, exchange, kind, true);
  await choose(page, /^Select Days/, 'Last 6 days');
  if (exchange === 'BSE') {
    for (const link of ['2FA Link', 'Payment Link']) {
      await press(page, new RegExp(`^${link}`));
      await press(page, 'Cancel');
    }
  }
  await page.getByRole('tab', { name: 'Future' }).click();
  await takeOff(page);
  await press(page, /^Edit/);
  await press(page, /^Edit Date/);
  await press(page, 'Save');
  await press(page, /^Execute Order Now/);
  await press(page, 'Execute');
}

/** BSE and ICEX share their screens, each with questions of its own. */
const twinVisits = (exchange: Twin) => {
  const member = members[exchange];
  const name = (screen: string) => (exchange === 'ICEX' ? `ICEX${screen}` : screen);
  const isTwin = exchange === 'ICEX';
  return {
    [`${exchange}InvestNow`]: { isTwin, params: { mayOrder: true, mayRedeem: true, isActive: true } },
    [name('BuySelectClient')]: { isTwin },
    [name('VuvodoRiTopScheme')]: { isTwin, params: { member } },
    [name('VuvodoRiExistingScheme')]: { isTwin, params: { member } },
    [name('SearchAllScheme')]: {
      isTwin,
      params: { member },
      async act(page: Page) {
        await page.getByRole('textbox', { name: 'Search Scheme' }).fill('Palash');
        await press(page, /^Palash/);
      },
    },
    [name('BuyAddToCart')]: {
      params: { member, scheme },
      act: (page: Page) => planInstalments(page, exchange),
    },
    [name('BuyNFOSelectScheme')]: { isTwin },
    [name('BuyNFOAddToCart')]: {
      isTwin,
      params: { member, scheme: offer },
      async act(page: Page) {
        await page.getByLabel(/^Lumpsum Amount/).fill('7000');
        await press(page, 'Add to Cart');
      },
    },
    [name('SellSelectClient')]: { isTwin },
    [name('SellAddToCart')]: {
      isTwin,
      params: { member, holding },
      act: (page: Page) => planWithdrawals(page, exchange),
    },
    [name('TransferSelectClient')]: { isTwin: true },
    [name('TransferAddToCard')]: {
      params: { member, holding },
      act: (page: Page) => planTransfers(page, exchange),
    },
    [`${exchange}CheckoutCart`]: {
      isTwin,
      params: { clientID: member.clientId },
      act: (page: Page, server: PlatformServer) => checkOut(page, server, exchange),
    },
    [name('TansactionLog')]: {
      isTwin,
      act: (page: Page, server: PlatformServer) => readTheLog(page, server, exchange),
    },
  };
};

const uncle = { ...members.BSE, clientId: '310408', clientCode: 'NADK0408', moh: 'AS' };

const mandateVisits = {
  BSEMandateList: {
    params: { member: uncle },
    async act(page: Page) {
      await press(page, 'Auth Link');
      await press(page, 'Cancel');
    },
  },
  CreateMandate: {
    params: { member: members.BSE },
    async act(page: Page) {
      await choose(page, /^Banks/, /Savings/);
      await press(page, /₹2000/);
      await press(page, 'Generate Mandate');
      await page.clock.runFor(1500);
    },
  },
  BSENomineeList: {
    async act(page: Page) {
      await press(page, /1 Nominee/);
      await press(page, 'Cancel');
    },
  },
};

export const orderVisits = { TransactDashboard: {}, ...twinVisits('BSE'), ...twinVisits('ICEX'), ...mandateVisits };
