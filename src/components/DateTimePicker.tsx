import type { DatePickerProps } from '@/platform/datePicker';

export const DateTimePicker = (_: DatePickerProps) => null;
