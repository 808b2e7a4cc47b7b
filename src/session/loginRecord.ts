import { fieldsOf, textOf } from '@/utils/fields';

/** What the platform tells of a signed-in investor. It is kept whole; these are the fields that the app reads. */
export interface LoginRecord {
  user_id: string;
  agent_id: number;
  name?: string;
  Member_type?: string;
  user_pan?: string;
  user_dob?: string;
  user_email?: string;
  user_mobile?: string;
  user_address?: string;
  agent_logo?: string;
  agent_name?: string;
  agent_mobile_number?: string;
  agent_email_address?: string;
  firm_name?: string;
  vendrel?: unknown;
  videoKycStatus?: string;
  BSE_reg_status?: number;
  NSE_reg_status?: number;
  BSE_enable?: number | string | boolean;
  NSE_enable?: unknown;
  ICEX_enable?: unknown;
  /** Added by the app at sign-in. */
  lastLoginTime?: string;
  isSSOLogin?: boolean;
}

const texts = [
  'user_id',
  'name',
  'Member_type',
  'user_pan',
  'user_dob',
  'user_email',
  'user_mobile',
  'user_address',
  'agent_logo',
  'agent_name',
  'agent_mobile_number',
  'agent_email_address',
  'firm_name',
  'lastLoginTime',
] as const;

/** Reads the record wherever it enters: its texts are texts, also where they came as numbers, or are missing. */
export const loginRecordOf = (record: unknown): Partial<LoginRecord> => ({
  ...fieldsOf(record),
  ...Object.fromEntries(texts.map((name) => [name, textOf(fieldsOf(record)[name]) || undefined])),
});
