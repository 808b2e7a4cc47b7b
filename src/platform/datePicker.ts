export interface DatePickerProps {
  showPicker?: boolean;
  onDateChange?: (date: Date) => void;
  close?: () => void;
  selectedDate?: Date;
  maximumDate?: Date;
  minimumDate?: Date;
}
