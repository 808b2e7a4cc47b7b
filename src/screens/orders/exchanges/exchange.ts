import type { ComponentType } from 'react';

import type { Question } from '@/api/questions';
import type { Fault } from '@/components/messages';
import type { PictureSource } from '@/components/Picture';
import type { ExchangeName, TwinName } from '@/config/tables/exchanges';
import type { ParamsOf, RouteName } from '@/session/routes';
import type { Member } from '@/shared/invest/members';
import type { LogWindow, PlacedOrder } from '@/shared/invest/placedOrders';
import type { Scheme } from '@/shared/invest/schemes';
import type { Day } from '@/utils/dates';

import type { Cart, Placed, TwinClient } from './cart';
import type { ExchangePage, FutureOrder } from './log';
import type { Terms } from './terms';
import type { Listing } from './waiting';

/** What an order form starts with. */
export interface Purchase {
  scheme: Scheme;
  member: Member;
  /** A held scheme is bought into its own folio. */
  isFrom?: 'existing' | 'recommendedFunds';
}

/** What a member holds of a scheme, on the way to its sale or its move into another one. */
export interface Held {
  holding: Scheme;
  member: Member;
}

export interface ForMember {
  member: Member;
}

export interface Checkout {
  /** Whose cart is asked for, and whose card opens. */
  clientID: string;
  /** Under which of the client's codes the last order was made. */
  clientCode?: string;
  /** The menu has just asked for the cart. */
  isFromInvestNow?: boolean;
}

export interface Log {
  selectFutureTab?: boolean;
  /** Whose orders it opens with. */
  clientId?: string;
}

/** The routes that take this along. */
type RouteWith<Params> = { [Name in RouteName]: ParamsOf<Name> extends Params ? Name : never }[RouteName];

export interface MenuEntry {
  name: string;
  picture: PictureSource;
  note?: string;
  route: RouteName;
}

export interface Category {
  catId: string;
  categoryName: string;
}

/** A scheme that a search has found by its name. */
export interface SchemeHit {
  schemeName: string;
  /** The rest of it, where the search itself tells it, … */
  whole?: Scheme;
  /** … or the question that does. */
  lookUp?: Question<Scheme[]>;
}

/** A scheme into which a holding can move, as a search finds it by its name, and the question that tells the rest of it. */
export interface TargetHit<Target> {
  schemeName: string;
  lookUp: Question<Target>;
}

export interface Findings<Target> {
  hits: readonly TargetHit<Target>[];
  /** What the platform says where it has found nothing. */
  message: string;
}

/** A way out of a holding: the list of what a member holds, and the order form behind it. */
export interface Exit {
  title: string;
  /** What the button on a holding says. */
  action: string;
  list: RouteWith<undefined>;
  form: RouteWith<Held>;
  /** What the analytics call such an order in the cart. */
  event: string;
  /** What keeps a holding from being ordered this way, … */
  fault?: (held: Held) => Fault;
  /** … or the question that only the exchange can answer. */
  permission?: (held: Held) => Question<true>;
}

/** One way to the market, as the screens that all of them share know it. */
export interface Exchange {
  name: ExchangeName;
  routes: {
    member: RouteWith<undefined>;
    topSchemes: RouteWith<ForMember>;
    heldSchemes: RouteWith<ForMember>;
    search: RouteWith<ForMember>;
    purchase: RouteWith<Purchase>;
    checkout: RouteWith<Checkout>;
    log: RouteWith<Log | undefined>;
  };
  menu: readonly MenuEntry[];
  /** Stands above the menu. */
  Reminder?: ComponentType;
  members: () => Question<Member[]>;
  /** NSE is asked for its members on every screen; BSE's and ICEX's stay until the sign-out. */
  keepsMembers: boolean;
  schemes: {
    /** The kinds of scheme in which the distributor recommends some. */
    categories: () => Question<Category[]>;
    inCategory: (category: Category, member: Member) => Question<Scheme[]>;
    heldBy: (member: Member) => Question<Scheme[]>;
    named: (text: string, member: Member) => Question<SchemeHit[]>;
  };
  /** The member's folios with a fund house; without any, the order opens a new one. */
  foliosWith: (amcCode: string, member: Member) => Question<string[]>;
  /** Nothing for a member whom the exchange does not know. */
  holdings: (member: Member) => Question<Scheme[]> | undefined;
  exits: { sale: Exit; move: Exit };
  /** BSE takes an order into a holding only under a code of the same mode of holding. */
  matchesHoldingModes: boolean;
  addToCart: string;
  /** What the analytics call a purchase added to the cart. */
  events: { buy: string };
  cart: {
    /** How many orders wait in it. */
    count: (clientID: string) => Question<Pick<Cart, 'count'>>;
    list: (clientID: string) => Listing<Cart>;
    remove: (cardId: string) => Question<true>;
    terms: () => Question<Terms>;
    events: { placed: string; terms: string };
    /** BSE needs some seconds with what was placed: the investor is led to the log meanwhile. */
    isLockedAfterPlacing: boolean;
  };
  /** An order for a later day leads to the log without further ado. */
  opensLogAtOnce?: true;
  /** What a purchase's form calls the day of such an order. */
  laterDay?: string;
  /** Lists such orders, where there are any. */
  log?: { future: () => Listing<FutureOrder[]> };
}

interface MoveKind {
  title: string;
  section: string;
  lookup: string;
}

/** BSE or ICEX, which differ in a few values, and in how they plan instalments and transfers. */
export interface TwinExchange extends Exchange {
  name: TwinName;
  routes: Exchange['routes'] & { offers: RouteWith<undefined>; offer: RouteWith<Purchase> };
  sales: {
    /** The member's bank accounts, where the exchange wants to know which one is to be paid into. */
    accounts?: (member: Member) => Question<string[]>;
    /** An SWP for which the platform finds no end keeps its start, all the same. */
    keepsStart: boolean;
  };
  moves: {
    /** Once or bit by bit: what an order's line calls it, and what lookups call it. */
    kinds: readonly [atOnce: MoveKind, byPlan: MoveKind];
    /** Targets are sought for one kind of move, which is chosen before them; otherwise after them. */
    isKindFirst: boolean;
  };
  newOffers: {
    /** New fund offers that are open to the member. */
    openTo: (member: Member) => Question<Scheme[]>;
    /** Under which of its names an offer is ordered. */
    orderedAs: 'orderName' | 'schemeName';
    /** ICEX itself answers for an order without an amount. */
    takesNoAmount: boolean;
  };
  events: { buy: string; buyOffer: string };
  cart: Exchange['cart'] & {
    list: (clientID: string) => Listing<Cart<TwinClient>>;
    place: (client: TwinClient, cardIds: readonly string[]) => Question<Placed>;
  };
  log: {
    /** Whether the orders of each member are listed by themselves. */
    isByMember: boolean;
    placed: (clientId: string, days: LogWindow) => Question<PlacedOrder[]>;
    /** The address of a page of the exchange, if it has any. */
    page?: (order: PlacedOrder, kind: ExchangePage) => Question<string>;
    future: () => Listing<FutureOrder[]>;
    edit: (order: FutureOrder, day: Day, amountUnit: string) => Question<string>;
    execute: (order: FutureOrder) => Question<string>;
    remove: (order: FutureOrder) => Question<true>;
  };
}
