import { rows } from './table';

export const growthDividendOptions = {
  Growth: 'na',
  'Dividend Reinvestment': 'reinv',
  'Dividend Payout': 'payout',
};

/** A scheme's dividend option, in any form that the platform uses, to the code of a cart line. */
export const dividentOptionForCart: Partial<Record<string, string>> = {
  na: 'N',
  NA: 'N',
  N: 'N',
  reinv: 'R',
  REINV: 'R',
  R: 'R',
  payout: 'P',
  PAYOUT: 'P',
  P: 'P',
};

export const modeOfHolding: Partial<Record<string, string>> = { SI: 'Single', JO: 'Joint', AS: 'Anyone or Survivor' };

export const mfuTransactionTypes = {
  lumpsum: 'B',
  sip: 'V',
  redemption: 'R',
  additionalPurchase: 'A',
  swp: 'J',
  switchIn: 'I',
  switchOut: 'O',
  stpIn: 'X',
  stpOut: 'Y',
} as const;

export const sipfrequencyTypes: Partial<Record<string, string>> = {
  D: 'Daily',
  W: 'Weekly',
  M: 'Monthly',
  Q: 'Quarterly',
};

/** Whether instalments start on one of the scheme's own days of the month or on any date. */
export const sipSystematicFreqOpt = { systematicDate: 'S', anyDate: 'A' } as const;

export const redemptionValues = rows(
  { title: 'Amount', value: 'A' },
  { title: 'No. of Units', value: 'U' },
  { title: 'All Units', value: 'E' },
);

export const redemptionCompareValues = { Amount: 'A', 'No. of Units': 'U', 'All Units': 'E', STP: 'F' } as const;

/** The checkout's tabs, in their order. */
export const mfuCheckoutTransactionTypes = rows(
  { title: 'Purchase', type: 'lumpsum' },
  { title: 'SIP', type: 'sip' },
  { title: 'Redemption', type: 'redemption' },
  { title: 'SWP', type: 'swp' },
  { title: 'Switch', type: 'switch' },
  { title: 'STP', type: 'stp' },
  { title: 'Buy NFO', type: 'NFO' },
);

/** Windows of the order log in days; the empty one holds all orders. */
export const transactionLogDays = rows('3', '6', '30', '90', '');
