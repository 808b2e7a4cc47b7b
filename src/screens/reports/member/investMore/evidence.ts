import type { Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { rupeeSymbol } from '@/config/symbols';
import { getClientIDString } from '@/session/sessionStore';
import { mfuLog } from '@/shared/invest/mfuLog';
import { nseLog } from '@/shared/invest/nseLog';
import { placedOrders } from '@/shared/invest/placedOrders';
import { askedFirst, entriesIn, withoutIds } from '@/shared/sendOnce';

import type { TwinName } from './twin';

const factsOf = (type: string, quantity: string, schemeName: string, folio: string, when: string) =>
  [`${type} ${quantity}`, schemeName, `folio ${folio}`, when].join(', ');

type Listed = Record<'type' | 'quantity' | 'schemeName' | 'folioNo' | 'when' | 'response', string>;

const evidenceIn = (log: Question<Listed[]>) =>
  entriesIn(log, (orders) =>
    withoutIds(
      orders.map(({ type, quantity, schemeName, folioNo, when, response }) => ({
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
export const orderLog = (exchange: TwinName | 'NSE' | 'MFU', memberId: string) =>
  askedFirst(exchange === 'MFU' ? mfuEvidence() : evidenceIn(logsOf[exchange](memberId)));
