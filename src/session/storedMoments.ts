/*
 * Stores the present moment under the given key, as full date or as day.
 */
import { dayText, fullDateText } from '@/utils/storedDates';

import { save } from './storage';

export const saveDateInLocalForKey = (key = '') => save(key, fullDateText(new Date()));

export const saveDateForDayCheckInLocalForKey = (key = '') => save(key, dayText(new Date()));
