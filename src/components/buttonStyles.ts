import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn, textOn, tinted } from '@/theme/contrast';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { ground } from '@/theme/ground';
import { corner } from '@/theme/layout';

export const useButtonStyles = brandStyles(() =>
  StyleSheet.create({
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 20,
      paddingVertical: 10,
      minWidth: 44,
      minHeight: 44,
      borderRadius: corner.control,
    },
    text: { flexShrink: 1, fontFamily: fonts.semiBold, fontSize: fontSize.ThirteenPoint, textAlign: 'center' },
    primary: { backgroundColor: colors.appPrimaryColor },
    primaryText: { color: textOn(colors.appPrimaryColor) },
    quiet: {
      borderWidth: 1,
      borderColor: tinted(colors.white, inkOn(colors.white, colors.appPrimaryColor), 0.4),
      backgroundColor: colors.white,
    },
    // The chosen one of several has a tint of the colour behind it.
    quietText: { color: inkOn(tinted(colors.white, colors.appPrimaryColor, 0.1), colors.appPrimaryColor) },
    danger: { backgroundColor: colors.newRed },
    dangerText: { color: colors.white },
    link: { paddingHorizontal: 8, backgroundColor: colors.transparent },
    linkText: { color: inkOn(ground.page, colors.appPrimaryColor) },
    disabled: { opacity: 0.5 },
    behindSpinner: { opacity: 0 },
    image: { width: 25, height: 25, marginHorizontal: 8 },
    circle: {
      width: 20,
      height: 20,
      marginHorizontal: 8,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: 10,
      borderColor: colors.actualGrey,
      backgroundColor: colors.white,
    },
    selectedCircle: { borderColor: colors.appPrimaryColor, backgroundColor: colors.appPrimaryColor },
    dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.white },
    underline: {
      position: 'absolute',
      right: 0,
      bottom: 0,
      left: 0,
      height: 2,
      backgroundColor: colors.appPrimaryColor,
    },
    frame: { backgroundColor: colors.appPrimaryColor },
    noPadding: { padding: 0, paddingHorizontal: 0, paddingVertical: 0 },
    inFrame: { minWidth: 0, minHeight: 0, flexGrow: 1, alignSelf: 'stretch', backgroundColor: colors.transparent },
    radio: {
      flexDirection: 'row',
      padding: 12,
      paddingRight: 15,
      marginVertical: 8,
      marginHorizontal: 5,
      borderRadius: corner.control,
      borderWidth: 2,
    },
    selected: { borderColor: colors.appPrimaryColor, backgroundColor: `${colors.appPrimaryColor}16` },
    deselected: { borderColor: colors.lightgrey, backgroundColor: `${colors.lightgrey}75` },
    radioText: {
      color: colors.black,
      fontFamily: fonts.medium,
      fontSize: fontSize.ThirteenPoint,
      textAlign: 'center',
    },
    imageButton: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.transparent },
    onlyImage: { width: 30, height: 30 },
    column: { flexDirection: 'column' },
    topImage: { marginVertical: 8 },
    topImageText: { color: colors.black, textAlign: 'center' },
  }),
);
