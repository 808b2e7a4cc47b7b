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
