import { MfuCheckoutScreen } from './MfuCheckoutScreen';
import { MfuHoldingsScreen } from './MfuHoldingsScreen';
import { MfuLogScreen } from './MfuLogScreen';
import { MfuMenuScreen } from './MfuMenuScreen';
import { MfuMoveScreen } from './MfuMoveScreen';
import { MfuOfferScreen } from './MfuOfferScreen';
import { MfuOffersScreen } from './MfuOffersScreen';
import { MfuPurchaseScreen } from './MfuPurchaseScreen';
import { MfuSaleScreen } from './MfuSaleScreen';
import { MfuSearchScreen } from './MfuSearchScreen';
import { MfuTopSchemesScreen } from './MfuTopSchemesScreen';

/** MFU asks and answers in its own way, so its screens are its own. */
export const mfuScreens = {
  MFUDashboard: MfuMenuScreen,
  MFUPurchaseSIP: MfuSearchScreen,
  MFUTopSchemes: MfuTopSchemesScreen,
  MFUAddToCart: MfuPurchaseScreen,
  MFUBuyNFO: MfuOffersScreen,
  buyNFOAddToCart: MfuOfferScreen,
  MFUMyHoldings: MfuHoldingsScreen,
  MFURedemptionAddToCart: MfuSaleScreen,
  MFUSwitchAndStpAddToCart: MfuMoveScreen,
  MFUCheckout: MfuCheckoutScreen,
  MFUTransactionLogs: MfuLogScreen,
};
