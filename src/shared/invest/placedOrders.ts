import { listOrNone, type Question } from '@/api/questions';
import { getArnIDforAPI } from '@/session/sessionStore';
import { textOf, type Fields } from '@/utils/fields';
import { rupeesOf } from '@/utils/money';

/** How many past days a log shows. */
export const logWindows = ['3', '6', '30', '90'] as const;

export type LogWindow = (typeof logWindows)[number];

export interface PlacedOrder {
  when: string;
  folioNo: string;
  clientName: string;
  /** The kind of order, as a label. */
  type: string;
  schemeName: string;
  quantity: string;
  holding: string;
  clientCode: string;
  memberId: string;
  /** What the exchange has answered. */
  response: string;
  /** The order waits for the investor's authorisation, … */
  needsAuthorisation: boolean;
  /** … or for the payment. */
  needsPayment: boolean;
}

function placedOrderOf(order: Fields): PlacedOrder {
  const [quantity, type] = [order.amountUnit, order.TransactionType].map(textOf);
  const isMoney = textOf(order.amountUnitType).toLowerCase() === 'amount';
  const isSale = type === 'Redemption' || type === 'Swp';
  return {
    when: textOf(order.DateTime),
    folioNo: textOf(order.folioNo),
    clientName: textOf(order.clientName),
    type: textOf(order.type),
    schemeName: textOf(order.schemeName),
    quantity: isMoney ? rupeesOf(quantity, '-') : `Unit: ${quantity}`,
    holding: textOf(order.holding),
    clientCode: textOf(order.bseClientCode),
    memberId: textOf(order.memberId),
    response: textOf(order.responce),
    needsAuthorisation: !!order['2fa_link'],
    needsPayment: !!order.payment_link && !isSale,
  };
}

/** A member's latest orders through BSE or ICEX. */
export const placedOrders = (url: string, clientId: string, days: LogWindow): Question<PlacedOrder[]> => ({
  url,
  form: { arnId: getArnIDforAPI(), clientId, type: '1', days },
  read: listOrNone(placedOrderOf),
});
