import { accepted, forClient, refused, takes, type Call, type Endpoints } from '../endpoint';
import type { Fields } from '../fields';
import { needs, type Order, type OrderKind } from '../orders/book';
import { readNseLine } from '../orders/nseLine';
import { logoOf } from '../orders/records';
import { priceOf } from '../money/portfolio';
import { pictureURL } from '../pictures';
import type { State } from '../state';
import { day, decimal, digits, form, matching, oneOf, orEmpty, per, text, who, whole } from '../takes';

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

const orderDay = day('MMM DD, YYYY');
const frequency = oneOf('Y', 'D', 'WD', 'TW', 'SW', 'DZ', 'H', 'Q', 'OM', 'OW');
const reinvest = oneOf('Z', 'N', 'Y');
/** A holding's free units come with the commas of the list that they were read from. */
const quantity = matching(/^[\d,]+(\.\d+)?$/, 'a number');
const amountOrUnits = oneOf('amount', 'unit', 'allUnit');

const move = {
  fromSchemeName: text,
  fromSchemeCode: text,
  switchToSchemeName: text,
  switchToSchemeCode: text,
  transferTargetReinvestTag: reinvest,
  stpAmountUnitType: amountOrUnits,
  stpAmountUnit: quantity,
};

/** A line of the cart. Each kind of order has its own names for the same things. */
const line = form(
  {
    ...who,
    iin: text,
    appId: text,
    folioNo: orEmpty(text),
    schemeName: text,
    amcCode: text,
    isinNo: text,
    productCode: text,
    bankAc: digits,
    ifscCode: text,
    bank: text,
  },
  per('section', {
    purchase: { reinvest, lumpsumAmount: decimal },
    sip: {
      reinvest,
      sipAmount: decimal,
      sipInstallmentDate: whole,
      umrn: text,
      SipStartDate: orderDay,
      SipEndDate: orderDay,
      sipFrequency: frequency,
      untilCancelled: oneOf('No'),
    },
    redemption: { amountUnitType: amountOrUnits, amountUnit: quantity, reinvest },
    swp: {
      swpamountUnitType: oneOf('amount', 'unit'),
      swpamountUnit: decimal,
      swpDate: whole,
      swpStartDate: orderDay,
      swpEndDate: orderDay,
      swpFrequency: frequency,
      reinvest,
    },
    switch: move,
    stp: { ...move, stpFrequency: frequency, stpDate: whole, StpStartDate: orderDay, StpEndDate: orderDay },
  }),
);

/** What NSE has to know of a payment, by its mode. */
export const paymentBy = (mode: string) =>
  per(mode, {
    OL: {},
    UPI: {},
    TR: { paymentRtgsCodepurchase: text },
    M: { paymentUmrnPurchase: text },
    Q: {
      paymentInstrumentNopurchase: text,
      paymentInstrumentDatepurchase: orderDay,
      paymentInstrumentBranchpurchase: text,
      paymentInstrumentMicrpurchase: text,
    },
  });

export function paymentFault(fields: Fields, { mandates }: State) {
  const umrn = fields.text('paymentUmrnPurchase');
  const isOwn = mandates.atNSE[fields.text('iin')]?.some(({ umrnNo }) => umrnNo === umrn);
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
  '/api/nse-api/nse-cart-count': takes(
    form({ arn_id: whole, client_id: whole }),
    forClient('arn_id', 'client_id', (client, { state }) => ({
      status: 1,
      cartCount: state.orders.of(state.familyOf(client), 'NSE', 'cart').length,
    })),
  ),

  '/api/nse-api/add-to-cart': takes(
    line,
    forClient('arnId', 'clientId', (client, { fields, state }) => {
      const order = readNseLine(fields, state.registrationsFor(client, 'NSE'), state);
      if (typeof order === 'string') return refused(order);
      state.orders.add(order);
      return { status: 1, msg: 'Your order is in the cart.' };
    }),
  ),

  '/api/nse-api/nse-cart-data-new': takes(
    form(who),
    forClient('arnId', 'clientId', (client, call) => {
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
  ),

  '/api/nse-api/delete-nse-cart-item': takes(form({ arnId: whole, itemId: whole }), ({ fields, state }) => {
    const order = state.orders.find(fields.text('itemId'), 'NSE', 'cart');
    if (!order || !state.client(fields.number('arnId'), order.registration.client)) return placedAlready;
    state.orders.remove(order);
    return { status: 1, msg: 'Deleted.' };
  }),

  '/api/nse-api/nse-order-place': takes(
    form(
      { ...who, appId: text, iin: text },
      per('section', {
        purchase: paymentBy('paymentModepurchase'),
        sip: {},
        redemption: {},
        swp: {},
        switch: {},
        stp: {},
      }),
    ),
    forClient('arnId', 'clientId', (client, { fields, state, outside }) => {
      const section = fields.text('section');
      const orders = state.orders
        .of([client], 'NSE', 'cart')
        .filter(({ kind, registration }) => kind === section && registration.code === fields.text('iin'));
      if (!orders.length) return placedAlready;
      if (orders[0].registration.application !== fields.text('appId'))
        return refused('The application is another one.');
      const fault = section === 'purchase' ? paymentFault(fields, state) : undefined;
      if (fault) return refused(fault);
      if (!orders.every((order) => state.orders.isCovered(order)))
        return refused('A folio has not so many free units.');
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
  ),

  '/api/nse-api/get-nse-transaction': takes(
    form({ ...who, limit: oneOf(10, 25, 50) }),
    forClient('arnId', 'clientId', (client, { fields, state }) => {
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
  ),

  '/api/api/terms-and-condition-nse': takes(form({ arnId: whole }), () => orderTerms('NSE')),
};
