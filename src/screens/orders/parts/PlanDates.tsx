import { useState, type PropsWithChildren } from 'react';

import downArrow from '@/assets/images/bseInvest/downArrow.svg';
import { CustomButton } from '@/components/buttons';
import { CustomTextInput } from '@/components/CustomTextInput';
import { DateField } from '@/components/DateField';
import type { FieldName } from '@/components/faults';
import { useToldFault } from '@/components/FieldFault';
import { TickBox } from '@/components/TickBox';
import { useTomorrow } from '@/session/useToday';
import { addDays, getFormattedDate, type Day } from '@/utils/dates';

interface AdvanceProps {
  text?: string;
  startsOpen?: boolean;
  /** The fields in it. One that is at fault has to be seen. */
  fields?: readonly FieldName[];
}

/** What most investors leave as it comes. */
export function Advance({
  text = 'Advance',
  startsOpen = false,
  fields = ['start', 'end'],
  children,
}: PropsWithChildren<AdvanceProps>) {
  const told = useToldFault();
  const [known, setKnown] = useState(told);
  const [isOpen, setIsOpen] = useState(startsOpen);
  if (told !== known) {
    setKnown(told);
    if (told && fields.some((name) => name === told.field)) setIsOpen(true);
  }
  return (
    <>
      <CustomButton look="link" text={text} rightImage={downArrow} onPress={() => setIsOpen(!isOpen)} />
      {isOpen && children}
    </>
  );
}

interface Props {
  /** What the dates are called, where it is not just that. */
  kind?: string;
  start?: Day;
  end: Day | undefined;
  firstOrderToday: 'Y' | 'N';
  /** Tomorrow, unless the plan may begin earlier. */
  earliest?: Day;
  /** Where the picker of the start opens, if not there. */
  opensOn?: Day;
  onStart: (start: Day) => void;
  /** Only where the end is the investor's own choice. */
  onEnd?: (end: Day) => void;
  /** What a tap on the end says as long as there is no start. */
  noStart?: string;
  onFirstToday: (choice: 'Y' | 'N') => void;
}

/** From when until when a plan runs, and whether it begins with an order today. */
export function PlanDates({
  kind = '',
  start,
  end,
  firstOrderToday,
  earliest,
  opensOn,
  onStart,
  onEnd,
  noStart,
  onFirstToday,
}: Props) {
  const tomorrow = useTomorrow();
  return (
    <>
      <DateField
        name="start"
        header={`${kind}Start Date`}
        placeHolder="Start Date"
        day={start}
        opensOn={opensOn ?? earliest ?? tomorrow}
        minimumDate={earliest ?? tomorrow}
        onDateChange={onStart}
      />
      {onEnd ? (
        <DateField
          name="end"
          header={`${kind}End Date`}
          placeHolder="End Date"
          day={end}
          opensOn={start}
          minimumDate={start && addDays(start, 1)}
          refusal={start ? undefined : noStart}
          onDateChange={onEnd}
        />
      ) : (
        <CustomTextInput
          name="end"
          header={`${kind}End Date`}
          placeHolder="End Date"
          value={end ? getFormattedDate(end) : ''}
          editable={false}
        />
      )}
      <TickBox
        text="First Order Today"
        isTicked={firstOrderToday === 'Y'}
        onChange={(isTicked) => onFirstToday(isTicked ? 'Y' : 'N')}
      />
    </>
  );
}
