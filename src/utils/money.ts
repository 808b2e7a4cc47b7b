import { Big } from 'big.js';

import { rupeeSymbol } from '@/config/symbols';

export type Amount = Big;

/** An amount as it goes into an order: as it was typed, but without the commas between its digits. */
export const plainDigits = (text: string | number | undefined) =>
  String(text ?? '')
    .replaceAll(',', '')
    .trim();

/** The number that a text stands for, exactly, with or without commas; nothing for what is not wholly a number. */
export function amountOf(text: string | number | undefined): Amount | undefined {
  const digits = plainDigits(text);
  return /^-?(\d+(\.\d*)?|\.\d+)$/.test(digits) ? new Big(digits) : undefined;
}

export const sumOf = (amounts: readonly Amount[]) => amounts.reduce((sum, amount) => sum.plus(amount), new Big(0));

const groupDigits = (digits: string) => digits.replace(/\d(?=(\d\d)+\d$)/g, '$&,');

/** A typed amount as it reads best, 12,34,567.5; what is no amount stays as it is typed. */
export function grouped(typed: string) {
  const [whole, ...decimals] = plainDigits(typed).split('.');
  return amountOf(typed) ? [groupDigits(whole), ...decimals].join('.') : typed;
}

/** ₹12,34,567.50; with "whole" the paise are cut, not rounded, so that no total shows more than there is. */
export function rupees(value: string | number | Amount | undefined, paise: 'whole' | 'paise' = 'whole', ifNone = '-') {
  const amount = typeof value === 'object' ? value : amountOf(value);
  if (!amount) return ifNone;
  const [whole, decimals] = amount
    .abs()
    .toFixed(2, paise === 'whole' ? Big.roundDown : Big.roundHalfUp)
    .split('.');
  const sign = amount.lt(0) ? '-' : '';
  return `${sign}${rupeeSymbol}${groupDigits(whole)}${paise === 'paise' ? `.${decimals}` : ''}`;
}
