import type { BankAccount } from './mandates';
import type { Exchange } from './people';

export type HoldingMode = 'SI' | 'JO' | 'AS';

/** What an exchange knows a client by. One person may have several codes, each with its own mode of holding. */
export interface Registration {
  exchange: Exchange;
  client: string;
  /** The client code; NSE calls it IIN, MFU calls it CAN. */
  code: string;
  /** The distributor's own number with the exchange. */
  member: string;
  holding: HoldingMode;
  /** The application that NSE keeps beside the code. */
  application?: string;
  /** The bank account that was given with the registration. */
  account?: BankAccount;
  /** Who is to inherit, as long as the client has not confirmed it. */
  nominees?: string[];
}

// prettier-ignore
export const sampleRegistrations = (): Registration[] => [
  { exchange: 'BSE', client: '310401', code: 'NADK0401', member: '14021', holding: 'SI', nominees: ['Sunita Nadkarni', 'Tanvi Nadkarni', 'Rohan Nadkarni'] },
  { exchange: 'BSE', client: '310401', code: 'NADK0411', member: '14021', holding: 'JO' },
  { exchange: 'BSE', client: '310402', code: 'NADK0402', member: '14021', holding: 'SI', nominees: ['Vikram Nadkarni'] },
  { exchange: 'NSE', client: '310402', code: '5011840027', member: '118042', holding: 'SI', application: '701402' },
  { exchange: 'MFU', client: '310403', code: '18042AD001', member: '118042', holding: 'SI' },
  { exchange: 'BSE', client: '310404', code: 'NADK0404', member: '14021', holding: 'SI' },
  { exchange: 'ICEX', client: '310404', code: 'ICN0404', member: '77021', holding: 'SI' },
  { exchange: 'BSE', client: '310406', code: 'NADK0406', member: '14021', holding: 'SI' },
  { exchange: 'NSE', client: '310407', code: '5011840072', member: '118042', holding: 'SI', application: '701407' },
  { exchange: 'BSE', client: '310408', code: 'NADK0408', member: '14021', holding: 'AS' },

  { exchange: 'NSE', client: '520771', code: '5012097711', member: '120977', holding: 'SI', application: '702771' },
  { exchange: 'NSE', client: '520772', code: '5012097728', member: '120977', holding: 'JO', application: '702772' },
  { exchange: 'BSE', client: '520772', code: 'SETH0772', member: '14077', holding: 'SI' },
  { exchange: 'MFU', client: '520772', code: '20977RS001', member: '120977', holding: 'SI' },
  { exchange: 'MFU', client: '520773', code: '20977FR001', member: '120977', holding: 'SI' },
  { exchange: 'MFU', client: '520781', code: '20977ZM001', member: '120977', holding: 'SI' },
  { exchange: 'MFU', client: '520782', code: '20977DM001', member: '120977', holding: 'AS' },
];
