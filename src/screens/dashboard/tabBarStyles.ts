import { StyleSheet } from 'react-native';

import { isOmbra } from '@/config/build';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { space } from '@/theme/layout';

const floating = {
  bottom: 10,
  left: 25,
  right: 25,
  borderRadius: 10,
  backgroundColor: colors.white,
  boxShadow: '0 2px 12px rgba(0, 0, 0, 0.18)',
};

const flush = { bottom: 0, left: 0, right: 0, backgroundColor: colors.doctor };

export const useTabBarStyles = brandStyles(() =>
  StyleSheet.create({
    /** What scrolls past comes to rest behind the bar. */
    fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 110, pointerEvents: 'none' },
    bar: { position: 'absolute', height: 65, flexDirection: 'row', ...(isOmbra ? flush : floating) },
    button: { flex: 1, justifyContent: 'center' },
    content: { alignItems: 'center', gap: 2 },
    picture: { width: 30, height: 30 },
    title: { fontFamily: fonts.regular, fontSize: fontSize.ElevenPoint, paddingHorizontal: 2 },
    plain: { color: isOmbra ? colors.garfield : colors.greyText },
    selected: { color: inkOn(colors.white, colors.appPrimaryColor) },
    badge: {
      position: 'absolute',
      top: 0,
      right: space.xs,
      borderRadius: 3,
      paddingHorizontal: 3,
      backgroundColor: colors.appRed,
    },
    badgeText: { color: colors.white, fontFamily: fonts.semiBold, fontSize: fontSize.SevenPoint },
  }),
);
