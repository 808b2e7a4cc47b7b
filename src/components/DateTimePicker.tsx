import { useEffect, useRef, useState } from 'react';

import { DateWheels, openDateDialog } from '@/platform/datePicker';
import { dayAt, partsOf, today, type Day } from '@/utils/dates';

import type { Bounds } from './calendar';
import { CalendarDialog } from './CalendarDialog';
import { ModalFrame } from './ModalFrame';

interface DialogProps extends Bounds {
  selectedDate: Day;
  onPick: (day: Day) => void;
  onDismiss: () => void;
}

/** The phone's pickers know moments alone: noon is on the same day wherever clocks are put forward or back. */
function noonOf(day: Day) {
  const [year, month, date] = partsOf(day);
  return new Date(year, month - 1, date, 12);
}

const dayShown = (picked: Date) => dayAt(picked.getFullYear(), picked.getMonth() + 1, picked.getDate());

const forPhone = ({ selectedDate, minimumDate, maximumDate }: DialogProps) => ({
  value: noonOf(selectedDate),
  minimumDate: minimumDate && noonOf(minimumDate),
  maximumDate: maximumDate && noonOf(maximumDate),
});

/** The phone's dialog stands outside the app's views; only the handlers may change while it is open. */
function PhoneDialog(props: DialogProps) {
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });
  useEffect(
    () =>
      openDateDialog?.({
        ...forPhone(latest.current),
        onPick: (date) => latest.current.onPick(dayShown(date)),
        onDismiss: () => latest.current.onDismiss(),
      }),
    [],
  );
  return null;
}

/**
 * Wheels report each turn. The limits stay where they were at the opening: what follows the day that was just turned to
 * would leave no way back.
 */
function Wheels(props: DialogProps) {
  const { value, ...limits } = forPhone(props);
  const [firstLimits] = useState(limits);
  return (
    <ModalFrame
      visible
      animation="slide"
      backdrop="#00000050"
      onClose={props.onDismiss}
      label="Choose a date"
      style={{ width: '100%', marginBottom: 30 }}
    >
      {DateWheels && <DateWheels value={value} {...firstLimits} onPick={(date) => props.onPick(dayShown(date))} />}
    </ModalFrame>
  );
}

const Dialog = DateWheels ? Wheels : openDateDialog ? PhoneDialog : CalendarDialog;

interface DateTimePickerProps extends Bounds {
  showPicker: boolean;
  /** Where it opens. */
  selectedDate?: Day;
  onDateChange: (day: Day) => void;
  close: () => void;
}

/** Takes a day. The caller holds both the day and whether the picker is shown. */
export function DateTimePicker({
  showPicker,
  selectedDate = today(),
  onDateChange,
  close,
  ...bounds
}: DateTimePickerProps) {
  if (!showPicker) return null;
  const pick = (day: Day) => {
    if (!DateWheels) close();
    onDateChange(day);
  };
  return <Dialog selectedDate={selectedDate} onPick={pick} onDismiss={close} {...bounds} />;
}
