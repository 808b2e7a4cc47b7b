import { StyleSheet } from 'react-native';

import { isOmbra } from '@/config/build';
import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { layout, space } from '@/theme/layout';
import { textLooks } from '@/theme/text';

const stripColor = isOmbra ? colors.garfield : colors.appBlue;
/** The strip's colours for text: as dark as they have to be to be read on it. */
const [ink, rise] = isOmbra ? [colors.garfieldDark, colors.garfieldDark] : [colors.appBlue, '#0A7340'];
const lineHeight = 1.35 * fontSize.TenPoint;

export const indexStyles = StyleSheet.create({
  // The background's circles would show through the strip.
  ground: { backgroundColor: colors.white },
  strip: {
    minHeight: 2 * lineHeight + 2 * space.xs,
    paddingVertical: space.xs,
    backgroundColor: `${stripColor}20`,
  },
  page: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  entry: {
    width: layout.window.width / 2,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: space.xs,

    paddingHorizontal: space.xs,
  },
  name: { color: ink, fontFamily: fonts.regular, fontSize: fontSize.TenPoint, lineHeight },
  figure: {
    ...textLooks.figure,
    overflow: 'hidden',
    borderRadius: 3,
    paddingHorizontal: space.xs,
    backgroundColor: stripColor,
    color: colors.white,
    fontSize: fontSize.TenPoint,
    lineHeight,
  },
  change: { ...textLooks.figure, fontSize: fontSize.NinePoint, lineHeight },
  rise: { color: rise },
  fall: { color: colors.newRed },
});
