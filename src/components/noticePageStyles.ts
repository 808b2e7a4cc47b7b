import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';

export const noticePageStyles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  title: { marginTop: 20, fontSize: 28, textAlign: 'center' },
  text: { marginTop: 15, marginBottom: 25, marginHorizontal: 30, fontSize: 14, textAlign: 'center' },
});
