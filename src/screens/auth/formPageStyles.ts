import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { layout, space } from '@/theme/layout';

export const formPageStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, paddingHorizontal: space.xl, paddingTop: space.s, paddingBottom: space.xxl },
  keypadPage: { paddingHorizontal: 0, paddingBottom: 0 },
  verify: { marginHorizontal: space.xl, marginBottom: space.l },
  texts: { alignItems: 'center', marginVertical: space.l },
  heading: { fontFamily: fonts.bold, fontSize: fontSize.FifteenPoint, color: colors.black, textAlign: 'center' },
  text: {
    marginTop: space.s,
    fontFamily: fonts.regular,
    fontSize: fontSize.TwelvePoint,
    lineHeight: 1.4 * fontSize.TwelvePoint,
    color: colors.greyText,
    textAlign: 'center',
  },
  button: { minHeight: 48, marginTop: space.l, borderRadius: 10 },
  faded: { opacity: 0.5 },
  ombraLogo: {
    width: 0.8 * layout.window.width,
    height: 0.2 * layout.window.width,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
