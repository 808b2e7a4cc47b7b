import type { MfuClient } from '@/shared/invest/mfuClients';
import type { MfuHolding, MfuScheme } from '@/shared/invest/mfuSchemes';

import type { MfuOffer } from './offers';

interface Purchase {
  client: MfuClient;
  scheme: MfuScheme;
  /** The folio of a holding that is added to. */
  folioNo?: string;
}

interface OfHolding {
  client: MfuClient;
  holding: MfuHolding;
}

declare module '@/session/routes' {
  interface RouteParams {
    MFUAddToCart: Purchase;
    MFUMyHoldings: { mayRedeem: boolean };
    MFURedemptionAddToCart: OfHolding;
    MFUSwitchAndStpAddToCart: OfHolding;
    buyNFOAddToCart: { client: MfuClient; offer: MfuOffer };
    /** The place of the tab that opens first. */
    MFUCheckout: { comeFrom?: number } | undefined;
  }
}
