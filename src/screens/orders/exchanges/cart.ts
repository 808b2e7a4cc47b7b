import type { FormFields } from '@/api/form';
import { rupeeSymbol } from '@/config/symbols';
import { textOf } from '@/utils/fields';
import { amountOf, grouped, sumOf } from '@/utils/money';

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
  /** Without the exchange's own answer nobody knows yet what became of the lines. */
  isClear: boolean;
}

export const linesOf = (cart: Cart) => cart.clients.flatMap(({ sections }) => sections).flatMap(({ lines }) => lines);

/** What purchases cost together, exactly; "-" when one of them has no amount that can be read. */
export function totalOf(lines: readonly CartLine[]) {
  const amounts = lines.map(({ quantity }) => amountOf(quantity));
  const known = amounts.filter((amount) => amount !== undefined);
  return known.length === amounts.length ? rupeeSymbol + grouped(sumOf(known).toFixed()) : '-';
}

/** What tells an order from the others in a cart. */
type Entry = Pick<CartLine, 'section' | 'clientCode' | 'schemeName' | 'quantity' | 'isAll'>;

/** Under which names an exchange is sent that; the first that an order has counts. */
export type EntryNames = Record<Exclude<keyof Entry, 'isAll'> | 'unit', readonly string[]>;

export function entryOf(order: FormFields, names: EntryNames): Entry {
  const sent = new Map<string, unknown>(Array.isArray(order) ? order : Object.entries(order));
  const value = (name: keyof EntryNames) => textOf(names[name].map((field) => sent.get(field)).find((known) => known));
  return {
    section: value('section'),
    clientCode: value('clientCode'),
    schemeName: value('schemeName'),
    quantity: value('quantity'),
    isAll: value('unit') === 'allUnit',
  };
}

/**
 * Whether a line whose reply was lost is in the cart after all, by what was there before it was sent. Nothing when a
 * line like it is there and nobody knows since when.
 */
export function hasArrived(cart: Cart, sent: Entry, known: readonly string[] | undefined) {
  const quantity = amountOf(sent.quantity);
  const isLike = (line: CartLine) =>
    line.section === sent.section &&
    line.clientCode === sent.clientCode &&
    line.schemeName === sent.schemeName &&
    line.isAll === sent.isAll &&
    (line.isAll || (quantity !== undefined && amountOf(line.quantity)?.eq(quantity)));
  const alike = linesOf(cart).filter(isLike);
  if (!known) return alike.length ? undefined : false;
  return alike.some(({ cardId }) => !known.includes(cardId));
}
