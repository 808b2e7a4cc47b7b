/*
 * Runs the cart, the order log and the orders for a later day on BSE and ICEX, which share their
 * handlers and differ in paths, field formats and a few rules. An order enters through `add`,
 * which reads the form into a line for `state.orders`, and is then placed or removed. Its state,
 * `cart`, `later`, `confirming` or `done`, decides which list shows it. Handlers that change an
 * existing order find it through `orderIn`, so an order in the wrong state counts as missing.
 * Payment and authorisation follow on a separate page, to which the answers link.
 */
import { Big } from 'big.js';
import dayjs from 'dayjs';

import type { Client, Twin } from '../data/people';
import { accepted, forClient, refused, takes, type Call, type Endpoints } from '../endpoint';
import { needs, type Order } from '../orders/book';
import { unitsText } from '../orders/records';
import { readExit } from '../orders/twinExit';
import { dayFault, leastOf, readPurchase } from '../orders/twinLine';
import { pictureURL } from '../pictures';
import { day, decimal, digits, either, form, list, matching, oneOf, orEmpty, per, text, who, whole } from '../takes';

/**
 * Groups by the order's `kind`, not by the `section` name of a cart line, so a BSE transfer shown
 * as `stp-amc` still falls under `switchOrOtherArn`. A kind missing here would count in
 * `totalCard` but appear in no group.
 */
const sections = {
  purchasSip: ['purchase', 'sip', 'nfo'],
  redemptionSwp: ['redemption', 'swp'],
  switchOrOtherArn: ['switch', 'stp'],
};

export const kindNames = {
  purchase: 'Purchase',
  sip: 'SIP',
  nfo: 'NFO',
  redemption: 'Redemption',
  swp: 'SWP',
  switch: 'Switch',
  stp: 'STP',
};

/**
 * Spread first and then overridden, so only three names differ from the cart: `purchase` reads
 * `Buy` here, while `sip` keeps `SIP`.
 */
const logTypes = { ...kindNames, purchase: 'Buy', nfo: 'Buy NFO', swp: 'Swp' };

const units = { amount: 'amount', unit: 'unit', allUnit: 'All Unit' };

/**
 * Amounts are grouped the Indian way with at least two decimals, so 150000 becomes `1,50,000.00`;
 * both `unit` and `allUnit` orders go through `unitsText`.
 */
export const quantityOf = ({ unit, quantity }: Order) =>
  unit === 'amount' ? Number(quantity).toLocaleString('en-IN', { minimumFractionDigits: 2 }) : unitsText(quantity);

/** An order as the cart lists it. */
function cartLine(order: Order, { platform }: Call) {
  const { id, kind, scheme, target, folio, registration, unit } = order;
  // In a move `scheme` is where the money leaves and `target` where it goes, so the card's
  // `schemeName` shows the target and `fromSchemeName` the source. The `!` relies on switches and
  // transfers having a target.
  const isMove = kind === 'switch' || kind === 'stp';
  const section = kind === 'stp' && registration.exchange === 'BSE' ? 'stp-amc' : kind;
  return {
    cardId: Number(id),
    section,
    schemeName: (isMove ? target! : scheme).name,
    fromSchemeName: isMove ? scheme.name : undefined,
    amc_image: pictureURL(platform, `house-${scheme.fundHouse.toLowerCase()}.svg`),
    investmentType: kindNames[kind],
    bseClientCode: registration.code,
    folioNo: folio,
    amount: quantityOf(order),
    amountUnit: quantityOf(order),
    amountUnitType: units[unit],
  };
}

/** The cart, with one entry for each client code that has orders in it. */
function cartOf(client: Client, exchange: Twin, call: Call) {
  const { state } = call;
  const orders = state.orders.of(state.familyOf(client), exchange, 'cart');
  // The `Set` keeps one of each registration in the order of first appearance. It compares by
  // identity, as does the filter below, so orders of one code must share one registration object.
  const registrations = [...new Set(orders.map(({ registration }) => registration))];
  return {
    status: 1,
    totalCard: orders.length,
    data: registrations.map((registration) => {
      const own = orders.filter((order) => order.registration === registration);
      const lines = Object.entries(sections).map(([name, kinds]) => [
        name,
        own.filter(({ kind }) => kinds.includes(kind)).map((order) => cartLine(order, call)),
      ]);
      return {
        headerData: {
          name: state.client(client.distributor, registration.client)?.name,
          clientId: Number(registration.client),
          memberId: registration.member,
          bseClientCode: registration.code,
          totalCard: own.length,
        },
        ...Object.fromEntries(lines),
      };
    }),
  };
}

const answers = {
  payment: 'Order received. Please pay for it.',
  authorisation: 'Order received. Please authorise it.',
  none: 'Order confirmed.',
};

/**
 * `placed!` holds because the log route drops orders without a placing time before it calls this.
 * The two link fields say only `yes` or nothing; they do not carry the address.
 */
function logRow(order: Order, { state }: Call, client: Client) {
  const { registration, placed, kind, scheme, target, folio, unit } = order;
  const needed = needs(order);
  return {
    DateTime: placed!.format('DD MMM YYYY, hh:mm A'),
    folioNo: folio || 'New',
    clientName: state.client(client.distributor, registration.client)?.name,
    type: logTypes[kind],
    TransactionType: logTypes[kind],
    schemeName: target ? `${scheme.name} to ${target.name}` : scheme.name,
    amountUnitType: units[unit],
    amountUnit: quantityOf(order),
    holding: registration.holding,
    bseClientCode: registration.code,
    memberId: registration.member,
    responce: answers[needed ?? 'none'],
    '2fa_link': needed === 'authorisation' ? 'yes' : '',
    payment_link: needed === 'payment' ? 'yes' : '',
  };
}

const confirmPage = (exchange: Twin, { outside }: Call, code: string, step: 'payment' | 'authorisation') =>
  `${outside}/${exchange.toLowerCase()}/${step}?code=${code}`;

const conditions = [
  'Units are allotted at the price of the day on which the fund house receives the money.',
  'Orders placed after 2 pm count as orders of the next working day.',
  'Mutual funds are subject to market risks. Please read all scheme documents carefully.',
];

export const orderTerms = (exchange: string) =>
  accepted([{ Title: `Orders through ${exchange}`, policy: conditions.join('\n') }]);

export const placedAlready = refused('This order has been placed already, or is no longer in your cart.');

const asked = { ...who, type: oneOf(1) };
const code = { bseClientCode: text, bseMemberId: text };

const orderDate = day('MMM DD, YYYY');
const isToday = oneOf('Y', 'N');
/** A holding's free units come with the commas of the list that they were read from. */
const quantity = matching(/^[\d,]+(\.\d+)?$/, 'a number');

/** A line of the cart. The exchanges differ in how they write dates and frequencies. */
function lineAt(exchange: Twin) {
  // Builds the form in layers: `sip` extends `buy`, `swp` joins `sale` and `plan`, and `transfer`
  // joins `move` and `plan`. Where a key repeats, the later one wins, so the order of the spreads
  // matters.
  const isBSE = exchange === 'BSE';
  const scheme = { schemeType: text, schemeName: text };
  const buy = {
    ...scheme,
    schemeCodes: text,
    folioNo: orEmpty(text),
    buySellType: oneOf('FRESH', 'ADDITIONAL'),
    orderDate,
    amount: decimal,
  };
  // BSE writes plan dates as `MMM DD, YYYY`, ICEX as `YYYY-MM-DD`, and only on ICEX may they be
  // left empty.
  const planDate = isBSE ? orderDate : orEmpty(day('YYYY-MM-DD'));
  const sip = {
    ...buy,
    sipType: oneOf('XSIP'),
    mandateId: text,
    firstOrderToday: isToday,
    startDate: planDate,
    endDate: planDate,
    frequencyType: isBSE ? matching(/^[A-Z]+$/, 'a frequency in capitals') : text,
    noOfInstallments: whole,
  };
  // On ICEX the `isBSE &&` part is false, and spreading false adds no key, so `bankAc` is asked of
  // BSE only.
  const sale = {
    ...scheme,
    schemeCodes: orEmpty(text),
    folioNo: text,
    ...(isBSE && { bankAc: digits }),
    amountUnitType: oneOf('amount', 'unit', 'allUnit'),
    amountUnit: quantity,
  };
  const plan = {
    firstOrderToday: isToday,
    // Where no end could be reckoned, the exchange hears of it with the order.
    startDate: either(orderDate, oneOf('-')),
    endDate: orEmpty(orderDate),
    frequencyType: oneOf('Weekly', 'Monthly', 'Quarterly'),
    noOfWithdrawal: whole,
  };
  const move = {
    ...scheme,
    schemeCodes: orEmpty(text),
    folioNo: text,
    fromSchemeName: text,
    fromSchemeCode: text,
    amountUnitType: oneOf('amount', 'unit', 'allUnit'),
    amountUnit: quantity,
  };
  // Overrides rules of its parts: `folioNo` is a list, the unit can only be `amount`, and on BSE
  // the frequency is plain `text` instead of one of three words.
  const transfer = {
    ...move,
    ...plan,
    // Of the target and of the holding.
    folioNo: list(text),
    amountUnitType: oneOf('amount'),
    ...(isBSE && { frequencyType: text }),
  };
  // `per` picks the rules by the value of `section`. The transfer has a computed key, so each
  // exchange accepts only its own name for it.
  return form(
    { ...asked, ...code, dpTxn: oneOf('p', 'd') },
    per('section', {
      purchase: buy,
      sip,
      // On ICEX the exchange answers an amount that was left out.
      nfo: isBSE ? buy : { ...buy, amount: orEmpty(decimal) },
      redemption: sale,
      swp: { ...sale, ...plan, amountUnitType: oneOf('amount', 'unit') },
      switch: move,
      [isBSE ? 'stp-amc' : 'stp']: transfer,
    }),
  );
}

/** An order of this distributor's clients. */
function orderIn({ fields, state }: Call, exchange: Twin, stage: Order['state'], id = fields.text('cardId')) {
  // `id` is the request's `cardId` unless the caller passes one, as the place route does for its
  // list. The stage is part of the search, so an order already sent is not found as `cart`.
  const order = state.orders.find(id, exchange, stage);
  // Looking the client up under the request's `arnId` makes an order of another distributor's
  // client look as if it were not there.
  return order && state.client(fields.number('arnId'), order.registration.client) ? order : undefined;
}

/** Whether a request names the client, the code and the member id under which an order stands. */
const isUnder = ({ registration }: Order, { fields }: Call) =>
  registration.client === fields.text('clientId') &&
  registration.code === fields.text('bseClientCode') &&
  registration.member === fields.text('bseMemberId');

type Operation = 'add' | 'list' | 'remove' | 'place' | 'log' | 'future' | 'removeFuture' | 'edit' | 'execute';

/** The cart, the log and the future orders of one exchange. */
const ordersAt = (exchange: Twin, paths: Record<Operation, string>): Endpoints => ({
  [paths.add]: takes(lineAt(exchange), ({ fields, state }) => {
    const client = state.client(fields.number('arnId'), fields.text('clientId'));
    if (!client) return refused('We could not find this investor.');
    const registration = state
      .registrationsFor(client, exchange)
      .find(({ code, member }) => code === fields.text('bseClientCode') && member === fields.text('bseMemberId'));
    // Covers two cases at once: no matching registration gives undefined, and one that belongs to
    // another client has a different id.
    if (registration?.client !== client.id) return refused('This client code is not registered under the member id.');
    // Sections other than these three are redemptions, withdrawals, switches and transfers. Both
    // readers take the same arguments and return a line, or a text that says why there is none.
    const read = /^(purchase|sip|nfo)$/.test(fields.text('section')) ? readPurchase : readExit;
    const line = read(fields, registration, state);
    if (typeof line === 'string') return refused(line);
    state.orders.add(line);
    return { status: 1, msg: 'Your order is in the cart.' };
  }),

  [paths.list]: takes(
    form(asked),
    forClient('arnId', 'clientId', (client, call) => cartOf(client, exchange, call)),
  ),

  [paths.remove]: takes(form({ arnId: whole, cardId: whole }), (call) => {
    const order = orderIn(call, exchange, 'cart');
    if (!order) return placedAlready;
    call.state.orders.remove(order);
    return { status: 1, msg: 'Deleted.' };
  }),

  [paths.place]: takes(form({ ...asked, ...code, cardIds: matching(/^\d+(,\d+)*$/, 'ids with commas') }), (call) => {
    const { fields, state } = call;
    const ids = fields.text('cardIds').split(',');
    const orders = ids.map((id) => orderIn(call, exchange, 'cart', id));
    const own = orders.filter((order) => order && isUnder(order, call)) as Order[];
    // All or nothing up to here: if the list is `12,15` and 15 is gone, one order is left for two
    // ids and 12 is not placed either.
    if (own.length < ids.length) return placedAlready;
    // What the folio has not any more stays in the cart.
    const sent = own.filter((order) => {
      // Coverage is asked and the order placed in one pass, so each order is tested after the ones
      // before it went out. With two separate passes all would be tested before any was placed.
      const isCovered = state.orders.isCovered(order);
      if (isCovered) state.orders.place(order);
      return isCovered;
    });
    // One payable order is enough for the payment link, and the authorisation link then stays
    // empty. If no order went out, both are empty.
    const isPayable = sent.some((order) => needs(order) === 'payment');
    const code = fields.text('bseClientCode');
    return accepted(
      [
        {
          paymentLinkFlag: isPayable ? 1 : 0,
          BsePaymentLink: isPayable ? confirmPage(exchange, call, code, 'payment') : '',
          orderResponceArray: own.map((order) => ({
            cardId: Number(order.id),
            msg: sent.includes(order) ? answers[needs(order) ?? 'none'] : 'The folio has not so many free units.',
          })),
          redemption2FAlink: isPayable || !sent.length ? '' : confirmPage(exchange, call, code, 'authorisation'),
        },
      ],
      { msg: `${sent.length} order(s) sent to ${exchange}.` },
    );
  }),

  [paths.log]: takes(
    form({ ...asked, days: oneOf(3, 6, 30, 90) }),
    forClient('arnId', 'clientId', (client, call) => {
      const since = dayjs().subtract(call.fields.number('days'), 'day');
      // The BSE log shows the client alone, the ICEX log the members that `membersFor` gives.
      const members = exchange === 'BSE' ? [client] : call.state.membersFor(client);
      // `filter` below makes a new list, so `reverse` turns round that copy and not the book's
      // own.
      const orders = call.state.orders.of(members, exchange, 'confirming', 'done');
      return accepted(
        orders
          .filter(({ placed }) => placed?.isAfter(since))
          .reverse()
          .map((order) => logRow(order, call, client)),
      );
    }),
  ),

  [paths.future]: takes(
    form({ ...asked, days: oneOf(30) }),
    forClient('arnId', 'clientId', (client, { state }) =>
      accepted(
        state.orders.of(state.membersFor(client), exchange, 'later').map((order) => ({
          cardId: Number(order.id),
          cardAddedDateTime: order.added.format('DD MMM YYYY, hh:mm A'),
          name: state.client(client.distributor, order.registration.client)?.name,
          ExecutionDate: order.executeOn!.format('DD-MMM-YYYY'),
          type: logTypes[order.kind],
          schemeName: order.scheme.name,
          amount: quantityOf(order),
          bseId: order.registration.code,
          memberId: order.registration.member,
          clientId: Number(order.registration.client),
        })),
      ),
    ),
  ),

  [paths.removeFuture]: takes(form({ arnId: whole, cardId: whole }), (call) => {
    const order = orderIn(call, exchange, 'later');
    if (!order) return placedAlready;
    call.state.orders.remove(order);
    return { status: 1, msg: 'Deleted.' };
  }),

  [paths.edit]: takes(
    form({ arnId: whole, cardId: whole, date: day('ddd MMM DD YYYY'), amountUnit: decimal }),
    (call) => {
      const { fields } = call;
      const order = orderIn(call, exchange, 'later');
      if (!order) return placedAlready;
      const executeOn = dayjs(fields.text('date'));
      // Compares whole days, so today still passes although its midnight is over.
      if (executeOn.isBefore(dayjs(), 'day')) return refused('The execution date is not correct.');
      const late = dayFault(executeOn, order.plan);
      if (late) return refused(late);
      const amount = new Big(fields.text('amountUnit'));
      // Without a folio the third argument is true, which asks for the minimum of a new
      // investment. With a minimum of 500, exactly 500 passes.
      const least = leastOf(order.kind, order.scheme, !order.folio);
      if (amount.lt(least)) return refused(`The least amount is ₹${least}.`);
      // Changes the found order itself, date and amount together, after all checks have passed; a
      // refusal leaves both as they were.
      Object.assign(order, { executeOn, quantity: amount });
      return { status: 1, msg: 'Your order has been changed.' };
    },
  ),

  [paths.execute]: takes(form({ ...who, ...code, cardId: whole }), (call) => {
    const order = orderIn(call, exchange, 'later');
    if (!order || !isUnder(order, call)) return placedAlready;
    call.state.orders.place(order);
    return { status: 1, msg: 'Your order has been sent.' };
  }),
});

/**
 * The paths of the exchanges must stay apart: a path given twice would let the later spread
 * replace the earlier handler without a warning.
 */
export const twinOrders: Endpoints = {
  ...ordersAt('BSE', {
    add: '/api/api/add-order-to-card',
    list: '/api/api/get-card-order-section-wise-for-client-app',
    remove: '/api/api/bse-delete-scheme-form-card',
    place: '/api/api/consolidate-place-order-section-wise',
    log: '/api/api/show-bse-transation',
    future: '/api/api/get-advance-card-order',
    removeFuture: '/api/api/delete-advance-card',
    edit: '/api/api/edit-advance-order',
    execute: '/api/api/place-order-from-advance-order-log',
  }),
  ...ordersAt('ICEX', {
    add: '/api/transact-online/add-order-to-card',
    list: '/api/transact-online/get-card-order-section-wise-for-client-app',
    remove: '/api/transact-online/icex-delete-scheme-form-card',
    place: '/api/transact-online/icex-consolidate-place-order-section-wise',
    log: '/api/transact-online/show-icex-transation',
    future: '/api/transact-online/get-advance-card-order',
    removeFuture: '/api/transact-online/delete-advance-card',
    edit: '/api/transact-online/edit-advance-order',
    execute: '/api/transact-online/place-order-from-advance-order-log',
  }),

  ...Object.fromEntries(
    (['payment', 'authorisation'] as const).map((step) => [
      `/api/api/generate-bse-${step === 'payment' ? 'payment' : 'two-factor-auth'}-link`,
      takes(form({ arnId: whole, clientcode: text, memberId: text }), (call) => {
        // Both links share this handler: `step` is `payment` or `authorisation`, which sets the
        // route's name and the page in the answer.
        const { fields, state } = call;
        const registration = state.registrations.find(
          ({ code, member }) => code === fields.text('clientcode') && member === fields.text('memberId'),
        );
        return registration && state.client(fields.number('arnId'), registration.client)
          ? { status: 1, link: confirmPage('BSE', call, registration.code, step) }
          : refused('This client code is not registered under the member id.');
      }),
    ]),
  ),

  '/api/api/terms-and-condition': takes(form({ arnId: whole }), () => orderTerms('BSE')),
};
