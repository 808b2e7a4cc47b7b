import { ifSet, type Question } from '@/api/questions';
import { rupeeSymbol } from '@/config/symbols';
import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';
import { listOf, messageOf, textOf, type Fields } from '@/utils/fields';
import { dayText } from '@/utils/storedDates';

import { releaseHeld } from './heldOrders';
import { futureOrdersOf, type FutureOrder, type LogWindow, type PlacedOrder } from './log';

interface Twin {
  name: string;
  currentTransactions: string;
  futureTransactions: string;
  deleteFutureTransaction: string;
  editFutureTransaction: string;
  executeFutureTransaction: string;
}

function placedOrderOf(order: Fields): PlacedOrder {
  const [quantity, type] = [order.amountUnit, order.TransactionType].map(textOf);
  const isMoney = textOf(order.amountUnitType).toLowerCase() === 'amount';
  const isSale = type === 'Redemption' || type === 'Swp';
  return {
    DateTime: textOf(order.DateTime),
    folioNo: textOf(order.folioNo),
    clientName: textOf(order.clientName),
    type: textOf(order.type),
    schemeName: textOf(order.schemeName),
    quantity: isMoney ? rupeeSymbol + quantity : `Unit: ${quantity}`,
    holding: textOf(order.holding),
    clientCode: textOf(order.bseClientCode),
    memberId: textOf(order.memberId),
    response: textOf(order.responce),
    needsAuthorisation: !!order['2fa_link'],
    needsPayment: !!order.payment_link && !isSale,
  };
}

const futureOrderOf = (order: Fields): FutureOrder => ({
  cardId: textOf(order.cardId),
  cardAddedDateTime: textOf(order.cardAddedDateTime),
  name: textOf(order.name),
  ExecutionDate: textOf(order.ExecutionDate),
  type: textOf(order.type),
  schemeName: textOf(order.schemeName),
  amount: textOf(order.amount),
  clientCode: textOf(order.bseId),
  memberId: textOf(order.memberId),
  clientId: textOf(order.clientId),
});

/** The order logs of BSE and ICEX, which differ in their addresses alone. */
export const twinLog = (urls: Twin) => ({
  placed: (clientId: string, days: LogWindow): Question<PlacedOrder[]> => ({
    url: urls.currentTransactions,
    form: { arnId: getArnIDforAPI(), clientId, type: '1', days },
    read: ({ status, data }) => (status ? listOf(data, placedOrderOf) : []),
  }),
  /** Of the signed-in investor, whose orders ever the log shows beside them. */
  future: (): Question<FutureOrder[]> => ({
    url: urls.futureTransactions,
    form: { arnId: getArnIDforAPI(), clientId: getClientIDforAPI(), type: '1', days: '30' },
    read: ({ status, data }) => (status ? listOf(data, futureOrderOf) : []),
    notice: (_, askedAt) => releaseHeld(futureOrdersOf(urls.name), askedAt),
  }),
  remove: ({ cardId }: FutureOrder): Question<true> => ({
    url: urls.deleteFutureTransaction,
    form: { arnId: getArnIDforAPI(), cardId },
    read: ifSet(() => true),
  }),
  edit: ({ cardId }: FutureOrder, day: Date, amountUnit: string): Question<string> => ({
    url: urls.editFutureTransaction,
    form: { arnId: getArnIDforAPI(), cardId, date: dayText(day), amountUnit },
    read: ifSet(messageOf),
  }),
  execute: ({ cardId, memberId, clientId, clientCode }: FutureOrder): Question<string> => ({
    url: urls.executeFutureTransaction,
    form: { arnId: getArnIDforAPI(), cardId, bseMemberId: memberId, clientId, bseClientCode: clientCode },
    read: ifSet(messageOf),
  }),
});
