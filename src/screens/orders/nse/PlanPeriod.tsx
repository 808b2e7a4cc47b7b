import { DateField } from '@/components/DateField';
import { getFormattedDate } from '@/utils/dates';

import { tomorrow } from '../parts/exitPlan';

import type { PlanChoice } from './exit';

interface Props {
  plan: Pick<PlanChoice, 'start' | 'end'>;
  change: (part: Partial<PlanChoice>) => void;
}

/** From when until when something leaves a holding. A new start wants a new end. */
export const PlanPeriod = ({ plan: { start, end }, change }: Props) => (
  <>
    <DateField
      header="Start Date"
      placeHolder="Start Date"
      value={getFormattedDate(start)}
      selectedDate={start}
      minimumDate={tomorrow()}
      onDateChange={(next) => change({ start: next, end: undefined })}
    />
    <DateField
      header="End Date"
      placeHolder="End Date"
      value={end ? getFormattedDate(end) : ''}
      selectedDate={end ?? start}
      minimumDate={start}
      onDateChange={(next) => change({ end: next })}
    />
  </>
);
