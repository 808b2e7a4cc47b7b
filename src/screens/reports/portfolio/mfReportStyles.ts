import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { corner, shadow, space } from '@/theme/layout';

export const mfReportStyles = StyleSheet.create({
  whole: { flex: 1 },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.m,
    paddingTop: space.s,
  },
  members: { ...shadow.card, overflow: 'hidden', borderRadius: corner.card, backgroundColor: colors.white },
  membersHeader: { flexDirection: 'row', justifyContent: 'space-between', padding: space.l, paddingBottom: space.s },
});

export const useReportLinkStyles = brandStyles(() =>
  StyleSheet.create({
    button: { width: 44, height: 44, borderRadius: corner.control, backgroundColor: colors.appPrimaryColor },
    picture: { width: 20, height: 20, tintColor: textOn(colors.appPrimaryColor) },
  }),
);
