import dayjs, { type Dayjs, type ManipulateType } from 'dayjs';

import { sipDays } from '../data/ordering';

type Step = [length: number, unit: ManipulateType];

const steps: Record<string, Step> = {
  DAILY: [1, 'day'],
  WEEKLY: [1, 'week'],
  MONTHLY: [1, 'month'],
  QUARTERLY: [3, 'month'],
};

export const frequencies = Object.keys(steps);

/** NSE and MFU write letters. */
const letters: Record<string, Step> = {
  D: steps.DAILY,
  W: steps.WEEKLY,
  F: [2, 'week'],
  M: steps.MONTHLY,
  OM: steps.MONTHLY,
  Q: steps.QUARTERLY,
  H: [6, 'month'],
};

/** How far apart the days of a plan are. */
export const stepOf = (frequency: string): Step =>
  steps[frequency.toUpperCase()] ?? letters[frequency] ?? steps.MONTHLY;

/** The days on which a plan moves money. */
export interface Schedule {
  start: Dayjs;
  end: Dayjs;
  every: Step;
}

/** The first of them after this day; none once the plan is over. */
export function nextDay({ start, end, every: [length, unit] }: Schedule, after: Dayjs) {
  let day = start;
  for (let count = 1; !day.isAfter(after, 'day'); count++) day = start.add(count * length, unit);
  return day.isAfter(end, 'day') ? undefined : day;
}

/** Plans by the month run on one of the exchange's days, the others on any. */
export const daysOf = (frequency: string) => (/^(MONTHLY|QUARTERLY)$/i.test(frequency) ? sipDays : []);

/** The first such day of a month that comes after this one. */
export function firstDay(day: number, after: Dayjs) {
  const inMonth = after.date(day);
  return inMonth.isAfter(after, 'day') ? inMonth : inMonth.add(1, 'month');
}

/** The day of a plan's last instalment. */
export function lastDay(start: Dayjs, frequency: string, count: number) {
  const [length, unit] = stepOf(frequency);
  return start.add((count - 1) * length, unit);
}

/** A day in one of the forms that the exchanges take; nothing for any other text. */
export function readDay(text: string, ...forms: string[]) {
  const day = dayjs(text);
  return forms.some((form) => day.format(form) === text) ? day.startOf('day') : undefined;
}
