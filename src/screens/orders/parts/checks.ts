import type { Fault } from '@/components/messages';
import { limitFault } from '@/shared/invest/limits';
import { amountOf, countOf, rupeesOf, unitsOf } from '@/utils/money';

/** What is not wholly a number above zero is no amount. */
export const amountFault = (text: string, words = 'Please enter correct amount'): Fault =>
  amountOf(text)?.gt(0) ? undefined : words;

/** Units that read both ways are no number, though they look like one. */
export function bothWaysFault(text: string): Fault {
  const whole = unitsOf(text) ? undefined : amountOf(text);
  return whole && `"${text}" can mean ${whole.toFixed()} or ${text.replace(',', '.')} units. Please type one of these.`;
}

const wordsFor = (what: string, write = (limit: string) => limit) => ({
  under: (least: string) => `${what} should be greater or equal to ${write(least)}`,
  over: (most: string) => `${what} should be less or equal to ${write(most)}`,
});
const ofAmount = wordsFor('Amount', rupeesOf);
const ofCount = wordsFor('No. of Installments');

export const amountLimitFault = (text: string, least: string, most?: string) =>
  limitFault(amountOf(text), { least, most }, ofAmount);

export const countLimitFault = (text: string, least: string, most: string) =>
  limitFault(countOf(text), { least, most }, ofCount);

/** Something that has to be chosen first. */
export const missing = (choice: unknown, words: string): Fault => (choice ? undefined : words);
