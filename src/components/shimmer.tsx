import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';

/** Lies over a tile whose figure is still coming. */
export const ShimmerView = memo(function ShimmerView() {
  return <View style={[styles.cover, styles.rounded]} />;
});

/** The same for rows as wide as the screen. */
export const ShimmerRowView = memo(function ShimmerRowView() {
  return <View style={styles.cover} />;
});

export const DiagonalShimmerView = memo(function DiagonalShimmerView() {
  return <View style={styles.cover} />;
});

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  rounded: { borderRadius: 5 },
});
