import type { Page } from '@playwright/test';
import { Big } from 'big.js';

import type { PlatformServer } from '../server';
import { schemes } from '../server/data/schemes';
import type { OrderKind } from '../server/orders/book';

import { openScreen } from './app';
import { choose, closePages, press } from './forms';

const client = {
  clientName: 'Aditya Nadkarni',
  clientId: 310403,
  can: '18042AD001',
  arnNo: '118042',
  moh: 'Single',
  line: 'Aditya',
};

const logo = '/pictures/house-triveni.svg';

const holding = {
  schemeName: 'Triveni Bharat 50 Index Fund - Growth',
  logo,
  schemeType: 'Equity',
  subCategory: 'Index',
  returns: ['1.85', '-', '', '-11.2'],
  fundCode: 'TRIVENI',
  schemeCode: '260GR',
  dividend: 'N',
  folioNo: '31904476',
  totalUnits: '100',
  freeAvailableUnits: '100',
  currentValuation: '90,000.00',
  ...Object.fromEntries(
    ['purchase', 'sip', 'redemption', 'swp', 'switchOut', 'stpOut', 'switchIn', 'stpIn'].map((flag) => [flag, 'Y']),
  ),
};

const offer = {
  schemeName: 'Triveni Next 50 Index Fund - Growth',
  logo,
  schemeType: 'Equity',
  fundCode: 'TRIVENI',
  schemeCode: '271GR',
  transactionCode: 'B',
  dividend: 'N',
  minAmount: '1000.00',
  maxAmount: '',
};

const fill = (page: Page, field: RegExp, text: string) => page.getByRole('textbox', { name: field }).last().fill(text);

async function plan(page: Page, kind: string) {
  await page.getByRole('radio', { name: kind }).click();
  await choose(page, new RegExp(`^${kind} Frequency`), 'Monthly');
  await choose(page, new RegExp(`^${kind} Dates`), '10');
  await fill(page, /^No. of Installments/, '12');
  await fill(page, new RegExp(`^${kind} Amount`), '1000');
  await press(page, 'Add to Cart');
}

const kinds: [tab: string, type: string, kind: OrderKind][] = [
  ['Purchase', 'lumpsum', 'purchase'],
  ['Redemption', 'redemption', 'redemption'],
  ['SWP', 'swp', 'swp'],
  ['Switch', 'switch', 'switch'],
  ['STP', 'stp', 'stp'],
];

/** Orders that are there before the investor comes. */
function fillCart({ state }: PlatformServer) {
  const registration = state.registrations.find(({ code }) => code === client.can)!;
  const line = { registration, scheme: schemes.index, folio: holding.folioNo, unit: 'amount' } as const;
  for (const [, type, kind] of [kinds[0], ...kinds]) {
    const posted = { investment_type: type, scheme_name: holding.schemeName, txnVolumeType: 'A', txnVolume: '700' };
    state.mfu.add({ ...line, kind, quantity: new Big(700) }, posted);
  }
}

async function checkOut(page: Page) {
  closePages(page);
  const panel = (tab: string) => page.getByRole('tabpanel', { name: tab, exact: true });
  await panel('Purchase')
    .getByRole('button', { name: /^Name: / })
    .click();
  await press(page, /^Delete Triveni/);
  await press(page, 'Delete');
  await page.getByRole('link', { name: 'I agree' }).click();
  await press(page, /close/i);
  for (const [tab] of kinds) {
    await page.getByRole('tab', { name: tab, exact: true }).click();
    if (tab !== 'Purchase')
      await panel(tab)
        .getByRole('button', { name: /^Name: / })
        .click();
    await panel(tab).getByRole('checkbox', { name: 'Select All' }).click();
    await panel(tab)
      .getByRole('button', { name: /^Place Order/ })
      .click();
    await press(page, 'Ok');
    await openScreen(page, 'MFUCheckout');
  }
}

export const mfuVisits = {
  MFUDashboard: { params: { mayOrder: true, mayRedeem: true } },
  MFUPurchaseSIP: { act: (page: Page) => choose(page, /^Select AMC/, /./) },
  MFUTopSchemes: { act: (page: Page) => press(page, /^Invest /) },
  MFUAddToCart: {
    params: { client, scheme: holding, folioNo: holding.folioNo },
    act: (page: Page) => plan(page, 'SIP'),
  },
  MFUBuyNFO: {},
  buyNFOAddToCart: {
    params: { client, offer },
    async act(page: Page) {
      await fill(page, /^Lumpsum Amount/, '1000');
      await press(page, /^Add to cart$/i);
    },
  },
  MFUMyHoldings: { params: { mayRedeem: true } },
  MFURedemptionAddToCart: { params: { client, holding }, act: (page: Page) => plan(page, 'SWP') },
  MFUSwitchAndStpAddToCart: {
    params: { client, holding },
    async act(page: Page) {
      await press(page, /^Invest /);
      await plan(page, 'STP');
    },
  },
  MFUCheckout: { prepare: fillCart, act: checkOut },
  MFUTransactionLogs: {},
};
