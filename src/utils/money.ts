import { Big } from 'big.js';

import { rupeeSymbol } from '@/config/symbols';

import { groupDigits, removeDecimalValuesFromAmount } from './amounts';

export type Amount = Big;

/** Digits in groups, the Indian or the western way. */
const inGroups = /^-?0*([1-9]\d{0,2}(,\d{3})+|[1-9]\d?(,\d\d)*,\d{3})(\.\d*)?$/;
const withPaise = /^-?\d*,\d{0,2}$/;
const withThreeDecimals = /^-?\d+,\d{3}$/;

/** "6000." and ".5" are on their way to a decimal number, and are one already. */
const completed = (digits: string) => digits.replace(/(\d)\.$/, '$1').replace(/^\.(?=\d)/, '0.');

/**
 * An amount as it goes into an order: as it was typed, but without commas. The keypads of many phones have no point, so a
 * comma that groups no digits stands for one. What reads neither way stays as it is, and is no amount.
 */
export function plainDigits(text: string | number | undefined) {
  const typed = String(text ?? '').trim();
  if (inGroups.test(typed)) return completed(typed.replaceAll(',', ''));
  return completed(withPaise.test(typed) ? typed.replace(',', '.') : typed);
}

/** Units of a fund have three decimals, so "12,345" of them reads both ways: that is no number either. */
export function plainUnits(text: string) {
  const typed = text.trim();
  if (!withThreeDecimals.test(typed)) return plainDigits(typed);
  return inGroups.test(typed) ? typed : typed.replace(',', '.');
}

const exactly = (digits: string): Amount | undefined =>
  /^-?(\d+(\.\d*)?|\.\d+)$/.test(digits) ? new Big(digits) : undefined;

/** The number that a text stands for, exactly; nothing for what is not wholly a number. */
export const amountOf = (text: string | number | undefined) => exactly(plainDigits(text));

/** The same for units of a fund, as typed. */
export const unitsOf = (text: string) => exactly(plainUnits(text));

/** A number of instalments or years: "24.5" is none. */
export function countOf(text: string) {
  const count = amountOf(text);
  return count?.gte(0) && count.eq(count.round()) ? count : undefined;
}

/** A count as it goes out; what is none stays as it is typed. */
export const plainCount = (text: string) => countOf(text)?.toFixed() ?? text;

export const sumOf = (amounts: readonly Amount[]) => amounts.reduce((sum, amount) => sum.plus(amount), new Big(0));

/** Where one of the texts is no amount, nobody knows what they come to. */
export function sumIn(texts: readonly string[]) {
  const amounts = texts.flatMap((text) => amountOf(text) ?? []);
  return amounts.length === texts.length ? sumOf(amounts) : undefined;
}

/** A typed amount as it reads best, 12,34,567.5; what is no amount stays as it is typed. */
export function grouped(typed: string) {
  const [whole = '', ...decimals] = plainDigits(typed).split('.');
  return amountOf(typed) ? [groupDigits(whole), ...decimals].join('.') : typed;
}

/** An amount that is written already, behind its sign. Where there is none, the sign does not stand alone. */
export const rupeesOf = (digits = '', ifNone = '') => (digits ? rupeeSymbol + digits : ifNone);

/** Reports cut the paise of what the platform wrote, … */
export const cutRupees = (written = '', ifNone = '') => rupeesOf(removeDecimalValuesFromAmount(written), ifNone);

/** … and MFU's limits are rounded. */
export const roundedRupees = (written: string) => rupeesOf(amountOf(written)?.toFixed(0));

/** ₹12,34,567.50; with "whole" the paise are cut, not rounded, so that no total shows more than there is. */
export function rupees(value: string | number | Amount | undefined, paise: 'whole' | 'paise' = 'whole', ifNone = '-') {
  const amount = typeof value === 'object' ? value : amountOf(value);
  if (!amount) return ifNone;
  const shown = paise === 'whole' ? amount.round(0, Big.roundDown) : amount.round(2, Big.roundHalfUp);
  const [whole = '', decimals] = shown.abs().toFixed(2).split('.');
  const sign = shown.lt(0) ? '-' : '';
  return `${sign}${rupeeSymbol}${groupDigits(whole)}${paise === 'paise' ? `.${decimals}` : ''}`;
}
