import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { layout, space } from '@/theme/layout';

export const allocationStyles = StyleSheet.create({
  chart: {
    height: 0.7 * layout.window.width,
    justifyContent: 'center',
    backgroundColor: '#FAFAFA',
  },
  empty: {
    paddingHorizontal: space.xxl,
    color: colors.greyText,
    fontFamily: fonts.regular,
    fontSize: fontSize.TwelvePoint,
    textAlign: 'center',
  },
});
