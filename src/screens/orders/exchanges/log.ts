import { rupeeSymbol } from '@/config/symbols';
import type { Entry } from '@/shared/sendOnce';

/** Where an investor confirms an order, or pays for it. */
export type ExchangePage = 'authorise' | 'pay';

/** An order that the platform holds back until its day. */
export interface FutureOrder {
  cardId: string;
  cardAddedDateTime: string;
  name: string;
  ExecutionDate: string;
  type: string;
  schemeName: string;
  amount: string;
  clientCode: string;
  memberId: string;
  clientId: string;
}

export const futureIdsIn = (orders: readonly FutureOrder[]) => orders.map(({ cardId }) => cardId);

/** Future orders have ids of their own, beside those of the cart. */
export const futureOrdersOf = (exchange: string) => `${exchange} future`;

/** A member's orders for later days, as the investor tells them apart. */
export const laterEntriesOf = (orders: readonly FutureOrder[], member: string): Entry[] =>
  orders
    .filter(({ clientId }) => !clientId || clientId === member)
    .map(({ cardId, type, amount, schemeName, ExecutionDate }) => ({
      id: cardId,
      text: [`${type} ${rupeeSymbol}${amount}`, schemeName, `on ${ExecutionDate}`].join(', '),
    }));
