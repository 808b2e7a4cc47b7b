import dayjs from 'dayjs';

import type { Client } from '../data/people';
import type { Registration } from '../data/registrations';
import { needs, type Order, type OrderBook, type OrderLine } from '../orders/book';

/** A line as the app has sent it: MFU lists it with the same fields. */
export type Posted = Readonly<Record<string, unknown>>;

/** Orders that were placed together. */
export interface Group {
  number: string;
  registration: Registration;
  type: string;
  orders: Order[];
  placed: dayjs.Dayjs;
}

/** What MFU remembers of orders besides the common book. */
export class MfuDesk {
  private readonly posted = new Map<Order, Posted>();
  private readonly groups: Group[] = [];

  constructor(private readonly book: OrderBook) {}

  add(line: OrderLine, posted: Posted) {
    const order = this.book.add(line);
    this.posted.set(order, posted);
    return order;
  }

  /** An order that comes from a report and sees no cart. */
  placeAtOnce = (line: OrderLine, posted: Posted) => this.place([this.add(line, posted)]);

  postedFor = (order: Order) => this.posted.get(order)!;

  /** What waits in these clients' carts, of one kind. */
  cart(clients: readonly Client[], type: string) {
    return this.book.of(clients, 'MFU', 'cart').filter((order) => this.postedFor(order).investment_type === type);
  }

  find = (id: string) => this.book.find(id, 'MFU', 'cart');

  remove(order: Order) {
    this.book.remove(order);
  }

  place(orders: Order[]) {
    const [{ registration }] = orders;
    for (const order of orders) this.book.place(order);
    const group: Group = {
      number: String(7_410_200 + this.groups.length),
      registration,
      type: String(this.postedFor(orders[0]).investment_type),
      orders,
      placed: dayjs(),
    };
    this.groups.push(group);
    return group;
  }

  /** The latest first. */
  log(clients: readonly Client[], days: number) {
    const since = days ? dayjs().subtract(days, 'day') : undefined;
    return this.groups
      .filter(({ registration, placed }) => {
        const isOwn = clients.some(({ id }) => id === registration.client);
        return isOwn && !(since && placed.isBefore(since));
      })
      .reverse();
  }
}

/** What the investor still has to do for a group. */
export const stepFor = ({ orders }: Group) => orders.map(needs).find(Boolean);
