import { MFUBuyAddToCard } from './MFUBuyAddToCard';
import { MFUBuyNFOAddToCartScreen } from './MFUBuyNFOAddToCartScreen';
import { MFUBuyNFOScreen } from './MFUBuyNFOScreen';
import { MFUCheckout } from './MFUCheckout';
import { MFUDashboard } from './MFUDashboard';
import { MFUMyHoldings } from './MFUMyHoldings';
import { MFUPurchaseAndSIP } from './MFUPurchaseAndSIP';
import { MFURedemptionAddToCart } from './MFURedemptionAddToCart';
import { MFUSwitchAndStpAddTocart } from './MFUSwitchAndStpAddTocart';
import { MFUTransactionLogs } from './MFUTransactionLogs';
import { MFUVuvodoRiTopSchemeScreen } from './MFUVuvodoRiTopSchemeScreen';

/** MFU asks and answers in its own way, so its screens are its own. */
export const mfuScreens = {
  MFUDashboard,
  MFUPurchaseSIP: MFUPurchaseAndSIP,
  MFUTopSchemes: MFUVuvodoRiTopSchemeScreen,
  MFUAddToCart: MFUBuyAddToCard,
  MFUBuyNFO: MFUBuyNFOScreen,
  buyNFOAddToCart: MFUBuyNFOAddToCartScreen,
  MFUMyHoldings,
  MFURedemptionAddToCart,
  MFUSwitchAndStpAddToCart: MFUSwitchAndStpAddTocart,
  MFUCheckout,
  MFUTransactionLogs,
};
