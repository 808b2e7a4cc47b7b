import { belongsToDeclarationFlag } from '@/config/tables/bseRegistration';

import { pincodes } from './lists';
import type { User } from './papers';

/** The page draws besides that the name for the PAN is on its way. */
export type UserForm = User & { isFetchingPan?: boolean };

export interface UserLists {
  taxStatuses?: readonly { name: string; code: string }[];
  countries?: readonly { name: string; code: string }[];
  nomineeRelations?: readonly { title: string; value: string }[];
  allowedModes?: number;
}

/** Whose e-mail address or mobile number somebody gives. */
export const owners = Object.keys(belongsToDeclarationFlag).map((name) => ({ name }));

export const pincodeField = {
  keys: 'digits',
  from: 2,
  ask: pincodes,
  write: ({ pincode, city }: { pincode: string; city: string }) => `${pincode} | ${city}`,
} as const;
