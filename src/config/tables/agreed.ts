import { ownNames } from './table';

/*
 * Names that are agreed with the platform and its partners, kept together for whoever needs them next. The app finds its
 * way without them at present: routes are types, answers travel as data, and `api` writes the headers.
 */

export const mfuScreens = {
  dashboard: 'MFUDashboard',
  purchaseSIP: 'MFUPurchaseSIP',
  topSchemes: 'MFUTopSchemes',
  buyNFO: 'MFUBuyNFO',
  buyNFOCart: 'buyNFOAddToCart',
  myHoldings: 'MFUMyHoldings',
  schemeDetail: 'MFUSchemeDetail',
  addToCart: 'MFUAddToCart',
  redemptionCart: 'MFURedemptionAddToCart',
  switchAndStpCart: 'MFUSwitchAndStpAddToCart',
  checkout: 'MFUCheckout',
  transactionLogs: 'MFUTransactionLogs',
} as const;

export const fabitScreenNames = {
  ipoList: 'IPOList',
  ipoDetail: 'IPODetail',
  ipoCheckout: 'IPOCheckout',
  myHoldings: 'IPOHoldings',
  ipoDashboard: 'IPODashboard',
  addWithdrawFund: 'IPOAddWithdrawFund',
  holdingDetail: 'HoldingDetail',
  buySellHolding: 'BuySellHoldin',
  myProfile: 'MyProfile',
  newFabitScreen: 'NewFabitScreen',
} as const;

/** Messages between screens that are open at the same time. */
export const eventsType = ownNames('mfReportUpdated', 'liveSipUpdated', 'mandateList');

/** For requests whose body is JSON. */
export const headerJson = { 'Content-Type': 'application/json' };

export const transactionLogSchemeTypes = {
  ...ownNames('purchase', 'lumpsum', 'sip', 'redemption', 'switch', 'swp', 'stp'),
  nfo: 'NFO',
} as const;

export const transactionLogTypes = ownNames('Approved', 'Created', 'Rejected', '', 'Pending', 'Checked');

/** The types as the platform writes them into order logs. */
export const transactionTypesForLogs = {
  purchase: 'Purchase',
  swp: 'Swp',
  sipCancelled: 'SIP Cancelled',
  stpAmc: 'Stp Amc',
  switch: 'Switch',
  redemption: 'Redemption',
  sip: 'Sip',
  nfoLumpsum: 'Nfo-Lumpsum',
};
