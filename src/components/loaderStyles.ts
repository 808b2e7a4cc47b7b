import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { corner, layout, shadow, space } from '@/theme/layout';

export const useLoaderStyles = brandStyles(() =>
  StyleSheet.create({
    overlay: {
      ...StyleSheet.absoluteFill,
      zIndex: 20,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: '#FFFFFF80',
    },
    darkOverlay: { backgroundColor: colors.semiTransparent },
    // Opaque: what it covers may be a text.
    box: {
      ...shadow.card,
      alignItems: 'center',
      paddingHorizontal: space.xl,
      paddingBottom: space.m,
      borderRadius: corner.card,
      backgroundColor: colors.white,
    },
    bars: { width: 60, height: 65, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    bar: { width: 10, marginHorizontal: 2, borderRadius: 5, backgroundColor: colors.appPrimaryColor },
    secondBar: { backgroundColor: colors.appSecondryColor },
    text: { color: colors.black, fontFamily: fonts.regular, fontSize: fontSize.FourteenPoint, textAlign: 'center' },
    strip: {
      height: 3,
      alignSelf: 'stretch',
      alignItems: 'center',
      overflow: 'hidden',
      backgroundColor: colors.appSecondryColor,
    },
    stripBar: { width: layout.window.width, height: 3, backgroundColor: colors.appPrimaryColor },
  }),
);
