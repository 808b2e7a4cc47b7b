import { rupeeSymbol } from '@/config/symbols';

/** An amount as the platform wrote it; none stays none. */
export const rupeesOf = (amount: string) => amount && rupeeSymbol + amount;
