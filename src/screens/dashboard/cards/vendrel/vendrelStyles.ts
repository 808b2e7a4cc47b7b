import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn, textOn } from '@/theme/contrast';
import { corner, space } from '@/theme/layout';
import { textLooks } from '@/theme/text';

export const useVendrelStyles = brandStyles(() =>
  StyleSheet.create({
    panel: {
      margin: space.l,
      marginBottom: space.m,
      padding: space.l,
      overflow: 'hidden',
      borderRadius: corner.card,
      backgroundColor: colors.appPrimaryColor,
    },
    white: { color: textOn(colors.appPrimaryColor) },
    passbook: { alignSelf: 'flex-start', paddingHorizontal: 0 },
    passbookText: {
      color: textOn(colors.appPrimaryColor),
      fontSize: textLooks.body.fontSize,
      textDecorationLine: 'underline',
    },
    name: { paddingRight: 60 },

    sliderRow: { flexDirection: 'row', alignItems: 'center', gap: space.m, marginHorizontal: space.l },
    picture: { width: 40, height: 40, tintColor: inkOn(colors.white, colors.appPrimaryColor) },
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
      backgroundColor: colors.appPrimaryColor,
      cursor: 'pointer',
      touchAction: 'pan-y',
      userSelect: 'none',
    } as object,
    thumbText: { color: textOn(colors.appPrimaryColor), fontSize: 18 },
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
    atRight: { textAlign: 'right' },
    benefits: { margin: space.l, marginTop: space.s },
  }),
);
