import dayjs from 'dayjs';

import { months } from '@/config/tables/timing';

/** A form or a reply may hold an empty text where a date is to come. */
type DateOrNone = Date | null | '';

const write = (date: DateOrNone, pattern: string, withoutDate = '') => {
  if (!date) return withoutDate || '-';
  const day = dayjs(date);
  return day.isValid() ? day.format(pattern) : '-';
};

/** Jan 05, 2024 */
export const getFormattedDate = (date: DateOrNone = new Date(), fallback = '') => write(date, 'MMM DD, YYYY', fallback);

/** 05-Jan-2024 */
export const getNSEFormattedDate = (date: DateOrNone = new Date(), fallback = '') =>
  write(date, 'DD-MMM-YYYY', fallback);

/** 05-Jan-2024 */
export const getBSEV2DateFormat = (date: DateOrNone = new Date()) => write(date, 'DD-MMM-YYYY');

/** 05/01/2024 */
export const getFormattedDateForKYC = (date: DateOrNone = new Date()) => write(date, 'DD/MM/YYYY');

/** 2024-01-05 */
export const getDateForPAndLRequest = (date: DateOrNone = new Date()) => write(date, 'YYYY-MM-DD');

/** Jan 05, 2024 14:03:09 */
export const getDateAndTime = (date: DateOrNone = new Date()) => write(date, 'MMM DD, YYYY HH:mm:ss');

const monthNamed = (name = '') => {
  const index = months.findIndex((month) => month.toLowerCase() === name.toLowerCase());
  return index < 0 ? NaN : index;
};

// A time may stand behind the day, so only the piece's first digits count. The platform's "00-00-0000" is no day.
const localDay = (year: number, monthIndex: number, day = '') => new Date(year, monthIndex, parseInt(day, 10) || NaN);

const monthNumbered = (month = '') => parseInt(month, 10) - 1;

const wholeNumber = (piece = '') => (piece.trim() ? Number(piece) : NaN);

/** Reads 05/01/2024 as local midnight; an empty text is now. */
export const getDateObjectFromString = (text = '') => {
  if (!text) return new Date();
  const [day, month, year] = text.split('/');
  return localDay(parseInt(year, 10), monthNumbered(month), day);
};

/** Reads 05-Jan-2024 as midnight UTC; an empty text is now. */
export const getNSEDateObjectFromString = (text = '') => {
  if (!text) return new Date();
  const [day, month, year] = text.split('-');
  return new Date(months.includes(month) ? Date.UTC(Number(year), months.indexOf(month), parseInt(day, 10)) : NaN);
};

/** Reads 05-Jan-2024 or 05/Jan/2024 as local midnight. */
export const getDateObjectForBSEV2FromString = (text: string) => {
  const [day, month, year] = text.split(/[-/]/);
  return localDay(wholeNumber(year), monthNamed(month), day);
};

/** Reads 31-dec-2025 as local midnight; a text that is no such date is now, an empty one "-". */
export const getDateForMonthNameString = (text = '', separator = '-') => {
  if (!text) return '-';
  const [day, month, year] = text.split(separator);
  const date = localDay(wholeNumber(year), monthNamed(month), day);
  return isNaN(date.getTime()) ? new Date() : date;
};

/**
 * The day that a record names, whatever stands behind it: 1990-01-05T00:00:00Z is the fifth of January everywhere. Nothing
 * for what names none.
 */
export const calendarDay = (text: unknown) => {
  const [, year, month, day] = /^(\d{4})-(\d\d)-(\d\d)/.exec(String(text)) ?? [];
  return year ? localDay(Number(year), monthNumbered(month), day) : undefined;
};

const dayForms: [form: RegExp, read: (pieces: string[]) => [year: string, month: number, day: string]][] = [
  [/\b(\d{4})-(\d{1,2})-(\d{1,2})/, ([year, month, day]) => [year, monthNumbered(month), day]],
  [/\b(\d{1,2})[-/](\d{1,2})[-/](\d{4})\b/, ([day, month, year]) => [year, monthNumbered(month), day]],
  [/\b(\d{1,2})[-/ ]([a-z]{3})[a-z]*[-/ ](\d{4})\b/i, ([day, month, year]) => [year, monthNamed(month), day]],
  [/\b([a-z]{3})[a-z]* (\d{1,2}),? (\d{4})\b/i, ([month, day, year]) => [year, monthNamed(month), day]],
];

/** The calendar day of a text, in any form in which the platform writes one; nothing when it names no real day. */
export function dayOf(text: string): Date | undefined {
  for (const [form, read] of dayForms) {
    const found = form.exec(text);
    if (!found) continue;
    const [year, month, day] = read(found.slice(1));
    const date = localDay(Number(year), month, day);
    return date.getMonth() === month && date.getDate() === Number(day) ? date : undefined;
  }
  return undefined;
}

/** Only a year of four digits is read for certain; two digits may be a day. */
const certainDay = (year = '', month = '', day = '') =>
  localDay(/^\d{4}$/.test(year.trim()) ? Number(year) : NaN, monthNumbered(month), day);

/** What cannot be read stays as it came, if it says anything: "0000-00-00" does not. */
const rewrite =
  (read: (pieces: string[]) => Date) =>
  (text: string | null = '', separator = '-'): string => {
    if (!text || !/[1-9a-z]/i.test(text)) return '-';
    if (typeof text !== 'string') return text;
    const date = read(text.split(separator));
    return Number.isNaN(date.getTime()) ? text : getFormattedDate(date);
  };

/** 05-01-2024 to Jan 05, 2024 */
export const getFormattedDateForSpecificString = rewrite(([day, month, year]) => certainDay(year, month, day));

/** 2024-01-05 to Jan 05, 2024 */
export const getFormattedDateForReverseSpecificString = rewrite(([year, month, day]) => certainDay(year, month, day));
