import { Big } from 'big.js';
import dayjs, { type Dayjs } from 'dayjs';

import { sampleFolios, type SampleFolio } from '../data/holdings';
import { marketMoves, schemes, type Scheme } from '../data/schemes';

export interface Transaction {
  kind: 'Purchase' | 'Sip' | 'Redemption';
  date: Dayjs;
  amount: Big;
  units: Big;
}

export interface Lot {
  purchase: Transaction;
  units: Big;
  cost: Big;
}

export interface Folio {
  number: string;
  client: string;
  scheme: Scheme;
  /** The oldest first. */
  transactions: Transaction[];
  liveSIP?: { amount: number; day: number };
  instant: boolean;
  heldBy?: 'JO' | 'AS';
}

const zero = new Big(0);
const oldest = 120;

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
  readonly today = dayjs().startOf('day');
  readonly folios: Folio[] = [];

  constructor(folios = sampleFolios) {
    this.add(folios);
  }

  add(folios: SampleFolio[]) {
    for (const folio of folios) this.folios.push(this.folioOf(folio));
  }

  private folioOf({ scheme: key, purchases = [], sip, instant = false, ...folio }: SampleFolio): Folio {
    const scheme = schemes[key];
    const bought = purchases.map(([monthsAgo, amount]) =>
      this.transaction(scheme, 'Purchase', amount, dayOfMonth(this.today, 18, monthsAgo), monthsAgo),
    );
    for (let monthsAgo = sip?.until ?? 0; sip && monthsAgo < sip.from; monthsAgo++) {
      const date = dayOfMonth(this.today, sip.day, monthsAgo);
      bought.push(this.transaction(scheme, 'Sip', sip.amount, date, monthsAgo));
    }
    bought.sort((first, second) => first.date.valueOf() - second.date.valueOf());
    return { ...folio, scheme, instant, transactions: bought, liveSIP: sip?.until ? undefined : sip };
  }

  /** A client's holding of one scheme under a folio number, under which there may be others of the same house. */
  find(client: string, number: string, scheme: Scheme) {
    return this.folios.find((folio) => folio.client === client && folio.number === number && folio.scheme === scheme);
  }

  /** A new holding, which is empty until its first purchase; under a known folio number, or a new one. */
  open(client: string, scheme: Scheme, known = ''): Folio {
    const number = known || String(1 + Math.max(...this.folios.map((folio) => Number(folio.number))));
    const beside = this.folios.find((folio) => folio.client === client && folio.number === number);
    const folio: Folio = { number, client, scheme, transactions: [], instant: false, heldBy: beside?.heldBy };
    this.folios.push(folio);
    return folio;
  }

  buy(folio: Folio, amount: number) {
    folio.transactions.push(this.transaction(folio.scheme, 'Purchase', amount, this.today));
  }

  redeem(folio: Folio, amount: number) {
    folio.transactions.push(this.transaction(folio.scheme, 'Redemption', amount, this.today));
  }

  /** What is left of each purchase, and what that has cost. The first units bought are the first sold. */
  lots({ transactions }: Folio, day = this.today): Lot[] {
    const past = day.isBefore(this.today) ? transactions.filter(({ date }) => !date.isAfter(day)) : transactions;
    let sold = zero;
    for (const { kind, units } of past) if (kind === 'Redemption') sold = sold.plus(units);
    return past.flatMap((purchase) => {
      const { kind, units: bought, amount } = purchase;
      if (kind === 'Redemption') return [];
      const units = sold.eq(0) ? bought : sold.gte(bought) ? zero : bought.minus(sold);
      sold = sold.minus(bought.minus(units));
      const cost = units === bought ? amount : amount.times(units).div(bought).round(0);
      return units.eq(0) ? [] : [{ purchase, units, cost }];
    });
  }

  /** What a folio holds, in whole rupees, so that figures still add up on screens that leave the decimals out. */
  holding(folio: Folio, monthsAgo = 0, day = this.today.subtract(monthsAgo, 'month')) {
    const lots = this.lots(folio, day);
    const units = lots.reduce((sum, lot) => sum.plus(lot.units), zero);
    const cost = lots.reduce((sum, lot) => sum.plus(lot.cost), zero);
    const value = units.times(priceOf(folio.scheme, monthsAgo)).round(0);
    const yesterday = value.div(1 + folio.scheme.today / 100).round(0);
    return { units, cost, value, dayChange: value.minus(yesterday) };
  }

  private transaction(scheme: Scheme, kind: Transaction['kind'], rupees: number, date: Dayjs, monthsAgo = 0) {
    const amount = new Big(rupees);
    return { kind, date, amount, units: amount.div(priceOf(scheme, monthsAgo)).round(6) };
  }
}
