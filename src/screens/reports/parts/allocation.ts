import type { Slice } from '@/components/chart/charts';
import { isOmbra } from '@/config/build';
import type { FamilyAllocation } from '@/shared/family/mfReport';
import { ombraColorShades, ownColor } from '@/theme/chartColors';
import { inTurn } from '@/utils/lists';
import { rupees } from '@/utils/money';
import { getFirstLetterCapital } from '@/utils/text';

export interface AllocationPoint {
  name: string;
  /** In per cent, where that is told. */
  share?: number;
  color: string;
  /** What it is worth, where that is told. */
  amount: string;
}

/** What the platform does not tell is unknown, not zero. */
export const shareText = (share?: number) => (share === undefined ? '-' : `${share}%`);

const toPaise = (value: number) => Number(value.toFixed(2));

/** How money is divided, as the ring and the list beside it show it. */
export const allocationPoints = (allocation: readonly FamilyAllocation[], firstShade = 0): AllocationPoint[] =>
  allocation.map(({ asset_type, holding, holdingAmount, color_code }, place) => ({
    name: getFirstLetterCapital(asset_type) || '-',
    share: holding === undefined ? undefined : toPaise(holding),
    color: isOmbra ? inTurn(ombraColorShades, place + firstShade) : color_code || ownColor(asset_type),
    amount: rupees(holdingAmount === undefined ? undefined : toPaise(Math.max(0, holdingAmount))),
  }));

export const slicesOf = (points: readonly AllocationPoint[]): Slice[] =>
  points.map(({ name, share, color, amount }) => ({
    name,
    y: share ?? 0,
    color,
    words: amount ? `${amount} (${shareText(share)})` : shareText(share),
  }));
