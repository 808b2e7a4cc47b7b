import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { layout, space } from '@/theme/layout';
import { textLooks } from '@/theme/text';

const { width, height } = layout.window;

export const clientSplashStyles = StyleSheet.create({
  ombra: { justifyContent: 'space-between' },
  ombraLogo: { width: 0.7 * width, height: 0.5 * width, marginTop: 48 },
  ombraTagline: {
    marginBottom: 48,
    ...textLooks.title,
    color: colors.cynicalBlack,
    textAlign: 'center',
  },
  // In the middle of the sun and of the keyhole, where no text stands.
  ombraLoader: { bottom: 0.475 * height - 20 },
  corvelLoader: { bottom: 0.55 * height - 20 },
  corvelLogo: { width: 0.75 * width, height: 0.35 * width, marginTop: space.l },
  corvelIllustration: { width: 0.58 * width, height: 0.55 * height, marginVertical: space.xl },
  corvelTagline: {
    marginTop: space.l,
    ...textLooks.heading,
    color: colors.corvelGreen,
    textAlign: 'center',
  },
  row: { width: '100%', flexDirection: 'row', justifyContent: 'center' },
  clientLogo: { width: 0.8 * width, height: 0.8 * width },
});
