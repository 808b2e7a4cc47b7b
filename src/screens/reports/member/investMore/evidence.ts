import { API_URLS } from '@/api/urls';
import { rupeeSymbol } from '@/config/symbols';
import { getClientIDString } from '@/session/sessionStore';
import { mfuLog } from '@/shared/invest/mfuLog';
import { nseLog } from '@/shared/invest/nseLog';
import { placedOrders } from '@/shared/invest/placedOrders';
import { entriesIn, withoutIds, type Evidence } from '@/shared/sendOnce';

import type { Twin } from './twin';

const factsOf = (type: string, quantity: string, schemeName: string, folio: string, when: string) =>
  [`${type} ${quantity}`, schemeName, `folio ${folio}`, when].join(', ');

/** BSE lists a member's orders, ICEX those of the whole family. */
function twinEvidence(exchange: Twin, memberId: string) {
  const log =
    exchange === 'BSE'
      ? placedOrders(API_URLS.bseInvest.currentTransactions, memberId, '30')
      : placedOrders(API_URLS.icexInvest.currentTransactions, getClientIDString(), '30');
  return entriesIn(log, (orders) =>
    withoutIds(
      orders.map(({ type, quantity, schemeName, folioNo, DateTime, response }) => ({
        facts: factsOf(type, quantity, schemeName, folioNo, DateTime),
        news: response,
      })),
    ),
  );
}

const nseEvidence = () =>
  entriesIn(nseLog('50'), (orders) =>
    withoutIds(
      orders.map(({ type, amount, schemeName, folioNo, when, response }) => ({
        facts: factsOf(type, amount, schemeName, folioNo, when),
        news: response,
      })),
    ),
  );

const mfuEvidence = () =>
  entriesIn(mfuLog('30'), (orders) =>
    orders
      .filter(({ status }) => status !== 'Rejected')
      .map(({ id, type, totalAmount, schemes, placedAt, status }) => {
        const [{ schemeName, folioNo } = { schemeName: '-', folioNo: '-' }] = schemes;
        return { id, text: `${factsOf(type, rupeeSymbol + totalAmount, schemeName, folioNo, placedAt)}: ${status}` };
      }),
  );

/** The log in which an exchange shows the orders that it has taken. */
export function orderLog(exchange: Twin | 'NSE' | 'MFU', memberId: string): Evidence {
  const log =
    exchange === 'MFU' ? mfuEvidence() : exchange === 'NSE' ? nseEvidence() : twinEvidence(exchange, memberId);
  // An order that was placed since the phone last heard of the log would pass for the one without an answer.
  return { ...log, known: () => undefined };
}
