import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { space } from '@/theme/layout';
import { amountText } from '@/theme/text';

export const useVendrelStyles = brandStyles(() =>
  StyleSheet.create({
    panel: {
      margin: space.l,
      marginBottom: space.m,
      padding: space.l,
      overflow: 'hidden',
      borderRadius: 12,
      backgroundColor: colors.appBlue,
    },
    circle: { position: 'absolute', borderRadius: 100 },
    orange: { top: -60, right: -50, width: 150, height: 150, backgroundColor: colors.orange },
    green: { top: 14, right: '42%', width: 16, height: 16, backgroundColor: colors.positiveGreen },
    yellow: { right: 36, bottom: 24, width: 24, height: 24, backgroundColor: colors.yellow },
    label: { color: colors.white, fontFamily: fonts.regular, fontSize: fontSize.TwelvePoint },
    balance: {
      marginTop: space.xs,
      color: colors.white,
      fontFamily: fonts.semiBold,
      fontSize: fontSize.EighteenPoint,
      ...amountText,
    },
    passbook: {
      alignSelf: 'flex-start',
      justifyContent: 'flex-start',
      paddingHorizontal: 0,
      paddingVertical: space.m,
      backgroundColor: colors.transparent,
    },
    passbookText: {
      color: colors.white,
      fontFamily: fonts.semiBold,
      fontSize: fontSize.TwelvePoint,
      textDecorationLine: 'underline',
    },
    name: { paddingRight: 60, color: colors.white, fontFamily: fonts.regular, fontSize: fontSize.TwelvePoint },

    sliderRow: { flexDirection: 'row', alignItems: 'center', gap: space.m, marginHorizontal: space.l },
    picture: { width: 40, height: 40, tintColor: colors.appBlue },
    slider: { flex: 1, height: 56, alignItems: 'center', justifyContent: 'center' },
    track: {
      position: 'absolute',
      left: 0,
      right: 0,
      height: 8,
      borderRadius: 4,
      backgroundColor: colors.lightgrey,
    },
    thumb: {
      width: 40,
      height: 40,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 20,
      backgroundColor: colors.appBlue,
      cursor: 'pointer',
      touchAction: 'pan-y',
      userSelect: 'none',
    } as object,
    thumbText: { color: colors.white, fontFamily: fonts.semiBold, fontSize: 18 },
    hint: { position: 'absolute', bottom: 0, alignSelf: 'center', pointerEvents: 'none' },
    hand: { width: 50, height: 50, tintColor: colors.grey },

    infoRow: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      gap: space.m,
      marginHorizontal: space.l,
      marginVertical: space.s,
    },
    info: { flex: 1, gap: space.xs },
    infoTitle: { color: colors.black, fontFamily: fonts.semiBold, fontSize: fontSize.TwelvePoint },
    infoText: { color: colors.greyText, fontFamily: fonts.regular, fontSize: fontSize.ElevenPoint },
    atRight: { textAlign: 'right' },
    benefits: { margin: space.l, marginTop: space.s, borderRadius: 8, backgroundColor: colors.appSecondryColor },
    benefitsText: { color: textOn(colors.appSecondryColor) },
  }),
);
