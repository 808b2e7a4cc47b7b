/*
 * Turns the fields of a posted order line into an OrderLine, or into a sentence that says why it
 * is refused. readLine settles the registration, the distributor and the folio first, then hands
 * these to readOffer, readPurchase or readSale according to the investment type. Purchases and
 * sales check amounts through limitFault, which takes its rows from the market's thresholds and
 * passes plans on to planFault. Nothing is stored here, and the first fault found ends the
 * reading.
 */
import { Big } from 'big.js';
import dayjs from 'dayjs';

import type { Registration } from '../data/registrations';
import type { Fields } from '../fields';
import { priceOf, type Folio } from '../money/portfolio';
import type { OrderLine } from '../orders/book';
import { readDay, stepOf } from '../orders/calendar';
import type { State } from '../state';
import { optional, text, whole } from '../takes';

import { banks, findListing, findOffer, thresholds, type Listing, type PlanLimits } from './market';

/** Whose money it is, and which scheme it is about: every order names them. */
export const accountAndScheme = {
  arn_id: whole,
  arn_no: optional(text),
  client_id: whole,
  can: text,
  amc: text,
  scheme_code: text,
  scheme_name: text,
  amc_logo: text,
  folio_number: text,
};

/** What a line is read with. */
interface Posted {
  fields: Fields;
  state: State;
  registration: Registration;
  /** The client's folio that the line names; none for a new one. */
  held: Folio | undefined;
}

/** An order, or why MFU refuses it. */
type Reading = OrderLine | string;

/** MFU reads digits with at most one point. */
const numberIn = (text: string) => new Big(/^\d+(\.\d+)?$/.test(text) ? text : 0);

/** 05/01/2024 */
const dayIn = (text: string) => readDay(text.split('/').reverse().join('-'), 'YYYY-MM-DD');

function planFault(fields: Fields, amount: Big, row: PlanLimits) {
  const count = fields.number('no_of_installment');
  // Written as a negation so that NaN is refused: it fails both comparisons, whereas count < min
  // || count > max would let it through.
  if (!(count >= row.min_inst && count <= row.max_inst)) return 'The number of installments is not allowed.';
  // For a monthly plan the total must reach 6000: 6 installments of 500 come to 3000 and are
  // refused, 12 come to 6000 and pass.
  if (amount.times(count).lt(row.min_cum_amt)) return 'The installments come to too little.';
  // Frequencies without days of their own have an empty sys_dates, which splits into one empty
  // text. For them the field must therefore be empty.
  const isDay = row.sys_dates.split(', ').includes(fields.text('sip_installment'));
  if (!isDay) return 'The scheme takes no installment on this day of the month.';
  const start = dayIn(fields.text('sip_start_date'));
  // The present time of day counts. If the date is read as midnight, a day six days ahead is
  // refused and one seven days ahead passes.
  if (!start?.isAfter(dayjs().add(6, 'day'))) return 'The first installment needs a week.';
  const [length, unit] = stepOf(row.sys_freq);
  const end = dayIn(fields.text('sip_end_date'));
  // The end lies one full step after the last installment: with a step of one month, 12
  // installments from 05/01/2024 must end on 05/01/2025, not 05/12/2024.
  return end?.isSame(start.add(count * length, unit), 'day') ? undefined : 'The SIP end date is not correct.';
}

/** The plan of a line whose limits have been checked. */
const planOf = (fields: Fields): OrderLine['plan'] => {
  // The assertion holds because planFault has already turned away dates that cannot be read. Call
  // this only after limitFault has found no fault.
  const [start, end] = ['start', 'end'].map((name) => dayIn(fields.text(`sip_${name}_date`))!);
  return { start, end, every: stepOf(fields.text('sip_frequency')), startsToday: false };
};

/** What the limits of one kind of transaction say to an amount, and to a plan. */
function limitFault(fields: Fields, listing: Listing, transaction: string, amount: Big) {
  const rows = thresholds(listing, transaction);
  // Rows for single orders have no sys_freq, so the first one is taken; a plan needs the row of
  // its own frequency. An empty list, which thresholds gives for what a scheme does not take, ends
  // in the refusal below.
  const row = rows.find((limits) => !('sys_freq' in limits) || limits.sys_freq === fields.text('sip_frequency'));
  if (!row) return 'The scheme does not take such orders.';
  if (amount.lt(row.min_amt)) return `The amount must be at least ₹${row.min_amt}.`;
  if (amount.gt(row.max_amt)) return `The amount must not be above ₹${row.max_amt}.`;
  return 'sys_freq' in row ? planFault(fields, amount, row) : undefined;
}

function readOffer({ fields, registration, held }: Posted): Reading {
  const found = findOffer(fields.text('amc'), fields.text('scheme_code'));
  if (found?.offer.name !== fields.text('scheme_name')) return 'This offer is not open.';
  const { offer, most } = found;
  const quantity = numberIn(fields.text('purchase_amt'));
  if (quantity.lt(offer.least) || (most && quantity.gt(most))) return `The amount must be at least ₹${offer.least}.`;
  if (held) return 'A new fund offer needs a new folio.';
  return { registration, kind: 'nfo', scheme: offer, folio: '', unit: 'amount', quantity };
}

function readPurchase({ fields, registration, held }: Posted, listing: Listing, isPlan: boolean): Reading {
  // A plan is V, money added to a folio the client holds is A, and money for a new folio is B. The
  // letter also picks the minimum: leastMore for A, leastNew for B.
  const transaction = isPlan ? 'V' : held ? 'A' : 'B';
  if (fields.text('txn_type') !== transaction) return 'The transaction type is not correct.';
  if (fields.text('divident_option') !== listing.option.cartCode) return 'The dividend option is not the scheme’s.';
  const quantity = numberIn(fields.text('purchase_amt'));
  const fault = limitFault(fields, listing, transaction, quantity);
  if (fault) return fault;
  const plan = isPlan ? planOf(fields) : undefined;
  const kind = isPlan ? 'sip' : 'purchase';
  return { registration, kind, scheme: listing.scheme, folio: held?.number ?? '', unit: 'amount', quantity, plan };
}

function bankFault({ fields, registration }: Posted) {
  const own = banks[registration.client] ?? [];
  const account = own.find(({ account_no }) => account_no === fields.text('invAccNo'));
  // A client without listed accounts must leave the account number empty. Otherwise the number
  // must be one of the client's and the IFSC must match that same account; an unknown number gives
  // undefined and fails.
  const isSound = own.length ? account?.ifsc_code === fields.text('ifscCode') : !fields.text('invAccNo');
  return isSound ? undefined : 'The bank account does not belong to the client.';
}

function targetOf({ fields }: Posted, isPlan: boolean) {
  const target = findListing(fields.text('amc'), fields.text('tarSchemeCode'));
  const isMeant =
    target?.scheme.name === fields.text('target_scheme_name') &&
    target?.option.cartCode === fields.text('divident_option');
  return isMeant && (isPlan ? target.takesSIP : target.takesLumpsum) ? target.scheme : undefined;
}

/** Whatever leaves a holding: for the bank, or for another scheme of the house. */
function readSale(posted: Posted, listing: Listing, kind: 'redemption' | 'swp' | 'switch' | 'stp'): Reading {
  const { fields, state, registration, held: named } = posted;
  const isMove = kind === 'switch' || kind === 'stp';
  const isPlan = kind === 'swp' || kind === 'stp';
  // For a switch or an STP the line names the folio the units go to, empty for a new one. The
  // folio they leave has to be found from the client, that number and the scheme.
  const targetFolio = named?.number ?? '';
  const held = isMove ? state.portfolio.findLeft(registration.client, targetFolio, listing.scheme) : named;
  // Also catches a missing folio, since undefined is not the listing's scheme.
  if (held?.scheme !== listing.scheme) return 'The order does not tell which folio the units leave.';
  const target = isMove ? targetOf(posted, isPlan) : undefined;
  if (isMove && !target) return 'The target scheme does not take such orders.';
  const noBank = isMove ? undefined : bankFault(posted);
  if (noBank) return noBank;

  const order = { registration, kind, scheme: held.scheme, target, targetFolio, folio: held.number };
  const free = state.orders.freeUnits(held);
  // Commas between thousands must go first, or numberIn would read 1,250.5 as 0.
  const quantity = numberIn(fields.text(kind === 'swp' ? 'purchase_amt' : 'txnVolume').replaceAll(',', ''));
  if (isPlan) {
    const fault = limitFault(fields, listing, isMove ? 'Y' : 'J', quantity);
    return fault ?? { ...order, unit: 'amount', quantity, plan: planOf(fields) };
  }
  switch (fields.text('txnVolumeType')) {
    case 'E':
      // The app has to name the free units cut to three decimals: with 12.34567 free it must send
      // 12.345. The order then takes the full 12.34567, so no fraction stays behind.
      if (quantity.eq(0) || !quantity.eq(free.round(3, Big.roundDown))) return 'The folio has other free units.';
      return { ...order, unit: 'allUnit', quantity: free };
    case 'U':
      if (quantity.eq(0) || quantity.gt(free.round(3, Big.roundUp))) return 'The folio does not hold so many units.';
      return { ...order, unit: 'unit', quantity };
    default:
      // The worth is rounded up to a whole rupee before comparing, so units worth 1008.02 allow an
      // amount of 1009. Any volume type other than E or U is read as an amount.
      if (quantity.gt(free.times(priceOf(held.scheme)).round(0, Big.roundUp))) return 'The folio is not worth so much.';
      return limitFault(fields, listing, isMove ? 'O' : 'R', quantity) ?? { ...order, unit: 'amount', quantity };
  }
}

/** A line as the app posts it to the cart. */
export function readLine(fields: Fields, state: State): Reading {
  const registration = state.registrations.find(
    ({ exchange, client, code }) =>
      exchange === 'MFU' && client === fields.text('client_id') && code === fields.text('can'),
  );
  if (!registration) return 'This CAN does not belong to the client.';
  const arn = fields.text('arn_no');
  if (!state.client(fields.number('arn_id'), registration.client) || arn !== registration.member)
    return 'The ARN number is not the distributor’s.';

  const listing = findListing(fields.text('amc'), fields.text('scheme_code'));
  const folio = fields.text('folio_number');
  const own = state.portfolio.folios.filter(({ number, client }) => number === folio && client === registration.client);
  // One folio number can stand for several schemes. The entry with the line's scheme wins; failing
  // that, the first still shows that the client has the folio, which is enough to buy another
  // scheme of the same house. readSale compares the scheme again.
  const held = own.find(({ scheme }) => scheme === listing?.scheme) ?? own[0];
  const isFolio = folio === 'NEW' || (held && held.scheme.fundHouse === listing?.scheme.fundHouse);
  if (!isFolio) return 'The folio does not belong to the client and the fund house.';

  const posted = { fields, state, registration, held };
  const type = fields.text('investment_type');
  // Offers are found in a list of their own, so this branch must come before the check that
  // demands a listing.
  if (type === 'NFO') return readOffer(posted);
  if (!listing || listing.scheme.name !== fields.text('scheme_name')) return 'The scheme’s name and code do not agree.';
  switch (type) {
    case 'lumpsum':
    case 'sip':
      return readPurchase(posted, listing, type === 'sip');
    case 'redemption':
    case 'swp':
    case 'switch':
    case 'stp':
      return readSale(posted, listing, type);
    default:
      return 'MFU knows no such order.';
  }
}
