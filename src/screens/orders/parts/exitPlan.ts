import type { Fault } from '@/components/messages';
import { getFormattedDate, type Day } from '@/utils/dates';
import { countOf } from '@/utils/money';

/** What the investor chooses of a plan that takes something out of a holding again and again. */
export interface ExitChoice {
  count: string;
  frequency: string;
  /** Tomorrow, as long as none is picked. */
  start?: Day;
  firstOrderToday: 'Y' | 'N';
}

/** The plan as it stands: a start that the platform does not take is none. */
export interface ExitPlan extends ExitChoice {
  end: Day | undefined;
}

export const countFault = (count: string): Fault =>
  countOf(count)?.gt(0) ? undefined : 'Enter correct Number of Withdrawals.';

/** Dates as a cart line has them. Where the platform has refused them, it answers for the line as well. */
export const planDates = ({ start, end }: Pick<ExitPlan, 'start' | 'end'>) => ({
  startDate: getFormattedDate(start),
  endDate: end ? getFormattedDate(end) : '',
});
