/*
 * Reads one line of NSE's cart and gives back an order, or a sentence that says why it is refused.
 * The registration and the bank account are checked first because purchases and exits both need
 * them; after that, exits go to their own reader and the other lines are read here. A string
 * result means refusal at each step, so typeof is enough to tell the outcomes apart. For a SIP,
 * the plan and the number of its mandate are worked out apart and merged into the order at the
 * end.
 */
import { Big } from 'big.js';
import dayjs from 'dayjs';

import { sipDays, termsOf } from '../data/ordering';
import type { Registration } from '../data/registrations';
import { everyScheme } from '../data/schemes';
import type { Fields } from '../fields';
import type { State } from '../state';

import type { OrderLine } from './book';
import { firstDay, readDay, stepOf } from './calendar';
import type { MandateBook } from './mandates';
import { isExit, readNseExit } from './nseExit';
import { bankOf, isinOf, nseCode, reinvestCodes, sipFrequencies, sipMinimums } from './nseRecords';
import { houseCode } from './records';
import { orderDay, whole } from './twinLine';

/** What is wrong with the plan of a SIP line, or the plan. */
function planOf(
  fields: Fields,
  { code }: Registration,
  mandates: MandateBook,
): string | Pick<OrderLine, 'plan' | 'mandate'> {
  const day = fields.number('sipInstallmentDate');
  const [start, end] = ['SipStartDate', 'SipEndDate'].map((name) => readDay(fields.text(name), orderDay));
  // A code without mandates and an unknown UMRN both end in undefined here, and both are refused
  // below.
  const mandate = mandates.atNSE[code]?.find(({ umrnNo }) => umrnNo === fields.text('umrn'));
  if (!sipFrequencies.split(',').includes(fields.text('sipFrequency'))) return 'The scheme has no such frequency.';
  if (!sipDays.includes(day)) return 'The scheme takes no installment on this day of the month.';
  if (!mandate) return 'This mandate does not belong to the investor.';
  if (!start || start.isBefore(dayjs(), 'day')) return 'The SIP start date is not correct.';
  // The end is compared with the mandate by day, so a SIP may end on the very last day of the
  // mandate but not on the day after.
  const isOver = !end || end.isBefore(start) || end.isAfter(dayjs(mandate.mandate_end_date), 'day');
  if (isOver || fields.text('untilCancelled') !== 'No') return 'The SIP has to end while its mandate holds.';
  const first = firstDay(day, start.subtract(1, 'day'));
  if (first.isAfter(end)) return 'The SIP has no installment before its end.';
  const schedule = { start: first, end, every: stepOf(fields.text('sipFrequency')) };
  // startsToday goes by the start that was asked for, not by the first installment, which can fall
  // later.
  return { plan: { ...schedule, startsToday: start.isSame(dayjs(), 'day') }, mandate: mandate.umrnNo };
}

function readPurchase(fields: Fields, registration: Registration, { portfolio, mandates }: State): string | OrderLine {
  const kind = fields.text('section') as OrderLine['kind'];
  const scheme = everyScheme.find((known) => nseCode(known) === fields.text('productCode'));
  // Name, ISIN and fund house must agree with the scheme found by its product code, so that a line
  // cannot mix two schemes. The name is compared first: without a scheme it fails there, and
  // isinOf and houseCode are not called with undefined.
  const isWhole =
    scheme?.name === fields.text('schemeName') &&
    isinOf(scheme) === fields.text('isinNo') &&
    houseCode(scheme) === fields.text('amcCode');
  if (!scheme || !isWhole) return 'The scheme is not available for this order.';
  // A scheme tagged 'Z,X' accepts Z, Y and N here; the X itself is refused.
  if (!reinvestCodes(scheme).includes(fields.text('reinvest'))) return 'The scheme cannot do this with its dividends.';

  const folio = fields.text('folioNo');
  // The folio has to be with the same fund house, but it need not hold this scheme yet. An empty
  // folio asks for a new one and skips the check.
  const isHeld = portfolio.folios.some(
    ({ number, client, scheme: held }) =>
      number === folio && client === registration.client && held.fundHouse === scheme.fundHouse,
  );
  if (folio && !isHeld) return 'The folio does not belong to the client and the fund house.';

  const isSIP = kind === 'sip';
  const { takesSIP, takesLumpsum, least, leastMore } = termsOf(scheme);
  if (!(isSIP ? takesSIP : takesLumpsum)) return 'The scheme does not take such orders.';
  const amount = fields.text(isSIP ? 'sipAmount' : 'lumpsumAmount');
  if (!whole.test(amount)) return 'The amount is not a number.';
  // Lumpsum terms are put into the shape of sipMinimums, so that one choice between FP and AP
  // serves both kinds. If sipLimits.least were 500, a SIP would need 1000 for a new folio and 500
  // for a held one.
  const { FP, AP } = isSIP ? sipMinimums : { FP: { minimumAmount: least }, AP: { minimumAmount: leastMore } };
  const { minimumAmount } = folio ? AP : FP;
  if (new Big(amount).lt(minimumAmount)) return `The least amount is ₹${minimumAmount}.`;

  const plan = isSIP ? planOf(fields, registration, mandates) : {};
  if (typeof plan === 'string') return plan;
  return { registration, kind, scheme, folio, unit: 'amount', quantity: new Big(amount), ...plan };
}

/** A line of NSE's cart as an order, or why the exchange would refuse it. */
export function readNseLine(fields: Fields, registrations: readonly Registration[], state: State): string | OrderLine {
  const registration = registrations.find(
    ({ client, code, application }) =>
      client === fields.text('clientId') && code === fields.text('iin') && application === fields.text('appId'),
  );
  if (!registration) return 'This investor is not registered with NSE.';
  const { bankAcNo, bankCode, ifscCode } = bankOf(registration);
  const bank = ['bankAc', 'bank', 'ifscCode'].map((name) => fields.text(name));
  if (bank.join() !== [bankAcNo, bankCode, ifscCode].join()) return 'The bank account is not the investor’s.';

  const section = fields.text('section');
  return isExit(section)
    ? readNseExit(fields, section, registration, state)
    : readPurchase(fields, registration, state);
}
