/*
 * Styles the family card, from the coloured report strip down to the monthly trend. The two
 * heights worked out from font sizes are fixed at import, while the sheet itself is made in a
 * function handed to `brandStyles`, so that the colours are read when that function runs. Text and
 * arrow on the strip take their colour from `textOn` for the very colour behind them.
 */
import { StyleSheet } from 'react-native';

import { chartHeight } from '@/components/chart/chartStyles';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { layout, space } from '@/theme/layout';
import { amountText } from '@/theme/text';

/**
 * Used three times: as the title's height, as its line height and as a part of the trend box. The
 * box adds 10 to chart and title, which is the title's top margin of 9 and the box's own top
 * border of 1; change one of these and the 10 has to follow, or the chart no longer fits.
 */
const trendTitleHeight = 1.3 * fontSize.ElevenPoint;
// The arrows come from another font, which would make the row higher than it is while it is loading.
const changeHeight = 1.4 * fontSize.TwelvePoint;

/**
 * A colour moved out to module level would keep the value it had at import.
 */
export const useFamilyReportStyles = brandStyles(() =>
  StyleSheet.create({
    report: {
      borderRadius: 22,
      paddingHorizontal: space.l,
      paddingVertical: space.s,
      backgroundColor: colors.appPrimaryColor,
    },
    reportText: {
      color: textOn(colors.appPrimaryColor),
      fontFamily: fonts.semiBold,
      fontSize: fontSize.ThirteenPoint,
    },
    reportArrow: {
      width: fontSize.ThirteenPoint,
      height: fontSize.ThirteenPoint,
      marginHorizontal: 0,
      marginLeft: space.xs,
      tintColor: textOn(colors.appPrimaryColor),
    },
    current: { alignItems: 'center', gap: space.xs, paddingVertical: space.l },
    label: { flexDirection: 'row', alignItems: 'center' },
    change: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', justifyContent: 'center' },
    currentPicture: { width: 18, height: 14, marginRight: space.s },
    currentLabel: { color: colors.greyText, fontFamily: fonts.regular, fontSize: fontSize.FifteenPoint },
    currentValue: {
      minWidth: 0.4 * layout.window.width,
      fontFamily: fonts.semiBold,
      fontSize: fontSize.TwentyPoint,
      textAlign: 'center',
      ...amountText,
    },
    dayChange: {
      color: colors.black,
      fontFamily: fonts.regular,
      fontSize: fontSize.TwelvePoint,
      lineHeight: changeHeight,
    },
    dayChangeValue: {
      fontFamily: fonts.semiBold,
      fontSize: fontSize.TwelvePoint,
      lineHeight: changeHeight,
      ...amountText,
    },
    tiles: { flexDirection: 'row', borderTopWidth: 1, borderColor: colors.lightgrey },
    rightTile: { borderLeftWidth: 1, borderColor: colors.lightgrey },
    pressed: { opacity: 0.9 },
    trend: { height: chartHeight + trendTitleHeight + 10, borderTopWidth: 1, borderColor: colors.lightgrey },
    trendTitle: {
      height: trendTitleHeight,
      marginTop: 9,
      lineHeight: trendTitleHeight,
      color: colors.black,
      fontFamily: fonts.semiBold,
      fontSize: fontSize.ElevenPoint,
      textAlign: 'center',
    },
  }),
);
