/*
 * Serves the app's dealings with MFU: lists of fund houses, schemes, offers and limits, the
 * client's accounts, and a cart whose orders are placed in groups. Scheme answers are built from
 * listings, which tie a scheme and a dividend option to MFU's codes. An order comes in through
 * add-to-cart, where a form chosen by investment_type and then readLine check it, and waits in
 * state.mfu. The cart endpoint shows it again, and place turns chosen orders of one account into a
 * group. The transaction log later describes those groups, with a link for as long as a step
 * remains.
 */
import { recommendedCategories } from '../data/content';
import { dividendOptions, schemes } from '../data/schemes';
import type { Client } from '../data/people';
import { accepted, forClient, refused, takes, type Call, type Endpoint, type Endpoints } from '../endpoint';
import { stepFor, type Group } from '../mfu/desk';
import { accountAndScheme, readLine } from '../mfu/line';
import { banks, findListing, listingOf, listings, offers, thresholds, type Listing } from '../mfu/market';
import { nseSchemeRecord } from '../orders/nseRecords';
import { holdingRecord, houseCode, logoOf, offerRecord, returnsOf, schemeRecord as bseRecord } from '../orders/records';
import { pictureURL } from '../pictures';
import {
  anyText,
  clientBy,
  day,
  decimal,
  digits,
  empty,
  form,
  json,
  list,
  matching,
  oneOf,
  optional,
  orEmpty,
  per,
  text,
  whole,
  written,
} from '../takes';

const flag = (isOn: boolean) => (isOn ? 'Y' : 'N');

/**
 * Eight flags come from three properties of a listing. Regular withdrawals and transfers out need
 * both givesBack and takesSIP, so a listing that gives money back but takes no SIP has
 * redeem_allowed Y and swp_allowed N. The holdings list uses the same flags as the scheme list, so
 * the two cannot disagree.
 */
const flagsOf = ({ takesLumpsum, takesSIP, givesBack }: Listing) => ({
  pur_allowed: flag(takesLumpsum),
  sip_allowed: flag(takesSIP),
  Switch_In_Allowed: flag(takesLumpsum),
  stp_in_allowed: flag(takesSIP),
  redeem_allowed: flag(givesBack),
  swp_allowed: flag(givesBack && takesSIP),
  switch_out_allowed: flag(givesBack),
  stp_out_allowed: flag(givesBack && takesSIP),
});

/**
 * Used for the scheme list and for the mfu part of a recommendation, so a change in these names
 * shows in both.
 */
function schemeRecord(listing: Listing, platform: string) {
  const { scheme, fundCode, schemeCode, option } = listing;
  const { oneMonthPer, oneYearPer, threeYearPer, fiveYearPer } = returnsOf(scheme);
  return {
    plan_name: scheme.name,
    fund_code: fundCode,
    scheme_code: schemeCode,
    logo: pictureURL(platform, logoOf(scheme)),
    category: scheme.assetType,
    subCategory: scheme.category,
    nav: scheme.nav,
    Prev1MonthPer: oneMonthPer,
    PrevYearPer: oneYearPer,
    Prev3YearCompPer: threeYearPer,
    Prev5YearCompPer: fiveYearPer,
    div_opt: option.name,
    ...flagsOf(listing),
  };
}

/**
 * A category's id is its place in this list plus one, in the order the asset types first appear
 * among the schemes. mfu-scheme-category hands the ids out and schemeList reads them back, so both
 * must use this same list; reordering the schemes can change the ids.
 */
const categories = [...new Set(Object.values(schemes).map(({ assetType }) => assetType))];

const schemeList: Endpoint = ({ fields, platform }) => {
  const option = dividendOptions.find(({ name }) => name === fields.text('investment_type'));
  // Ids start at 1 and the array at 0, so id 2 is the second entry. An id of 0 or one past the end
  // gives undefined, which is refused below.
  const category = categories[fields.number('category_id') - 1];
  if (!option || !category) return refused('Please choose a category.');
  // The option is compared as an object, not by name, so listings must hold the very entries of
  // dividendOptions; a copy would match nothing.
  const found = listings.filter(
    (listing) =>
      listing.fundCode === fields.text('fund_code') &&
      listing.option === option &&
      listing.scheme.assetType === category,
  );
  return accepted(found.map((listing) => schemeRecord(listing, platform)));
};

/** What the distributor recommends, as each way to the market knows it. */
const recommended: Endpoint = ({ fields, platform }) => {
  const category = recommendedCategories.find(({ catId }) => catId === fields.number('category_id'));
  // Keeps to listings whose option is named na, so the same scheme under another option is not
  // shown as well. An unknown category id leaves category undefined, matches no scheme and gives
  // an empty list, not a refusal.
  const found = listings.filter(
    ({ scheme, option }) => option.name === 'na' && scheme.category === category?.categoryName,
  );
  const imageUrl = pictureURL(platform, '');
  // Each fund carries one record for each of three ways to order it, and an empty bse object
  // stands for a fund that cannot be ordered there.
  return accepted(
    found.map((listing) => ({
      schemeName: listing.scheme.name,
      pcode: listing.scheme.code,
      amcLogo: logoOf(listing.scheme),
      imageUrl,
      nav: listing.scheme.nav,
      ...returnsOf(listing.scheme),
      // BSE does not take orders for everything that is recommended.
      bse: listing.scheme === schemes.shortTerm ? {} : { ...bseRecord(listing.scheme), imageUrl },
      nse: { ...nseSchemeRecord(listing.scheme), imageUrl },
      mfu: schemeRecord(listing, platform),
    })),
  );
};

const holdings: Endpoint = forClient('arnId', 'clientId', (client, { state, platform }) =>
  accepted(
    state.foliosOf([client]).map((folio) => {
      const listing = listingOf(folio.scheme);
      // Takes one field out of the record so that it can be sent as subSchemeType; the remaining
      // fields pass through unchanged.
      const { subcatogary, ...record } = holdingRecord(folio, state);
      return {
        ...record,
        subSchemeType: subcatogary,
        amcLogoMobile: pictureURL(platform, logoOf(folio.scheme)),
        mfu_pcode: listing.schemeCode,
        mfu_amc: listing.fundCode,
        div_opt: listing.option.name,
        ...flagsOf(listing),
      };
    }),
  ),
);

/** The cart of one kind, with a card for each account that has orders in it. */
const cart: Endpoint = forClient('arn_id', 'client_id', (client, { fields, state }) => {
  // The cart covers the accounts of everyone membersFor returns for this client, not only the
  // client's own.
  const orders = state.mfu.cart(state.membersFor(client), fields.text('investment_type'));
  // The set tells registrations apart as objects, and the filter further down does the same.
  // Orders of one account must therefore share one registration object to land on the same card.
  const registrations = [...new Set(orders.map(({ registration }) => registration))];
  return accepted(
    registrations.map((registration) => {
      // The card names the holder of the account, who may be another member than the one asking.
      // The lookup is taken to succeed, since the registration came from an order of one of these
      // members.
      const member = state.client(client.distributor, registration.client)!;
      // In each cart item, id and date come after the posted fields, so the order's own number and
      // time win over posted values of the same name.
      return {
        id: registration.code,
        name: member.name,
        client_id: Number(member.id),
        arn_id: client.distributor,
        can: registration.code,
        pan: member.pan,
        moh: registration.holding,
        cartItems: orders
          .filter((order) => order.registration === registration)
          .map((order) => ({
            ...state.mfu.postedFor(order),
            id: Number(order.id),
            date: order.added.format('YYYY-MM-DD HH:mm:ss'),
          })),
      };
    }),
  );
});

/**
 * One answer serves both placing and deleting, for an order that is gone as well as for one that
 * does not belong to the account or client given.
 */
const placedAlready = refused('These orders have been placed already, or are no longer in your cart.');

/**
 * Gives the page for the step a group still needs, or an empty text when stepFor returns none. The
 * answer to placing and the transaction log both use it, so the link disappears from the log once
 * no step remains.
 */
const pageFor = (group: Group, { outside }: Call) => {
  const step = stepFor(group);
  return step ? `${outside}/mfu/${step}?code=${group.registration.code}` : '';
};

/**
 * The entries are numbered from 1 in the order of the group, so two orders give the keys 1 and 2,
 * each with an empty error message.
 */
const noErrors = ({ orders }: Group) =>
  Object.fromEntries(orders.map((_, place) => [place + 1, { schemeRespDetail: { errorMsg: '' } }]));

/**
 * Text that is not JSON becomes undefined instead of an exception. The result is unknown on
 * purpose: the caller must test that it is an array before using it.
 */
const readIds = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

/** Places the ticked lines of one account, each once. */
const place =
  (...types: string[]): Endpoint =>
  (call) => {
    const { fields, state } = call;
    const ids = readIds(fields.text('cartIds'));
    if (!Array.isArray(ids) || !ids.length) return refused('Please choose what to order.');
    if (!/^\d+(\.\d+){3}$/.test(fields.text('ip'))) return refused('The address of the phone is missing.');
    // The ids in the text may be JSON numbers while find is given text, hence the conversion.
    const orders = ids.map((id) => state.mfu.find(String(id)));
    // Orders that were not found, or that belong to another account than can, are dropped
    // together. An undefined order cannot equal the text of can, so the assertion after the filter
    // holds.
    const own = orders.filter((order) => order?.registration.code === fields.text('can')).map((order) => order!);
    // If even one id was dropped, the whole request is refused: of three ids with one already
    // gone, the other two are not placed alone.
    if (own.length < ids.length) return placedAlready;
    // The app places offers under B, while the cart lines carry NFO, so the code is translated
    // before the comparison. The pattern is anchored and leaves other types as they are.
    const type = fields.text('investment_type').replace(/^B$/, 'NFO');
    // The type must be one this endpoint handles and must also equal the type each line was posted
    // with. Sending sip to the redemption path fails the first test, and a switch line among
    // redemptions fails the second.
    const isOfKind = types.includes(type) && own.every((order) => state.mfu.postedFor(order).investment_type === type);
    if (!isOfKind) return refused('These orders belong to another section of the cart.');
    // Asked again when placing, because the order may have waited in the cart since it was added.
    if (!own.every((order) => state.orders.isCovered(order))) return refused('A folio has not so many free units.');
    const group = state.mfu.place(own);
    // A group that needs no further step is answered with an empty link. The group number goes
    // into the message, where the client can read it.
    return accepted(
      { appLinkPrim: pageFor(group, call), schemeDetailMap: noErrors(group) },
      { msg: `MFU has received your order. Group Order No.: ${group.number}` },
    );
  };

function logEntry(group: Group, call: Call, client: Client) {
  const { state } = call;
  const { registration, orders, type, number, placed } = group;
  // Joins each order with the fields it was posted with. The type is loose because those fields
  // differ by kind of order: some have purchase_amt and others txnVolume.
  const lines = orders.map((order) => ({ ...state.mfu.postedFor(order), order }) as Record<string, any>);
  // The status is worked out on each request: Pending while stepFor names a step, Approved
  // afterwards. A line's volume is its purchase_amt if it has one and its txnVolume otherwise,
  // with A as the type when none was posted. An order without a folio is shown as NEW.
  return {
    _id: `group-${number}`,
    client_name: state.client(client.distributor, registration.client)?.name,
    transactionType: type,
    can: registration.code,
    mode_of_holding: registration.holding,
    groupOrderNo: number,
    extGroupRefNo: `K${number}`,
    orderStatus: stepFor(group) ? 'Pending' : 'Approved',
    createdAt: placed.toISOString(),
    total_amount: orders.reduce((sum, { quantity }) => sum + Number(quantity), 0),
    scheme_detail: lines.map((line) => ({
      scheme_name: line.scheme_name,
      target_scheme_name: line.target_scheme_name,
      txnVolumeType: line.txnVolumeType ?? 'A',
      txnVolume: line.purchase_amt ?? line.txnVolume,
      folioAccNo: line.order.folio || 'NEW',
    })),
    api_response: { appLinkPrim: pageFor(group, call), schemeDetailMap: noErrors(group) },
  };
}

/** Who is signed in, with the id as the app stores it. */
const asker = clientBy('arn_id', 'client_id');

/**
 * These are the sections of the cart as it is read. Placing takes B where this list has NFO, so
 * the two lists are not interchangeable.
 */
const kind = oneOf('lumpsum', 'sip', 'NFO', 'redemption', 'swp', 'switch', 'stp');
const transaction = oneOf('B', 'A', 'V', 'R', 'J', 'O', 'Y');
const dividend = oneOf('N', 'R', 'P');
const mfuDay = day('DD/MM/YYYY');

/**
 * Turns a list of names into form fields that must be present but empty, which spares the forms
 * below from repeating them.
 */
const emptyFields = (...names: string[]) => Object.fromEntries(names.map((name) => [name, empty]));

/**
 * Shared by the kinds of order that repeat. The lumpsum form uses only the names, to require the
 * same fields to be empty, so a field added here is at once expected there too.
 */
const planFields = {
  sip_end_date: mfuDay,
  sip_frequency: oneOf('D', 'W', 'M', 'Q'),
  sip_installment: orEmpty(digits),
  no_of_installment: digits,
  sip_start_date: mfuDay,
};

const purchase = {
  ...emptyFields('category_id', 'euin_no', 'mandate_id', 'min_max_installment', 'multiple_amt'),
  divident_option: dividend,
  purchase_amt: decimal,
};

/**
 * The base for orders that take money or units out of a scheme. Forms below spread it first and
 * then replace single fields, such as txnVolumeType for swp, so those replacements must stay after
 * the spread. The volume may hold commas and decimals, as in 1,250.50.
 */
const sale = {
  ...emptyFields('key', 'min_amt', 'max_amt', 'min_units', 'branch', 'advisor', 'euin_no'),
  txn_type: oneOf('R'),
  txnVolumeType: oneOf('A', 'U', 'E'),
  txnVolume: matching(/^[\d,]+(\.\d+)?$/, 'a number'),
  scheme_investment_category: empty,
};

/** Who has no account with MFU names none. */
const toBank = per('payoutType', { Y: { invAccNo: anyText, micrNo: anyText, ifscCode: anyText }, N: {} });

/**
 * A switch and an stp both name a second scheme, so the target's fields are kept together here.
 */
const toScheme = { divident_option: dividend, tarSchemeCode: text, target_scheme_name: text, category_id: empty };

/** A line of the cart. */
const line = json(
  accountAndScheme,
  per('investment_type', {
    lumpsum: {
      ...purchase,
      ...emptyFields(...Object.keys(planFields), 'sip_type'),
      txn_type: oneOf('A', 'B'),
      trans_type: oneOf('purchase'),
    },
    sip: { ...purchase, ...planFields, txn_type: oneOf('V'), trans_type: oneOf('sip'), sip_type: oneOf('Xsip') },
    NFO: { txn_type: text, trans_type: oneOf('purchase'), purchase_amt: decimal, divident_option: dividend },
    redemption: [{ ...sale, trans_type: oneOf('redemption'), scheme_investment_category: oneOf('redeem') }, toBank],
    swp: [
      {
        ...sale,
        ...planFields,
        trans_type: oneOf('swp'),
        txnVolumeType: oneOf('F'),
        txnVolume: anyText,
        purchase_amt: decimal,
      },
      toBank,
    ],
    switch: { ...sale, ...toScheme, trans_type: oneOf('switch') },
    stp: {
      ...sale,
      ...toScheme,
      ...planFields,
      trans_type: oneOf('stp'),
      txnVolumeType: oneOf('F'),
      txnVolumeType_stp: oneOf('F'),
      txnVolume_stp: decimal,
    },
  }),
);

/**
 * The five placing paths share this form, which therefore admits the kinds of all of them; place
 * narrows them down for each path. cartIds arrives as a list written out in text, which is why
 * place parses it again.
 */
const placing = json({
  arn_id: whole,
  client_id: whole,
  can: text,
  ip: matching(/^\d+(\.\d+){3}$/, 'an address'),
  cartIds: written(list(whole)),
  orderSource: oneOf('mobile'),
  investment_type: oneOf('lumpsum', 'sip', 'B', 'redemption', 'swp', 'switch', 'stp'),
  deskType: oneOf('client'),
});

/** All that MFU's own desk answers. */
export const mfu: Endpoints = {
  '/kestraN/mfu/v1/mfu-client-list': takes(
    json(asker),
    forClient('arn_id', 'client_id', (client, { state }) => {
      // Having no MFU account is refused with a reason. The registrations may name other holders,
      // so each name is looked up by the registration's own client id.
      const registrations = state.registrationsFor(client, 'MFU');
      if (!registrations.length) return refused('You are not registered with MFU.');
      return accepted(
        registrations.map(({ client: id, code, holding, member }) => ({
          primary_holder_name: state.client(client.distributor, id)?.name,
          client_id: Number(id),
          can: code,
          mode_of_holding: holding,
          arn_no: member,
        })),
      );
    }),
  ),
  '/kestraN//mfu/v1/mfu-amc-list': takes(json({ arn_id: whole, view: oneOf('1') }), () => {
    // Several schemes of one house give the same code, and the map keeps one entry for each, so a
    // house appears once however many funds it has.
    const houses = new Map(Object.values(schemes).map((scheme) => [houseCode(scheme), scheme.fundHouse]));
    return accepted([...houses].map(([code, name]) => ({ funddes: `${name} Mutual Fund`, mfu_amc_code: code })));
  }),
  '/kestraN/mfu/v1/mfu-scheme-category': takes(json(asker), () =>
    accepted(categories.map((name, place) => ({ name, category_id: place + 1 }))),
  ),
  '/kestraN/mfu/v1/mfu-scheme-list': takes(
    json({
      fund_code: text,
      category_id: whole,
      investment_type: oneOf(...dividendOptions.map(({ name }) => name)),
      scheme_code: empty,
      plan_name: empty,
      scheme_type: empty,
      subcategory_id: empty,
    }),
    schemeList,
  ),
  '/api/mfu-api/top-recommended-schemes': takes(
    form({
      arnId: whole,
      memberId: optional(anyText),
      category_id: whole,
      schemeCategory: optional(oneOf('selectByAdvisor')),
      type: oneOf(1),
    }),
    recommended,
  ),
  '/kestraN/mfu/v1/mfu-nfo-schemes-mobile-api': takes(json({ arn_id: whole }), ({ platform }) =>
    accepted(
      offers.map(({ offer, fundCode, schemeCode, most }) => ({
        fund_code: fundCode,
        scheme_code: schemeCode,
        txn_type: 'B',
        plan_name: offer.name,
        logo: pictureURL(platform, logoOf(offer)),
        dividentOption: 'N',
        name: offer.assetType,
        min_amt: offer.least,
        max_amt: most,
        nfo_start: offerRecord(offer).startDate,
        nfo_end: offerRecord(offer).endDate,
      })),
    ),
  ),
  '/kestraN/mfu/v1/mfu-threshold-list': takes(
    json({ scheme_code: text, fund_code: text, txn_type: transaction }),
    ({ fields }) => {
      // The scheme is found by fund code and scheme code together, and the limits depend on the
      // kind of transaction as well.
      const listing = findListing(fields.text('fund_code'), fields.text('scheme_code'));
      return listing
        ? accepted(thresholds(listing, fields.text('txn_type')))
        : refused('MFU does not know this scheme.');
    },
  ),
  '/kestraN/mfu/v1/get-default-arn': takes(json({ arn_id: whole }), ({ fields, state }) => {
    const distributor = state.distributor(fields.number('arn_id'));
    return distributor ? accepted({ arn_no: distributor.arn }) : refused('We do not know this distributor.');
  }),
  '/kestraN/mfu/v1/mfu-client-bank-details': takes(
    json({ arn_id: whole, client_id: whole }),
    forClient('arn_id', 'client_id', ({ id }) => {
      // A client without banks gets an accepted answer with a count of 0 and an empty list, not a
      // refusal.
      const bankDetails = banks[id] ?? [];
      return accepted({ bankCount: bankDetails.length, bankDetails });
    }),
  ),
  '/api/mfu-api/get-sell-scheme-list': takes(form({ arnId: whole, clientId: whole }), holdings),

  '/kestraN/mfu/v1/transaction/add-to-cart': takes(line, ({ fields, state }) => {
    // readLine returns either a finished line or a text saying why the order cannot be taken, so
    // the type is tested before anything reaches the cart.
    const line = readLine(fields, state);
    if (typeof line === 'string') return refused(line);
    // The fields as sent are handed over with the line, because the cart, the placing checks and
    // the log later ask postedFor for what the app posted.
    state.mfu.add(line, fields.sent as Record<string, unknown>);
    return { status: 1, msg: 'Your order is in the cart.' };
  }),
  '/kestraN/mfu/v1/transaction/client-detail-with-cart-item': takes(
    json({ ...asker, investment_type: kind, deskType: oneOf('client') }),
    cart,
  ),
  '/kestraN/mfu/v1/transaction/delete-cart-items': takes(
    json({ arn_id: whole, client_id: whole, cart_id: whole }),
    ({ fields, state }) => {
      const order = state.mfu.find(fields.text('cart_id'));
      // The optional chaining lets a missing order fail the same test as one belonging to another
      // client. The id is compared as text and must be that of the account's holder, which the
      // cart shows as client_id on the card.
      if (order?.registration.client !== fields.text('client_id')) return placedAlready;
      state.mfu.remove(order);
      return { status: 1, msg: 'Deleted.' };
    },
  ),
  '/kestraN/mfu/v1/transaction/purchase-sip': takes(placing, place('lumpsum', 'sip', 'NFO')),
  '/kestraN/mfu/v1/transaction/redemption': takes(placing, place('redemption')),
  '/kestraN/mfu/v1/transaction/swp': takes(placing, place('swp')),
  '/kestraN/mfu/v1/transaction/switch': takes(placing, place('switch')),
  '/kestraN/mfu/v1/transaction/stp': takes(placing, place('stp')),
  '/kestraN/mfu/v1/transaction/mfu-client-transaction-logs': takes(
    json({ ...asker, day: oneOf('3', '6', '30', '90', '') }),
    forClient('arn_id', 'client_id', (client, call) =>
      accepted(
        call.state.mfu
          .log(call.state.membersFor(client), call.fields.number('day') || 0)
          .map((group) => logEntry(group, call, client)),
      ),
    ),
  ),
};
