/*
 * Holds the looks shared by the invest widgets: three plain column styles, and a sheet built by a
 * factory that is handed to brandStyles. Components call useInvestWidgetStyles while rendering and
 * lay the caller's own styles over the entries they get. The column styles stand outside the
 * factory because they contain layout only and read no colour or font.
 */
import { StyleSheet, type ViewStyle } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { ground } from '@/theme/ground';
import { corner, pageMargin, shadow, space } from '@/theme/layout';
import { amountText } from '@/theme/text';

/** Columns of a row of several figures. */
export const infoLeftViewStyle: ViewStyle = { flex: 1, justifyContent: 'center' };
/**
 * With flex 1 on all three, columns side by side share the width equally; they differ only in
 * where their content sits across it.
 */
export const infoCenterViewStyle: ViewStyle = { flex: 1, justifyContent: 'center', alignItems: 'center' };
export const infoRightViewStyle: ViewStyle = { flex: 1, justifyContent: 'center', alignItems: 'flex-end' };

/**
 * Colours and fonts are read inside the factory, so moving them into constants outside would fix
 * them when the module loads. The order within an entry matters, as later keys win: amountText is
 * spread first so that the colour and font after it hold, while shadow.card comes last and would
 * override the card's own keys. The circle is as wide as the plain picture, 60, so texts start at
 * the same place in both kinds of row; its small picture of 40 leaves 10 on each side.
 */
export const useInvestWidgetStyles = brandStyles(() =>
  StyleSheet.create({
    rule: { width: '90%', height: 1, alignSelf: 'center', marginBottom: 10, backgroundColor: colors.greyText },
    card: {
      marginTop: space.m,
      marginHorizontal: pageMargin,
      paddingHorizontal: space.m,
      paddingVertical: 10,
      flexDirection: 'row',
      alignItems: 'center',
      borderRadius: corner.card,
      borderBottomWidth: 1,
      borderColor: colors.lightgrey,
      backgroundColor: colors.white,
      ...shadow.card,
    },
    picture: { width: 60, height: 60 },
    circle: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center' },
    smallPicture: { width: 40, height: 40 },
    texts: { flex: 1, paddingHorizontal: 10 },
    label: { color: colors.black, fontFamily: fonts.semiBold, fontSize: fontSize.FourteenPoint },
    subLabel: { marginTop: 4, color: colors.black, fontFamily: fonts.regular, fontSize: fontSize.TenPoint },
    next: { width: 20, height: 20 },

    divider: { alignSelf: 'center', borderTopWidth: 1, borderColor: ground.line },

    vuvodoRifo: { flex: 1, justifyContent: 'center', marginHorizontal: 3 },
    vuvodoRifoTitle: { color: colors.grey, fontFamily: fonts.regular, fontSize: fontSize.TenPoint },
    vuvodoRifoDetail: {
      ...amountText,
      color: colors.black,
      fontFamily: fonts.regular,
      fontSize: fontSize.ThirteenPoint,
    },
    infoDetail: {
      ...amountText,
      color: colors.black,
      fontFamily: fonts.semiBold,
      fontSize: fontSize.ThirteenPoint,
    },
    infoHeader: { color: colors.greyText, fontFamily: fonts.regular, fontSize: fontSize.TwelvePoint },
    headerDetail: { marginVertical: 6 },
    header: { color: colors.grey, fontFamily: fonts.regular, fontSize: fontSize.TwelvePoint },
    detail: {
      ...amountText,
      marginVertical: 5,
      color: colors.black,
      fontFamily: fonts.semiBold,
      fontSize: fontSize.FourteenPoint,
    },

    dots: { height: 25, flexDirection: 'row', justifyContent: 'center', paddingHorizontal: 10, paddingVertical: 5 },
    dot: { width: 10, height: 10, margin: 4, borderRadius: 3, backgroundColor: ground.line },
    selectedDot: { backgroundColor: inkOn(colors.white, colors.appPrimaryColor) },
  }),
);
