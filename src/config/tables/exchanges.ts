import { ownNames } from './table';

/** The four routes by which an order reaches the market. */
export const exchanges = ownNames('BSE', 'NSE', 'ICEX', 'MFU');
