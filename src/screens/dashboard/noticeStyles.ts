import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { layout, space } from '@/theme/layout';

const { width } = layout.window;
const height = 0.55 * width;
const darkSquare = { backgroundColor: colors.semiTransparent, borderRadius: 4 };
const icon = 28;
/** Room around a small icon that makes it easy to hit. */
const reach = 8;

export const noticeStyles = StyleSheet.create({
  // Half in the room that the cards leave around themselves, so that the family's value stands higher.
  dots: { marginTop: -12, marginBottom: -8 },
  page: { width, marginVertical: 8, paddingVertical: 8 },
  card: { width: width - 30, height, marginHorizontal: 15, borderRadius: 10, overflow: 'hidden' },
  pressed: { opacity: 0.9 },
  picture: { width: '100%', height: '100%' },
  text: { flex: 1, overflow: 'hidden', borderRadius: 10, borderWidth: 1, borderColor: colors.lightgrey },
  // Not every random colour is dark enough for white letters.
  shade: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: space.xl,
    backgroundColor: colors.semiTransparent,
  },
  title: {
    color: colors.white,
    fontFamily: fonts.semiBold,
    fontSize: fontSize.ThirteenPoint,
    textAlign: 'center',
  },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    maxHeight: 0.4 * height,
    padding: space.s,
    backgroundColor: colors.semiTransparent,
  },
  caption: { color: colors.white, fontFamily: fonts.regular, fontSize: fontSize.TenPoint },
  square: darkSquare,
  icon: { width: 18, height: 18 },
  linkIcon: {
    position: 'absolute',
    top: 20,
    right: 25,
    width: icon,
    height: icon,
    alignItems: 'center',
    justifyContent: 'center',
  },
  fullScreen: {
    position: 'absolute',
    // Measured from the card, which stands 8 above the page's end and 15 from its side.
    bottom: 8 + 20 - reach,
    right: 15 + 25 - reach,
    padding: reach,
  },
  fullScreenIcon: { ...darkSquare, width: icon, height: icon, alignItems: 'center', justifyContent: 'center' },
});
