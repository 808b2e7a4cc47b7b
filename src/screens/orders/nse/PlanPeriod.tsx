import { DateField } from '@/components/DateField';
import { useTomorrow } from '@/session/useToday';

import type { PlanChoice } from './exit';

interface Props {
  plan: Pick<PlanChoice, 'start' | 'end'>;
  change: (part: Partial<PlanChoice>) => void;
}

/** From when until when something leaves a holding. A new start wants a new end. */
export function PlanPeriod({ plan: { start, end }, change }: Props) {
  const tomorrow = useTomorrow();
  return (
    <>
      <DateField
        name="start"
        header="Start Date"
        day={start}
        minimumDate={tomorrow}
        onDateChange={(next) => change({ start: next, end: undefined })}
      />
      <DateField
        name="end"
        header="End Date"
        placeHolder="End Date"
        day={end}
        opensOn={start}
        minimumDate={start}
        onDateChange={(next) => change({ end: next })}
      />
    </>
  );
}
