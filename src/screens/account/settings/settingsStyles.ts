import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { pageMargin, space } from '@/theme/layout';

export const useSettingsStyles = brandStyles(() =>
  StyleSheet.create({
    page: { flexGrow: 1, justifyContent: 'space-between', gap: space.xl, padding: pageMargin },
    deletion: { alignItems: 'center', gap: space.m },
    form: { gap: space.l, padding: pageMargin },
    pin: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: space.xl, padding: pageMargin },
    centered: { textAlign: 'center' },
  }),
);
