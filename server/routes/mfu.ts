import { recommendedCategories } from '../data/content';
import { schemes } from '../data/schemes';
import type { Client } from '../data/people';
import { accepted, forClient, refused, type Call, type Endpoint, type Endpoints } from '../endpoint';
import { stepFor, type Group } from '../mfu/desk';
import { readLine } from '../mfu/line';
import {
  banks,
  dividendOptions,
  findListing,
  listingOf,
  listings,
  offers,
  thresholds,
  type Listing,
} from '../mfu/market';
import { nseSchemeRecord } from '../orders/nseRecords';
import { holdingRecord, houseCode, logoOf, offerRecord, returnsOf, schemeRecord as bseRecord } from '../orders/records';
import { pictureURL } from '../pictures';

const flag = (isOn: boolean) => (isOn ? 'Y' : 'N');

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

const categories = [...new Set(Object.values(schemes).map(({ assetType }) => assetType))];

const schemeList: Endpoint = ({ fields, platform }) => {
  const option = dividendOptions.find(({ name }) => name === fields.text('investment_type'));
  const category = categories[fields.number('category_id') - 1];
  if (!option || !category) return refused('Please choose a category.');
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
  const found = listings.filter(
    ({ scheme, option }) => option.name === 'na' && scheme.category === category?.categoryName,
  );
  const imageUrl = pictureURL(platform, '');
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
  const orders = state.mfu.cart(state.membersFor(client), fields.text('investment_type'));
  const registrations = [...new Set(orders.map(({ registration }) => registration))];
  return accepted(
    registrations.map((registration) => {
      const member = state.client(client.distributor, registration.client)!;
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

const placedAlready = refused('These orders have been placed already, or are no longer in your cart.');

const pageFor = (group: Group, { outside }: Call) => {
  const step = stepFor(group);
  return step ? `${outside}/mfu/${step}?code=${group.registration.code}` : '';
};

const noErrors = ({ orders }: Group) =>
  Object.fromEntries(orders.map((_, place) => [place + 1, { schemeRespDetail: { errorMsg: '' } }]));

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
    const orders = ids.map((id) => state.mfu.find(String(id)));
    const own = orders.filter((order) => order?.registration.code === fields.text('can')).map((order) => order!);
    if (own.length < ids.length) return placedAlready;
    const type = fields.text('investment_type').replace(/^B$/, 'NFO');
    const isOfKind = types.includes(type) && own.every((order) => state.mfu.postedFor(order).investment_type === type);
    if (!isOfKind) return refused('These orders belong to another section of the cart.');
    const group = state.mfu.place(own);
    return accepted(
      { appLinkPrim: pageFor(group, call), schemeDetailMap: noErrors(group) },
      { msg: `MFU has received your order. Group Order No.: ${group.number}` },
    );
  };

function logEntry(group: Group, call: Call, client: Client) {
  const { state } = call;
  const { registration, orders, type, number, placed } = group;
  const lines = orders.map((order) => ({ ...state.mfu.postedFor(order), order }) as Record<string, any>);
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

/** All that MFU's own desk answers. */
export const mfu: Endpoints = {
  '/kestraN/mfu/v1/mfu-client-list': forClient('arn_id', 'client_id', (client, { state }) => {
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
  '/kestraN//mfu/v1/mfu-amc-list': () => {
    const houses = new Map(Object.values(schemes).map((scheme) => [houseCode(scheme), scheme.fundHouse]));
    return accepted([...houses].map(([code, name]) => ({ funddes: `${name} Mutual Fund`, mfu_amc_code: code })));
  },
  '/kestraN/mfu/v1/mfu-scheme-category': () =>
    accepted(categories.map((name, place) => ({ name, category_id: place + 1 }))),
  '/kestraN/mfu/v1/mfu-scheme-list': schemeList,
  '/api/mfu-api/top-recommended-schemes': recommended,
  '/kestraN/mfu/v1/mfu-nfo-schemes-mobile-api': ({ platform }) =>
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
  '/kestraN/mfu/v1/mfu-threshold-list': ({ fields }) => {
    const listing = findListing(fields.text('fund_code'), fields.text('scheme_code'));
    return listing ? accepted(thresholds(listing, fields.text('txn_type'))) : refused('MFU does not know this scheme.');
  },
  '/kestraN/mfu/v1/get-default-arn': ({ fields, state }) => {
    const distributor = state.distributor(fields.number('arn_id'));
    return distributor ? accepted({ arn_no: distributor.arn }) : refused('We do not know this distributor.');
  },
  '/kestraN/mfu/v1/mfu-client-bank-details': forClient('arn_id', 'client_id', ({ id }) => {
    const bankDetails = banks[id] ?? [];
    return accepted({ bankCount: bankDetails.length, bankDetails });
  }),
  '/api/mfu-api/get-sell-scheme-list': holdings,

  '/kestraN/mfu/v1/transaction/add-to-cart': ({ fields, state }) => {
    const line = readLine(fields, state);
    if (typeof line === 'string') return refused(line);
    state.mfu.add(line, fields.sent as Record<string, unknown>);
    return { status: 1, msg: 'Your order is in the cart.' };
  },
  '/kestraN/mfu/v1/transaction/client-detail-with-cart-item': cart,
  '/kestraN/mfu/v1/transaction/delete-cart-items': ({ fields, state }) => {
    const order = state.mfu.find(fields.text('cart_id'));
    if (order?.registration.client !== fields.text('client_id')) return placedAlready;
    state.mfu.remove(order);
    return { status: 1, msg: 'Deleted.' };
  },
  '/kestraN/mfu/v1/transaction/purchase-sip': place('lumpsum', 'sip', 'NFO'),
  '/kestraN/mfu/v1/transaction/redemption': place('redemption'),
  '/kestraN/mfu/v1/transaction/swp': place('swp'),
  '/kestraN/mfu/v1/transaction/switch': place('switch'),
  '/kestraN/mfu/v1/transaction/stp': place('stp'),
  '/kestraN/mfu/v1/transaction/mfu-client-transaction-logs': forClient('arn_id', 'client_id', (client, call) =>
    accepted(
      call.state.mfu
        .log(call.state.membersFor(client), call.fields.number('day') || 0)
        .map((group) => logEntry(group, call, client)),
    ),
  ),
};
