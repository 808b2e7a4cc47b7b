/*
 * Fixed strings for payment types, payment statuses and user types.
 */
import { ownNames } from './table';

export const duzozePaymentTypes = { PAYIN: 'PayIn', PAYOUT: 'PayOut' } as const;

/**
 * Keys are case-sensitive, so `SUCCESS` and `success` are separate entries.
 */
export const duzozePaymentStatus = ownNames(
  'PENDING',
  'SUCCESS',
  'success',
  'FAILED',
  'FAIL',
  'CREATED',
  'CANCELLED',
  'CANCEL',
);

export const duzozeUserTypes = ownNames('CHANNEL_PARTNER', 'INVESTOR');
