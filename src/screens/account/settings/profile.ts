import { dayOf, getFormattedDate } from '@/utils/dates';

/** Jan 05, 1971; what cannot be read as a day is shown as the platform has it. */
export function birthDateText(text = '') {
  const day = dayOf(text);
  return day ? getFormattedDate(day) : text;
}
