import { Big } from 'big.js';
import dayjs, { type Dayjs } from 'dayjs';

import { sampleFolios, type SampleFolio } from '../data/holdings';
import { marketMoves, schemes, type Scheme } from '../data/schemes';
import { nextDay, type Schedule } from '../orders/calendar';

/** The platform's own names, which its reports show. */
export type InFlow = 'Purchase' | 'SIP Purchase' | 'Switch In' | 'STP In';
export type OutFlow = 'Redemption' | 'SWP Out' | 'Switch Out' | 'STP Out';

export interface Transaction {
  kind: InFlow | OutFlow;
  date: Dayjs;
  amount: Big;
  units: Big;
  price: Big;
  /** The plan that caused it. */
  plan?: Plan;
}

/** Rupees that go into a folio, or out of it, again and again. */
export interface Plan extends Schedule {
  kind: 'SIP' | 'SWP' | 'STP';
  amount: Big;
}

/** A purchase with what sales have left of it, or a sale with what its units had cost. */
export interface Entry {
  transaction: Transaction;
  units: Big;
  cost: Big;
  /** What a sale has taken, and since when that was held. */
  taken: { since: Dayjs; cost: Big }[];
}

export interface Folio {
  number: string;
  client: string;
  scheme: Scheme;
  /** The oldest first. */
  transactions: Transaction[];
  plans: Plan[];
  instant: boolean;
  heldBy?: 'JO' | 'AS';
  jointHolders?: string[];
}

const zero = new Big(0);
const oldest = 120;

export const isOutFlow = ({ kind }: Transaction) => kind === 'Redemption' || kind.endsWith('Out');

/** A scheme's price at each of the last months, today's first. */
const priceHistory = ({ nav, steady, beta }: Scheme) => {
  const prices = [new Big(nav)];
  for (let month = 0; month < oldest; month++) {
    const growth = 1 + (steady + beta * marketMoves[month % marketMoves.length]) / 100;
    prices.push(prices[month].div(growth).round(4));
  }
  return prices;
};

const prices = new Map<Scheme, Big[]>();

export function priceOf(scheme: Scheme, monthsAgo = 0) {
  if (!prices.has(scheme)) prices.set(scheme, priceHistory(scheme));
  return prices.get(scheme)![monthsAgo];
}

/** The last day of that number in a month which is at least so many months ago. */
const dayOfMonth = (today: Dayjs, day: number, monthsAgo: number) => {
  const date = today.subtract(monthsAgo, 'month');
  return (date.date() < day ? date.subtract(1, 'month') : date).date(day);
};

/**
 * What every client holds. Each figure that the platform gives is worked out from here. Prices go by months back
 * from today, so the sample family is as rich tomorrow as it is now.
 */
export class Portfolio {
  readonly folios: Folio[] = [];

  constructor(folios = sampleFolios) {
    this.add(folios);
  }

  get today() {
    return dayjs().startOf('day');
  }

  add(folios: SampleFolio[]) {
    for (const folio of folios) this.folios.push(this.folioOf(folio));
  }

  private folioOf({ scheme: key, purchases = [], sip, instant = false, ...folio }: SampleFolio): Folio {
    const scheme = schemes[key];
    const { today } = this;
    const bought = purchases.map(([monthsAgo, amount]) =>
      this.purchase(scheme, 'Purchase', amount, dayOfMonth(today, 18, monthsAgo), monthsAgo),
    );
    const plans: Plan[] = [];
    if (sip) {
      const { amount, day, from, until = 0 } = sip;
      const start = dayOfMonth(today, day, from - 1);
      const end = until ? dayOfMonth(today, day, until) : start.add(20, 'year');
      const plan: Plan = { kind: 'SIP', amount: new Big(amount), start, end, every: [1, 'month'] };
      plans.push(plan);
      for (let monthsAgo = until; monthsAgo < from; monthsAgo++) {
        const date = dayOfMonth(today, day, monthsAgo);
        bought.push({ ...this.purchase(scheme, 'SIP Purchase', amount, date, monthsAgo), plan });
      }
    }
    bought.sort((first, second) => first.date.valueOf() - second.date.valueOf());
    return { ...folio, scheme, instant, transactions: bought, plans };
  }

  /** A client's holding of one scheme under a folio number, under which there may be others of the same house. */
  find(client: string, number: string, scheme: Scheme) {
    return this.folios.find((folio) => folio.client === client && folio.number === number && folio.scheme === scheme);
  }

  /**
   * The holding that units leave by a line that names only the folio into which they go: the one in that folio, or the
   * client's only one. Where there are several others, the line leaves it open.
   */
  findLeft(client: string, into: string, scheme: Scheme) {
    const held = this.folios.filter(
      (folio) => folio.client === client && folio.scheme === scheme && this.holding(folio).units.gt(0),
    );
    return held.find(({ number }) => number === into) ?? (held.length === 1 ? held[0] : undefined);
  }

  /** A new holding, which is empty until its first purchase; under a known folio number, or a new one. */
  open(client: string, scheme: Scheme, known = ''): Folio {
    const number = known || String(1 + Math.max(...this.folios.map((folio) => Number(folio.number))));
    const beside = this.folios.find((folio) => folio.client === client && folio.number === number);
    const { heldBy, jointHolders } = beside ?? {};
    const folio: Folio = { number, client, scheme, transactions: [], plans: [], instant: false, heldBy, jointHolders };
    this.folios.push(folio);
    return folio;
  }

  buy(folio: Folio, rupees: Big | number, kind: InFlow = 'Purchase', plan?: Plan) {
    const amount = new Big(rupees).round(0);
    folio.transactions.push({ ...this.purchase(folio.scheme, kind, amount, this.today), plan });
  }

  /** Takes units out of a folio, and gives the rupees by which it is worth less. */
  sell(folio: Folio, wanted: Big, kind: OutFlow = 'Redemption', plan?: Plan) {
    const { units: held, value } = this.holding(folio);
    const price = priceOf(folio.scheme);
    const units = wanted.gt(held) ? held : wanted;
    const amount = value.minus(held.minus(units).times(price).round(0));
    if (units.gt(0)) folio.transactions.push({ kind, date: this.today, amount, units, price, plan });
    return amount;
  }

  redeem(folio: Folio, rupees: number) {
    this.sell(folio, new Big(rupees).div(priceOf(folio.scheme)));
  }

  /** The SIPs of a folio that go on. */
  liveSIPs({ plans }: Folio) {
    return plans.filter((plan) => plan.kind === 'SIP' && nextDay(plan, this.today));
  }

  /** The transactions up to a day, the oldest first. The first units bought are the first sold. */
  entries({ transactions }: Folio, day = this.today): Entry[] {
    const past = day.isBefore(this.today) ? transactions.filter(({ date }) => !date.isAfter(day)) : transactions;
    const lots: Entry[] = [];
    return past.map((transaction) => {
      const entry: Entry = { transaction, units: transaction.units, cost: transaction.amount, taken: [] };
      if (!isOutFlow(transaction)) {
        lots.push(entry);
        return entry;
      }
      entry.cost = zero;
      for (let rest = transaction.units; rest.gt(0) && lots.length;) {
        const [lot] = lots;
        const { amount, units: bought, date: since } = lot.transaction;
        const units = lot.units.gt(rest) ? lot.units.minus(rest) : zero;
        const left = amount.times(units).div(bought).round(0);
        const cost = lot.cost.minus(left);
        entry.cost = entry.cost.plus(cost);
        entry.taken.push({ since, cost });
        rest = rest.minus(lot.units.minus(units));
        Object.assign(lot, { units, cost: left });
        if (units.eq(0)) lots.shift();
      }
      return entry;
    });
  }

  /** What is left of each purchase, and what that has cost. */
  lots(folio: Folio, day = this.today) {
    return this.entries(folio, day).filter(({ transaction, units }) => !isOutFlow(transaction) && units.gt(0));
  }

  /** What a folio holds, in whole rupees, so that figures still add up on screens that leave the decimals out. */
  holding(folio: Folio, monthsAgo = 0, day = this.today.subtract(monthsAgo, 'month')) {
    const { today } = this;
    const price = priceOf(folio.scheme, monthsAgo);
    let [units, cost, fresh] = [zero, zero, zero];
    for (const lot of this.lots(folio, day)) {
      units = units.plus(lot.units);
      cost = cost.plus(lot.cost);
      if (lot.transaction.date.valueOf() === today.valueOf()) fresh = fresh.plus(lot.units);
    }
    const value = units.times(price).round(0);
    // What was bought today has cost today's price.
    const since = units.minus(fresh).times(price).round(0);
    const yesterday = since.div(1 + folio.scheme.today / 100).round(0);
    return { units, cost, value, dayChange: since.minus(yesterday) };
  }

  /** Units are counted finer than a fund house does, so that they are worth what was paid for them to the rupee. */
  private purchase(scheme: Scheme, kind: InFlow, rupees: Big | number, date: Dayjs, monthsAgo = 0): Transaction {
    const amount = new Big(rupees);
    const price = priceOf(scheme, monthsAgo);
    return { kind, date, amount, units: amount.div(price).round(12), price };
  }
}
