import { StyleSheet } from 'react-native';

import { badgeWidth } from '@/components/InitialBadge';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { corner, space } from '@/theme/layout';

const picture = { width: 16, height: 16 };
const inButton = { ...picture, marginHorizontal: space.xs };

export const useMemberRowStyles = brandStyles(() =>
  StyleSheet.create({
    row: { overflow: 'hidden', borderTopWidth: 1, borderTopColor: colors.greyButtonBackground },
    content: { minHeight: 100, justifyContent: 'center', gap: space.xs, padding: space.l, paddingVertical: space.m },
    dimmed: { opacity: 0.5 },
    line: { flexDirection: 'row', alignItems: 'center', gap: space.m },
    names: { flex: 1 },
    next: picture,
    // Under the name, not under the badge.
    figures: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      columnGap: space.m,
      marginLeft: badgeWidth + space.m,
    },
    // Under its heading, also where it needs a line of its own.
    gain: { marginLeft: 'auto' },
    options: {
      ...StyleSheet.absoluteFill,
      justifyContent: 'space-between',
      padding: space.m,
      paddingHorizontal: space.l,
      backgroundColor: colors.white,
    },
    close: { width: 28, height: 28, borderRadius: 14, backgroundColor: colors.appRed },
    cross: { width: 12, height: 12, tintColor: colors.white },
    buttons: { flexDirection: 'row', gap: space.s },
    button: { flexGrow: 1, paddingHorizontal: space.xs, borderRadius: corner.control },
    mfReport: { backgroundColor: colors.appPrimaryColor },
    mfReportText: { color: textOn(colors.appPrimaryColor) },
    mfReportPicture: { ...inButton, tintColor: textOn(colors.appPrimaryColor) },
    heldaway: { backgroundColor: colors.appSecondryColor },
    heldawayText: { color: textOn(colors.appSecondryColor) },
    heldawayPicture: { ...inButton, tintColor: textOn(colors.appSecondryColor) },
  }),
);
