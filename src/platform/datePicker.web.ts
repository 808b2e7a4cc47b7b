import type * as phone from './datePicker';

/** Browsers differ too much in their date fields: the app draws a calendar of its own. */
export const DateWheels: typeof phone.DateWheels = undefined;
export const openDateDialog: typeof phone.openDateDialog = undefined;
