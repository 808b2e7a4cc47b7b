import { expect, test } from 'vitest';

import { getBaseURL } from '@/config/environment';

import { API_URLS } from './urls';

const base = getBaseURL();

const addressesIn = (group: object): string[] =>
  Object.values(group).flatMap((entry) => (typeof entry === 'object' ? addressesIn(entry) : entry));

test('endpoints stand under the platform or under its API', () => {
  expect(API_URLS.login).toBe(`${base}/api/api/login`);
  expect(API_URLS.mobSettingEnableDisable).toBe(`${base}/api/app-api/mobile-feature-setting`);
  expect(API_URLS.mfu.getAMC).toBe(`${base}/kestraN//mfu/v1/mfu-amc-list`);
  expect(API_URLS.equity.fabit.addFundUrl(12, 34, 'AB-1')).toBe(
    `${base}/Vuvodori/ipo/add-payment-wv?arnId=12&clientId=34&orderId=AB-1&device=mob`,
  );
});

test('the address look-up is no part of the platform', () => {
  expect(API_URLS.getIPInformation).not.toContain(base);
});

test('only three addresses have two names', () => {
  const addresses = addressesIn(API_URLS);
  const repeated = addresses.filter((address, index) => addresses.indexOf(address) !== index);
  expect(repeated).toEqual([
    API_URLS.bseInvest.getOrders,
    API_URLS.nseInvest.getSellSchemesNSE,
    API_URLS.mfu.addToCart,
  ]);
});
