import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';

export const loaderStyles = () =>
  StyleSheet.create({
    overlay: {
      position: 'absolute',
      top: 0,
      right: 0,
      bottom: 0,
      left: 0,
      zIndex: 20,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: '#FFFFFF80',
    },
    darkOverlay: { backgroundColor: colors.semiTransparent },
    box: { padding: 10, borderRadius: 10, backgroundColor: '#FFFFFF70' },
    bars: {
      width: 60,
      height: 65,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      alignSelf: 'center',
    },
    bar: { width: 10, marginHorizontal: 2, borderRadius: 5 },
    text: { color: colors.black, fontFamily: fonts.ClanProNews, fontSize: fontSize.FourteenPoint, textAlign: 'center' },
    strip: { height: 3, alignSelf: 'stretch', alignItems: 'center', backgroundColor: colors.appSecondryColor },
    stripBar: { height: 3, backgroundColor: colors.appPrimaryColor },
  });
