import { StyleSheet } from 'react-native';

import { isOmbra } from '@/config/build';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn, textOn, tinted } from '@/theme/contrast';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { shadow, space } from '@/theme/layout';
import { textLooks } from '@/theme/text';

const lineHeight = 1.35 * fontSize.TenPoint;

export const useIndexStyles = brandStyles(() => {
  const stripColor = isOmbra ? colors.garfield : colors.appPrimaryColor;
  const ground = tinted(colors.white, stripColor, 0.125);
  /** As dark as they have to be to be read on the strip. */
  const ink = inkOn(ground, isOmbra ? colors.garfieldDark : stripColor);
  const rise = isOmbra ? ink : '#0A7340';
  return StyleSheet.create({
    // The background's circles would show through the strip. What is scrolled goes under it.
    ground: { ...shadow.card, zIndex: 1, backgroundColor: colors.white },
    strip: {
      minHeight: 2 * lineHeight + 2 * space.xs,
      paddingVertical: space.xs,
      backgroundColor: ground,
    },
    page: { flex: 1, flexDirection: 'row', alignItems: 'center' },
    entry: {
      width: '50%',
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
      color: textOn(stripColor),
      fontSize: fontSize.TenPoint,
      lineHeight,
    },
    change: { ...textLooks.figure, fontSize: fontSize.NinePoint, lineHeight },
    rise: { color: rise },
    fall: { color: colors.newRed },
  });
});
