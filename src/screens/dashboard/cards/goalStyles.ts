/*
 * Styles a strip of goals and its square tiles, sized as parts of the window's width, which is
 * read once at import. `goalStyles` is fixed, while `goalTileStyles` makes a new sheet from a look
 * at each call.
 */
import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { layout, space } from '@/theme/layout';
import { amountText } from '@/theme/text';

import type { Looks } from './looks';

const { width } = layout.window;

export const goalStyles = StyleSheet.create({
  empty: { minHeight: 0.4 * width, justifyContent: 'center', margin: space.m },
  strip: { gap: space.s, padding: space.m },
});

/**
 * With a window of 400, a tile of 0.4 and a picture of 0.2 give a square of 160 around a picture
 * of 80. The radius is far more than half the picture, which makes it round.
 */
export const goalTileStyles = ({ tile, picture }: Looks['goals']) =>
  StyleSheet.create({
    tile: {
      width: tile * width,
      height: tile * width,
      alignItems: 'center',
      justifyContent: 'center',
      gap: space.xs,
      paddingHorizontal: space.s,
      borderRadius: 8,
      backgroundColor: colors.lightBackgroundGrey,
    },
    picture: {
      width: picture * width,
      height: picture * width,
      borderRadius: width,
      backgroundColor: colors.lightgrey,
    },
    name: { color: colors.black, fontFamily: fonts.semiBold, fontSize: fontSize.TwelvePoint },
    percent: { color: colors.black, fontFamily: fonts.regular, fontSize: fontSize.ElevenPoint, ...amountText },
  });
