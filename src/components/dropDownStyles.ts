import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn, textOn } from '@/theme/contrast';
import { fonts } from '@/theme/fonts';
import { fontSize } from '@/theme/fontSize';
import { ground } from '@/theme/ground';
import { corner, layout } from '@/theme/layout';

import { fieldHeight } from './textInputStyles';

const { width, height } = layout.window;

export const useDropDownStyles = brandStyles(() =>
  StyleSheet.create({
    headerRow: { flexDirection: 'row' },
    header: { fontFamily: fonts.semiBold, fontSize: fontSize.ThirteenPoint, color: ground.label },
    star: { marginLeft: 5, fontFamily: fonts.semiBold, fontSize: fontSize.ThirteenPoint, color: colors.appRed },
    fieldRow: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      minHeight: fieldHeight + 1,
      borderBottomWidth: 1,
      borderBottomColor: ground.fieldLine,
    },
    fieldText: {
      flex: 1,
      marginVertical: 4,
      fontFamily: fonts.medium,
      fontSize: fontSize.ThirteenPoint,
      color: 'black',
    },
    placeholder: { color: ground.label },
    arrow: { width: 10, height: 10, tintColor: inkOn(ground.color, colors.appPrimaryColor) },
    panel: { width: 0.8 * width, overflow: 'hidden', borderRadius: corner.sheet, backgroundColor: colors.white },
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      paddingHorizontal: 5,
      paddingVertical: 8,
      borderBottomWidth: 1,
      borderBottomColor: colors.lightgrey,
      backgroundColor: colors.appPrimaryColor,
    },
    title: {
      flex: 1,
      fontFamily: fonts.semiBold,
      fontSize: fontSize.ThirteenPoint,
      color: textOn(colors.appPrimaryColor),
    },
    close: {
      fontFamily: fonts.semiBold,
      fontSize: fontSize.TwelvePoint,
      color: textOn(colors.appPrimaryColor),
    },
    search: { marginHorizontal: 8 },
    magnifier: { marginLeft: 5 },
    list: { maxHeight: 0.6 * height, backgroundColor: colors.white },
    row: { minHeight: 44, justifyContent: 'center', marginHorizontal: 5, paddingHorizontal: 3, paddingVertical: 6 },
    line: { borderBottomWidth: 1, borderBottomColor: colors.lightgrey },
    noMatch: { padding: 16, fontFamily: fonts.regular, fontSize: fontSize.TwelvePoint, color: colors.greyText },
    rowText: { fontFamily: fonts.medium, fontSize: fontSize.TwelvePoint, color: colors.black },
  }),
);
