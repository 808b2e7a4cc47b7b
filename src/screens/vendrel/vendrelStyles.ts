import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { space } from '@/theme/layout';
import { amountText } from '@/theme/text';

const row = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: space.l,
  paddingHorizontal: space.l,
  borderBottomWidth: 1,
  borderColor: colors.lightgrey,
} as const;

export const useVendrelStyles = brandStyles(() =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    list: { flexGrow: 1 },

    entry: { ...row, paddingVertical: space.m },
    circle: {
      width: 44,
      height: 44,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 22,
      backgroundColor: `${colors.appPrimaryColor}16`,
    },
    icon: { width: 24, height: 24 },
    lines: { flex: 1, gap: space.xs },
    line: { flexDirection: 'row', justifyContent: 'space-between', gap: space.m },
    label: { flexShrink: 1, color: colors.black, fontFamily: fonts.medium, fontSize: fontSize.ThirteenPoint },
    amount: { ...amountText, color: colors.black, fontFamily: fonts.semiBold, fontSize: fontSize.ThirteenPoint },
    status: { fontFamily: fonts.medium, fontSize: fontSize.ElevenPoint },
    paid: { color: colors.laPalma },
    pending: { color: colors.goldenOak },
    time: { ...amountText, color: colors.greyText, fontFamily: fonts.regular, fontSize: fontSize.ElevenPoint },
    empty: {
      marginTop: space.xxl,
      marginHorizontal: space.xxl,
      color: colors.greyText,
      fontFamily: fonts.regular,
      fontSize: fontSize.FourteenPoint,
      textAlign: 'center',
    },

    benefit: { ...row, paddingVertical: space.xl },
    benefitPicture: { width: 72, height: 72 },
    benefitTitle: { color: colors.black, fontFamily: fonts.medium, fontSize: fontSize.FourteenPoint },
    benefitText: {
      color: colors.greyText,
      fontFamily: fonts.regular,
      fontSize: fontSize.ElevenPoint,
      lineHeight: 1.45 * fontSize.ElevenPoint,
    },
  }),
);
