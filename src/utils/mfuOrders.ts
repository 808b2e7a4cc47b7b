import dayjs, { type ManipulateType } from 'dayjs';

import { sipSystematicFreqOpt } from '@/config/tables/mfu';

/** The days of the month on which a scheme takes instalments, from a text such as "1, 5, 10". */
export const removeSeparator = (days?: string | null): string[] => {
  const text = days?.replaceAll(' ', '');
  if (!text) return [];
  const separator = [',', '/', '-', ':', '|', ';', '.'].find((sign) => text.includes(sign));
  return separator ? text.split(separator) : [text];
};

/** The earliest first instalment, always more than a week ahead. */
export const mfuSIPStartDate = ({ sysFreqOpt = '', sysDate = '' }) => {
  const today = dayjs();
  const day = parseInt(sysDate, 10);
  if (sysFreqOpt !== sipSystematicFreqOpt.systematicDate || !(day >= 1 && day <= 31)) {
    return today.add(8, 'day').toDate();
  }

  let date = today.date(day).add(1, 'month');
  let walkFrom = today;
  if (date.diff(today, 'day') <= 7) {
    date = date.add(1, 'month');
    walkFrom = today.add(7, 'day');
  }
  // A month without this day has carried the date into the next one: go on to a month that has it.
  if (date.date() !== day) {
    date = walkFrom;
    do date = date.add(1, 'month').date(day);
    while (date.date() !== day);
  }
  return date.toDate();
};

const steps: Partial<Record<string, [number, ManipulateType]>> = {
  Daily: [1, 'day'],
  Weekly: [1, 'week'],
  Monthly: [1, 'month'],
  Quarterly: [3, 'month'],
};

interface Instalments {
  installment?: number | string;
  frequency?: string;
  startDate?: Date;
}

/** The day on which a plan of so many instalments ends. */
export const mfuSIPEndDate = ({ installment = 0, frequency = '', startDate = new Date() }: Instalments) => {
  const [length, unit] = steps[frequency] ?? [0, 'day'];
  const count = parseInt(String(installment), 10) || 0;
  return dayjs(startDate)
    .add(count * length, unit)
    .toDate();
};
