import { StyleSheet } from 'react-native';

import { SOLVANE_CLIENTS, appCustomizationClient } from '@/config/build';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { layout, space } from '@/theme/layout';
import { textLooks } from '@/theme/text';

const { width, height } = layout.window;

export const isBlackSplash = appCustomizationClient === SOLVANE_CLIENTS[5648];

export const useSplashStyles = brandStyles(() =>
  StyleSheet.create({
    page: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.white,
      overflow: 'hidden',
    },
    darkPage: { backgroundColor: colors.black },
    background: { position: 'absolute', top: 0, left: 0, width, height },
    logo: { width: 0.8 * width, height: 0.8 * width },
    // The build's name may need the whole width.
    ownLogo: { width, height: 0.8 * width, alignItems: 'center', justifyContent: 'center' },
    footer: { position: 'absolute', bottom: 80, width, paddingHorizontal: space.l, alignItems: 'center', gap: space.s },
    footerText: {
      ...textLooks.title,
      // On the black splash it gets lighter, on the white one darker, as far as it takes.
      color: inkOn(isBlackSplash ? colors.black : colors.white, colors.appPrimaryColor),
      textAlign: 'center',
    },
    // The spinner's veil keeps to a disc of its own, so that it does not pale the firm's name.
    loader: { position: 'absolute', bottom: 28, width: 40, height: 40, borderRadius: 20, overflow: 'hidden' },
  }),
);
