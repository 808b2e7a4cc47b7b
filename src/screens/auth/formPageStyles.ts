import { StyleSheet } from 'react-native';

import { entryWidth } from '@/components/keypad';
import { colors } from '@/theme/colors';
import { layout, space } from '@/theme/layout';

export const formPageStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, paddingHorizontal: space.xl, paddingTop: space.s, paddingBottom: space.xxl },
  keypadPage: { paddingHorizontal: 0, paddingBottom: 0 },
  verify: { alignSelf: 'center', width: entryWidth(6), marginBottom: space.l },
  texts: { alignItems: 'center', gap: space.s, marginVertical: space.l },
  centered: { textAlign: 'center' },
  button: { minHeight: 48, marginTop: space.l },
  ombraLogo: {
    width: 0.8 * layout.window.width,
    height: 0.2 * layout.window.width,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
