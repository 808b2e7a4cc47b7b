import { type Fault } from '@/components/messages';
import { unitTypes } from '@/config/tables/orders';
import { limitFault } from '@/shared/invest/limits';
import type { Scheme } from '@/shared/invest/schemes';
import { amountOf, plainDigits, plainUnits, rupeesOf, unitsOf, type Amount } from '@/utils/money';

import { bothWaysFault } from './checks';

export const quantityKinds = unitTypes;

/** How much of a holding leaves it. */
export interface Quantity {
  kind: (typeof quantityKinds)[number];
  text: string;
}

const [inRupees, , ofAll] = quantityKinds;

export const noQuantity: Quantity = { kind: inRupees, text: '' };

export const isMoney = ({ kind }: Quantity) => kind === inRupees;
export const isAll = ({ kind }: Quantity) => kind === ofAll;

type Holding = Pick<Scheme, 'currentValuation' | 'freeAvailableUnits'>;

/** What stands in the field. All units are those that the holding has free. */
export const volumeOf = (quantity: Quantity, { freeAvailableUnits }: Holding) =>
  isAll(quantity) ? freeAvailableUnits : quantity.text;

export const quantityFields = (quantity: Quantity, holding: Holding) => ({
  amountUnitType: quantity.kind.value,
  amountUnit: isAll(quantity)
    ? holding.freeAvailableUnits
    : (isMoney(quantity) ? plainDigits : plainUnits)(quantity.text),
});

/** The least that can leave, as texts. */
export interface Least {
  leastAmount: string;
  leastUnits: string;
}

const ofMoney = {
  under: (least: string) => `Amount should be greater than or equal to minimum redemption amount ${rupeesOf(least)}`,
  over: (most: string) =>
    `Amount should be less than or equal to Current Valuation ${rupeesOf(amountOf(most)?.toFixed())}`,
};
const ofUnits = {
  under: (least: string) => `Units should be greater than or equal to minimum redemption quantity ${least}`,
  over: (most: string) => `Units should be less than or equal to free available units ${amountOf(most)?.toFixed()}`,
};

/** Whether an amount of rupees can leave a holding. */
export const moneyFault = (amount: Amount | undefined, { currentValuation }: Holding, leastAmount: string) =>
  limitFault(amount, { least: leastAmount, most: currentValuation }, ofMoney);

export function quantityFault(quantity: Quantity, holding: Holding, { leastAmount, leastUnits }: Least): Fault {
  const amount = isAll(quantity)
    ? amountOf(holding.freeAvailableUnits)
    : (isMoney(quantity) ? amountOf : unitsOf)(quantity.text);
  if (amount?.lte(0) && isAll(quantity)) return 'You don’t have any free available units.';
  if (!amount?.gt(0)) return bothWaysFault(quantity.text) ?? `Please enter valid ${quantity.kind.label}`;
  if (isAll(quantity)) return undefined;
  if (isMoney(quantity)) return moneyFault(amount, holding, leastAmount);
  return limitFault(amount, { least: leastUnits, most: holding.freeAvailableUnits }, ofUnits);
}
