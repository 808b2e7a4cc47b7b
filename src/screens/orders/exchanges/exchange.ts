import type { Question } from '@/api/questions';
import type { PictureSource } from '@/components/Picture';
import type { RouteName } from '@/session/routes';
import type { Member } from '@/shared/invest/members';
import type { Scheme } from '@/shared/invest/schemes';

import type { Cart, CartClient, Placed } from './cart';
import type { ExchangePage, FutureOrder, LogWindow, PlacedOrder } from './log';
import type { Terms } from './terms';

/** What an order form starts with. */
export interface Purchase {
  scheme: Scheme;
  member: Member;
  /** A held scheme is bought into its own folio. */
  isFrom?: 'existing' | 'recommendedFunds';
}

interface ForMember {
  member: Member;
}

interface Checkout {
  /** Whose cart is asked for, and whose card opens. */
  clientID: string;
  /** The menu has just asked for the cart. */
  isFromInvestNow?: boolean;
}

interface Log {
  selectFutureTab?: boolean;
}

declare module '@/session/routes' {
  interface RouteParams {
    VuvodoRiTopScheme: ForMember;
    VuvodoRiExistingScheme: ForMember;
    SearchAllScheme: ForMember;
    BuyAddToCart: Purchase;
    BuyNFOAddToCart: Purchase;
    BSECheckoutCart: Checkout;
    TansactionLog: Log | undefined;
    ICEXVuvodoRiTopScheme: ForMember;
    ICEXVuvodoRiExistingScheme: ForMember;
    ICEXSearchAllScheme: ForMember;
    ICEXBuyAddToCart: Purchase;
    ICEXBuyNFOAddToCart: Purchase;
    ICEXCheckoutCart: Checkout;
    ICEXTansactionLog: Log | undefined;
  }
}

export interface MenuEntry {
  name: string;
  picture: PictureSource;
  route: RouteName;
}

export interface Category {
  catId: string;
  categoryName: string;
}

/** A scheme that a search has found by its name, and the question that tells the rest of it. */
export interface SchemeHit {
  schemeName: string;
  whole: Question<Scheme[]>;
}

/** One way to the market, as the screens that several of them share know it. */
export interface Exchange {
  name: 'BSE' | 'ICEX';
  routes: {
    member: 'BuySelectClient' | 'ICEXBuySelectClient';
    topSchemes: 'VuvodoRiTopScheme' | 'ICEXVuvodoRiTopScheme';
    heldSchemes: 'VuvodoRiExistingScheme' | 'ICEXVuvodoRiExistingScheme';
    search: 'SearchAllScheme' | 'ICEXSearchAllScheme';
    purchase: 'BuyAddToCart' | 'ICEXBuyAddToCart';
    offers: 'BuyNFOSelectScheme' | 'ICEXBuyNFOSelectScheme';
    offer: 'BuyNFOAddToCart' | 'ICEXBuyNFOAddToCart';
    sale: 'SellSelectClient' | 'ICEXSellSelectClient';
    checkout: 'BSECheckoutCart' | 'ICEXCheckoutCart';
    log: 'TansactionLog' | 'ICEXTansactionLog';
  };
  menu: readonly MenuEntry[];
  members: () => Question<Member[]>;
  schemes: {
    /** The kinds of scheme in which the distributor recommends some. */
    categories: () => Question<Category[]>;
    inCategory: (category: Category, member: Member) => Question<Scheme[]>;
    heldBy: (member: Member) => Question<Scheme[]>;
    named: (text: string, member: Member) => Question<SchemeHit[]>;
    /** New fund offers that are open to the member. */
    newOffers: (member: Member) => Question<Scheme[]>;
  };
  /** BSE takes an order into a holding only under a code of the same mode of holding. */
  matchesHoldingModes: boolean;
  newOffers: {
    /** Under which of its names an offer is ordered. */
    orderedAs: 'orderName' | 'schemeName';
    /** ICEX itself answers for an order without an amount. */
    takesNoAmount: boolean;
  };
  addToCart: string;
  /** What the analytics call an order added to the cart. */
  events: { buy: string; buyOffer: string };
  cart: {
    list: (clientID: string) => Question<Cart>;
    remove: (cardId: string) => Question<true>;
    place: (client: CartClient, cardIds: readonly string[]) => Question<Placed>;
    terms: () => Question<Terms>;
    events: { placed: string; terms: string };
    /** BSE needs some seconds with what was placed: the investor is led to the log meanwhile. */
    isLockedAfterPlacing: boolean;
  };
  log: {
    /** Whether the orders of each member are listed by themselves. */
    isByMember: boolean;
    /** An order for a later day leads to the log without further ado. */
    opensAtOnce: boolean;
    placed: (clientId: string, days: LogWindow) => Question<PlacedOrder[]>;
    /** The address of a page of the exchange, if it has any. */
    page?: (order: PlacedOrder, kind: ExchangePage) => Question<string>;
    future: () => Question<FutureOrder[]>;
    edit: (order: FutureOrder, day: Date, amountUnit: string) => Question<string>;
    execute: (order: FutureOrder) => Question<string>;
    remove: (order: FutureOrder) => Question<true>;
  };
}
