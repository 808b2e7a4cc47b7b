import type { TextStyle } from 'react-native';

/** For every amount, so that figures below each other line up. */
export const amountText: TextStyle = { fontVariant: ['tabular-nums'] };
