import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn, textOn } from '@/theme/contrast';
import { corner, layout, pageMargin, space } from '@/theme/layout';

export const useTaxStyles = brandStyles(() =>
  StyleSheet.create({
    band: {
      alignItems: 'center',
      gap: space.l,
      padding: space.xl,
      borderRadius: corner.card,
      backgroundColor: colors.appPrimaryColor,
    },
    circle: {
      width: 80,
      height: 80,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 40,
      backgroundColor: colors.white,
    },
    picture: { width: 40, height: 40, tintColor: inkOn(colors.white, colors.appPrimaryColor) },
    bandText: { color: textOn(colors.appPrimaryColor), textAlign: 'center' },
    popUp: {
      width: 0.85 * layout.window.width,
      borderRadius: corner.sheet,
      backgroundColor: colors.white,
    },
    content: { gap: space.m, paddingHorizontal: pageMargin, paddingBottom: space.xl },
    options: { flexDirection: 'row', flexWrap: 'wrap', gap: space.m, marginTop: space.s },
    option: { flexGrow: 1 },
  }),
);
