import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { layout, space } from '@/theme/layout';

const { width } = layout.window;

export const usePopUpStyles = brandStyles(() =>
  StyleSheet.create({
    page: { flexGrow: 1, paddingBottom: space.xl, backgroundColor: colors.white },
    picture: { width, height: width },
    star: { position: 'absolute', width: 0.1 * width, height: 0.1 * width },
    title: {
      margin: space.l,
      marginTop: space.xl,
      color: colors.black,
      fontFamily: fonts.bold,
      fontSize: fontSize.TwentyPoint,
    },
    news: { gap: space.l, paddingHorizontal: space.l },
    header: { color: colors.black, fontFamily: fonts.medium, fontSize: fontSize.FourteenPoint },
    text: {
      color: colors.greyText,
      fontFamily: fonts.regular,
      fontSize: fontSize.ThirteenPoint,
      lineHeight: 1.5 * fontSize.ThirteenPoint,
    },
    buttons: { gap: space.s, margin: space.l, marginTop: space.xl },
    update: { minHeight: 48, borderRadius: 24 },
    updateText: { color: textOn(colors.appPrimaryColor) },
    later: { minHeight: 44, backgroundColor: colors.transparent },
    laterText: { color: colors.greyText },
  }),
);
