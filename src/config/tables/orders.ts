/*
 * Choices for order forms, kept as tuples, so the type check knows the length and place of each
 * row.
 */
import { rows } from './table';

export const transactionModes = rows({ label: 'Physical', value: 'p' }, { label: 'Demat', value: 'd' });
export const sipTypes = rows('XSIP');
/**
 * Differs from `sipTypes` in case: "Xsip" and "XSIP" are not equal in a strict comparison.
 */
export const mfuSIPTypes = rows('Xsip');
export const frequencyTypes = rows('Weekly', 'Monthly', 'Quarterly');
export const unitTypes = rows(
  { label: 'Amount', value: 'amount' },
  { label: 'No. of Units', value: 'unit' },
  { label: 'All Units', value: 'allUnit' },
);

export const lumpsumPaymentOptions = rows(
  { code: 'OL', name: 'ONLINE (NET BANKING)' },
  { code: 'UPI', name: 'UPI' },
  { code: 'TR', name: 'RTGS/NEFT' },
  { code: 'M', name: 'Debit Mandate(OTM)' },
  { code: 'Q', name: 'CHEQUE' },
);

export const minimumNumberOfCharacterForSearch = 3;
