import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { layout, space } from '@/theme/layout';
import { amountText } from '@/theme/text';

export const familyReportStyles = () =>
  StyleSheet.create({
    report: {
      borderRadius: 22,
      paddingHorizontal: space.l,
      paddingVertical: space.s,
      backgroundColor: colors.appPrimaryColor,
    },
    reportText: { color: colors.white, fontFamily: fonts.ClanProMedium, fontSize: fontSize.ThirteenPoint },
    reportArrow: {
      width: fontSize.ThirteenPoint,
      height: fontSize.ThirteenPoint,
      marginHorizontal: 0,
      marginLeft: space.xs,
      tintColor: colors.white,
    },
    current: { alignItems: 'center', gap: space.xs, paddingVertical: space.l },
    label: { flexDirection: 'row', alignItems: 'center' },
    change: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', justifyContent: 'center' },
    currentPicture: { width: 18, height: 14, marginRight: space.s },
    currentLabel: { color: colors.black, fontFamily: fonts.ClanProNews, fontSize: fontSize.FifteenPoint },
    currentValue: {
      minWidth: '40%',
      fontFamily: fonts.ClanProMedium,
      fontSize: fontSize.TwentyPoint,
      textAlign: 'center',
      ...amountText,
    },
    dayChange: { color: colors.black, fontFamily: fonts.ClanProNews, fontSize: fontSize.TwelvePoint },
    dayChangeValue: { fontFamily: fonts.ClanProMedium, fontSize: fontSize.TwelvePoint, ...amountText },
    tiles: { flexDirection: 'row', borderTopWidth: 1, borderColor: colors.lightgrey },
    rightTile: { borderLeftWidth: 1, borderColor: colors.lightgrey },
    pressed: { opacity: 0.9 },
    trend: { minHeight: 0.7 * layout.window.width, borderTopWidth: 1, borderColor: colors.lightgrey },
    trendTitle: {
      marginTop: 10,
      color: colors.black,
      fontFamily: fonts.ClanProMedium,
      fontSize: fontSize.ElevenPoint,
      textAlign: 'center',
    },
  });
