import { rupeeSymbol } from '@/config/symbols';
import { wholeRupees } from '@/utils/reports';

/** An amount as the platform wrote it; none stays none. */
export const rupeesOf = (amount: string) => amount && rupeeSymbol + amount;

/** The same without its paise. */
export const cutAmount = (amount: string) => amount && wholeRupees(amount);

export const percent = (rate: string) => rate && `${rate}%`;
