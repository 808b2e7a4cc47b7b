/*
 * Turns NSE's form for a redemption, switch or plan that takes money out of a folio into an order
 * line, or into the sentence with which it is refused. readNseExit settles the folio first, then
 * the target and its codes, then the quantity, and last the plan through planOf. Faults travel as
 * plain strings, so each result is tested with typeof before it is used.
 */
import dayjs from 'dayjs';

import { sipDays } from '../data/ordering';
import type { Registration } from '../data/registrations';
import type { Fields } from '../fields';
import type { State } from '../state';

import type { OrderLine } from './book';
import { firstDay, readDay, stepOf } from './calendar';
import { isinOf, mayLeave, nseCode, reinvestCodes, sipFrequencies } from './nseRecords';
import { houseCode } from './records';
import { exitQuantity } from './twinExit';
import { orderDay, schemeNamed } from './twinLine';

/** NSE names the same things differently in each kind of order. */
const names = {
  redemption: { unit: 'amountUnitType', quantity: 'amountUnit', reinvest: 'reinvest' },
  swp: { unit: 'swpamountUnitType', quantity: 'swpamountUnit', reinvest: 'reinvest' },
  switch: { unit: 'stpAmountUnitType', quantity: 'stpAmountUnit', reinvest: 'transferTargetReinvestTag' },
  stp: { unit: 'stpAmountUnitType', quantity: 'stpAmountUnit', reinvest: 'transferTargetReinvestTag' },
};

type ExitKind = keyof typeof names;

export const isExit = (section: string): section is ExitKind => section in names;

/**
 * planOf unpacks these by position, so each row must keep the order day, frequency, start, end.
 */
const planNames = {
  swp: ['swpDate', 'swpFrequency', 'swpStartDate', 'swpEndDate'],
  stp: ['stpDate', 'stpFrequency', 'StpStartDate', 'StpEndDate'],
};

function planOf(fields: Fields, kind: keyof typeof planNames): string | OrderLine['plan'] {
  const [day, frequency, start, end] = planNames[kind].map((name) => fields.text(name));
  const [from, until] = [start, end].map((text) => readDay(text, orderDay));
  if (!sipDays.includes(Number(day))) return 'The fund house does nothing on this day of the month.';
  if (!sipFrequencies.split(',').includes(frequency)) return 'This frequency is not available.';
  // A start date is read as midnight, so today's already lies behind the present moment and is
  // refused. A text in another form gives undefined and ends here too.
  if (!from?.isAfter(dayjs())) return 'The first transaction is tomorrow at the earliest.';
  if (!until || until.isBefore(from)) return 'The end date is not correct.';
  // firstDay looks strictly after the day it gets, so one day is taken off to let the start itself
  // count. For day 10, a start on 10 March gives 10 March, and a start on 15 March gives 10 April.
  const first = firstDay(Number(day), from.subtract(1, 'day'));
  if (first.isAfter(until)) return 'The plan has no transaction before its end.';
  // With startsToday false, confirming the order only stores the plan in the folio and sells
  // nothing yet.
  return { start: first, end: until, every: stepOf(frequency), startsToday: false };
}

/** What leaves a folio through NSE, or why the exchange would refuse it. */
export function readNseExit(
  fields: Fields,
  kind: ExitKind,
  registration: Registration,
  state: State,
): string | OrderLine {
  const scheme = schemeNamed(fields.text('schemeName'));
  const held = scheme && state.portfolio.find(registration.client, fields.text('folioNo'), scheme);
  if (!held || fields.text('amcCode') !== houseCode(scheme)) return 'The folio does not hold this scheme.';
  if (!mayLeave(scheme)) return 'The money is still locked in.';

  const isMove = kind === 'switch' || kind === 'stp';
  // For a redemption or SWP the scheme stands in as its own target, so the code and dividend
  // checks below serve all four kinds.
  const target = isMove ? schemeNamed(fields.text('switchToSchemeName')) : scheme;
  // An unknown target has no fund house and is refused here as well, which is what the target!
  // below relies on.
  if (isMove && (target?.fundHouse !== scheme.fundHouse || target === scheme))
    return 'Units cannot move into this scheme.';
  const codes = isMove
    ? [fields.text('fromSchemeCode') === nseCode(scheme), fields.text('switchToSchemeCode') === nseCode(target!)]
    : [];
  // For a switch or STP, productCode and isinNo must name the scheme the money goes into, not the
  // one it leaves.
  const isNamed = fields.text('productCode') === nseCode(target!) && fields.text('isinNo') === isinOf(target!);
  if (![isNamed, ...codes].every(Boolean)) return 'The scheme is not available for this order.';
  const { unit, quantity, reinvest } = names[kind];
  if (!reinvestCodes(target!).includes(fields.text(reinvest))) return 'The scheme cannot do this with its dividends.';

  const leaving = exitQuantity(fields.text(unit), fields.text(quantity), held, state);
  if (typeof leaving === 'string') return leaving;
  const plan = kind === 'swp' || kind === 'stp' ? planOf(fields, kind) : undefined;
  if (typeof plan === 'string') return plan;
  return { registration, kind, scheme, folio: held.number, ...leaving, plan, ...(isMove && { target }) };
}
