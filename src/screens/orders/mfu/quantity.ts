import type { Fault } from '@/components/messages';
import { redemptionCompareValues, redemptionValues } from '@/config/tables/mfu';
import { limitFault } from '@/shared/invest/limits';
import type { MfuThreshold } from '@/shared/invest/mfuLimits';
import type { MfuHolding } from '@/shared/invest/mfuSchemes';
import { amountOf, plainDigits, plainUnits, rupeesOf, unitsOf, type Amount } from '@/utils/money';

import { bothWaysFault } from '../parts/checks';

import { amountLimitFault, isPositive } from './limits';

export const quantityKinds = redemptionValues;

export type QuantityKind = (typeof quantityKinds)[number];

/** How much of a holding is to be sold or moved. */
export interface MfuQuantity {
  kind: QuantityKind;
  text: string;
}

export const noQuantity: MfuQuantity = { kind: quantityKinds[0], text: '' };

export const isAll = ({ kind }: MfuQuantity) => kind.value === redemptionCompareValues['All Units'];
export const isMoney = ({ kind }: MfuQuantity) => kind.value === redemptionCompareValues.Amount;

/** What stands in the field. All units are those of the holding, as the platform wrote them. */
export const volumeOf = (quantity: MfuQuantity, holding: MfuHolding) =>
  isAll(quantity) ? holding.freeAvailableUnits : quantity.text;

/** What goes into the order. */
export const plainVolumeOf = (quantity: MfuQuantity, holding: MfuHolding) =>
  isAll(quantity) ? holding.freeAvailableUnits : (isMoney(quantity) ? plainDigits : plainUnits)(quantity.text);

export function quantityHint(quantity: MfuQuantity, holding: MfuHolding, row: MfuThreshold | undefined) {
  if (!isMoney(quantity)) return `Free Available Units ${String(holding.freeAvailableUnits) || '-'}`;
  if (!row?.minAmount || !row.maxAmount || !holding.currentValuation) return '';
  return `Min ${rupeesOf(row.minAmount)}\nMax ${rupeesOf(holding.currentValuation)}`;
}

/** A purchase has an amount alone. */
export function lumpsumFault(text: string, row: MfuThreshold | undefined): Fault {
  const amount = amountOf(text);
  return isPositive(amount) ? amountLimitFault(amount, row) : 'Please enter valid amount';
}

const names: Record<string, string> = { A: 'amount', U: 'units', E: 'value' };

const wordsFor = (what: string, write = (limit: string) => limit) => ({
  under: (least: string) => `Minimum ${what} should be ${write(least)}`,
  over: (most: string) => `Maximum ${what} should be ${write(most)}`,
});
const ofMoney = wordsFor('amount', (limit) => rupeesOf(limit, '-'));
const ofUnits = wordsFor('units');

function moneyFault(amount: Amount, { currentValuation }: MfuHolding, row: MfuThreshold | undefined): Fault {
  // What cannot be valued cannot be sold by its value.
  if (!amountOf(currentValuation)) return ofMoney.over(currentValuation);
  return limitFault(amount, { least: row?.minAmount, most: currentValuation }, ofMoney);
}

const unitsFault = (units: Amount, { freeAvailableUnits }: MfuHolding, row: MfuThreshold | undefined) =>
  limitFault(units, { least: row?.minUnits, most: String(freeAvailableUnits) }, ofUnits);

export function mfuQuantityFault(quantity: MfuQuantity, holding: MfuHolding, row: MfuThreshold | undefined): Fault {
  const volume = volumeOf(quantity, holding);
  if (!volume) return 'Please enter value';
  const amount = isAll(quantity) ? amountOf(volume) : (isMoney(quantity) ? amountOf : unitsOf)(quantity.text);
  if (!isPositive(amount)) return bothWaysFault(quantity.text) ?? `Please enter valid ${names[quantity.kind.value]}`;
  if (isAll(quantity)) return undefined;
  return isMoney(quantity) ? moneyFault(amount, holding, row) : unitsFault(amount, holding, row);
}
