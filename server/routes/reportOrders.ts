/*
 * Places further purchases into folios that already exist, on BSE, ICEX, NSE and MFU, and answers
 * the lookups that belong to such an order. Each order route passes its own field names to
 * `orderOf`, which gives either a ready order line or a text to refuse with. The route then
 * compares what only its exchange asks for, such as member id, bank or limits, and writes the
 * order last. So a refused request leaves no order behind.
 */
import { Big } from 'big.js';

import { termsOf } from '../data/ordering';
import type { Exchange, Twin } from '../data/people';
import type { Registration } from '../data/registrations';
import { optionOf, schemeWith } from '../data/schemes';
import { accepted, forClient, refused, takes, type Call, type Endpoint, type Endpoints } from '../endpoint';
import { accountAndScheme } from '../mfu/line';
import { findListing, listingOf, thresholds } from '../mfu/market';
import type { OrderLine } from '../orders/book';
import { bankOf } from '../orders/nseRecords';
import { houseCode, logoOf } from '../orders/records';
import { schemeCodes } from '../orders/twinLine';
import { pictureURL } from '../pictures';
import { anyText, decimal, digits, empty, form, json, oneOf, text, who } from '../takes';

import { paymentBy, paymentFault } from './nseOrders';

const unknownScheme = refused('This scheme takes no orders.');

/** An order into a folio that the member holds already, or why there is none. */
function orderOf(
  { fields, state }: Call,
  exchange: Exchange,
  code: string,
  folio: string,
  amount: string,
): string | OrderLine {
  // The forms spell the ids in two ways, so the second spelling is read when the first gives
  // nothing.
  const client = fields.text('clientId') || fields.text('client_id');
  const isClient = state.client(fields.number('arnId') || fields.number('arn_id'), client);
  // `isClient` stands inside the test so that a client of another distributor ends in the same
  // refusal as an unknown code.
  const registration = state.registrations.find(
    (known) => isClient && known.exchange === exchange && known.client === client && known.code === code,
  );
  if (!registration) return 'This client is not registered under the code.';
  // Under one folio number there may be several schemes of a house.
  const name = ['schemeName', 'nseSchemeName', 'scheme_name'].map((field) => fields.text(field)).find(Boolean);
  // The scheme comes from the folio found here, not from the scheme code in the request; the
  // callers compare that code afterwards.
  const held = state.portfolio.folios.find(
    (known) => known.number === folio && known.client === client && known.scheme.name === name,
  );
  if (!held) return 'The folio does not belong to the client.';
  // Lets through `500` and `500.25` but neither an empty text, `1,000` nor `-5`, so `new Big`
  // below gets something it can read.
  if (!/^\d+(\.\d+)?$/.test(amount)) return 'The amount is not a number.';
  const { takesLumpsum, leastMore } = termsOf(held.scheme);
  if (!takesLumpsum) return 'The scheme takes instalments only.';
  // An amount equal to the minimum passes: with `leastMore` at 500, 499.99 is refused and 500 is
  // taken.
  if (new Big(amount).lt(leastMore)) return `The least amount is ₹${leastMore}.`;
  return { registration, kind: 'purchase', scheme: held.scheme, folio, unit: 'amount', quantity: new Big(amount) };
}

const payment = ({ outside }: Call, { exchange, code }: Registration) =>
  `${outside}/${exchange.toLowerCase()}/payment?code=${code}`;

/**
 * Serves BSE and ICEX alike. The first of `schemeCodes` goes out here and must come back unchanged
 * in the order, where `twinOrder` compares it.
 */
const twinScheme: Endpoint = ({ fields }) => {
  const scheme = schemeWith(fields.text('pcode'));
  if (!scheme) return unknownScheme;
  return accepted({
    additionalPurchaseAmountMultiple: termsOf(scheme).leastMore,
    schemeType: scheme.assetType,
    purchaseTransectionCode: 'P',
    schemeName: scheme.name,
    schemeCode: schemeCodes(scheme)[0],
  });
};

/**
 * Fixes the exchange first and returns the endpoint, so that both twins share the checks and
 * differ only in the registrations searched, the message and the payment path.
 */
const twinOrder =
  (exchange: Twin): Endpoint =>
  (call) => {
    const { fields, state } = call;
    const order = orderOf(call, exchange, fields.text('clientCode'), fields.text('folio'), fields.text('amount'));
    if (typeof order === 'string') return refused(order);
    if (fields.text('schemeCodes') !== schemeCodes(order.scheme)[0]) return refused('The folio is of another scheme.');
    // The registration was found without regard to member id or way of holding, so both must still
    // agree with what the app sent.
    const { member, holding: mode } = order.registration;
    if (member !== fields.text('bseMemberId') || mode !== fields.text('depositoryName')) {
      return refused('This client code is not registered under the member id.');
    }
    // `place` takes what `add` returns, so an order from the report goes through the book in one
    // step, with no separate request to place it.
    state.orders.place(state.orders.add(order));
    return {
      status: true,
      msg: `${exchange} has received your order.`,
      paymentLinkFlage: 'Y',
      paymentLink: payment(call, order.registration),
    };
  };

const holding = oneOf('SI', 'JO', 'AS');

/**
 * `minimumAmount` belongs to the form, but `twinOrder` does not read it: `orderOf` measures the
 * amount against `termsOf`.
 */
const twinOrderForm = {
  ...who,
  clientCode: text,
  bseMemberId: text,
  depositoryName: holding,
  schemeType: text,
  minimumAmount: decimal,
  amount: decimal,
  trType: text,
  folio: text,
  schemeName: text,
  schemeCodes: text,
  type: oneOf(1),
};

const nseOrderForm = form(
  {
    ...who,
    appId: text,
    iin: text,
    purchase_amount: decimal,
    reinvest_tag: oneOf('Z', 'N', 'Y'),
    nseSchemeAmc: text,
    nseSchemeCode: text,
    nseSchemeName: text,
    nseBankAC: digits,
    nseBankCode: text,
    nseBankHolderName: text,
    nseDPId: anyText,
    nseIFSC: text,
    nseFolio: text,
  },
  paymentBy('payment_mode'),
);

/**
 * Gives each name the same `empty` rule. The result is spread last into the MFU form, so a name
 * listed here would override a field of the same name above it.
 */
const unused = Object.fromEntries(
  [
    ...['category_id', 'euin_no', 'mandate_id', 'min_max_installment', 'multiple_amt', 'sip_end_date', 'sip_frequency'],
    ...['sip_installment', 'no_of_installment', 'sip_start_date', 'sip_type', 'branch', 'broker'],
  ].map((name) => [name, empty]),
);

const mfuOrderForm = json({
  ...accountAndScheme,
  divident_option: oneOf('N', 'R', 'P'),
  investment_type: oneOf('lumpsum'),
  txn_type: oneOf('A'),
  deskType: oneOf('client'),
  trans_type: oneOf('purchase'),
  orderSource: oneOf('mobile'),
  amount: decimal,
  ip: text,
  ...unused,
});

/** Orders that the member report places at once, without a cart. */
export const reportOrders: Endpoints = {
  '/api/api/bse-client-codes-by-client-id': takes(
    form(who),
    forClient('arnId', 'clientId', (client, { state }) => {
      const own = state.registrations.filter((known) => known.client === client.id);
      const [bse, icex] = ['BSE', 'ICEX'].map((exchange) => own.filter((known) => known.exchange === exchange));
      // The longer list sets the number of rows. With two BSE codes and one ICEX code, the second
      // row has empty ICEX fields, and `holding` comes from the BSE entry.
      const codes = bse.length > icex.length ? bse : icex;
      if (!codes.length) return refused('This client has no client code.');
      return accepted(
        codes.map(({ holding }, place) => ({
          bseClinetCode: bse[place]?.code ?? '',
          bseMemberId: bse[place]?.member ?? '',
          IcexClinetCode: icex[place]?.code ?? '',
          IcexMemberId: icex[place]?.member ?? '',
          holding,
        })),
      );
    }),
  ),
  '/api/api/bse-scheme-details-for-report': takes(form({ pcode: text }), twinScheme),
  '/api/transact-online/icex-scheme-details-for-report': takes(form({ pcode: text }), twinScheme),
  '/api/api/place-addtional-purchase-order-from-report': takes(form(twinOrderForm), twinOrder('BSE')),
  '/api/transact-online/place-addtional-purchase-order-from-report': takes(form(twinOrderForm), twinOrder('ICEX')),

  '/api/nse-api/nse-client-product-info-new': takes(
    form({ ...who, productCode: text }),
    forClient('arnId', 'clientId', (client, { fields, state }) => {
      const scheme = schemeWith(fields.text('productCode'));
      // One client may have several NSE codes; the answer lists them all and gives the bank for
      // each in `IINInfo`, keyed by code.
      const own = state.registrations.filter(({ exchange, client: id }) => exchange === 'NSE' && id === client.id);
      if (!scheme) return unknownScheme;
      if (!own.length) return refused('This client is not registered with NSE.');
      return accepted({
        schemeInfo: {
          reinvestTag: optionOf(scheme).reinvest,
          minimumAmount: termsOf(scheme).leastMore,
          amcCode: houseCode(scheme),
          schemeCode: scheme.code,
          schemeName: scheme.name,
        },
        nseclientlist: own.map(({ application, code, holding }) => ({
          app_id: application,
          iin: code,
          hoding_nature: holding,
        })),
        IINInfo: Object.fromEntries(
          own.map((registration) => [
            registration.code,
            { ...bankOf(registration), investorName: client.name, dpId: '' },
          ]),
        ),
      });
    }),
  ),
  '/api/nse-api/additional-purchase-order-nse': takes(nseOrderForm, (call) => {
    const { fields, state } = call;
    const order = orderOf(call, 'NSE', fields.text('iin'), fields.text('nseFolio'), fields.text('purchase_amount'));
    if (typeof order === 'string') return refused(order);
    const { registration, scheme } = order;
    const { bankAcNo, bankCode, ifscCode } = bankOf(registration);
    // The names stand in the same order as the three fields of `bankOf` in the comparison below;
    // the joined texts can match only if the places agree.
    const bank = ['nseBankAC', 'nseBankCode', 'nseIFSC'].map((name) => fields.text(name));
    if (bank.join() !== [bankAcNo, bankCode, ifscCode].join())
      return refused('The bank account is not the investor’s.');
    if (registration.application !== fields.text('appId')) return refused('The application is another one.');
    if (scheme.code !== fields.text('nseSchemeCode') || houseCode(scheme) !== fields.text('nseSchemeAmc')) {
      return refused('The folio is of another scheme.');
    }
    const fault = paymentFault(fields, state);
    if (fault) return refused(fault);
    state.orders.place(state.orders.add(order));
    return { status: true, msg: 'NSE has received your order.', paymentLink: payment(call, order.registration) };
  }),

  '/api/mfu-api/get-mfu-client-product-info': takes(form({ ...who, pcode: text }), ({ fields, platform }) => {
    const scheme = schemeWith(fields.text('pcode'));
    if (!scheme) return unknownScheme;
    const { schemeCode, fundCode, option } = listingOf(scheme);
    return accepted({
      mfu_pcode: schemeCode,
      mfu_amc: fundCode,
      div_opt: option.name,
      schemeName: scheme.name,
      amcLogoMobile: pictureURL(platform, logoOf(scheme)),
    });
  }),
  '/kestraN/mfu/v1/transaction/checkout-portfolio-purchase-sip': takes(mfuOrderForm, (call) => {
    const { fields, state } = call;
    const listing = findListing(fields.text('amc'), fields.text('scheme_code'));
    const order = orderOf(call, 'MFU', fields.text('can'), fields.text('folio_number'), fields.text('amount'));
    if (typeof order === 'string') return refused(order);
    // `?.` lets an unknown scheme code fail here too, since undefined never equals the folio's
    // scheme. After this line `listing` is certain to exist.
    if (listing?.scheme !== order.scheme) return refused('The folio is of another scheme.');
    if (order.registration.member !== fields.text('arn_no')) return refused('The ARN number is not the distributor’s.');
    const [limits] = thresholds(listing, fields.text('txn_type'));
    // The minimum was settled in `orderOf`; here only the upper limit counts, and an amount equal
    // to `max_amt` passes. No limits for the transaction type means no order.
    if (!limits || order.quantity.gt(limits.max_amt)) return refused('MFU does not take such an order.');
    // `purchase_amt` is added since the form names the amount `amount`; the other fields pass on
    // as they were sent.
    const group = state.mfu.placeAtOnce(order, { ...fields.sent, purchase_amt: fields.text('amount') });
    return accepted(
      { appLinkPrim: payment(call, order.registration), schemeDetailMap: {} },
      { msg: `MFU has received your order. Group Order No.: ${group.number}` },
    );
  }),
};
