import type { MenuRow } from '@/shared/invest/RowMenu';

/** The way to a partner's product. */
export interface PartnerRow {
  /** There once the platform has said that the investor may use it. */
  row?: MenuRow;
  /** The tap is still finding out where it leads. */
  isOpening: boolean;
  askAgain: () => unknown;
}
