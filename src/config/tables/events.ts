import { ownNames } from './table';

/** Messages between screens that are open at the same time. */
export const eventsType = ownNames('mfReportUpdated', 'liveSipUpdated', 'mandateList');
