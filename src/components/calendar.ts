export interface Bounds {
  minimumDate?: Date;
  maximumDate?: Date;
}

const dayNumber = (date: Date) => date.getFullYear() * 10000 + date.getMonth() * 100 + date.getDate();

export const isSameDay = (one: Date, other: Date) => dayNumber(one) === dayNumber(other);

/** Bounds count by the day, whatever time of day they carry. */
export const isAllowed = (date: Date, { minimumDate, maximumDate }: Bounds) =>
  (!minimumDate || dayNumber(date) >= dayNumber(minimumDate)) &&
  (!maximumDate || dayNumber(date) <= dayNumber(maximumDate));

export function nearestAllowed(date: Date, bounds: Bounds) {
  if (isAllowed(date, bounds)) return date;
  const { minimumDate, maximumDate } = bounds;
  return maximumDate && date > maximumDate ? maximumDate : minimumDate!;
}

/** False when every day of the month lies outside the bounds. */
export const hasAllowedDay = (year: number, month: number, { minimumDate, maximumDate }: Bounds) =>
  isAllowed(new Date(year, month + 1, 0), { minimumDate }) && isAllowed(new Date(year, month, 1), { maximumDate });

/** The month's days in weeks from Sunday; places before the first day are empty. */
export function daysOfMonth(year: number, month: number): (Date | undefined)[] {
  const places = new Date(year, month, 1).getDay();
  const count = new Date(year, month + 1, 0).getDate();
  return [
    ...Array.from({ length: places }, () => undefined),
    ...Array.from({ length: count }, (_, index) => new Date(year, month, index + 1)),
  ];
}

/** The same day in another month, or that month's last day. */
export function inMonth(date: Date, year: number, month: number) {
  const last = new Date(year, month + 1, 0);
  return date.getDate() > last.getDate() ? last : new Date(year, month, date.getDate());
}

export function yearsWithin({ minimumDate, maximumDate }: Bounds) {
  const first = minimumDate?.getFullYear() ?? 1900;
  const last = maximumDate?.getFullYear() ?? new Date().getFullYear() + 100;
  return Array.from({ length: last - first + 1 }, (_, index) => first + index);
}
