import dayjs from 'dayjs';

import { indianMinutes, months } from '@/config/tables/timing';

/**
 * A calendar day, 2024-01-05. It is no moment, so it stays the day that was read, wherever the phone travels. Days compare
 * as texts do.
 */
export type Day = `${number}-${number}-${number}`;

const dayIn = (moment: Date) => moment.toISOString().slice(0, 10) as Day;

/** India's day, as the platform and the exchanges count it, wherever the phone is. Views take `useToday`. */
export const today = () => dayIn(new Date(Date.now() + indianMinutes * 60_000));

const lastDay: Day = '9999-12-31';

/**
 * What lies beyond a month goes on into the next one: February 30 is March 1 or 2. A plan of more instalments than the
 * calendar has days for ends with it.
 */
export function dayAt(year: number, month: number, date: number): Day {
  const moment = Date.UTC(year, month - 1, date);
  return moment < Date.parse(lastDay) ? dayIn(new Date(moment)) : lastDay;
}

export const partsOf = (day: Day) => day.split('-').map(Number) as [year: number, month: number, date: number];

export const dateOf = (day: Day) => partsOf(day)[2];

export function addDays(day: Day, count: number) {
  const [year, month, date] = partsOf(day);
  return dayAt(year, month, date + count);
}

/** A form may stay open for days: a day that was picked counts as long as it can still be picked. */
export const stillFrom = (earliest: Day, picked: Day | undefined) =>
  picked && picked >= earliest ? picked : undefined;

export const daysBetween = (first: Day, last: Day) => (Date.parse(last) - Date.parse(first)) / 86_400_000;

/** The same day in another month, or that month's last day. */
export const inMonth = (day: Day, year: number, month: number) =>
  dayAt(year, month, Math.min(dateOf(day), dateOf(dayAt(year, month + 1, 0))));

export function addMonths(day: Day, count: number) {
  const [year, month] = partsOf(day);
  return inMonth(day, year, month + count);
}

/**
 * The first day from this one on that stands at this place in its month. A month without it leads into the next one.
 * Nothing for a place that is no number.
 */
export function nextOn(place: string, from: Day) {
  const [year, month, date] = partsOf(from);
  const wanted = parseInt(place, 10);
  return wanted ? dayAt(year, month + (wanted >= date ? 0 : 1), wanted) : undefined;
}

const write = (order: (year: string, month: string, date: string) => string) => (day: Day | undefined) =>
  day ? order(...(day.split('-') as [string, string, string])) : '-';

const nameOf = (month: string) => months[Number(month) - 1];

/** Jan 05, 2024 */
export const getFormattedDate = write((year, month, date) => `${nameOf(month)} ${date}, ${year}`);

/** 05-Jan-2024 */
export const getNSEFormattedDate = write((year, month, date) => `${date}-${nameOf(month)}-${year}`);

/** 05/01/2024 */
export const getFormattedDateForKYC = write((year, month, date) => `${date}/${month}/${year}`);

/** Jan 05, 2024 14:03:09, by the phone's clock */
export function getDateAndTime(moment: Date) {
  const time = dayjs(moment);
  return time.isValid() ? time.format('MMM DD, YYYY HH:mm:ss') : '-';
}

const monthNamed = (name: string) => months.findIndex((month) => month.toLowerCase() === name.toLowerCase()) + 1;

type Pieces = [string, string, string];

const dayForms: [form: RegExp, read: (pieces: Pieces) => [year: string, month: number, date: string]][] = [
  [/\b(\d{4})-(\d{1,2})-(\d{1,2})/, ([year, month, date]) => [year, Number(month), date]],
  [/\b(\d{1,2})[-/](\d{1,2})[-/](\d{4})\b/, ([date, month, year]) => [year, Number(month), date]],
  [/\b(\d{1,2})[-/ ]([a-z]{3})[a-z]*[-/ ](\d{4})\b/i, ([date, month, year]) => [year, monthNamed(month), date]],
  [/\b([a-z]{3})[a-z]* (\d{1,2}),? (\d{4})\b/i, ([month, date, year]) => [year, monthNamed(month), date]],
];

/** The day that a text names, in any form in which the platform writes one; nothing when it names no real day. */
export function dayOf(text = ''): Day | undefined {
  for (const [form, read] of dayForms) {
    const found = form.exec(text);
    if (!found) continue;
    const [year, month, date] = read(found.slice(1) as Pieces);
    const day = dayAt(Number(year), month, Number(date));
    const [, realMonth, realDate] = partsOf(day);
    return realMonth === month && realDate === Number(date) ? day : undefined;
  }
  return undefined;
}

/** Only a year of four digits is read for certain; two digits may be a day. What cannot be read stays as it came. */
const rewrite =
  (read: (pieces: string[]) => (string | undefined)[]) =>
  (text: string | null = '', separator = '-'): string => {
    // "0000-00-00" says nothing.
    if (!text || !/[1-9a-z]/i.test(text)) return '-';
    const [year = '', month = '', date = ''] = read(text.split(separator));
    const isCertain = /^\s*\d{4}\s*$/.test(year) && parseInt(month, 10) && parseInt(date, 10);
    return isCertain ? getFormattedDate(dayAt(Number(year), parseInt(month, 10), parseInt(date, 10))) : text;
  };

/** 05-01-2024 to Jan 05, 2024 */
export const getFormattedDateForSpecificString = rewrite(([date, month, year]) => [year, month, date]);

/** 2024-01-05 to Jan 05, 2024 */
export const getFormattedDateForReverseSpecificString = rewrite((pieces) => pieces);
