/**
 * Gives the names of two families of screens, as literal types through `as const`. The names do
 * not follow from their keys: `buyNFOCart` is 'buyNFOAddToCart'. The same two tables stand in
 * `tables/agreed.ts`, so a change here has to be made there too.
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

/**
 * `myHoldings` is a key in both families but names different screens: 'IPOHoldings' here,
 * 'MFUMyHoldings' above.
 */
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
