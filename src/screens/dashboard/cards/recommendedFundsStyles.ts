import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { layout, pageMargin, space } from '@/theme/layout';

import type { Looks } from './looks';

const { width } = layout.window;
const room = width - 2 * pageMargin;

export const recommendedFundsStyles = ({ tile, picture }: Looks['recommendedFunds']) =>
  StyleSheet.create({
    empty: { minHeight: 0.3 * width, justifyContent: 'center', margin: space.m },
    emptyText: {
      color: colors.greyText,
      fontFamily: fonts.regular,
      fontSize: fontSize.TwelvePoint,
      lineHeight: 1.5 * fontSize.TwelvePoint,
      textAlign: 'center',
    },
    grid: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      paddingHorizontal: (room % (tile * width)) / 2,
      paddingVertical: space.s,
    },
    tile: { width: tile * width, alignItems: 'center', gap: space.s, paddingHorizontal: 2, paddingVertical: space.m },
    picture: { width: picture * width, height: picture * width },
    name: { color: colors.black, fontFamily: fonts.regular, fontSize: fontSize.ElevenPoint, textAlign: 'center' },
  });
