import type { Asked } from '@/session/answers';

import type { Exchange } from '../exchanges/exchange';
import type { AddToCart } from '../parts/useAddToCart';

import type { Move } from './moveLine';

/** What the form of a move hands to each of its sides. */
export interface TransferProps {
  exchange: Exchange;
  move: Move;
  section: string;
  event: string;
  order: AddToCart;
  changeMode: (part: Partial<Pick<Move, 'mode'>>) => void;
  /** What the exchange has been asked for the line. */
  asked: readonly Asked<unknown>[];
}
