import dayjs from 'dayjs';

import type { Day } from './dates';

// Written by hand: a browser's own long text names the zone, and its short time may hold a narrow blank.

/** Thu Dec 17 2026 16:12:03 GMT+0530 */
export const fullDateText = (date = new Date()) => dayjs(date).format('ddd MMM DD YYYY HH:mm:ss [GMT]ZZ');

/** Thu Dec 17 2026 */
export const dayText = (date: Date | Day = new Date()) => dayjs(date).format('ddd MMM DD YYYY');

/** Thu Dec 17 2026 16:12 */
export const lastLoginTimeText = (date = new Date()) => dayjs(date).format('ddd MMM DD YYYY HH:mm');

/** 12/17/2026, 4:12:03 PM */
export const shortDateTimeText = (date = new Date()) => dayjs(date).format('M/D/YYYY, h:mm:ss A');
