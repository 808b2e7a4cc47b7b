/*
 * Writes goal amounts with a rupee sign, either without their decimals or letting the words 'Not
 * Required' pass unchanged.
 */
import { rupeeSymbol } from '@/config/symbols';
import { removeDecimalValuesFromAmount } from '@/utils/amounts';

export const cutRupees = (amount: string) => rupeeSymbol + removeDecimalValuesFromAmount(amount);

const notRequired = 'Not Required';

/** What is still to be put aside. */
export const neededAmount = (amount: string) => (amount === notRequired ? amount : rupeeSymbol + amount);
