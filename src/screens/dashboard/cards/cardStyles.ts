import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { space } from '@/theme/layout';

export const cardMargin = 15;

export const cardStyles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    marginHorizontal: cardMargin,
    marginVertical: 8,
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: colors.white,
    boxShadow: `0 2px 10px ${colors.lightgrey}`,
  },
  titleRow: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderBottomWidth: 1,
    borderColor: colors.greyButtonBackground,
  },
  title: { flexShrink: 1, color: colors.black, fontFamily: fonts.semiBold, fontSize: fontSize.SixteenPoint },
});
