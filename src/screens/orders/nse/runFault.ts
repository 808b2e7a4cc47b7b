import dayjs from 'dayjs';

import type { Fault } from '@/components/messages';

interface Plan {
  /** A day of the month. */
  day?: string;
  /** As its label. */
  frequency?: string;
  start?: Date;
  end?: Date;
}

/** The others do something between any two days. */
const byMonth = ['Monthly', 'Quaterly', 'Half yearly', 'Yearly', 'Specific date of Month'];

/** NSE takes a plan whose day does not come between its start and its end, and nothing would ever happen. */
export function runFault({ day = '', frequency = '', start, end }: Plan): Fault {
  if (!end || !byMonth.includes(frequency)) return undefined;
  const inMonth = dayjs(start).date(Number(day));
  const first = inMonth.isBefore(start, 'day') ? inMonth.add(1, 'month') : inMonth;
  return first.isAfter(end, 'day')
    ? `This plan would never run: day ${day} of the month comes after its end.`
    : undefined;
}
