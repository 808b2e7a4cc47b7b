import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn, textOn } from '@/theme/contrast';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { space } from '@/theme/layout';

const rule = { borderBottomWidth: 1, borderColor: colors.lightgrey };

export const useMenuStyles = brandStyles(() =>
  StyleSheet.create({
    menu: { flex: 1, backgroundColor: colors.white },

    header: { ...rule, paddingTop: space.m },
    profile: { flexDirection: 'row', alignItems: 'center', gap: space.m, padding: space.l },
    person: { flex: 1, gap: space.xs },
    name: {
      color: inkOn(colors.white, colors.appPrimaryColor),
      fontFamily: fonts.semiBold,
      fontSize: fontSize.FourteenPoint,
    },
    lastLogin: { color: colors.greyText, fontFamily: fonts.regular, fontSize: fontSize.TenPoint },

    entry: {
      ...rule,
      minHeight: 50,
      flexDirection: 'row',
      alignItems: 'center',
      gap: space.l,
      paddingHorizontal: space.l,
      paddingVertical: space.s,
    },
    icon: { width: 21, height: 21 },
    title: { flexShrink: 1, color: colors.charcoal, fontFamily: fonts.medium, fontSize: fontSize.ThirteenPoint },
    news: { width: 40, height: 22 },
    unfold: { width: 18, height: 18, marginLeft: 'auto' },
    folded: { transform: [{ rotate: '-90deg' }] },

    options: { ...rule, gap: space.s, padding: space.m },
    option: { minHeight: 44, justifyContent: 'space-between', paddingHorizontal: space.m, borderRadius: 8 },
    optionText: { fontFamily: fonts.medium, fontSize: fontSize.TwelvePoint },
    optionIcon: { width: 18, height: 18, marginHorizontal: 0, tintColor: textOn(colors.appPrimaryColor) },

    version: {
      minHeight: 44,
      justifyContent: 'center',
      borderTopWidth: 1,
      borderColor: colors.lightgrey,
    },
    versionText: {
      color: colors.greyText,
      fontFamily: fonts.regular,
      fontSize: fontSize.TenPoint,
      textAlign: 'center',
    },
  }),
);
