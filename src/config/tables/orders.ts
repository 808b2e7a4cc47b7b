export const transactionModes = [
  { label: 'Physical', value: 'p' },
  { label: 'Demat', value: 'd' },
];
export const sipTypes = ['XSIP'];
export const mfuSIPTypes = ['Xsip'];
export const frequencyTypes = ['Weekly', 'Monthly', 'Quarterly'];
export const unitTypes = [
  { label: 'Amount', value: 'amount' },
  { label: 'No. of Units', value: 'unit' },
  { label: 'All Units', value: 'allUnit' },
];

export const lumpsumPaymentOptions = [
  { code: 'OL', name: 'ONLINE (NET BANKING)' },
  { code: 'UPI', name: 'UPI' },
  { code: 'TR', name: 'RTGS/NEFT' },
  { code: 'M', name: 'Debit Mandate(OTM)' },
  { code: 'Q', name: 'CHEQUE' },
];

export const minimumNumberOfCharacterForSearch = 3;
