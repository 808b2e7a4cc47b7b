import type { Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { ExchangeName } from '@/config/tables/exchanges';
import { getClientIDString } from '@/session/sessionStore';
import { mfuLog } from '@/shared/invest/mfuLog';
import { nseLog } from '@/shared/invest/nseLog';
import { placedOrders } from '@/shared/invest/placedOrders';
import { askedFirst, evidenceIn, withoutIds } from '@/shared/sendOnce';
import { rupeesOf } from '@/utils/money';

import type { FolioRecord } from '../folios';

/** What leaves out its folio may be of any. */
type IsOf = (folio: string) => boolean;

const factsOf = (type: string, quantity: string, schemeName: string, folio: string, when: string) =>
  [`${type} ${quantity}`, schemeName, `folio ${folio}`, when].join(', ');

type Listed = Record<'type' | 'quantity' | 'schemeName' | 'folioNo' | 'when' | 'response', string>;

const exchangeEvidence = (log: Question<Listed[]>, isOf: IsOf) =>
  evidenceIn(log, (orders) =>
    withoutIds(
      orders
        .filter(({ folioNo }) => isOf(folioNo))
        .map(({ type, quantity, schemeName, folioNo, when, response }) => ({
          facts: factsOf(type, quantity, schemeName, folioNo, when),
          news: response,
        })),
    ),
  );

/** BSE lists a member's orders, ICEX and NSE those of the whole family. */
const logsOf = {
  BSE: (memberId: string) => placedOrders(API_URLS.bseInvest.currentTransactions, memberId, '30'),
  ICEX: () => placedOrders(API_URLS.icexInvest.currentTransactions, getClientIDString(), '30'),
  NSE: () => nseLog('50'),
};

const mfuEvidence = (isOf: IsOf) =>
  evidenceIn(mfuLog('30'), (orders) =>
    orders
      .filter(({ status, schemes: [line] }) => status !== 'Rejected' && isOf(line?.folioNo ?? ''))
      .map(({ id, type, totalAmount, schemes, placedAt, status }) => {
        const [{ schemeName, folioNo } = { schemeName: '-', folioNo: '-' }] = schemes;
        return { id, text: `${factsOf(type, rupeesOf(totalAmount, '-'), schemeName, folioNo, placedAt)}: ${status}` };
      }),
  );

/** The log in which an exchange shows the orders for a folio that it has taken. */
export function orderLog(exchange: ExchangeName | 'MFU', memberId: string, { folio }: FolioRecord) {
  const isOf: IsOf = (listed) => !/\d/.test(listed) || listed === folio;
  return askedFirst(exchange === 'MFU' ? mfuEvidence(isOf) : exchangeEvidence(logsOf[exchange](memberId), isOf));
}
