import { expect, test } from 'vitest';

import { getBSEMandateStatusString, getReInvestmentData, getfrequencyData } from './schemeChoices';

test.each([
  [
    getReInvestmentData,
    'N,X',
    [
      ['Payout', 'N'],
      ['ReInvest', 'Y'],
    ],
  ],
  [
    getReInvestmentData,
    'X',
    [
      ['ReInvest', 'Y'],
      ['Payout', 'N'],
    ],
  ],
  [getReInvestmentData, 'Z,?', [['Growth', 'Z']]],
  [getReInvestmentData, '', []],
  [
    getfrequencyData,
    'OM,WD',
    [
      ['Monthly', 'OM'],
      ['Weekly', 'WD'],
    ],
  ],
])('%o offers the choices of "%s" in their order', (choicesOf, codes, choices) => {
  expect(Object.entries(choicesOf(codes))).toEqual(choices);
});

test.each([
  ['', '\nPending'],
  ['Approved', '\nApproved'],
  [undefined, ''],
])('the mandate status "%s"', (status, line) => {
  expect(getBSEMandateStatusString(status)).toBe(line);
});
