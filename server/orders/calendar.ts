import dayjs, { type Dayjs, type ManipulateType } from 'dayjs';

import { sipDays } from '../data/ordering';

const steps: Record<string, [number, ManipulateType]> = {
  DAILY: [1, 'day'],
  WEEKLY: [1, 'week'],
  MONTHLY: [1, 'month'],
  QUARTERLY: [3, 'month'],
};

export const frequencies = Object.keys(steps);

/** Plans by the month run on one of the exchange's days, the others on any. */
export const daysOf = (frequency: string) => (/^(MONTHLY|QUARTERLY)$/i.test(frequency) ? sipDays : []);

/** The first such day of a month that comes after this one. */
export function firstDay(day: number, after: Dayjs) {
  const inMonth = after.date(day);
  return inMonth.isAfter(after, 'day') ? inMonth : inMonth.add(1, 'month');
}

/** The day of a plan's last instalment. */
export function lastDay(start: Dayjs, frequency: string, count: number) {
  const [length, unit] = steps[frequency.toUpperCase()] ?? steps.MONTHLY;
  return start.add((count - 1) * length, unit);
}

/** A day in one of the forms that the exchanges take; nothing for any other text. */
export function readDay(text: string, ...forms: string[]) {
  const day = dayjs(text);
  return forms.some((form) => day.format(form) === text) ? day.startOf('day') : undefined;
}
