import type { Fault } from '@/components/messages';
import { nextOn, type Day } from '@/utils/dates';

interface Plan {
  /** A day of the month. */
  day?: string;
  /** As its label. */
  frequency?: string;
  start?: Day;
  end?: Day;
}

/** The others do something between any two days. */
const byMonth = ['Monthly', 'Quaterly', 'Half yearly', 'Yearly', 'Specific date of Month'];

/** NSE takes a plan whose day does not come between its start and its end, and nothing would ever happen. */
export function runFault({ day = '', frequency = '', start, end }: Plan): Fault {
  if (!start || !end || !byMonth.includes(frequency)) return undefined;
  const first = nextOn(day, start);
  return first && first > end ? `This plan would never run: day ${day} of the month comes after its end.` : undefined;
}
