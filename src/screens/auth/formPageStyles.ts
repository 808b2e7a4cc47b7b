import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { layout, space } from '@/theme/layout';

export const formPageStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, paddingHorizontal: space.xl, paddingTop: space.s, paddingBottom: space.xxl },
  texts: { alignItems: 'center', gap: space.s, marginVertical: space.xl },
  button: { minHeight: 56, marginTop: space.l },
  ombraLogo: {
    width: 0.8 * layout.window.width,
    height: 0.2 * layout.window.width,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
