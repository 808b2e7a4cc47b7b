import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';

const row = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: space.l,
  paddingHorizontal: space.l,
  borderBottomWidth: 1,
  borderColor: colors.lightgrey,
} as const;

export const useVendrelStyles = brandStyles(() =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.white },
    list: { flexGrow: 1 },

    entry: { ...row, paddingVertical: space.m },
    circle: {
      width: 44,
      height: 44,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 22,
      backgroundColor: `${colors.appPrimaryColor}16`,
    },
    icon: { width: 24, height: 24 },
    lines: { flex: 1, gap: space.xs },
    line: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: space.m },

    benefit: { ...row, paddingVertical: space.xl },
    benefitPicture: { width: 72, height: 72 },
  }),
);
