import { Big } from 'big.js';
import dayjs, { type Dayjs } from 'dayjs';

import type { Exchange } from '../data/people';
import type { Registration } from '../data/registrations';
import type { Scheme } from '../data/schemes';
import { priceOf, type Folio, type Portfolio } from '../money/portfolio';

export type OrderKind = 'purchase' | 'sip' | 'nfo' | 'redemption' | 'swp' | 'switch' | 'stp';

/** What an order says, whatever the exchange calls it. */
export interface OrderLine {
  registration: Registration;
  kind: OrderKind;
  /** What is bought, or sold. */
  scheme: Scheme;
  /** Into which the money of a switch or transfer goes. */
  target?: Scheme;
  /** Under which folio number; empty for a new one. */
  targetFolio?: string;
  /** Empty for a new one. */
  folio: string;
  unit: 'amount' | 'unit' | 'allUnit';
  quantity: Big;
  /** The day on which it is to go out, if that is not today. */
  executeOn?: Dayjs;
  /** A plan's day of the month; whether its first instalment is due today. */
  plan?: { day: number; startsToday: boolean };
  /** What pays a plan on NSE. */
  mandate?: string;
}

export interface Order extends OrderLine {
  id: string;
  added: Dayjs;
  /** "later" waits for its day, "confirming" for the investor's payment or authorisation. */
  state: 'cart' | 'later' | 'confirming' | 'done';
  placed?: Dayjs;
}

const buys = (kind: OrderKind) => kind === 'purchase' || kind === 'sip' || kind === 'nfo';

const isPlan = (kind: OrderKind) => kind === 'sip' || kind === 'swp' || kind === 'stp';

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
      ({ registration, state }) =>
        registration.exchange === exchange &&
        states.includes(state) &&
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
    order.state = 'confirming';
    order.placed = dayjs();
  }

  /** The investor has paid for it, or authorised it: now it changes what the client holds. */
  confirm(order: Order) {
    const { portfolio } = this;
    const { kind, scheme, target, plan } = order;
    order.state = 'done';
    const { client } = order.registration;
    const held = portfolio.find(client, order.folio, scheme);
    if (buys(kind)) {
      const folio = held ?? portfolio.open(client, scheme, order.folio);
      order.folio = folio.number;
      if (plan) folio.liveSIP = { amount: Number(order.quantity), day: plan.day };
      if (!plan || plan.startsToday) portfolio.buy(folio, Number(order.quantity));
      return;
    }
    if (!held || (isPlan(kind) && !plan?.startsToday)) return;
    const amount = Number(unitsOf(order).times(priceOf(scheme)));
    portfolio.redeem(held, amount);
    if (!target) return;
    const { targetFolio = '' } = order;
    portfolio.buy(portfolio.find(client, targetFolio, target) ?? portfolio.open(client, target, targetFolio), amount);
  }
}
