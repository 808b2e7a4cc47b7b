import dayjs, { type Dayjs } from 'dayjs';

/** An account from which a client pays. */
export interface BankAccount {
  bank: string;
  number: string;
  ifsc: string;
  /** "SB" for savings, and so on: each exchange has codes of its own. */
  kind: string;
}

// prettier-ignore
export const bankAccounts: (BankAccount & { client: string })[] = [
  { client: '310401', bank: 'Malabar Bank', number: '50100118274471', ifsc: 'MLBR0000412', kind: 'SB' },
  { client: '310401', bank: 'Deccan Bank', number: '309155500093', ifsc: 'DCNB0001187', kind: 'CB' },
  { client: '310402', bank: 'Malabar Bank', number: '50100118274509', ifsc: 'MLBR0000412', kind: 'SB' },
  { client: '310404', bank: 'Malabar Bank', number: '50100220016120', ifsc: 'MLBR0000412', kind: 'SB' },
  { client: '310408', bank: 'Deccan Bank', number: '309155507718', ifsc: 'DCNB0001187', kind: 'SB' },
  { client: '520772', bank: 'Konkan Bank', number: '00410112085', ifsc: 'KNKB0000066', kind: 'SB' },
];

/** Where a mandate stands, in the exchange's words. */
export type MandateStatus = 'WAITING FOR CLIENT AUTHENTICATION' | 'pending' | 'APPROVED' | 'REJECTED BY BANK';

/** A client's order to a bank, from which instalments are paid. */
export interface Mandate extends Pick<BankAccount, 'bank' | 'number'> {
  id: string;
  /** The client code at the exchange. */
  code: string;
  type: 'E-Mandate' | 'Physical';
  /** Rupees that may be drawn each time. */
  limit: number;
  from: Dayjs;
  to: Dayjs;
  status: MandateStatus;
}

export const sampleMandate = (
  id: string,
  code: string,
  [bank, number]: [bank: string, number: string],
  limit: number,
  more: Partial<Mandate> = {},
): Mandate => ({
  id,
  code,
  bank,
  number,
  limit,
  type: 'E-Mandate',
  from: dayjs('2025-04-01'),
  to: dayjs('2055-03-31'),
  status: 'APPROVED',
  ...more,
});

const [malabar, deccan] = bankAccounts.map(({ bank, number }): [string, string] => [bank, number]);

export const sampleMandates = (): Mandate[] => [
  sampleMandate('7740218', 'NADK0401', malabar, 100_000),
  sampleMandate('7740390', 'NADK0401', deccan, 50_000, { status: 'pending' }),
  sampleMandate('7740402', 'NADK0401', deccan, 500_000, { status: 'REJECTED BY BANK' }),
  sampleMandate('7740455', 'NADK0411', malabar, 75_000, { type: 'Physical' }),
  sampleMandate('7741002', 'NADK0408', ['Deccan Bank', '309155507718'], 25_000),
  sampleMandate('7741016', 'NADK0408', ['Deccan Bank', '309155507718'], 10_000, {
    status: 'WAITING FOR CLIENT AUTHENTICATION',
  }),
  sampleMandate('330071', 'ICN0404', ['Malabar Bank', '50100220016120'], 20_000),
  sampleMandate('7755120', 'SETH0772', ['Konkan Bank', '00410112085'], 200_000),
];

/** What pays instalments and purchases on NSE, by investor number. A plan needs a mandate that ends some day. */
export const nseMandates = (): Record<string, { umrnNo: string; mandate_end_date: string }[]> => ({
  5011840027: [{ umrnNo: 'DCNB7011840027', mandate_end_date: '31-Dec-2099' }],
  5012097711: [
    { umrnNo: 'KNVB7012097711', mandate_end_date: '31-Dec-2099' },
    { umrnNo: 'KNVB7012097719', mandate_end_date: '' },
  ],
  5012097728: [{ umrnNo: 'MLBB7012097728', mandate_end_date: '31-Mar-2031' }],
});
