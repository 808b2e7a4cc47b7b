/*
 * Keeps the books of the equity partner in memory: one account per client with bids, sell orders,
 * payments and payouts, and beside them the issues and the tokens of visitors. Cash is not stored
 * as a balance but worked out from these entries. The shares stay in the asset list that all
 * accounts share, so a completed sale changes that list as well as the cash. Accounts are opened
 * through the partner, which reuses an existing one.
 */
import { randomBytes } from 'node:crypto';

import dayjs from 'dayjs';

import type { Asset } from '../data/assets';
import { sampleIssues, type Issue } from '../data/issues';
import type { Client } from '../data/people';
import { worthOf } from '../money/wealth';

type Status = 'pending UCC' | 'UCC Completed';

export interface Bid {
  reference: string;
  issue: Issue;
  quantity: number;
  amount: number;
  status: 'success' | 'cancelled' | 'rejected';
  reason?: string;
  placed: Date;
}

interface Order {
  number: string;
  symbol: string;
  price: number;
  quantity: number;
  status: 'open' | 'complete' | 'cancelled' | 'rejected';
  reason: string;
  placed: Date;
}

interface Payment {
  orderId: string;
  amount: number;
  /**
   * startPayment leaves this out, and the amount counts as money in only once it is true.
   */
  isPaid?: boolean;
}

const type = 'Equi Trade (Fabits)';

const round = (amount: number) => Math.round(amount * 100) / 100;
const sumOf = (amounts: number[]) => round(amounts.reduce((sum, amount) => sum + amount, 0));

/**
 * 'Garuda Airways Ltd' becomes GARUDAAIRWAYS. Orders refer to holdings by this text alone, so a
 * changed name would cut the link.
 */
export const symbolOf = ({ name }: Asset) => name.replace(/ Ltd$/, '').replaceAll(' ', '').toUpperCase();
export const priceOf = (asset: Asset) => round(worthOf(asset) / asset.quantity!);

/** Days from today, at an hour of the exchange. */
const momentOf = (days: number, hour: number) =>
  `${dayjs().add(days, 'day').format('YYYY-MM-DD')}T${String(hour).padStart(2, '0')}:00:00+05:30`;

/**
 * Opening and closing are stored as days from today, so the window moves with the calendar: opens
 * at -1 means yesterday at 10:00.
 */
export const windowOf = ({ opens, closes }: Issue) => ({
  biddingStartDate: momentOf(opens, 10),
  biddingEndDate: momentOf(closes, 17),
});

const isOpen = (issue: Issue) => {
  const { biddingStartDate, biddingEndDate } = windowOf(issue);
  return Date.now() >= Date.parse(biddingStartDate) && Date.now() <= Date.parse(biddingEndDate);
};

/** What a sale costs. */
export function chargesOf(turnover: number) {
  // A turnover of 10000 gives a brokerage of 3, 0.30 for the transaction, 0.01 for SEBI, 0.60 GST
  // on those three and 10 STT, 13.91 in all. The cap of 20 applies from a turnover of about 66667.
  // net_amount is this total of charges, not what the seller receives.
  const brokerage = Math.min(20, round(turnover * 0.0003));
  const transaction = round(turnover * 0.0000297);
  const sebi = round(turnover * 0.000001);
  const gst = round((brokerage + transaction + sebi) * 0.18);
  const stt = Math.round(turnover * 0.001);
  return {
    brokerage,
    sebi_charges: sebi,
    transn_charges: transaction,
    stamp_charges: 0,
    stt,
    i_gst: gst,
    net_amount: sumOf([brokerage, transaction, sebi, gst, stt]),
  };
}

/** What one client has with the equity partner. The shares themselves stand among the family's assets. */
export class EquityAccount {
  readonly bids: Bid[] = [];
  readonly orders: Order[] = [];
  readonly payments: Payment[] = [];
  readonly payouts: number[] = [];
  opening = 0;
  /**
   * Proceeds of completed sales, with the charges already taken off.
   */
  private sold = 0;
  private lastNumber = 0;

  constructor(
    readonly client: Client,
    private readonly assets: Asset[],
    public status: Status,
  ) {}

  /**
   * Bids, orders and payments draw on one counter, so no number repeats within an account. Client
   * '12' gets '120001' first; past 9999 the number just grows longer.
   */
  private number() {
    return `${this.client.id}${String(++this.lastNumber).padStart(4, '0')}`;
  }

  /**
   * The list is new at each call, but its entries are the shared assets themselves, which is how
   * settle can change them.
   */
  get holdings() {
    return this.assets.filter((asset) => asset.client === this.client.id && asset.type === type);
  }

  get paidIn() {
    return sumOf(this.payments.filter(({ isPaid }) => isPaid).map(({ amount }) => amount));
  }

  get paidOut() {
    return sumOf(this.payouts);
  }

  /**
   * Bids and open orders do not lower this figure.
   */
  get cash() {
    return round(this.opening + this.paidIn + this.sold - this.paidOut);
  }

  /** Shares that no open order waits to sell. */
  free(symbol: string) {
    const held = this.holdings.find((asset) => symbolOf(asset) === symbol)?.quantity ?? 0;
    // Completed orders are left out because settle has already taken their shares off the holding.
    // With 12 held and 5 in an open order, 7 are free.
    const waiting = this.orders.filter((order) => order.symbol === symbol && order.status === 'open');
    return held - sumOf(waiting.map(({ quantity }) => quantity));
  }

  /**
   * Cancelled and rejected bids do not count, so the client may bid again.
   */
  hasBid = (symbol: string) => this.bids.some(({ issue, status }) => issue.symbol === symbol && status === 'success');

  bid(issue: Issue, quantity: number, amount: number, more: Partial<Bid> = {}) {
    const bid: Bid = {
      reference: this.number(),
      issue,
      quantity,
      amount,
      status: 'success',
      placed: new Date(),
      ...more,
    };
    this.bids.unshift(bid);
    return bid;
  }

  /** Why the partner would turn a bid down. */
  faultOfBid(issue: Issue, quantity: number, price: number) {
    if (!isOpen(issue)) return 'Bidding for this issue is closed.';
    if (this.hasBid(issue.symbol)) return 'You have already bid for this issue.';
    // With a lot of 13 and a least quantity of 26, 26 and 39 pass but 30 does not. Written as a
    // negation, the test also turns away NaN.
    if (!(quantity >= issue.minBidQuantity && quantity % issue.lotSize === 0))
      return `The smallest bid is for ${issue.minBidQuantity} shares.`;
    if (!(price >= issue.minPrice && price <= issue.maxPrice)) return 'The price lies outside the price band.';
    return undefined;
  }

  order(order: Pick<Order, 'symbol' | 'price' | 'quantity' | 'status'> & Partial<Order>) {
    // The caller's values come last, so samples can bring their own date and reason. Only an order
    // that arrives as complete is settled; a later change of its status moves no shares.
    const placed: Order = { number: this.number(), reason: '', placed: new Date(), ...order };
    this.orders.unshift(placed);
    if (placed.status === 'complete') this.settle(placed);
    return placed;
  }

  /** The shares go, their money comes. */
  private settle({ symbol, quantity, price }: Order) {
    const asset = this.holdings.find((held) => symbolOf(held) === symbol);
    if (!asset) return;
    const rest = asset.quantity! - quantity;
    const turnover = quantity * price;
    this.sold += turnover - chargesOf(turnover).net_amount;
    if (!rest) this.assets.splice(this.assets.indexOf(asset), 1);
    // Worth and cost shrink in proportion to the old quantity, so the quantity must be replaced
    // last. Selling 4 of 10 shares that cost 1000 leaves 6 with a cost of 600. A holding sold out
    // has already left the list above.
    asset.value = round((worthOf(asset) * rest) / asset.quantity!);
    asset.cost = round((asset.cost * rest) / asset.quantity!);
    asset.quantity = rest;
  }

  startPayment(amount: number) {
    const payment: Payment = { orderId: `EQ${this.number()}`, amount };
    this.payments.push(payment);
    return payment;
  }
}

/** The equity partner's books. */
export class EquityPartner {
  /**
   * A deep copy, so that changes to these issues do not reach the samples.
   */
  readonly issues = structuredClone(sampleIssues);
  readonly accounts = new Map<string, EquityAccount>();
  private readonly visitors = new Map<string, Client>();

  constructor(
    clients: Client[],
    private readonly assets: Asset[],
  ) {
    // The sample users must be among the clients; without one of them the constructor throws as
    // soon as it reads the id.
    const sample = (userName: string) => clients.find((client) => client.userName === userName)!;
    this.addTrader(sample('investor'));
    this.open(sample('sunita'), 'pending UCC');
    this.open(sample('tanvi'), 'UCC Completed');
    this.open(sample('investor2'), 'UCC Completed');
  }

  private addTrader(client: Client) {
    const account = this.open(client, 'UCC Completed');
    const daysAgo = (days: number) => dayjs().subtract(days, 'day').toDate();
    const issue = (symbol: string) => this.issues.find((one) => one.symbol === symbol)!;
    account.opening = 18250.75;
    // The bids are added from oldest to newest because each goes to the front of the list. This
    // rejected one does not keep the client from bidding for the issue again.
    account.bid(issue('ARVPOWER'), 200, 15000, {
      status: 'rejected',
      reason: 'The UPI request ran out.',
      placed: daysAgo(28),
    });
    account.bid(issue('GIRIJACER'), 67, 14874, { placed: daysAgo(10) });
    account.bid(issue('KOSHIKA'), 26, 14768, { placed: daysAgo(1) });
    account.order({
      symbol: 'GARUDAAIRWAYS',
      quantity: 5,
      price: 1720,
      status: 'rejected',
      reason: 'The price lies above the day’s limit.',
      placed: daysAgo(6),
    });
    account.order({ symbol: 'GARUDAAIRWAYS', quantity: 5, price: 1640, status: 'open', placed: daysAgo(0) });
  }

  open(client: Client, status: Status) {
    // A second call for the same client keeps the account with its bids and money and changes only
    // the status.
    const account = this.accounts.get(client.id) ?? new EquityAccount(client, this.assets, status);
    account.status = status;
    this.accounts.set(client.id, account);
    return account;
  }

  accountOf = (client: Client) => this.accounts.get(client.id);

  /** The partner's own pages know their visitor by a token. */
  tokenFor(client: Client) {
    // Each call makes a new token of 24 characters from 18 random bytes; earlier tokens of the
    // client stay valid.
    const token = randomBytes(18).toString('base64url');
    this.visitors.set(token, client);
    return token;
  }

  visitor = (token: string) => this.visitors.get(token);

  payment(orderId: string) {
    // Only the order id is given, so the payments of all accounts are searched; an unknown id
    // gives undefined.
    return [...this.accounts.values()].flatMap(({ payments }) => payments).find((one) => one.orderId === orderId);
  }
}
