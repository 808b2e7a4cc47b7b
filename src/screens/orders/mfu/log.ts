import { redemptionCompareValues } from '@/config/tables/mfu';
import type { LoggedOrder, LoggedScheme } from '@/shared/invest/mfuLog';
import { grouped, rupeesOf, sumIn, type Amount } from '@/utils/money';

import { isInUnits } from './cart';

const sumWhere = ({ schemes }: LoggedOrder, isMeant: (scheme: LoggedScheme) => boolean) =>
  sumIn(schemes.filter(isMeant).flatMap(({ volume }) => volume || []));

const ofType = (type: string) => (scheme: LoggedScheme) => scheme.volumeType === type;

/** What an order comes to; a text that is empty has nothing to say. */
export function loggedTotals(order: LoggedOrder) {
  const shown = (sum?: Amount) => (sum?.gt(0) ? grouped(sum.toFixed()) : '');
  const units = shown(sumWhere(order, isInUnits));
  switch (order.type) {
    case 'swp':
    case 'stp':
      return { amount: shown(sumWhere(order, ofType(redemptionCompareValues.STP))), units };
    case 'sip':
    case 'lumpsum':
      return { amount: rupeesOf(grouped(order.totalAmount), '-'), units };
    default:
      return { amount: rupeesOf(shown(sumWhere(order, ofType(redemptionCompareValues.Amount)))), units };
  }
}
