import dayjs from 'dayjs';

import { textOf } from '@/utils/fields';

/** The moment that a text names; one that names a day alone is its first, or its last. */
export function momentOf(value: unknown, end: 'first' | 'last' = 'first'): Date | undefined {
  const text = textOf(value);
  const moment = dayjs(text);
  if (!/^\d{4}-/.test(text) || !moment.isValid()) return undefined;
  return (end === 'last' && !text.includes(':') ? moment.endOf('day') : moment).toDate();
}

const write = (pattern: string) => (moment: Date | undefined) => (moment ? dayjs(moment).format(pattern) : '-');

/** 05 Jan */
export const shortDay = write('DD MMM');
/** 05 Jan 2024 */
export const fullDay = write('DD MMM YYYY');
/** 05 Jan 2024, 14:03 */
export const dayAndTime = write('DD MMM YYYY, HH:mm');
