import { Big } from 'big.js';

import { rupeeSymbol } from '@/config/symbols';
import { redemptionCompareValues } from '@/config/tables/mfu';
import type { LoggedOrder, LoggedScheme } from '@/shared/invest/mfuLog';
import { amountOf, grouped, sumOf } from '@/utils/money';

import { isInUnits } from './cart';

const sumWhere = ({ schemes }: LoggedOrder, isMeant: (scheme: LoggedScheme) => boolean) =>
  sumOf(schemes.filter(isMeant).map(({ volume }) => amountOf(volume) ?? new Big(0)));

const ofType = (type: string) => (scheme: LoggedScheme) => scheme.volumeType === type;

/** What an order comes to; a text that is empty has nothing to say. */
export function loggedTotals(order: LoggedOrder) {
  const shown = (sum: Big, sign = '') => (sum.gt(0) ? sign + grouped(sum.toFixed()) : '');
  const units = shown(sumWhere(order, isInUnits));
  switch (order.type) {
    case 'swp':
    case 'stp':
      return { amount: shown(sumWhere(order, ofType(redemptionCompareValues.STP))), units };
    case 'sip':
    case 'lumpsum':
      return { amount: order.totalAmount ? rupeeSymbol + grouped(order.totalAmount) : '-', units };
    default:
      return { amount: shown(sumWhere(order, ofType(redemptionCompareValues.Amount)), rupeeSymbol), units };
  }
}
