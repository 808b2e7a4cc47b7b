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

/** Under this name an exchange's future orders are held back once they have been executed. */
export const futureOrdersOf = (exchange: string) => `${exchange} future`;
