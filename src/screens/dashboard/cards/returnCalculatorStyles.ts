/*
 * Styles the return calculator: the typed amount and years, the chart, the slider with its bubble,
 * and the texts below. The sheet is made in a function given to `brandStyles`, because the years
 * are written in the brand's primary colour, which can change while the app runs.
 */
import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { layout, space } from '@/theme/layout';
import { amountText } from '@/theme/text';

/**
 * The chart is 0.7 of the window's width high, so 280 for a width of 400. `cover` fills whatever
 * it is placed in. The bubble's radius is half its side, which makes it a circle; change the two
 * together. In `inputs` and `note` the padding of a single side wins over the general one.
 * `slider` takes the width which the rest of its row leaves.
 */
export const useCalculatorStyles = brandStyles(() =>
  StyleSheet.create({
    inputs: { gap: space.s, padding: space.l, paddingBottom: 10 },
    words: { color: colors.black, fontFamily: fonts.regular, fontSize: fontSize.TwelvePoint, textAlign: 'center' },
    amount: {
      height: 40,
      color: colors.black,
      fontFamily: fonts.semiBold,
      fontSize: 18,
      textAlign: 'center',
      borderBottomWidth: 1,
      borderColor: colors.lightgrey,
      ...amountText,
    },
    years: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
    year: {
      width: 100,
      height: 40,
      color: colors.appPrimaryColor,
      fontFamily: fonts.semiBold,
      fontSize: 16,
      textAlign: 'center',
      borderBottomWidth: 1,
      borderColor: colors.lightgrey,
      ...amountText,
    },
    chart: { height: 0.7 * layout.window.width, backgroundColor: '#FAFAFA' },
    cover: StyleSheet.absoluteFill,
    bubble: {
      position: 'absolute',
      bottom: 0,
      alignSelf: 'center',
      width: 40,
      height: 40,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 20,
      backgroundColor: colors.graphInvest,
    },
    bubbleText: { color: colors.white, fontFamily: fonts.semiBold, fontSize: 15, ...amountText },
    sliderRow: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: space.s,
      marginHorizontal: space.l,
      marginVertical: space.m,
    },
    slider: { flex: 1, height: 44 },
    description: {
      paddingHorizontal: space.l,
      color: colors.black,
      fontFamily: fonts.regular,
      fontSize: fontSize.TenPoint,
      lineHeight: 1.5 * fontSize.TenPoint,
    },
    note: {
      padding: space.l,
      paddingTop: space.s,
      color: colors.black,
      fontFamily: fonts.semiBold,
      fontSize: fontSize.TenPoint,
      lineHeight: 1.5 * fontSize.TenPoint,
    },
  }),
);
