import { useEffect, useRef } from 'react';

import { DateWheels, openDateDialog } from '@/platform/datePicker';

import { CalendarDialog } from './CalendarDialog';
import { ModalFrame } from './ModalFrame';

interface DateTimePickerProps {
  showPicker?: boolean;
  onDateChange?: (date: Date) => void;
  close?: () => void;
  selectedDate?: Date;
  maximumDate?: Date;
  minimumDate?: Date;
}

interface DialogProps {
  selectedDate: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  onPick: (date: Date) => void;
  onDismiss: () => void;
}

/** The phone's dialog stands outside the app's views; only the handlers may change while it is open. */
function PhoneDialog(props: DialogProps) {
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });
  useEffect(() => {
    const { selectedDate: value, minimumDate, maximumDate } = latest.current;
    return openDateDialog?.({
      value,
      minimumDate,
      maximumDate,
      onPick: (date) => latest.current.onPick(date),
      onDismiss: () => latest.current.onDismiss(),
    });
  }, []);
  return null;
}

const Dialog = openDateDialog ? PhoneDialog : CalendarDialog;

const readable = (date?: Date) => (date && !Number.isNaN(date.getTime()) ? date : undefined);

/** The picked day at the time of day that was there before. */
function withTimeOf(before: Date | undefined, day: Date) {
  const date = new Date(day);
  if (before) date.setHours(before.getHours(), before.getMinutes(), before.getSeconds(), before.getMilliseconds());
  return date;
}

/**
 * Takes a date. The caller holds both the date and whether the picker is shown. Without a date, or with one that
 * cannot be read, it opens on today.
 */
export function DateTimePicker({
  showPicker = false,
  onDateChange,
  close,
  selectedDate: given,
  minimumDate,
  maximumDate,
}: DateTimePickerProps) {
  const selectedDate = readable(given) ?? new Date();
  const bounds = { minimumDate: readable(minimumDate), maximumDate: readable(maximumDate) };
  const pick = (day: Date) => onDateChange?.(withTimeOf(readable(given), day));
  if (DateWheels) {
    return (
      <ModalFrame
        visible={showPicker}
        animation="slide"
        backdrop="#00000050"
        onClose={close}
        label="Choose a date"
        style={{ width: '100%', marginBottom: 30 }}
      >
        <DateWheels value={selectedDate} onPick={pick} {...bounds} />
      </ModalFrame>
    );
  }
  if (!showPicker) return null;
  return (
    <Dialog
      selectedDate={selectedDate}
      onDismiss={() => close?.()}
      onPick={(date) => {
        close?.();
        pick(date);
      }}
      {...bounds}
    />
  );
}
