import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { layout, space } from '@/theme/layout';

export const formPageStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, paddingHorizontal: space.xl, paddingBottom: space.xxl },
  texts: { alignItems: 'center', marginVertical: space.xl },
  heading: { fontFamily: fonts.GilroyBold, fontSize: fontSize.NinteenPoint, color: colors.black, textAlign: 'center' },
  text: {
    marginTop: space.s,
    maxWidth: 300,
    fontFamily: fonts.PoppinsRegular,
    fontSize: fontSize.ThirteenPoint,
    lineHeight: 1.4 * fontSize.ThirteenPoint,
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
