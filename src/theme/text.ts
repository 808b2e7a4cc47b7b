import type { TextStyle } from 'react-native';

/** For every amount, so that figures below each other line up. */
export const amountText: TextStyle = { fontVariant: ['tabular-nums'] };

const widthOf = (letter: string) => (/\d/.test(letter) ? 0.62 : 0.36);

/** The text size at which an amount fits into its room: a longer one is written smaller, never cut. */
export const amountSize = (amount: string, size: number, room: number) =>
  Math.min(size, room / [...amount].reduce((sum, letter) => sum + widthOf(letter), 0.1));
