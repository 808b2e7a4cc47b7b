import { StyleSheet } from 'react-native';

import { isOmbra } from '@/config/build';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { layout, space } from '@/theme/layout';

const pictureSize = 0.4 * layout.window.width;

export const useOnboardingStyles = brandStyles(() =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    pager: { flex: 1 },
    slide: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: space.xl, gap: space.m },
    picture: { width: pictureSize, height: pictureSize, marginBottom: space.xl },
    title: {
      color: isOmbra ? colors.garfield : colors.black,
      fontFamily: fonts.semiBold,
      fontSize: fontSize.TwentyPoint,
      textAlign: 'center',
    },
    subTitle: {
      maxWidth: 340,
      color: isOmbra ? colors.cynicalBlack : colors.greyText,
      fontFamily: fonts.regular,
      fontSize: fontSize.FifteenPoint,
      lineHeight: 1.5 * fontSize.FifteenPoint,
      textAlign: 'center',
    },
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: space.s,
      paddingVertical: space.l,
    },
    // Equal widths keep the dots in the middle.
    skip: {
      width: 108,
      minHeight: 44,
      paddingHorizontal: space.m,
      justifyContent: 'flex-start',
      backgroundColor: colors.white,
    },
    skipText: { color: colors.greyText, fontSize: fontSize.SixteenPoint },
    next: {
      width: 108,
      minHeight: 44,
      paddingHorizontal: space.m,
      justifyContent: 'flex-end',
      backgroundColor: colors.white,
    },
    nextText: { color: colors.black, fontSize: fontSize.SixteenPoint },
  }),
);
