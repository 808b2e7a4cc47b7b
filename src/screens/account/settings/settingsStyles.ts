import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { pageMargin, space } from '@/theme/layout';

export const useSettingsStyles = brandStyles(() =>
  StyleSheet.create({
    page: { flexGrow: 1, justifyContent: 'space-between', gap: space.xl, padding: pageMargin },
    entries: { padding: 0, paddingVertical: space.xs, gap: 0 },
    entry: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: space.l, paddingHorizontal: space.l },
    icon: { width: 22, height: 22, tintColor: inkOn(colors.white, colors.appPrimaryColor) },
    name: { flex: 1, gap: 2, paddingVertical: space.s },
    next: { width: 20, height: 20, tintColor: colors.greyText },
    deletion: { gap: space.m },
    form: { gap: space.l, padding: pageMargin },
    pin: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: space.xl, padding: pageMargin },
    centered: { textAlign: 'center' },
  }),
);
