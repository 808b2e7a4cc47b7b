import { sipSystematicFreqOpt } from '@/config/tables/mfu';

import { addDays, addMonths, dateOf, dayAt, partsOf, type Day } from './dates';

/** The days of the month on which a scheme takes instalments, from a text such as "1, 5, 10". */
export const removeSeparator = (days?: string | null): string[] => {
  const text = days?.replaceAll(' ', '');
  if (!text) return [];
  const separator = [',', '/', '-', ':', '|', ';', '.'].find((sign) => text.includes(sign));
  return separator ? text.split(separator) : [text];
};

interface FirstInstalment {
  sysFreqOpt: string;
  /** A day of the month. */
  sysDate?: string;
  /** The day of the order. */
  ordered: Day;
}

/** The earliest first instalment, always more than a week ahead. */
export function mfuSIPStartDate({ sysFreqOpt, sysDate = '', ordered }: FirstInstalment): Day {
  const date = parseInt(sysDate, 10);
  if (sysFreqOpt !== sipSystematicFreqOpt.systematicDate || !(date >= 1 && date <= 31)) return addDays(ordered, 8);

  const onDate = (day: Day) => {
    const [year, month] = partsOf(day);
    return dayAt(year, month, date);
  };
  const [aWeekLater, first] = [addDays(ordered, 7), addMonths(onDate(ordered), 1)];
  const isTooSoon = first <= aWeekLater;
  let day = isTooSoon ? addMonths(first, 1) : first;
  // A month without this date has carried the day into the next one: go on to a month that has it.
  if (dateOf(day) !== date) {
    day = isTooSoon ? aWeekLater : ordered;
    do day = onDate(addMonths(day, 1));
    while (dateOf(day) !== date);
  }
  return day;
}

const steps: Partial<Record<string, (day: Day, count: number) => Day>> = {
  Daily: addDays,
  Weekly: (day, count) => addDays(day, 7 * count),
  Monthly: addMonths,
  Quarterly: (day, count) => addMonths(day, 3 * count),
};

interface Instalments {
  installment: number;
  frequency?: string;
  startDate: Day;
}

/** The day on which a plan of so many instalments ends. */
export const mfuSIPEndDate = ({ installment, frequency = '', startDate }: Instalments): Day =>
  steps[frequency]?.(startDate, installment) ?? startDate;
