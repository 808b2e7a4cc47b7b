/*
 * Reads purchases, SIPs and new offers from the carts of BSE and ICEX, and holds the codes, date
 * format and number test that the exit reader shares. A purchase is checked in steps, from scheme
 * and folio to amount, order date and, for a SIP, the plan with its mandate. The first fault is
 * returned as a sentence; otherwise the collected values become an order line. Each SIP plan must
 * also start no earlier than the day its order goes out.
 */
import { Big } from 'big.js';
import dayjs, { type Dayjs } from 'dayjs';

import { newOffers, sipLimits, termsOf } from '../data/ordering';
import type { Registration } from '../data/registrations';
import { everyScheme, fullCode, type Scheme } from '../data/schemes';
import type { Fields } from '../fields';
import type { Portfolio } from '../money/portfolio';

import type { OrderLine } from './book';
import { daysOf, frequencies, lastDay, readDay, stepOf } from './calendar';
import type { MandateBook } from './mandates';

/** Codes under which BSE and ICEX take orders for a scheme. */
export const schemeCodes = (scheme: Scheme) => [fullCode(scheme, '-'), `${fullCode(scheme, '-')}-L1`];

/**
 * Digits with an optional decimal part: '12' and '12.50' pass, while an empty text, '-5', '.5' and
 * '1e3' do not. Callers test with it before they build a Big, which throws on text that is no
 * number.
 */
export const whole = /^\d+(\.\d+)?$/;

export const schemeNamed = (name: string) => everyScheme.find((scheme) => scheme.name === name);

/**
 * The cart sends both codes joined by a comma, in the order of schemeCodes; one code alone finds
 * nothing. New offers are searched as well.
 */
const schemeWith = (codes: string): Scheme | undefined =>
  [...everyScheme, ...newOffers].find((scheme) => schemeCodes(scheme).join() === codes);

export const orderDay = 'MMM DD, YYYY';

/** What is wrong with the plan of a SIP line, or the plan. */
function planOf(fields: Fields, registration: Registration, mandates: MandateBook): string | OrderLine['plan'] {
  const frequency = fields.text('frequencyType').toUpperCase();
  const count = fields.number('noOfInstallments');
  const [start, end] = ['startDate', 'endDate'].map((name) => readDay(fields.text(name), orderDay, 'YYYY-MM-DD'));
  if (!frequencies.includes(frequency)) return 'This frequency is not available for the scheme.';
  // Both limits are allowed values. NaN and fractions such as 6.5 fail at isInteger.
  if (!(Number.isInteger(count) && count >= sipLimits.leastCount && count <= sipLimits.mostCount)) {
    return 'The number of installments is not allowed for the scheme.';
  }
  if (!start) return 'Please choose when the SIP starts.';
  // The comparison is with this very moment, so today's date, read as its midnight, is already too
  // early.
  if (!start.isAfter(dayjs())) return 'A SIP starts tomorrow at the earliest.';
  if (daysOf(frequency).length && !daysOf(frequency).includes(start.date())) {
    return 'The scheme takes no installment on this day of the month.';
  }
  // The end is not free to choose: it must be the day that start, frequency and count lead to. A
  // missing end fails here too.
  if (!end?.isSame(lastDay(start, frequency, count), 'day')) {
    return 'The SIP end date does not belong to its installments.';
  }
  // The search covers only the mandates that can pay for this client code, so the id of someone
  // else's mandate finds nothing.
  const mandate = mandates.payableFor(registration.code).find(({ id }) => id === fields.text('mandateId'));
  if (!mandate) return 'This mandate does not belong to the client code.';
  if (start.isAfter(mandate.to)) return 'The mandate ends before the SIP starts.';
  return { start, end, every: stepOf(frequency), startsToday: fields.text('firstOrderToday') === 'Y' };
}

/** What is wrong with the day on which a plan is ordered. */
export const dayFault = (executeOn: Dayjs, plan: OrderLine['plan']) =>
  plan?.start.isBefore(executeOn, 'day') ? 'The SIP starts before its order goes out.' : undefined;

/** The least that an order takes, by whether it opens a folio. */
export function leastOf(kind: OrderLine['kind'], scheme: Scheme, isFresh: boolean) {
  const { least, leastMore } = termsOf(scheme);
  // A SIP has one least amount, whether or not it opens a folio.
  if (kind === 'sip') return sipLimits.least;
  return isFresh ? least : leastMore;
}

/** A line of BSE's or ICEX's cart as an order, or why the exchange would refuse it. */
export function readPurchase(
  fields: Fields,
  registration: Registration,
  { portfolio, mandates }: { portfolio: Portfolio; mandates: MandateBook },
): string | OrderLine {
  const kind = fields.text('section') as OrderLine['kind'];
  const scheme = schemeWith(fields.text('schemeCodes'));
  const offer = newOffers.find(({ code }) => code === scheme?.code);
  // New offers are sold only through 'nfo' lines, and such lines take nothing else: the two
  // booleans must be equal, so a mismatch in either direction is refused.
  if (!scheme || !!offer !== (kind === 'nfo') || fields.text('schemeName') !== scheme.name) {
    return 'The scheme is not available for this order.';
  }

  const folio = fields.text('folioNo');
  const isFresh = fields.text('buySellType') === 'FRESH';
  const isHeld = portfolio.folios.some(
    ({ number, client, scheme: held }) =>
      number === folio && client === registration.client && held.fundHouse === scheme.fundHouse,
  );
  // A fresh purchase must leave the folio empty; any other must name one that the client has with
  // this fund house.
  if (isFresh ? folio : !isHeld) return 'The folio does not belong to the client and the fund house.';

  const amount = fields.text('amount');
  if (!whole.test(amount)) return 'Please enter the amount.';
  const terms = termsOf(scheme);
  if (!(kind === 'sip' ? terms.takesSIP : terms.takesLumpsum)) return 'The scheme does not take such orders.';
  const least = leastOf(kind, scheme, isFresh);
  if (new Big(amount).lt(least)) return `The least amount is ₹${least}.`;

  const executeOn = readDay(fields.text('orderDate'), orderDay);
  if (!executeOn || executeOn.isBefore(dayjs(), 'day')) return 'The order date is not correct.';

  const plan = kind === 'sip' ? planOf(fields, registration, mandates) : undefined;
  if (typeof plan === 'string') return plan;
  // Without a plan there is no fault to find. A SIP may start on the same day as its order goes
  // out.
  const late = dayFault(executeOn, plan);
  if (late) return late;
  return { registration, kind, scheme, folio, unit: 'amount', quantity: new Big(amount), executeOn, plan };
}
