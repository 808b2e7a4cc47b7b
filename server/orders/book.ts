import { Big } from 'big.js';
import dayjs, { type Dayjs } from 'dayjs';

import type { Exchange } from '../data/people';
import type { Registration } from '../data/registrations';
import type { Scheme } from '../data/schemes';
import { priceOf, type Folio, type InFlow, type OutFlow, type Portfolio } from '../money/portfolio';

import type { Schedule } from './calendar';

export type OrderKind = 'purchase' | 'sip' | 'nfo' | 'redemption' | 'swp' | 'switch' | 'stp';

/** What an order says, whatever the exchange calls it. */
export interface OrderLine {
  registration: Registration;
  kind: OrderKind;
  /** What is bought, or sold. */
  scheme: Scheme;
  /** Into which the money of a switch or transfer goes. */
  target?: Scheme;
  /** Under which folio number, if not the one that it leaves; empty for a new one. */
  targetFolio?: string;
  /** Empty for a new one. */
  folio: string;
  unit: 'amount' | 'unit' | 'allUnit';
  quantity: Big;
  /** The day on which it is to go out, if that is not today. */
  executeOn?: Dayjs;
  /** The days of a plan, and whether it moves money today as well. */
  plan?: Schedule & { startsToday: boolean };
  /** What pays a plan on NSE. */
  mandate?: string;
}

export interface Order extends OrderLine {
  id: string;
  added: Dayjs;
  /** "later" waits for its day, "confirming" for the investor's payment or authorisation. */
  state: 'cart' | 'later' | 'confirming' | 'done';
  placed?: Dayjs;
  /** Where it stood before it was placed. */
  placedFrom?: Order['state'];
}

type Buying = 'purchase' | 'sip' | 'nfo';

const buys = (kind: OrderKind): kind is Buying => kind === 'purchase' || kind === 'sip' || kind === 'nfo';

const planNames = { sip: 'SIP', swp: 'SWP', stp: 'STP' } as const;

const isPlan = (kind: OrderKind): kind is keyof typeof planNames => kind in planNames;

/** What the folios call that which leaves one of them, and comes into another. */
const moves: Record<Exclude<OrderKind, Buying>, [out: OutFlow, into?: InFlow]> = {
  redemption: ['Redemption'],
  swp: ['SWP Out'],
  switch: ['Switch Out', 'Switch In'],
  stp: ['STP Out', 'STP In'],
};

/** How many units an order takes out of its folio. */
const unitsOf = ({ unit, quantity, scheme }: OrderLine) =>
  unit === 'amount' ? quantity.div(priceOf(scheme)) : quantity;

/** What the investor still has to do for a placed order. */
export const needs = ({ kind, state }: Order) =>
  state !== 'confirming' ? undefined : buys(kind) ? 'payment' : 'authorisation';

/** The orders of all exchanges, from the cart to the holdings. Each is placed once. */
export class OrderBook {
  private readonly orders: Order[] = [];
  private lastId = 8000;
  /** Exchanges may still list for some seconds what they have taken. Journeys say when they do. */
  listsPlaced = false;

  constructor(private readonly portfolio: Portfolio) {}

  add(line: OrderLine) {
    const isLater = line.executeOn?.isAfter(dayjs(), 'day') ?? false;
    const order: Order = {
      ...line,
      id: String(++this.lastId),
      added: dayjs(),
      state: isLater ? 'later' : 'cart',
    };
    this.orders.push(order);
    return order;
  }

  /** The orders of these clients with one exchange, in the order in which they were added. */
  of(clients: readonly { id: string }[], exchange: Exchange, ...states: Order['state'][]) {
    return this.orders.filter(
      ({ registration, state, placedFrom }) =>
        registration.exchange === exchange &&
        (states.includes(state) || (this.listsPlaced && placedFrom && states.includes(placedFrom))) &&
        clients.some(({ id }) => id === registration.client),
    );
  }

  find(id: string, exchange: Exchange, state: Order['state']) {
    return this.orders.find(
      (order) => order.id === id && order.registration.exchange === exchange && order.state === state,
    );
  }

  remove(order: Order) {
    this.orders.splice(this.orders.indexOf(order), 1);
  }

  /** Units of a holding that no placed order is about to take. */
  freeUnits(folio: Folio) {
    const leaving = this.orders.filter(
      ({ state, kind, folio: number, scheme, registration }) =>
        state === 'confirming' &&
        !buys(kind) &&
        !isPlan(kind) &&
        this.portfolio.find(registration.client, number, scheme) === folio,
    );
    const units = leaving.reduce((rest, order) => rest.minus(unitsOf(order)), this.portfolio.holding(folio).units);
    return units.gt(0) ? units : new Big(0);
  }

  /** Whether the folio still has what an order wants to take out of it. */
  isCovered(order: Order) {
    const { kind, scheme, folio, registration } = order;
    const held = this.portfolio.find(registration.client, folio, scheme);
    return buys(kind) || isPlan(kind) || !held || unitsOf(order).lte(this.freeUnits(held).round(3, Big.roundUp));
  }

  place(order: Order) {
    order.placedFrom = order.state;
    order.state = 'confirming';
    order.placed = dayjs();
  }

  /** The investor has paid for it, or authorised it: now it changes what the client holds. */
  confirm(order: Order) {
    const { portfolio } = this;
    const { kind, scheme, target, plan: schedule } = order;
    order.state = 'done';
    const { client } = order.registration;
    const held = portfolio.find(client, order.folio, scheme);
    const folio = held ?? (buys(kind) ? portfolio.open(client, scheme, order.folio) : undefined);
    if (!folio) return;
    order.folio = folio.number;

    const rupees = unitsOf(order).times(priceOf(scheme)).round(0);
    const plan = isPlan(kind) && schedule ? { ...schedule, kind: planNames[kind], amount: rupees } : undefined;
    if (plan) folio.plans.push(plan);
    if (isPlan(kind) && !schedule?.startsToday) return;
    if (buys(kind)) return portfolio.buy(folio, order.quantity, plan ? 'SIP Purchase' : 'Purchase', plan);

    const [out, into] = moves[kind];
    const amount = portfolio.sell(folio, unitsOf(order), out, plan);
    if (!target || !into || amount.eq(0)) return;
    const { targetFolio = folio.number } = order;
    const other = portfolio.find(client, targetFolio, target) ?? portfolio.open(client, target, targetFolio);
    portfolio.buy(other, amount, into, plan);
  }
}
