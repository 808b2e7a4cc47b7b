import { expect, test } from 'vitest';

import { faultIn } from '@/components/faults';
import type { MfuClient } from '@/shared/invest/mfuClients';
import type { MfuThreshold } from '@/shared/invest/mfuLimits';
import { firstPayment } from '@/shared/invest/payment';

import type { FolioRecord } from '../folios';

import { optionFault } from './dividendOption';
import { mfuChecks, mfuOrder, type MfuReportScheme } from './mfu';
import { nseChecks, nseOrder, type NseAccount, type NseProduct } from './nse';
import { twinChecks, twinOrder, type ClientCode, type TwinScheme } from './twin';

const folio = { trMode: 'Joint' } as FolioRecord;
const joint = { holding: 'JO' } as ClientCode;
const single = { holding: 'SI' } as ClientCode;
const twin = { additionalPurchaseAmountMultiple: '1000' } as TwinScheme;

test.each([
  [{ amount: '2000' }, twin, 'Please select client'],
  [{ code: joint, amount: '25x' }, twin, 'Please correct number'],
  [{ code: joint, amount: '999.99' }, twin, 'Please enter amount greater than 1000'],
  [{ code: joint, amount: '2000' }, undefined, 'Problem in fetching scheme details.'],
  // Chosen for another folio, which was held by one person.
  [{ code: single, amount: '2000' }, twin, expect.objectContaining({ title: 'Message' })],
  [{ code: joint, amount: '1,000' }, twin, undefined],
])('an order on BSE or ICEX with %j', (draft, scheme, fault) => {
  expect(faultIn(twinChecks(draft, folio, scheme))?.fault).toEqual(fault);
});

test.each([
  ['Alpha Fund - IDCW Payout', 'ALPHA FUND - GROWTH', /the dividend option, but the exchange would buy the growth/],
  ['Alpha Growth Fund - Growth', 'ALPHA GROWTH FUND DIVIDEND', /the growth option, but the exchange would buy the div/],
  ['Alpha Dividend Yield Fund', 'ALPHA DIVIDEND YIELD FUND - GROWTH', undefined],
  ['Alpha Fund (IDCW)', 'ALPHA FUND - DIVIDEND REINVESTMENT', undefined],
  ['Alpha Fund', 'BETA FUND DP', undefined],
])('money for %s that would buy %s', (held, bought, words) => {
  const fault = optionFault(held, bought);
  if (words) expect(fault).toMatch(words);
  else expect(fault).toBeUndefined();
});

const account = { iin: '5011840027', bank: { bankAcNo: '0021771044' } } as NseAccount;
const growth = { scheme: { reinvestTag: 'Z', minimumAmount: '1000' } } as NseProduct;

test.each([
  [{ account, reInvest: 'Payout' }, '2000', 'Please choose ReInvest mode.'],
  [{ account, reInvest: 'Growth' }, '', 'Please enter valid amount.'],
  [{ account: { ...account, bank: { bankAcNo: '' } } as NseAccount, reInvest: 'Growth' }, '2000', /^No bank account/],
  [{ account, reInvest: 'Growth' }, '1000', undefined],
])('an order on NSE with %j for %s', (draft, amount, fault) => {
  const found = faultIn(nseChecks(growth, { payment: firstPayment, ...draft }, amount))?.fault;
  expect(found).toEqual(fault instanceof RegExp ? expect.stringMatching(fault) : fault);
});

const client = {} as MfuClient;
const limits = { minAmount: '499.5', maxAmount: '' } as MfuThreshold;

test.each([
  [{ client, amount: '500' }, undefined, 'Problem in fetching scheme details.'],
  [{ client, amount: '499' }, limits, 'Minimum amount should be ₹500'],
  [{ client, amount: '90000000' }, limits, undefined],
  [{ client, amount: '501' }, { ...limits, maxAmount: '500' }, 'Max. investment amount should be less than ₹500'],
])('an order with MFU of %j', (draft, known, fault) => {
  expect(faultIn(mfuChecks(draft, {} as MfuReportScheme, known))?.fault).toBe(fault);
});

const nseDraft = { account, payment: firstPayment };

test.each([
  ['BSE or ICEX', twinOrder('BSE', '7', folio, twin, { code: joint, amount: '1,500.50' }).form],
  ['NSE', nseOrder('7', folio, growth, nseDraft, '1,500.50').form],
  ['MFU', mfuOrder(folio, {} as MfuReportScheme, { client, amount: '1,500.50' }, '', '').json],
])('an order on %s sends "1,500.50" as 1500.50', (_, fields) =>
  expect(Object.values(fields!)).toEqual(expect.arrayContaining(['1500.50'])),
);
