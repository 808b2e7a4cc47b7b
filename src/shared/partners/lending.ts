import { ifOne, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { fieldsOf, numberOf, textsIn, type Fields } from '@/utils/fields';

import { investorIds } from './signedIn';

const lending = API_URLS.p2p.duzoze;

/** What the investor tells at the registration, under the names that the platform gives it. */
export const registrationFields = [
  'full_name',
  'email',
  'mobile_number',
  'gender',
  'date_of_birth',
  'marital_status',
  'annual_income',
  'address_line_1',
  'landmark',
  'city',
  'state',
  'country',
  'pin',
  'pan',
  'aadhar',
  'bank_name',
  'account_number',
  'account_type',
  'ifsc_code',
] as const;

/** Whom the lending partner knows the investor as. */
export interface LendingInvestor extends Record<(typeof registrationFields)[number], string> {
  kycDone: boolean;
  authorisationAndRBICompliance: boolean;
  /** The kinds of papers that are on file. */
  uploadedDocuments: string[];
  /** What lies in the partner's wallet. */
  account_balance: number | undefined;
  duzoze_account_number: string;
}

const investorOf = (fields: Fields): LendingInvestor => ({
  ...textsIn(fields, [...registrationFields, 'duzoze_account_number']),
  kycDone: fields.kycDone === true,
  authorisationAndRBICompliance: fields.authorisationAndRBICompliance === true,
  uploadedDocuments: Object.entries(fieldsOf(fields.uploadedDocuments)).flatMap(([kind, isThere]) =>
    isThere ? kind : [],
  ),
  account_balance: numberOf(fields.account_balance),
});

/** The partner's record of the investor; null for who is not registered there. */
export const lendingInvestor = (): Question<LendingInvestor | null> => ({
  url: lending.fetchInvestorDetails,
  json: investorIds(),
  read: ifOne(({ data }) => (data === null ? null : data ? investorOf(fieldsOf(data)) : undefined)),
  words: { refused: '' },
});

export type LendingStep = 'registration' | 'documents' | 'verification' | 'done';

/** What is left to do before the investor can lend. What the record doesn't call done is not done. */
export function lendingStep(investor: LendingInvestor | null): LendingStep {
  if (!investor) return 'registration';
  if (!investor.kycDone) return 'documents';
  return investor.authorisationAndRBICompliance ? 'done' : 'verification';
}

/** Whether the distributor has an agreement with the lending partner. */
export const mayOfferLending = (): Question<true> => ({
  url: lending.fetchMFDDetails,
  json: { arnId: investorIds().arnId },
  read: ifOne(({ data }) => (fieldsOf(fieldsOf(data).uploadedDocuments).agreement ? true : undefined)),
  words: { refused: '' },
});
