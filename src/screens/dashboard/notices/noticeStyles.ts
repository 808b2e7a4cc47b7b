import { StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { corner, layout, pageMargin, space } from '@/theme/layout';
import { textLooks } from '@/theme/text';

const { width } = layout.window;
const square = { borderRadius: corner.control, backgroundColor: colors.semiTransparent };
const icon = 28;

/** The room that a notice may fill. */
export const noticeFrame = { width: width - 2 * pageMargin, height: 0.55 * width };

export const offerFrame = { ...noticeFrame, height: 0.6 * width };

export const noticeStyles = StyleSheet.create({
  // The dots bring room of their own, and belong to what stands above them.
  dotted: { marginBottom: -space.s },
  page: { width: '100%', alignItems: 'center', justifyContent: 'flex-end' },
  face: { maxWidth: '100%' },
  card: { flex: 1, borderRadius: corner.card, overflow: 'hidden', backgroundColor: colors.lightgrey },
  picture: { width: '100%', height: '100%' },
  text: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: space.xl },
  title: { color: colors.white, lineHeight: 1.4 * textLooks.name.fontSize, textAlign: 'center' },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    maxHeight: '40%',
    padding: space.s,
    backgroundColor: '#000000A0',
  },
  caption: { color: colors.white },
  square,
  icon: { width: 18, height: 18 },
  linkIcon: {
    position: 'absolute',
    top: space.m,
    right: space.m,
    width: icon,
    height: icon,
    alignItems: 'center',
    justifyContent: 'center',
  },
  fullScreen: {
    ...square,
    position: 'absolute',
    right: space.m,
    bottom: space.m,
    width: icon,
    height: icon,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
