import type { Asset, CreditLine } from '../data/assets';

import { sumOf } from './amounts';
import { xirr } from './xirr';

/** Rupees today: a market's price, or what interest has made of it. */
export const worthOf = ({ cost, value, rate = 0, age }: Asset) =>
  value ?? Math.round(cost * (1 + rate / 100) ** (age / 12));

/** Rupees on the last day of what earns interest. */
export const maturityOf = ({ cost, rate = 0, term = 0 }: Asset) => Math.round(cost * (1 + rate / 100) ** (term / 12));

const daysOf = (months: number) => Math.round((months * 365) / 12);

/** What any set of assets cost and is worth. */
export function wealthOf(assets: Asset[]) {
  const cost = Number(sumOf(assets.map((asset) => asset.cost)));
  const value = Number(sumOf(assets.map(worthOf)));
  const flows = assets.map((asset) => ({ daysAgo: daysOf(asset.age), amount: -asset.cost }));
  return {
    cost,
    value,
    gain: value - cost,
    absoluteReturn: cost ? ((value - cost) / cost) * 100 : 0,
    xirr: cost ? xirr([...flows, { daysAgo: 0, amount: value }]) : 0,
  };
}

/** What is still owed, with the interest and charges that are due. */
export const owedOn = ({ drawn, interestDue, chargesDue }: CreditLine) =>
  Number(sumOf([drawn, interestDue, chargesDue]));
