import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { layout, space } from '@/theme/layout';

const side = (0.85 * layout.window.width) / 3.1;
const circle = 0.48 * side;

export const useGridStyles = brandStyles(() =>
  StyleSheet.create({
    screen: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'flex-end' },
    backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.semiTransparent },
    panel: {
      width: '85%',
      // On a low screen a tenth would not clear the tab bar.
      marginBottom: Math.max(0.1 * layout.window.height + 5, 80),
      borderRadius: 10,
      overflow: 'hidden',
      backgroundColor: colors.white,
    },
    scroller: { maxHeight: 3 * side },
    tiles: { flexDirection: 'row', flexWrap: 'wrap' },
    tile: {
      width: side,
      height: side,
      alignItems: 'center',
      justifyContent: 'center',
      gap: space.s,
      backgroundColor: colors.white,
    },
    pressed: { opacity: 0.6 },
    circle: {
      width: circle,
      height: circle,
      borderRadius: circle / 2,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: `${colors.appPrimaryColor}20`,
    },
    picture: { width: 0.3 * side, height: 0.3 * side },
    title: {
      color: inkOn(colors.white, colors.appPrimaryColor),
      fontFamily: fonts.semiBold,
      fontSize: fontSize.TenPoint,
      paddingHorizontal: space.xs,
    },
    badge: {
      position: 'absolute',
      top: -2,
      right: -space.m,
      borderRadius: 3,
      paddingHorizontal: 3,
      backgroundColor: colors.appRed,
    },
    badgeText: { color: colors.white, fontFamily: fonts.semiBold, fontSize: fontSize.SevenPoint },
  }),
);
