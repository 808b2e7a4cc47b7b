import { firstFault, type Fault } from '@/components/messages';
import { rupeeSymbol } from '@/config/symbols';
import { unitTypes } from '@/config/tables/orders';
import type { Scheme } from '@/shared/invest/schemes';
import { amountOf, plainDigits, plainUnits, unitsOf, type Amount } from '@/utils/money';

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

/** A bound that nobody knows stops nothing: the exchange decides. */
const below = (amount: Amount | undefined, least: string, words: string): Fault => {
  const bound = amountOf(least);
  return bound && amount?.lt(bound) ? words + least : undefined;
};

const above = (amount: Amount | undefined, most: string, words: string): Fault => {
  const bound = amountOf(most);
  return bound && amount?.gt(bound) ? words + bound.toFixed() : undefined;
};

/** Whether an amount of rupees can leave a holding. */
export const moneyFault = (amount: Amount | undefined, { currentValuation }: Holding, leastAmount: string) =>
  firstFault(
    below(amount, leastAmount, `Amount should be greater than or equal to minimum redemption amount ${rupeeSymbol}`),
    above(amount, currentValuation, `Amount should be less than or equal to Current Valuation ${rupeeSymbol}`),
  );

export function quantityFault(quantity: Quantity, holding: Holding, { leastAmount, leastUnits }: Least): Fault {
  const amount = isAll(quantity)
    ? amountOf(holding.freeAvailableUnits)
    : (isMoney(quantity) ? amountOf : unitsOf)(quantity.text);
  if (amount?.lte(0) && isAll(quantity)) return 'You don’t have any free available units.';
  if (!amount?.gt(0)) return `Please enter valid ${quantity.kind.label}`;
  if (isAll(quantity)) return undefined;
  if (isMoney(quantity)) return moneyFault(amount, holding, leastAmount);
  return firstFault(
    below(amount, leastUnits, 'Units should be greater than or equal to minimum redemption quantity '),
    above(amount, holding.freeAvailableUnits, 'Units should be less than or equal to free available units '),
  );
}
