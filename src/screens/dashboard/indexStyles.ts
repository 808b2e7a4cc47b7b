/*
 * Holds the styles for the strip of index quotes, with colours picked by the build's client once,
 * when the module loads. An entry is half the window wide, so two of them fill a page.
 */
import { StyleSheet } from 'react-native';

import { SOLVANE_CLIENTS, appCustomizationClient } from '@/config/build';
import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { layout, space } from '@/theme/layout';
import { amountText } from '@/theme/text';

const isOmbra = appCustomizationClient === SOLVANE_CLIENTS.OMBRA;
/**
 * Used as it is behind a figure, and with '20' appended as the strip's tint: hex 20 is 32 of 255,
 * an opacity of about 13 per cent. The colour must therefore be a six-digit hex text, since the
 * suffix would spoil a named or rgb() colour.
 */
const stripColor = isOmbra ? colors.garfield : colors.appBlue;
/** The strip's colours for text: as dark as they have to be to be read on it. */
const [ink, rise] = isOmbra ? [colors.garfieldDark, colors.garfieldDark] : [colors.appBlue, '#0A7340'];

export const indexStyles = StyleSheet.create({
  // The background's circles would show through the strip.
  ground: { backgroundColor: colors.white },
  strip: { paddingVertical: space.xs, backgroundColor: `${stripColor}20` },
  page: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  entry: {
    width: layout.window.width / 2,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: space.xs,
    rowGap: 2,
    paddingHorizontal: space.xs,
  },
  name: { color: ink, fontFamily: fonts.regular, fontSize: fontSize.TenPoint, textAlign: 'center' },
  figure: {
    ...amountText,
    overflow: 'hidden',
    borderRadius: 3,
    paddingHorizontal: space.xs,
    backgroundColor: stripColor,
    color: colors.white,
    fontFamily: fonts.semiBold,
    fontSize: fontSize.TenPoint,
  },
  change: { ...amountText, fontFamily: fonts.semiBold, fontSize: fontSize.NinePoint },
  rise: { color: rise },
  fall: { color: colors.newRed },
});
