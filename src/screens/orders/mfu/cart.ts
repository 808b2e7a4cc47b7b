import { ifOne, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { mfuCheckoutTransactionTypes, redemptionCompareValues } from '@/config/tables/mfu';
import { AppNavigator } from '@/session/navigator';
import { getArnIDforAPI, getClientIDString } from '@/session/sessionStore';
import { mfuReply, type MfuPlaced } from '@/shared/invest/mfuPlacing';
import { idOf, listIn, listOf, textOf, type Fields, type Id } from '@/utils/fields';
import { grouped, rupeesOf, sumIn } from '@/utils/money';

import { listing, type Listing, type WaitingEntry } from '../exchanges/waiting';

/** The tabs of the checkout. A tab's type is the `investment_type` of its lines. */
export const cartKinds = mfuCheckoutTransactionTypes;

/** The tab that lists a line. */
export const getScreenNumber = (type: string) => cartKinds.findIndex((kind) => kind.type === type);

/** An order that waits in MFU's cart. */
export interface WaitingOrder {
  id: Id;
  schemeName: string;
  /** Into which the money of a switch or transfer goes. */
  targetName: string;
  logo: string;
  folioNo: string;
  transaction: string;
  purchaseAmount: string;
  volumeType: string;
  volume: string;
  /** The day on which it was added. */
  date: string;
}

/** What waits for one account. */
export interface CartGroup {
  id: string;
  clientName: string;
  clientId: Id;
  arnId: Id;
  can: string;
  pan: string;
  moh: string;
  orders: WaitingOrder[];
}

const orderOf = (line: Fields): WaitingOrder => ({
  id: idOf(line.id),
  schemeName: textOf(line.scheme_name),
  targetName: textOf(line.target_scheme_name),
  logo: textOf(line.amc_logo),
  folioNo: textOf(line.folio_number),
  transaction: textOf(line.trans_type),
  purchaseAmount: textOf(line.purchase_amt),
  volumeType: textOf(line.txnVolumeType),
  volume: textOf(line.txnVolume),
  date: textOf(line.date).replace(/ .*/, ''),
});

const groupOf = (group: Fields): CartGroup => ({
  id: textOf(group.id) || `${textOf(group.client_id)} ${textOf(group.can)}`,
  clientName: textOf(group.name),
  clientId: idOf(group.client_id),
  arnId: idOf(group.arn_id),
  can: textOf(group.can),
  pan: textOf(group.pan),
  moh: textOf(group.moh),
  orders: listOf(group.cartItems, orderOf),
});

/** The orders of a tab. */
export const cartOf = (type: string): Listing<CartGroup[]> =>
  listing(
    {
      url: API_URLS.mfu.getCartList,
      json: {
        arn_id: getArnIDforAPI(),
        client_id: getClientIDString(),
        investment_type: type,
        deskType: 'client',
      },
      read: ifOne(({ data }) => listIn(data, groupOf)),
    },
    entriesIn,
    { name: `MFU ${type}`, kind: 'cart', openLog: () => AppNavigator.navigate('MFUTransactionLogs') },
  );

export const removal = ({ clientId }: CartGroup, order: Id): Question<true> => ({
  url: API_URLS.mfu.deleteCartItem,
  json: { arn_id: getArnIDforAPI(), client_id: clientId, cart_id: order },
  read: ifOne(() => true),
});

const desks: Partial<Record<string, string>> = {
  redemption: API_URLS.mfu.placeOrderRedemption,
  swp: API_URLS.mfu.placeOrderSwp,
  switch: API_URLS.mfu.placeOrderSwitch,
  stp: API_URLS.mfu.placeOrderStp,
};

/** New fund offers are listed under a name of their own, and placed as purchases. */
export const placing = (type: string, group: CartGroup, orders: readonly Id[], ip: string): Question<MfuPlaced> => ({
  url: desks[type] ?? API_URLS.mfu.placeOrderPurchaseSip,
  json: {
    arn_id: group.arnId,
    client_id: group.clientId,
    can: group.can,
    ip,
    cartIds: JSON.stringify(orders),
    orderSource: 'mobile',
    investment_type: type === 'NFO' ? 'B' : type,
    deskType: 'client',
  },
  ...mfuReply,
});

export const isMove = (type: string) => type === 'switch' || type === 'stp';
/** By amount or by units, as the investor likes. */
export const isSale = (type: string) => type === 'redemption' || type === 'switch';

export const isInUnits = ({ volumeType }: Pick<WaitingOrder, 'volumeType'>) =>
  volumeType === redemptionCompareValues['No. of Units'] || volumeType === redemptionCompareValues['All Units'];

/** What an order is about, as its card shows it. */
export function quantityOf(order: WaitingOrder) {
  const { purchaseAmount, volume, volumeType } = order;
  if (purchaseAmount) return rupeesOf(grouped(purchaseAmount));
  return volumeType === redemptionCompareValues.Amount ? rupeesOf(grouped(volume), '-') : volume;
}

/** Empty where an amount cannot be read: then nobody knows what they come to. */
const totalOf = (texts: readonly string[]) => sumIn(texts.filter(Boolean))?.toFixed() ?? '';

/** What the ticked orders of a tab come to. Units count only where an order may be by units. */
export function totalsOf(type: string, orders: readonly WaitingOrder[]) {
  const volumes = (some: readonly WaitingOrder[]) => totalOf(some.map(({ volume }) => volume));
  if (isSale(type)) {
    const inMoney = orders.filter(({ volumeType }) => volumeType === redemptionCompareValues.Amount);
    return { amount: volumes(inMoney), units: volumes(orders.filter(isInUnits)) };
  }
  return { amount: type === 'stp' ? volumes(orders) : totalOf(orders.map(({ purchaseAmount }) => purchaseAmount)) };
}

/** The orders of a tab, as the investor tells them apart. */
export const entriesIn = (groups: readonly CartGroup[]): WaitingEntry[] =>
  groups.flatMap(({ can, orders }) =>
    orders.map((order) => ({
      id: String(order.id),
      text: [
        [order.transaction, quantityOf(order)].join(' ').trim(),
        [order.schemeName, order.targetName].filter(Boolean).join(' to '),
        order.folioNo && `folio ${order.folioNo}`,
      ]
        .filter(Boolean)
        .join(', '),
      owner: can,
      fund: order.targetName || order.schemeName,
    })),
  );
