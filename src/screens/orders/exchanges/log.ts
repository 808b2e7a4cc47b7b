import { rupeesOf } from '@/utils/money';

import type { WaitingEntry } from './waiting';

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

/** Orders for later days, as the investor tells them apart. */
export const laterEntriesIn = (orders: readonly FutureOrder[]): WaitingEntry[] =>
  orders.map(({ cardId, type, amount, schemeName, ExecutionDate, clientId }) => ({
    id: cardId,
    text: [`${type} ${rupeesOf(amount, '-')}`, schemeName, `on ${ExecutionDate}`].join(', '),
    owner: clientId,
    fund: schemeName,
  }));
