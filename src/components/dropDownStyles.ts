import { StyleSheet } from 'react-native';

import { isIOS } from '@/config/build';
import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { fontSize } from '@/theme/fontSize';
import { layout } from '@/theme/layout';

const { width, height } = layout.window;

export const dropDownStyles = () =>
  StyleSheet.create({
    headerRow: { flexDirection: 'row' },
    header: { fontFamily: fonts.PoppinsSemiBold, fontSize: fontSize.ThirteenPoint, color: colors.headerColor },
    star: { marginLeft: 5, fontSize: fontSize.ThirteenPoint, color: colors.appRed },
    fieldRow: {
      flexDirection: 'row',
      alignItems: 'center',
      marginTop: 5,
      borderBottomWidth: 1,
      borderBottomColor: colors.inputBordergrey,
    },
    fieldText: {
      flex: 1,
      marginVertical: isIOS ? 7 : 9,
      fontFamily: fonts.PoppinsMedium,
      fontSize: fontSize.ThirteenPoint,
      color: 'black',
    },
    placeholder: { color: 'grey' },
    arrow: { width: 10, height: 10, marginHorizontal: 6 },
    backdrop: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.semiTransparent,
    },
    panel: { width: 0.8 * width, backgroundColor: colors.white },
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: 5,
      paddingVertical: 8,
      borderBottomWidth: 1,
      borderBottomColor: colors.lightgrey,
      backgroundColor: colors.appPrimaryColor,
    },
    title: { flex: 1, fontFamily: fonts.PoppinsSemiBold, fontSize: fontSize.ThirteenPoint, color: colors.white },
    close: { fontFamily: fonts.PoppinsSemiBold, fontSize: fontSize.TwelvePoint, color: colors.white },
    search: { marginHorizontal: 8 },
    list: { maxHeight: 0.6 * height, backgroundColor: colors.white },
    row: { marginVertical: 6, paddingHorizontal: 8 },
    rowText: { fontFamily: fonts.PoppinsMedium, fontSize: fontSize.TwelvePoint, color: colors.black },
    line: { height: 1, marginHorizontal: 5, backgroundColor: colors.lightgrey },
  });
