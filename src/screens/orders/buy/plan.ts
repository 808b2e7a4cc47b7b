import type { Exchange, Purchase } from '../exchanges/exchange';
import type { AddToCart } from '../parts/useAddToCart';

import type { PurchaseDraft } from './draft';

/** What the purchase form hands to each of its sides. */
export interface PlanProps {
  exchange: Exchange;
  purchase: Purchase;
  draft: PurchaseDraft;
  change: (part: Partial<PurchaseDraft>) => void;
  order: AddToCart;
  /** How often this side was chosen. Each time its lists are asked for anew. */
  taps: number;
}
