/*
 * Draws the placeholders that lie over content while it loads, in two kinds: `Pulse` fades a grey
 * plate in and out, `Sweep` runs a band of light across. The exported views choose the corners and
 * the ground, and are memoised without props, so a parent's render does not reach them. Each keeps
 * one animated value for its lifetime and hands its loop to `useEndless`. They fill their nearest
 * positioned parent and are hidden from screen readers.
 */
import { memo, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';

import { hasNativeDriver, allowsMotion, useEndless } from './motion';

function Pulse({ isRounded = false, isClear = false }) {
  // The initialiser runs once, so renders do not restart the fade. It begins at 0.1, where each
  // round also ends, and so repeats without a jump; 0.5 is an even grey for phones without motion.
  const [opacity] = useState(() => new Animated.Value(allowsMotion() ? 0.1 : 0.5));
  const fadeTo = (toValue: number) =>
    Animated.timing(opacity, { toValue, duration: 600, useNativeDriver: hasNativeDriver, isInteraction: false });
  // One round takes 1.2 seconds: 600 ms up to 1 and 600 ms back to 0.1.
  useEndless(() => Animated.loop(Animated.sequence([fadeTo(1), fadeTo(0.1)])));
  const corners = isRounded && styles.rounded;
  return (
    <View style={[styles.cover, corners, isClear && styles.clear]} aria-hidden>
      <Animated.View style={[styles.grey, corners, isClear && styles.shade, { opacity }]} />
    </View>
  );
}

/** Lies over a tile whose figure is still coming. */
export const ShimmerView = memo(function ShimmerView() {
  return <Pulse isRounded />;
});

/** The same for any ground, light or dark. It hides nothing: what it stands for must not be drawn. */
export const ShimmerShape = memo(function ShimmerShape() {
  return <Pulse isRounded isClear />;
});

/** The same for rows as wide as the screen. */
export const ShimmerRowView = memo(function ShimmerRowView() {
  return <Pulse />;
});

function Sweep({ width }: { width: number }) {
  // Without motion, 0.5 leaves the band standing in the middle, not out of sight at the start.
  const [position] = useState(() => new Animated.Value(allowsMotion() ? 0 : 0.5));
  useEndless(() =>
    Animated.loop(
      Animated.timing(position, {
        toValue: 1,
        duration: 600,
        easing: Easing.linear,
        useNativeDriver: hasNativeDriver,
        isInteraction: false,
      }),
    ),
  );
  // The band is 0.3 of the width and starts and ends outside the cover. With a width of 400 its
  // left edge goes from -120 to 520, and at 0.5 it stands at 200.
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [-0.3 * width, 1.3 * width] });
  return (
    <Animated.View style={[styles.band, { width: 0.3 * width, transform: [{ translateX }, { rotate: '45deg' }] }]} />
  );
}

/** The same as a band of light that runs across. */
export const DiagonalShimmerView = memo(function DiagonalShimmerView() {
  // The first width above 0 is kept and later layouts change nothing, so the running sweep keeps
  // its range. Until then only the white cover is drawn.
  const [width, setWidth] = useState(0);
  return (
    <View
      style={styles.cover}
      aria-hidden
      onLayout={({ nativeEvent }) => setWidth((known) => known || nativeEvent.layout.width)}
    >
      {width > 0 && <Sweep width={width} />}
    </View>
  );
});

/**
 * In a window 400 wide this is -120: the band reaches 120 past the top and the bottom, which makes
 * up for height lost by the tilt. The cover cuts off what sticks out.
 */
const beyond = -0.3 * layout.window.width;

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: colors.white },
  grey: { ...StyleSheet.absoluteFill, backgroundColor: colors.lightgrey },
  rounded: { borderRadius: 5 },
  clear: { backgroundColor: colors.transparent },
  shade: { backgroundColor: '#80808050' },
  band: { position: 'absolute', top: beyond, bottom: beyond, left: 0, backgroundColor: colors.lightBackgroundGrey },
});
