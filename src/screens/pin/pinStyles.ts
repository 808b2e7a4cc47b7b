import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';

export const pinStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xl,
    padding: space.l,
  },
  heading: { alignItems: 'center', gap: space.s },
  centered: { textAlign: 'center' },
});
