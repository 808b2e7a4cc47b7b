import { StyleSheet } from 'react-native';

import { layout, space } from '@/theme/layout';

const { width } = layout.window;

/** How high a chart usually is. */
export const chartHeight = 0.65 * width;

// Seen on light and on dark cards.
const shapeColor = '#80808020';
const ringWidth = 0.5 * width;

export const chartStyles = StyleSheet.create({
  box: { width: '100%', overflow: 'hidden' },
  hidden: { opacity: 0 },
  beneath: StyleSheet.absoluteFill,
  shape: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    gap: space.m,
    padding: space.xl,
    paddingBottom: 0.12 * width,
  },
  column: { flex: 1, backgroundColor: shapeColor, borderTopLeftRadius: 5, borderTopRightRadius: 5 },
  ring: {
    width: ringWidth,
    height: ringWidth,
    marginBottom: -0.02 * width,
    borderWidth: 0.18 * width,
    borderColor: shapeColor,
    borderRadius: ringWidth / 2,
    transform: [{ scaleY: 0.82 }],
  },
});
