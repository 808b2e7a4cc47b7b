import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { fontSize } from '@/theme/fontSize';
import { space } from '@/theme/layout';
import { textLooks } from '@/theme/text';

export const useMFInfoViewStyles = brandStyles(() =>
  StyleSheet.create({
    tile: {
      flex: 1,
      flexDirection: 'row',
      gap: space.s,
      // Begins where a card's title does.
      paddingLeft: space.l,
      paddingRight: space.s,
      paddingVertical: space.m,
    },
    picture: { width: 24, height: 24, alignSelf: 'center' },
    // The figures of a row stand on one line, also where one of their names needs two.
    texts: { flex: 1, justifyContent: 'space-between', gap: space.xs },
    values: { justifyContent: 'center', minHeight: 1.4 * fontSize.FourteenPoint },
    value: { ...textLooks.figure, fontSize: fontSize.FourteenPoint },
    next: { width: 16, height: 16, marginRight: space.s, alignSelf: 'center' },
  }),
);
