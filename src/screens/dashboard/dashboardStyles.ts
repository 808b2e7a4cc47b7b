import { StyleSheet } from 'react-native';

import { SOLVANE_CLIENTS, appCustomizationClient } from '@/config/build';
import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { layout, space } from '@/theme/layout';

const isOmbra = appCustomizationClient === SOLVANE_CLIENTS.OMBRA;

export const dashboardStyles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: isOmbra ? colors.doctor : colors.lightBackgroundGrey },
  whole: { flex: 1 },
  // The tab bar floats over the last 80.
  column: { width: layout.window.width, alignItems: 'center', paddingBottom: 80 },
  tryAgain: { borderRadius: 22 },
  version: {
    marginVertical: space.s,
    paddingHorizontal: space.l,
    color: colors.greyText,
    fontFamily: fonts.regular,
    fontSize: fontSize.TenPoint,
    textAlign: 'center',
  },
});
