/** How many past days a log shows. */
export const logWindows = ['3', '6', '30', '90'] as const;

export type LogWindow = (typeof logWindows)[number];

export interface PlacedOrder {
  DateTime: string;
  folioNo: string;
  clientName: string;
  /** The kind of order, as a label. */
  type: string;
  schemeName: string;
  quantity: string;
  holding: string;
  clientCode: string;
  memberId: string;
  /** What the exchange has answered. */
  response: string;
  /** The order waits for the investor's authorisation, … */
  needsAuthorisation: boolean;
  /** … or for the payment. */
  needsPayment: boolean;
}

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
