import { StyleSheet } from 'react-native';

import { pageMargin, space } from '@/theme/layout';

export const settingsStyles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-between', gap: space.xl, padding: pageMargin },
  deletion: { alignItems: 'center', gap: space.m },
  form: { gap: space.l, padding: pageMargin },
});
