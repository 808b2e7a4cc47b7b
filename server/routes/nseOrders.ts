import { nseMandates } from '../data/mandates';
import { accepted, forClient, refused, type Call, type Endpoints } from '../endpoint';
import type { Fields } from '../fields';
import { needs, type Order, type OrderKind } from '../orders/book';
import { readNseLine } from '../orders/nseLine';
import { logoOf } from '../orders/records';
import { priceOf } from '../money/portfolio';
import { pictureURL } from '../pictures';

import { kindNames, orderTerms, placedAlready, quantityOf } from './twinOrders';

const sections: OrderKind[] = ['purchase', 'sip', 'redemption', 'swp', 'switch', 'stp'];

function cartLine(order: Order, { platform }: Call) {
  const { id, scheme, target, folio, unit, mandate } = order;
  const quantity = quantityOf(order);
  return {
    cardId: Number(id),
    amc_image: pictureURL(platform, logoOf(scheme)),
    ...(target ? { fromSchemeName: scheme.name, toSchemeName: target.name } : { schemeName: scheme.name }),
    folioNo: folio,
    amount: quantity,
    amountUnit: quantity,
    amountUnitType: unit,
    umrn: mandate,
  };
}

/** What NSE has to know of a payment, by its mode. */
const paymentDetails: Partial<Record<string, string[]>> = {
  OL: [],
  UPI: [],
  TR: ['paymentRtgsCodepurchase'],
  M: ['paymentUmrnPurchase'],
  Q: [
    'paymentInstrumentNopurchase',
    'paymentInstrumentDatepurchase',
    'paymentInstrumentBranchpurchase',
    'paymentInstrumentMicrpurchase',
  ],
};

function paymentFault(fields: Fields) {
  const details = paymentDetails[fields.text('paymentModepurchase')];
  if (!details?.every((name) => fields.text(name))) return 'NSE has to know how you pay.';
  const umrn = fields.text('paymentUmrnPurchase');
  const isOwn = nseMandates[fields.text('iin')]?.some(({ umrnNo }) => umrnNo === umrn);
  return umrn && !isOwn ? 'This mandate does not belong to the investor.' : undefined;
}

/** The log tells of money, also where units were sold. */
const rupeesOf = ({ unit, quantity, scheme }: Order) =>
  Number(unit === 'amount' ? quantity : quantity.times(priceOf(scheme))).toLocaleString('en-IN', {
    minimumFractionDigits: 2,
    maximumFractionDigits: 2,
  });

const answers = { payment: 'Waiting for your payment', authorisation: 'Waiting for your authorisation' };

/** NSE's cart, of which it takes a client's orders of one kind together, and its log. */
export const nseOrders: Endpoints = {
  '/api/nse-api/nse-cart-count': forClient('arn_id', 'client_id', (client, { state }) => ({
    status: 1,
    cartCount: state.orders.of(state.familyOf(client), 'NSE', 'cart').length,
  })),

  '/api/nse-api/add-to-cart': forClient('arnId', 'clientId', (client, { fields, state }) => {
    const line = readNseLine(fields, state.registrationsFor(client, 'NSE'), state);
    if (typeof line === 'string') return refused(line);
    state.orders.add(line);
    return { status: 1, msg: 'Your order is in the cart.' };
  }),

  '/api/nse-api/nse-cart-data-new': forClient('arnId', 'clientId', (client, call) => {
    const { state } = call;
    const orders = state.orders.of(state.familyOf(client), 'NSE', 'cart');
    const registrations = [...new Set(orders.map(({ registration }) => registration))];
    const entries = registrations.map((registration) => {
      const own = orders.filter((order) => order.registration === registration);
      const lists = sections.map((section) => [section, own.filter(({ kind }) => kind === section)] as const);
      return {
        headerData: {
          name: state.client(client.distributor, registration.client)?.name,
          clientId: Number(registration.client),
          appId: registration.application,
          iin: registration.code,
          totalCard: own.length,
        },
        ...Object.fromEntries(
          lists
            .filter(([, list]) => list.length)
            .map(([section, list]) => [section, list.map((order) => cartLine(order, call))]),
        ),
      };
    });
    return accepted(entries, { totalCartCount: orders.length });
  }),

  '/api/nse-api/delete-nse-cart-item': ({ fields, state: { orders } }) => {
    const order = orders.find(fields.text('itemId'), 'NSE', 'cart');
    if (!order) return placedAlready;
    orders.remove(order);
    return { status: 1, msg: 'Deleted.' };
  },

  '/api/nse-api/nse-order-place': forClient('arnId', 'clientId', (client, { fields, state, outside }) => {
    const section = fields.text('section');
    const orders = state.orders
      .of([client], 'NSE', 'cart')
      .filter(({ kind, registration }) => kind === section && registration.code === fields.text('iin'));
    if (!orders.length) return placedAlready;
    const fault = section === 'purchase' ? paymentFault(fields) : undefined;
    if (fault) return refused(fault);
    if (!orders.every((order) => state.orders.isCovered(order))) return refused('A folio has not so many free units.');
    for (const order of orders) state.orders.place(order);
    const msg = orders.map(({ scheme }) => `${scheme.name}: order received`);
    // A mandate pays without the investor.
    if (section === 'sip' || fields.text('paymentModepurchase') === 'M') {
      for (const order of orders) state.orders.confirm(order);
      state.touch(client);
    }
    const step = needs(orders[0]);
    const hasPage = step === 'authorisation' || /^(OL|UPI)$/.test(fields.text('paymentModepurchase'));
    return {
      status: 1,
      msg: msg.length > 1 ? msg : msg[0],
      ...(hasPage && { paymentLink: `${outside}/nse/${step}?code=${fields.text('iin')}` }),
    };
  }),

  '/api/nse-api/get-nse-transaction': forClient('arnId', 'clientId', (client, { fields, state }) => {
    const orders = state.orders.of(state.membersFor(client), 'NSE', 'confirming', 'done');
    return accepted(
      orders
        .reverse()
        .slice(0, fields.number('limit'))
        .map((order) => {
          const { registration, placed, folio, kind, scheme } = order;
          const step = needs(order);
          return {
            orderDateTime: placed!.format('DD MMM YYYY, hh:mm A'),
            folioNo: folio,
            clientName: state.client(client.distributor, registration.client)?.name,
            transactionType: kindNames[kind],
            schemeName: scheme.name,
            amountUnit: rupeesOf(order),
            response: step ? answers[step] : 'Confirmed',
            clientId: Number(registration.client),
            iin: registration.code,
          };
        }),
    );
  }),

  '/api/api/terms-and-condition-nse': () => orderTerms('NSE'),
};
