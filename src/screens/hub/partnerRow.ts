import type { Asked } from '@/session/answers';
import type { MenuRow } from '@/shared/invest/RowMenu';

/** The way to a partner's product. */
export interface PartnerRow {
  /** There once the platform has said that the investor may use it. */
  row?: MenuRow;
  /** Nobody knows whether the investor may: a row that is missing for that must not look like a no. */
  isLost: boolean;
  /** The tap is still finding out where it leads. */
  isOpening: boolean;
  askAgain: () => unknown;
}

export const isLost = ({ isMissing, isRefused }: Pick<Asked<unknown>, 'isMissing' | 'isRefused'>) =>
  isMissing && !isRefused;
