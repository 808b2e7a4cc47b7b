import { ifSet, listOrNone, type Question } from '@/api/questions';
import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';
import { placedOrders, type LogWindow } from '@/shared/invest/placedOrders';
import type { Day } from '@/utils/dates';
import { messageOf, textOf, type Fields } from '@/utils/fields';
import { dayText } from '@/utils/storedDates';

import { laterEntriesIn, type FutureOrder } from './log';
import { listing, type Listing, type Waiting } from './waiting';

interface LogAddresses extends Pick<Waiting, 'name' | 'openLog'> {
  currentTransactions: string;
  futureTransactions: string;
  deleteFutureTransaction: string;
  editFutureTransaction: string;
  executeFutureTransaction: string;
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
export const twinLog = (urls: LogAddresses) => ({
  placed: (clientId: string, days: LogWindow) => placedOrders(urls.currentTransactions, clientId, days),
  /** Of the signed-in investor, whose orders ever the log shows beside them. */
  future: (): Listing<FutureOrder[]> =>
    listing(
      {
        url: urls.futureTransactions,
        form: { arnId: getArnIDforAPI(), clientId: getClientIDforAPI(), type: '1', days: '30' },
        read: listOrNone(futureOrderOf),
      },
      laterEntriesIn,
      // They have ids of their own, beside those of the cart.
      { name: `${urls.name} future`, kind: 'later', openLog: urls.openLog },
    ),
  remove: ({ cardId }: FutureOrder): Question<true> => ({
    url: urls.deleteFutureTransaction,
    form: { arnId: getArnIDforAPI(), cardId },
    read: ifSet(() => true),
  }),
  edit: ({ cardId }: FutureOrder, day: Day, amountUnit: string): Question<string> => ({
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
