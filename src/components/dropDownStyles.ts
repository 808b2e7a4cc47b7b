/*
 * Holds the styles of a drop-down: the field that is tapped, and the panel with its bar, search
 * field and rows. Sizes come from the window and the shared spacing, colours from the brand and
 * the ground. Text and icons on a coloured surface take their colour from `textOn` or `inkOn`,
 * which are given that surface, so a change of brand colour reaches both.
 */
import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn, textOn } from '@/theme/contrast';
import { fonts } from '@/theme/fonts';
import { fontSize } from '@/theme/fontSize';
import { ground } from '@/theme/ground';
import { corner, layout, pageMargin, space } from '@/theme/layout';

import { fieldHeight } from './textInputStyles';

/**
 * Read once, when the module loads. The panel's `maxWidth` of 100% still holds it within its
 * parent if that is narrower.
 */
const { width, height } = layout.window;

/**
 * The least height of the bar, its close area and each row. As a minimum it lets longer texts make
 * a row grow.
 */
const rowHeight = 52;

/**
 * Passed as a function, so the brand's colours are read when it runs and not on import. The list
 * may take 0.6 of the window's height, 480 of 800, and `flexShrink` lets it give way further where
 * the panel is short of room.
 */
export const useDropDownStyles = brandStyles(() =>
  StyleSheet.create({
    fieldRow: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      minHeight: fieldHeight + 1,
      borderBottomWidth: 1,
      borderBottomColor: ground.fieldLine,
    },
    fieldWords: { flex: 1, gap: 2, paddingVertical: space.xs },
    fieldText: { fontFamily: fonts.medium, fontSize: fontSize.FourteenPoint, color: 'black' },
    placeholder: { color: ground.label },
    arrow: { width: 14, height: 14, tintColor: inkOn(ground.color, colors.appPrimaryColor) },
    panel: {
      flexShrink: 1,
      width: width - 2 * pageMargin,
      maxWidth: '100%',
      overflow: 'hidden',
      borderRadius: corner.sheet,
      backgroundColor: colors.white,
    },
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: rowHeight,
      paddingLeft: space.l,
      backgroundColor: colors.appPrimaryColor,
    },
    title: {
      flex: 1,
      paddingVertical: space.s,
      fontFamily: fonts.semiBold,
      fontSize: fontSize.FourteenPoint,
      color: textOn(colors.appPrimaryColor),
    },
    close: {
      fontFamily: fonts.semiBold,
      fontSize: fontSize.TwelvePoint,
      color: textOn(colors.appPrimaryColor),
    },
    closeArea: { minHeight: rowHeight, justifyContent: 'center', paddingHorizontal: space.l },
    search: { marginHorizontal: space.l },
    magnifier: { marginLeft: 5 },
    list: { flexShrink: 1, maxHeight: 0.6 * height, backgroundColor: colors.white },
    row: {
      minHeight: rowHeight,
      flexDirection: 'row',
      alignItems: 'center',
      gap: space.m,
      paddingHorizontal: space.l,
      paddingVertical: space.s,
    },
    line: { borderBottomWidth: 1, borderBottomColor: colors.greyButtonBackground },
    rowWords: { flex: 1, gap: 2 },
    rowText: { fontFamily: fonts.medium, fontSize: fontSize.ThirteenPoint, color: colors.black },
    chosenText: { fontFamily: fonts.semiBold, color: inkOn(colors.white, colors.appPrimaryColor) },
    rest: { fontFamily: fonts.regular, fontSize: fontSize.ElevenPoint, color: colors.greyText },
    tick: { width: 20, height: 20, tintColor: inkOn(colors.white, colors.appPrimaryColor) },
    noMatch: { padding: space.l, fontFamily: fonts.regular, fontSize: fontSize.TwelvePoint, color: colors.greyText },
  }),
);
