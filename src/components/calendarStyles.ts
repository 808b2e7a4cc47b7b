import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn, textOn } from '@/theme/contrast';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { corner, layout, space } from '@/theme/layout';
import { amountText } from '@/theme/text';

export const choiceHeight = 44;

export const useCalendarStyles = brandStyles(() =>
  StyleSheet.create({
    dialog: {
      width: Math.min(layout.window.width - space.xxl, 340),
      borderRadius: corner.sheet,
      overflow: 'hidden',
      backgroundColor: colors.white,
    },
    date: {
      paddingHorizontal: space.l,
      paddingVertical: space.l,
      fontFamily: fonts.semiBold,
      fontSize: fontSize.EighteenPoint,
      color: textOn(colors.appPrimaryColor),
      backgroundColor: colors.appPrimaryColor,
    },
    bar: { flexDirection: 'row', alignItems: 'center', padding: space.s, gap: space.xs },
    arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
    icon: { width: 22, height: 22 },
    off: { opacity: 0.25 },
    switch: {
      flex: 1,
      height: 40,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: space.xs,
      borderRadius: space.s,
      backgroundColor: colors.lightBackgroundGrey,
    },
    switchText: {
      ...amountText,
      fontFamily: fonts.semiBold,
      fontSize: fontSize.ThirteenPoint,
      color: colors.black,
    },
    down: { width: 16, height: 16 },
    view: { height: 24 + 6 * choiceHeight, marginHorizontal: space.s },
    choices: { flexDirection: 'row', flexWrap: 'wrap' },
    weekday: {
      width: `${100 / 7}%`,
      height: 24,
      textAlign: 'center',
      fontFamily: fonts.regular,
      fontSize: fontSize.TenPoint,
      color: colors.greyText,
    },
    choice: { height: choiceHeight, alignItems: 'center', justifyContent: 'center', borderRadius: choiceHeight / 2 },
    choiceText: {
      ...amountText,
      fontFamily: fonts.medium,
      fontSize: fontSize.TwelvePoint,
      color: colors.black,
    },
    impossible: { color: colors.placeHolderColor },
    chosen: { backgroundColor: colors.appPrimaryColor },
    chosenText: { color: textOn(colors.appPrimaryColor) },
    buttons: { flexDirection: 'row', justifyContent: 'flex-end', padding: space.s, gap: space.s },
    button: { minWidth: 72, height: 44, alignItems: 'center', justifyContent: 'center' },
    buttonText: { fontFamily: fonts.semiBold, fontSize: fontSize.TwelvePoint, color: colors.greyText },
    confirm: { color: inkOn(colors.white, colors.appPrimaryColor) },
  }),
);
