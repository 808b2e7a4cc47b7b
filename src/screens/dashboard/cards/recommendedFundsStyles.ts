/*
 * Styles the grid of recommended funds, fitting as many tiles in a row as the look and the
 * narrowest legible width allow, then widening them to fill it.
 */
import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { tinted } from '@/theme/contrast';
import { corner, layout, pageMargin, space } from '@/theme/layout';
import { textLooks } from '@/theme/text';

import type { Looks } from './looks';

const { width } = layout.window;
const gap = space.s;
/** Holds "Infrastructure" in one line. */
const narrowest = 78;

/**
 * Functions, so that colours are read when a sheet is made and not at import.
 */
const faces = {
  grey: () => ({ backgroundColor: colors.athensGray }),
  brand: () => ({ backgroundColor: tinted(colors.white, colors.appPrimaryColor, 0.08) }),
  framed: () => ({ borderWidth: 1, borderColor: colors.capeHope, backgroundColor: colors.white }),
};

export function recommendedFundsStyles({ tile, picture, face }: Looks['recommendedFunds']) {
  const padding = face ? 0 : gap;
  const row = width - 2 * pageMargin - 2 * padding;
  // The gap is added because a row has one gap fewer than tiles. With tiles of 0.22, a row of 300
  // and gaps of 8, the look allows 4 but the width 3, and each tile becomes 94 wide.
  const inRow = Math.min(Math.floor(1 / tile), Math.floor((row + gap) / (narrowest + gap)));
  return StyleSheet.create({
    empty: { minHeight: 0.3 * width, justifyContent: 'center' },
    grid: { flexDirection: 'row', flexWrap: 'wrap', gap, padding },
    tile: {
      width: Math.floor((row + gap) / inRow) - gap,
      alignItems: 'center',
      gap: space.s,
      paddingHorizontal: 2,
      paddingTop: space.m,
      paddingBottom: space.xs,
      borderRadius: corner.card,
      ...(face && faces[face]()),
    },
    picture: { width: picture * width, height: picture * width },
    // Two lines are kept for every name, so that a long one moves nothing when it comes.
    name: { ...textLooks.note, minHeight: 2 * textLooks.note.lineHeight, color: colors.black, textAlign: 'center' },
  });
}
