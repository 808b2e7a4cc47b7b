import { dateOf, dayAt, partsOf, today, type Day } from '@/utils/dates';

export interface Bounds {
  minimumDate?: Day;
  maximumDate?: Day;
}

export const isAllowed = (day: Day, { minimumDate = day, maximumDate = day }: Bounds) =>
  minimumDate <= day && day <= maximumDate;

export function nearestAllowed(day: Day, bounds: Bounds) {
  if (isAllowed(day, bounds)) return day;
  const { minimumDate, maximumDate } = bounds;
  return maximumDate && day > maximumDate ? maximumDate : minimumDate!;
}

/** False when every day of the month lies outside the bounds. */
export const hasAllowedDay = (year: number, month: number, { minimumDate, maximumDate }: Bounds) =>
  isAllowed(dayAt(year, month + 1, 0), { minimumDate }) && isAllowed(dayAt(year, month, 1), { maximumDate });

/** The month's days in weeks from Sunday; places before the first day are empty. */
export function daysOfMonth(year: number, month: number): (Day | undefined)[] {
  const places = new Date(dayAt(year, month, 1)).getUTCDay();
  const count = dateOf(dayAt(year, month + 1, 0));
  return [
    ...Array.from({ length: places }, () => undefined),
    ...Array.from({ length: count }, (_, index) => dayAt(year, month, index + 1)),
  ];
}

const yearOf = (day: Day) => partsOf(day)[0];

export function yearsWithin({ minimumDate, maximumDate }: Bounds) {
  const first = minimumDate ? yearOf(minimumDate) : 1900;
  const last = maximumDate ? yearOf(maximumDate) : yearOf(today()) + 100;
  return Array.from({ length: last - first + 1 }, (_, index) => first + index);
}
