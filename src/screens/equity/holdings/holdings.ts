import { fieldsOf, listIn, textOf, textsIn, type Fields } from '@/utils/fields';
import type { Entry } from '@/shared/sendOnce';
import { amountOf, rupees, type Amount } from '@/utils/money';
import type { TextTone } from '@/theme/text';

import { momentOf } from '../moments';
import { endpoints, own } from '../questions';

const amountIn = (value: unknown) => amountOf(textOf(value));

function holdingOf(fields: Fields) {
  const [quantity, cost, lastPrice] = [fields.holdingquantity, fields.price, fields.closeprice].map(amountIn);
  const value = lastPrice && quantity?.times(lastPrice);
  return {
    /** Without one of its own, a holding must not open another's page, where that one is sold. */
    id: textOf(fields._id) || `${textOf(fields.nsetradingsymbol)} ${textOf(fields.exchangesegment1)}`,
    symbol: textOf(fields.nsetradingsymbol),
    exchange: textOf(fields.exchangesegment1),
    updated: momentOf(fields.updatedAt),
    quantity,
    /** Of one share, on average. */
    cost,
    lastPrice,
    value,
    gain: cost && quantity && value?.minus(quantity.times(cost)),
  };
}

export type Holding = ReturnType<typeof holdingOf>;

/** The shares that the investor holds with the partner. */
export const myHoldings = () => own(endpoints.getMyHoldings, (data) => listIn(data, holdingOf));

export const holdingNamed = (id: string, holdings: readonly Holding[] | undefined) =>
  holdings?.find((holding) => holding.id === id);

export const toneOfGain = (gain: Amount | undefined): TextTone => {
  if (!gain || gain.eq(0)) return 'plain';
  return gain.lt(0) ? 'loss' : 'gain';
};

export const exact = (amount: Amount | undefined) => rupees(amount, 'paise', '');

function orderOf(fields: Fields) {
  const [day = '', time = ''] = textOf(fields.ordDtTm).split(' ');
  return {
    ...textsIn(fields, ['trdSym', 'nOrdNo', 'ordSt', 'rejRsn']),
    day,
    time,
    price: amountIn(fields.prc),
    quantity: textOf(fields.qty),
  };
}

export type Order = ReturnType<typeof orderOf>;

/** What the investor has bought and sold, or wants to. */
export const orderBook = () => own(endpoints.getHoldingsHistory, (data) => listIn(fieldsOf(data).data, orderOf));

/** The orders for these shares as the investor tells them apart. One that was rejected or cancelled has not arrived. */
export const entriesOf = (orders: readonly Order[], symbol: string): Entry[] =>
  orders
    .filter(({ trdSym, ordSt }) => trdSym === symbol && !/reject|cancel/i.test(ordSt))
    .map(({ nOrdNo, quantity, price, day, time, ordSt }) => ({
      id: nOrdNo,
      text: [`${quantity} shares`, exact(price), `${day} ${time}`.trim(), ordSt].filter(Boolean).join(', '),
    }));
