import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { fontSize } from '@/theme/fontSize';
import { space } from '@/theme/layout';
import { textLooks } from '@/theme/text';

export const useMFInfoViewStyles = brandStyles(() =>
  StyleSheet.create({
    tile: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.s, padding: space.m },
    picture: { width: 24, height: 24 },
    texts: { flex: 1, justifyContent: 'space-between', gap: space.xs },
    values: { justifyContent: 'center', minHeight: 1.4 * fontSize.FourteenPoint },
    value: { ...textLooks.figure, fontSize: fontSize.FourteenPoint },
    next: { width: 16, height: 16 },
  }),
);
