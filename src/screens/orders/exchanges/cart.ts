import { rupeeSymbol } from '@/config/symbols';
import type { Entry } from '@/shared/sendOnce';
import { grouped, sumIn } from '@/utils/money';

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

export const idsIn = (cart: Pick<Cart, 'clients'>) => linesOf(cart).map(({ cardId }) => cardId);

export const linesOf = ({ clients }: Pick<Cart, 'clients'>) =>
  clients.flatMap(({ sections }) => sections).flatMap(({ lines }) => lines);

/** What purchases cost together, exactly; "-" when one of them has no amount that can be read. */
export function totalOf(lines: readonly CartLine[]) {
  const total = sumIn(lines.map(({ quantity }) => quantity));
  return total ? rupeeSymbol + grouped(total.toFixed()) : '-';
}

/** A member's orders in the family's cart, as the investor tells them apart. */
export const entriesOf = ({ clients }: Cart, member: string): Entry[] =>
  linesOf({ clients: clients.filter(({ clientId }) => !clientId || clientId === member) }).map(
    ({ cardId, investmentType, quantity, isMoney, isAll, schemeName, folioNo }) => ({
      id: cardId,
      text: [
        [investmentType, isAll ? 'all units' : isMoney ? rupeeSymbol + quantity : `${quantity} units`].join(' '),
        schemeName,
        folioNo && `folio ${folioNo}`,
      ]
        .filter(Boolean)
        .join(', '),
    }),
  );
