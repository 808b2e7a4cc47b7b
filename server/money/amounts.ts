import { Big } from 'big.js';

const whole = new Intl.NumberFormat('en-IN', { maximumFractionDigits: 0 });

/** 12,34,567 */
export const grouped = (amount: Big | number) => whole.format(Number(amount));

/** 12,34,567.00, the form in which the platform writes most amounts. */
export const amountText = (amount: Big | number) => `${grouped(amount)}.00`;

/** Rupees as people type them, with or without commas. */
export const typedRupees = (text: string) => (text.trim() ? Number(text.replaceAll(',', '')) : NaN);

export const sumOf = (amounts: (Big | number)[]) =>
  amounts.reduce<Big>((total, amount) => total.plus(amount), new Big(0));
