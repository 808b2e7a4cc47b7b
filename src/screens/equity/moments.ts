import dayjs from 'dayjs';

import { indianMinutes } from '@/config/tables/timing';
import { textOf } from '@/utils/fields';

/** The moment that a text names; one that names a day alone is its first, or its last. */
export function momentOf(value: unknown, end: 'first' | 'last' = 'first'): Date | undefined {
  const [, day, time, zone = '+05:30'] =
    /^(\d{4}-\d\d-\d\d)(?:[T ](\d\d:\d\d[\d:.]*)(Z|[+-]\d\d:?\d\d)?)?$/.exec(textOf(value)) ?? [];
  const moment = new Date(
    `${day}T${time ?? (end === 'first' ? '00:00:00' : '23:59:59.999')}${zone.replace(/(\d\d)(\d\d)$/, '$1:$2')}`,
  );
  return Number.isNaN(moment.getTime()) ? undefined : moment;
}

const write = (pattern: string) => (moment: Date | undefined) =>
  moment
    ? dayjs(moment)
        .add(indianMinutes + moment.getTimezoneOffset(), 'minute')
        .format(pattern)
    : '-';

/** 05 Jan */
export const shortDay = write('DD MMM');
/** 05 Jan 2024 */
export const fullDay = write('DD MMM YYYY');
/** 05 Jan 2024, 14:03 */
export const dayAndTime = write('DD MMM YYYY, HH:mm');
