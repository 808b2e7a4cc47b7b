/*
 * Reads the cart lines of BSE and ICEX that take units out of a folio: sales pay money out, moves
 * put it into another scheme of the same fund house. Both readers find the folio, check the codes
 * and the mode of holding, work out the quantity and, for an SWP or STP, the plan of dates. The
 * first step that fails ends the reading with its sentence. The order book is only asked for free
 * units; booking the order is left to the caller.
 */
import { Big } from 'big.js';
import dayjs from 'dayjs';

import { exitTerms, transferTerms } from '../data/ordering';
import type { Registration } from '../data/registrations';
import type { Fields } from '../fields';
import { priceOf, type Folio } from '../money/portfolio';
import type { State } from '../state';

import type { OrderLine } from './book';
import { daysOf, lastDay, readDay, stepOf } from './calendar';
import { orderDay, schemeCodes, schemeNamed, whole } from './twinLine';

/**
 * A string is the reason for a refusal, so typeof alone tells it from an order.
 */
type Reading = string | OrderLine;

/** The code under which a scheme is sold, and moved into. */
export const exitCode = (scheme: Folio['scheme']) => schemeCodes(scheme)[0];

/** How much is to leave the folio, or why it cannot. */
export function exitQuantity(
  unit: string,
  text: string,
  held: Folio,
  { orders }: State,
): string | Pick<OrderLine, 'unit' | 'quantity'> {
  const free = orders.freeUnits(held);
  // This comes before the number test because the text is not used when everything goes. The order
  // then carries the number of units that are free at this moment.
  if (unit === 'allUnit') return free.gt(0) ? { unit, quantity: free } : 'The folio has no free units.';
  if (!whole.test(text)) return 'The quantity is not a number.';
  const quantity = new Big(text);
  switch (unit) {
    case 'unit':
      if (quantity.lt(exitTerms.leastUnits)) return `The least number of units is ${exitTerms.leastUnits}.`;
      return quantity.gt(free) ? 'The folio has not so many free units.' : { unit, quantity };
    case 'amount':
      if (quantity.lt(exitTerms.least)) return `The least amount is ₹${exitTerms.least}.`;
      // The worth is rounded up to a full rupee, so that the last fraction can be sold by amount
      // too: 10.5 units at 33.33 are worth 349.965, hence 350 passes and 351 is refused.
      return quantity.gt(free.times(priceOf(held.scheme)).round(0, Big.roundUp))
        ? 'The free units are not worth so much.'
        : { unit, quantity };
    default:
      return 'Please say whether this is an amount or a number of units.';
  }
}

/** What is wrong with the dates of an SWP or STP, or its plan. */
function planOf(fields: Fields, { exchange }: Registration): string | OrderLine['plan'] {
  const frequency = fields.text('frequencyType');
  // Only BSE has terms of its own for transfers; an STP with another exchange goes by the
  // frequencies and the least count of an SWP.
  const isTransfer = exchange === 'BSE' && fields.text('section') !== 'swp';
  const isDaily = isTransfer && frequency === 'DAILY';
  const count = fields.number('noOfWithdrawal');
  const [start, end] = ['startDate', 'endDate'].map((name) => readDay(fields.text(name), orderDay));
  const offered = isTransfer ? transferTerms.frequencies : ['Weekly', 'Monthly', 'Quarterly'];
  if (!offered.includes(frequency)) return 'This frequency is not available.';
  // A daily transfer has no count to check, since its end date alone sets its length. For the
  // others, isInteger also turns away NaN and fractions.
  if (!isDaily && !(Number.isInteger(count) && count >= (isTransfer ? transferTerms.leastCount : 1))) {
    return 'The number of transactions is not allowed.';
  }
  if (!start) return 'Please choose when the plan starts.';
  if (!start.isAfter(dayjs())) return 'The first transaction is tomorrow at the earliest.';
  // An empty list of days means that the frequency is not tied to days of the month.
  if (isTransfer && daysOf(frequency).length && !daysOf(frequency).includes(start.date())) {
    return 'The fund house does not transfer on this day of the month.';
  }
  // Apart from daily transfers, the end must be exactly the day that start, frequency and count
  // lead to. A missing end leaves isSound undefined and is refused as well.
  const isSound = isDaily ? end?.isAfter(start) : end?.isSame(lastDay(start, frequency, count), 'day');
  if (!end || !isSound) return 'The end date does not belong to the number of transactions.';
  return { start, end, every: stepOf(frequency), startsToday: fields.text('firstOrderToday') === 'Y' };
}

/** Money out of a folio, to the client's bank account. */
function readSale(fields: Fields, registration: Registration, state: State): Reading {
  const { client, exchange } = registration;
  const kind = fields.text('section') === 'swp' ? 'swp' : 'redemption';
  const scheme = schemeNamed(fields.text('schemeName'));
  const held = scheme && state.portfolio.find(client, fields.text('folioNo'), scheme);
  if (!held) return 'The folio does not hold this scheme.';
  if (fields.text('schemeCodes') !== exitCode(scheme)) return 'The scheme is not available for this order.';
  if ((held.heldBy ?? 'SI') !== registration.holding) return 'The folio has another mode of holding.';
  const isPayable = state.accountsOf({ id: client }).some(({ number }) => number === fields.text('bankAc'));
  // Only BSE's lines must name an account of the client.
  if (exchange === 'BSE' && !isPayable) return 'The bank account does not belong to the client.';

  const quantity = exitQuantity(fields.text('amountUnitType'), fields.text('amountUnit'), held, state);
  if (typeof quantity === 'string') return quantity;
  const plan = kind === 'swp' ? planOf(fields, registration) : undefined;
  if (typeof plan === 'string') return plan;
  return { registration, kind, scheme, folio: held.number, ...quantity, plan };
}

/** Money out of a folio, into another scheme of its fund house. */
function readMove(fields: Fields, registration: Registration, state: State): Reading {
  const { portfolio } = state;
  const { client, exchange, holding } = registration;
  const kind = fields.text('section') === 'switch' ? 'switch' : 'stp';
  // The order of the repeated field matters: first the folio that units enter, then, if sent, the
  // one they leave. A first value of '0' asks for a new folio.
  const [into, from] = fields.all('folioNo').map(String);
  const scheme = schemeNamed(fields.text('fromSchemeName'));
  // A plan names the folio that it leaves besides.
  const held = scheme && (from ? portfolio.find(client, from, scheme) : portfolio.findLeft(client, into, scheme));
  if (!held) return 'The order does not tell which folio the units leave.';
  if (exchange === 'BSE' && (held.heldBy ?? 'SI') !== holding) return 'The folio has another mode of holding.';

  const target = schemeNamed(fields.text('schemeName'));
  // An unknown target has no fund house and fails the first comparison. Comparing objects is
  // enough for the second, as both schemes come out of the same list.
  if (target?.fundHouse !== scheme.fundHouse || target === scheme) return 'Units cannot move into this scheme.';
  if (fields.text('fromSchemeCode') !== exitCode(scheme) || fields.text('schemeCodes') !== exitCode(target)) {
    return 'The scheme is not available for this order.';
  }
  // The receiving folio must be the client's and with this fund house, but it need not hold the
  // target scheme already.
  const isOwn = portfolio.folios.some(
    ({ number, client: owner, scheme: other }) =>
      number === into && owner === client && other.fundHouse === target.fundHouse,
  );
  if (into !== '0' && !isOwn) return 'The folio does not belong to the client and the fund house.';

  const quantity = exitQuantity(fields.text('amountUnitType'), fields.text('amountUnit'), held, state);
  if (typeof quantity === 'string') return quantity;
  const plan = kind === 'stp' ? planOf(fields, registration) : undefined;
  if (typeof plan === 'string') return plan;
  // An order writes a new folio as an empty text, as purchases do, so the '0' of the cart is
  // translated.
  const targetFolio = into === '0' ? '' : into;
  return { registration, kind, scheme, folio: held.number, target, targetFolio, ...quantity, plan };
}

/** What leaves a folio, as BSE's or ICEX's cart takes it, or why the exchange would refuse it. */
export const readExit = (fields: Fields, registration: Registration, state: State): Reading =>
  (/^(redemption|swp)$/.test(fields.text('section')) ? readSale : readMove)(fields, registration, state);
