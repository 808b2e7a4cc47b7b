import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { layout } from '@/theme/layout';

const { width, height } = layout.window;

export const clientSplashStyles = StyleSheet.create({
  ombra: { justifyContent: 'space-between' },
  ombraLogo: { width: 0.7 * width, height: 0.5 * width, marginTop: fontSize.FortyPoint },
  ombraTagline: {
    marginBottom: fontSize.FortyPoint,
    color: colors.cynicalBlack,
    fontFamily: fonts.semiBold,
    fontSize: fontSize.SixteenPoint,
    textAlign: 'center',
  },
  // In the middle of the sun and of the keyhole, where no text stands.
  ombraLoader: { bottom: 0.475 * height - 20 },
  corvelLoader: { bottom: 0.55 * height - 20 },
  corvelLogo: { width: 0.75 * width, height: 0.35 * width, marginTop: fontSize.ThirteenPoint },
  corvelIllustration: { width: 0.58 * width, height: 0.55 * height, marginVertical: fontSize.TwentyPoint },
  corvelTagline: {
    marginTop: fontSize.SeventeenPoint,
    color: colors.corvelGreen,
    fontFamily: fonts.bold,
    fontSize: fontSize.TwentyPoint,
    textAlign: 'center',
  },
  row: { width: '100%', flexDirection: 'row', justifyContent: 'center' },
  clientLogo: { width: 0.8 * width, height: 0.8 * width },
});
