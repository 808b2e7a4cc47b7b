import { listOrNone, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';
import { textOf, type Fields } from '@/utils/fields';
import { rupeesOf } from '@/utils/money';

/** How many orders the log shows. */
export const logLengths = ['10', '25', '50'] as const;

export type LogLength = (typeof logLengths)[number];

const orderOf = (order: Fields) => ({
  when: textOf(order.orderDateTime),
  folioNo: textOf(order.folioNo) || 'New',
  clientName: textOf(order.clientName),
  type: textOf(order.transactionType),
  schemeName: textOf(order.schemeName),
  /** In rupees, whatever was ordered. */
  quantity: rupeesOf(textOf(order.amountUnit), '-'),
  response: textOf(order.response),
  clientId: textOf(order.clientId),
  iin: textOf(order.iin),
});

/** The investor's latest orders through NSE. */
export const nseLog = (limit: LogLength): Question<ReturnType<typeof orderOf>[]> => ({
  url: API_URLS.nseInvest.nseTransactions,
  form: { arnId: getArnIDforAPI(), clientId: getClientIDforAPI(), limit },
  read: listOrNone(orderOf),
});
