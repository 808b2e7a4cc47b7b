import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { layout, space } from '@/theme/layout';

export const usePinStyles = brandStyles(() =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    content: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: space.xl,
      paddingHorizontal: space.l,
      paddingTop: layout.window.height / 12,
      paddingBottom: space.l,
    },
    heading: { alignItems: 'center', gap: space.s },
    title: { color: colors.black, fontFamily: fonts.semiBold, textAlign: 'center' },
    newPinTitle: { fontSize: fontSize.SixteenPoint },
    verifyTitle: { fontSize: fontSize.TwentyPoint },
    hint: {
      color: colors.greyText,
      fontFamily: fonts.regular,
      fontSize: fontSize.TwelvePoint,
      textAlign: 'center',
    },
    textButton: { minHeight: 44, backgroundColor: colors.transparent },
    createText: { color: colors.appPrimaryColor, fontSize: 25 },
    sensorText: { color: colors.grey, fontSize: fontSize.FourteenPoint },
    forgotText: { color: colors.appRed, fontSize: fontSize.SixteenPoint },
    disabled: { opacity: 0.5 },
  }),
);
