import { records } from './table';

export const transactionModes = records(['label', 'value'], 'Physical: p; Demat: d');
export const sipTypes = ['XSIP'];
export const mfuSIPTypes = ['Xsip'];
export const frequencyTypes = ['Weekly', 'Monthly', 'Quarterly'];
export const unitTypes = records(['label', 'value'], 'Amount: amount; No. of Units: unit; All Units: allUnit');

export const lumpsumPaymentOptions = records(
  ['code', 'name'],
  'OL: ONLINE (NET BANKING); UPI: UPI; TR: RTGS/NEFT; M: Debit Mandate(OTM); Q: CHEQUE',
);

export const minimumNumberOfCharacterForSearch = 3;
