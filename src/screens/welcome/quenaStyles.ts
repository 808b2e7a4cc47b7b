import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { layout, space } from '@/theme/layout';

const { width } = layout.window;

export const useQuenaStyles = brandStyles(() =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    body: { paddingBottom: space.xl },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingRight: space.l,
    },
    logo: {
      minWidth: width / 2,
      height: 0.3 * width,
      flexShrink: 1,
      alignItems: 'flex-start',
      justifyContent: 'center',
    },
    login: {
      minHeight: 44,
      paddingHorizontal: space.xl,
      borderRadius: 22,
      boxShadow: `0 2px 8px ${colors.semiTransparent}`,
    },
    slide: {
      width,
      height: width / 2,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: space.xl,
      gap: space.s,
    },
    picture: { ...StyleSheet.absoluteFill, width, height: width / 2 },
    veil: { ...StyleSheet.absoluteFill, backgroundColor: colors.semiTransparent },
    title: {
      color: colors.white,
      fontFamily: fonts.semiBold,
      fontSize: fontSize.EighteenPoint,
      textAlign: 'center',
    },
    info: { color: colors.white, fontFamily: fonts.regular, fontSize: fontSize.FourteenPoint, textAlign: 'center' },
    heading: {
      marginTop: space.l,
      marginHorizontal: space.l,
      color: colors.black,
      fontFamily: fonts.semiBold,
      fontSize: fontSize.TwentyPoint,
    },
    accent: { color: colors.appPrimaryColor },
    about: {
      margin: space.l,
      marginTop: space.s,
      color: colors.greyText,
      fontFamily: fonts.regular,
      fontSize: fontSize.FourteenPoint,
      lineHeight: 1.5 * fontSize.FourteenPoint,
    },
    bar: { flexDirection: 'row' },
    barButton: { flex: 1, minHeight: 56, paddingHorizontal: space.s },
    contact: { backgroundColor: colors.appSecondryColor },
    barIcon: { tintColor: colors.white },
    barText: { color: colors.white, fontSize: fontSize.TwelvePoint },
  }),
);
