import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { corner, layout, space } from '@/theme/layout';

export const agreeUsageTermsStyles = StyleSheet.create({
  card: {
    width: layout.window.width - 2 * space.l,
    maxHeight: 0.8 * layout.window.height,
    borderRadius: corner.sheet,
    backgroundColor: colors.white,
  },
  content: { gap: space.l, padding: space.xl },
  use: { gap: space.xs },
  // It stays in sight while the text above it scrolls.
  answer: { paddingHorizontal: space.xl, paddingVertical: space.m, borderTopWidth: 1, borderColor: colors.lightgrey },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: space.s },
});
