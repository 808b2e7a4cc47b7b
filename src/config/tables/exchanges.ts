import { ownNames } from './table';

/** The four routes by which an order reaches the market. */
export const exchanges = ownNames('BSE', 'NSE', 'ICEX', 'MFU');

/** Those at which an investor is registered. Whether MFU takes their orders too is asked for separately. */
export type ExchangeName = Exclude<keyof typeof exchanges, 'MFU'>;

/** Those that ask and answer alike. */
export type TwinName = Exclude<ExchangeName, 'NSE'>;
