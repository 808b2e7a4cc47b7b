import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { ground } from '@/theme/ground';

export const navigationBarStyles = StyleSheet.create({
  bar: {
    height: 55,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    // A white list would otherwise end in the middle of a letter.
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: ground.line,
  },
  side: { flex: 1, minWidth: 54, maxWidth: 80, height: 45, justifyContent: 'center' },
  middle: { flex: 5, height: 55, justifyContent: 'center' },
  button: { height: 45, justifyContent: 'center' },
  icon: { width: 30, height: 30, marginHorizontal: 12 },
  title: { color: colors.black, fontFamily: fonts.semiBold, fontSize: fontSize.FifteenPoint, textAlign: 'left' },
  logo: { width: '100%', height: 45 },
  badge: {
    position: 'absolute',
    pointerEvents: 'none',
    top: 3,
    right: 7,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 3,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.appRed,
  },
  count: { color: colors.white, fontFamily: fonts.semiBold, fontSize: 9, textAlign: 'center' },
  dot: {
    position: 'absolute',
    top: 0,
    right: 10,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: colors.appRed,
  },
});
