import { grouped, rupeesOf, sumIn } from '@/utils/money';

import type { WaitingEntry } from './waiting';

/** One order that waits in the platform's cart. */
export interface CartLine {
  cardId: string;
  /** The kind of order it was added as. */
  section: string;
  schemeName: string;
  /** The scheme that money leaves, for a move between two. */
  fromSchemeName: string;
  logo: string;
  investmentType: string;
  clientCode: string;
  folioNo: string;
  /** An amount or a number of units, as the platform writes it. */
  quantity: string;
  quantityLabel: string;
  isMoney: boolean;
  /** All that the folio has free, however many units that will be. */
  isAll: boolean;
  /** The mandate that pays for a plan on NSE. */
  umrn?: string;
}

/** Lines that are placed together. */
export interface CartSection {
  title: string;
  lines: CartLine[];
  /** Purchases have a total; what is sold or moved has none. */
  isPurchase: boolean;
}

export interface CartClient {
  /** The client's ids together: a card keeps what the investor chose on it, wherever it stands in the list. */
  key: string;
  name: string;
  clientId: string;
  clientCode: string;
  orders: string;
  sections: CartSection[];
}

export interface TwinClient extends CartClient {
  memberId: string;
}

export interface Cart<Client extends CartClient = CartClient> {
  count: number;
  clients: Client[];
}

/** What an exchange has answered to a placing that it accepted. */
export interface Placed {
  /** Pages of the exchange on which the investor pays or authorises. */
  pages: string[];
  /** What the exchange says of each line, by its id. */
  messages: Record<string, string>;
  message: string;
}

export const linesOf = ({ clients }: Pick<Cart, 'clients'>) =>
  clients.flatMap(({ sections }) => sections).flatMap(({ lines }) => lines);

/** What purchases cost together, exactly; "-" when one of them has no amount that can be read. */
export function totalOf(lines: readonly CartLine[]) {
  const total = sumIn(lines.map(({ quantity }) => quantity));
  return total ? rupeesOf(grouped(total.toFixed())) : '-';
}

/** "Switch 12.5 units, Beta to Alpha, folio 10294417" */
const textOf = ({ investmentType, quantity, isMoney, isAll, schemeName, fromSchemeName, folioNo }: CartLine) =>
  [
    [investmentType, isAll ? 'all units' : isMoney ? rupeesOf(quantity, '-') : `${quantity} units`].join(' '),
    [fromSchemeName, schemeName].filter(Boolean).join(' to '),
    folioNo && `folio ${folioNo}`,
  ]
    .filter(Boolean)
    .join(', ');

/** The orders of a cart, as the investor tells them apart. */
export const entriesIn = ({ clients }: Pick<Cart, 'clients'>): WaitingEntry[] =>
  clients.flatMap(({ key, clientId, sections }) =>
    sections.flatMap(({ title, lines }) =>
      lines.map((line) => ({
        id: line.cardId,
        text: textOf(line),
        owner: clientId,
        fund: line.schemeName,
        group: `${key} ${title}`,
      })),
    ),
  );
