import dayjs, { type ManipulateType } from 'dayjs';

import { SOLVANE_CLIENTS, appCustomizationClient } from '@/config/build';
import { updateDataInTime } from '@/config/tables/timing';

import { dayAt, dayOf, partsOf, today } from './dates';

const second = 1000;
const minute = 60 * second;
const hour = 60 * minute;
const day = 24 * hour;

/** The latest birth date of an adult. */
export function get18YearsBackDateForBirthDate() {
  const [year, month, date] = partsOf(today());
  return dayAt(year - 18, month, date);
}

/** Whether a birth date is an adult's. One that names no real day is nobody's. */
export function isOfAge(birthDate: string) {
  const born = dayOf(birthDate);
  return born !== undefined && born <= get18YearsBackDateForBirthDate();
}

/** The time left; no part is above zero once the moment has passed. */
export const getCountDownTime = (moment = Date.now()) => {
  const left = moment - Date.now();
  return {
    days: Math.floor(left / day),
    hours: Math.floor((left % day) / hour),
    minutes: Math.floor((left % hour) / minute),
    seconds: Math.floor((left % minute) / second),
  };
};

/** In milliseconds; 0 for a moment that cannot be read and for one in the future, when the phone's clock was wrong. */
export function pastMoment(moment: number | string = NaN) {
  const time = new Date(moment).getTime();
  return time <= Date.now() ? time : 0;
}

/** Whether a report stored at this time is too old to show; a time that is none counts as old. */
export const shouldUpdateData = (storedAt = Date.now()) => pastMoment(storedAt) < Date.now() - updateDataInTime;

/** Whether a day has passed since the reminder was last shown. */
export const canShowRoboAlert = (lastShown = Date.now()) =>
  appCustomizationClient === SOLVANE_CLIENTS[30671] || Date.now() >= dayjs(lastShown).add(1, 'day').valueOf();

interface DateDifference {
  date1?: Date | number | null;
  date2?: Date | number | null;
  difference?: number;
  unit?: ManipulateType;
}

/** Whether more whole units than `difference` lie between the dates; true when one of them is missing. */
export const checkDateDifferences = ({ date1, date2, difference, unit = 'hours' }: DateDifference) =>
  !date1 || !date2 || !difference || dayjs(date1).diff(date2, unit) > difference;

/** By the investor's own calendar, not India's. */
export const checkUserBirthdayToday = (birthDate = '') => dayOf(birthDate)?.slice(-5) === dayjs().format('MM-DD');

export const waitFor = (seconds: number) => new Promise<void>((resolve) => setTimeout(resolve, seconds * second));
