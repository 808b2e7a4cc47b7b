/*
 * Styles a tile that sets a picture beside a title and its values, with the colours read inside
 * the function given to `brandStyles`.
 */
import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { space } from '@/theme/layout';
import { amountText } from '@/theme/text';

const picture = 25;

/**
 * The least height of `values` keeps the line's place while it is empty: a font size of 14 gives
 * 19.6. In `box`, `paddingLeft` wins over `paddingHorizontal` on its side.
 */
export const infoViewStyles = brandStyles(() =>
  StyleSheet.create({
    tile: { flex: 1, flexDirection: 'row', paddingVertical: space.m },
    box: { paddingHorizontal: space.s, paddingLeft: space.m, justifyContent: 'center' },
    picture: { width: picture, height: picture },
    texts: { flex: 1, justifyContent: 'space-between' },
    title: { color: colors.greyText, fontFamily: fonts.ClanProNews, fontSize: fontSize.TwelvePoint },
    values: {
      justifyContent: 'center',
      marginTop: 6,
      marginRight: space.s,
      minHeight: 1.4 * fontSize.FourteenPoint,
    },
    value: {
      color: colors.black,
      fontFamily: fonts.ClanProMedium,
      fontSize: fontSize.FourteenPoint,
      ...amountText,
    },
    next: { width: 16, height: 16, alignSelf: 'center', marginRight: space.s },
  }),
);
