import { memo, useEffect } from 'react';
import { Animated, Easing, Keyboard, View } from 'react-native';

import { useLoaderStyles } from './loaderStyles';
import { hasNativeDriver, sharedEndless } from './motion';
import { Text } from './Text';

export { ActivityLoader } from './ActivityLoader';

const shortBar = 15;
const heights = [0, 1, 2, 3].map(() => new Animated.Value(shortBar));

const wave = (toValue: number) =>
  Animated.parallel(
    heights.map((height, position) =>
      Animated.timing(height, {
        toValue,
        duration: 250,
        delay: 60 * position,
        easing: Easing.linear,
        useNativeDriver: false,
        isInteraction: false,
      }),
    ),
  );

/** The bars of all loaders on screen rise and fall together. */
const useBars = sharedEndless(Animated.loop(Animated.sequence([wave(60), wave(shortBar)])));

/** Covers its parent while something is on its way. */
export const Loader = memo(function Loader({ loadingText }: { loadingText?: string }) {
  useBars();
  const styles = useLoaderStyles();
  // A phone's keyboard stays open under a tap, and would go on writing into the covered field.
  useEffect(() => Keyboard.dismiss(), []);
  return (
    <View style={styles.overlay} role="status" aria-live="polite">
      <View style={styles.box}>
        <View style={styles.bars}>
          {heights.map((height, position) => (
            <Animated.View key={position} style={[styles.bar, position % 2 === 1 && styles.secondBar, { height }]} />
          ))}
        </View>
        <Text style={styles.text}>{loadingText || 'Loading...'}</Text>
      </View>
    </View>
  );
});

const stripWidth = new Animated.Value(0);

const runTo = (toValue: number) =>
  Animated.timing(stripWidth, {
    toValue,
    duration: 750,
    easing: Easing.linear,
    useNativeDriver: hasNativeDriver,
    isInteraction: false,
  });

const useStrip = sharedEndless(Animated.loop(Animated.sequence([runTo(1), runTo(0)])));

/** A thin strip above a page that is still loading. */
export function WebViewLoader() {
  useStrip();
  const styles = useLoaderStyles();
  return (
    <View style={styles.strip} role="progressbar" aria-label="Loading">
      <Animated.View style={[styles.stripBar, { transform: [{ scaleX: stripWidth }] }]} />
    </View>
  );
}
