import type { Client } from '../data/people';

export type Values = Record<string, unknown>;

/** One investor's way through the check of their identity. */
export interface Onboarding {
  id: string;
  username: string;
  password: string;
  /** Whose papers these are, as far as the provider knows the person. */
  person?: Client;
  sections: Map<string, Values>;
  /** The number to be spoken, and the film in which it was. */
  film?: { transactionId: string; randNumber: string; isVerified: boolean };
  /** Where the pages of others lead back to, and whether the investor has finished there. */
  digiLocker?: { page: string; back: string; isAllowed: boolean };
  contract?: { file: string; page: string; back: string; isSigned: boolean };
  isVerified: boolean;
}
