import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, PanResponder, View } from 'react-native';

import slideHand from '@/assets/images/vendrel/slide_hand.svg';
import { hasNativeDriver, allowsMotion } from '@/components/motion';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { rupeeSymbol } from '@/config/symbols';
import { layout } from '@/theme/layout';

import { isAtEdge } from './vendrel';
import { useVendrelStyles } from './vendrelStyles';

const hintEvery = 10_000;
const reach = 0.22 * layout.window.width;

/** A hand that now and then shows how the thumb is moved. */
function Hint() {
  const styles = useVendrelStyles();
  const [opacity] = useState(() => new Animated.Value(0));
  const [offset] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const to = (value: Animated.Value, toValue: number, duration = 700) =>
      Animated.timing(value, { toValue, duration, useNativeDriver: hasNativeDriver, isInteraction: false });
    const hint = Animated.sequence([
      to(opacity, 1, 200),
      to(offset, reach),
      to(offset, -reach),
      to(offset, 0),
      to(opacity, 0, 200),
    ]);
    const timer = setInterval(() => allowsMotion() && hint.start(), hintEvery);
    return () => {
      clearInterval(timer);
      hint.stop();
    };
  }, [opacity, offset]);

  return (
    <Animated.View style={[styles.hint, { opacity, transform: [{ translateX: offset }] }]}>
      <Picture source={slideHand} style={styles.hand} />
    </Animated.View>
  );
}

function createResponder(offset: Animated.Value, onSlide: () => void) {
  let isDone = false;
  const rest = () => offset.setValue(0);
  return PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderGrant: () => {
      isDone = false;
    },
    onPanResponderMove: (_, { dx }) => {
      if (isDone) return;
      isDone = isAtEdge(dx, layout.window.width);
      offset.setValue(isDone ? 0 : dx);
      if (isDone) onSlide();
    },
    onPanResponderRelease: rest,
    onPanResponderTerminate: rest,
  });
}

/** Sliding the thumb to either side does what the pictures at the sides do. */
export function VendrelSlider({ onSlide }: { onSlide: () => void }) {
  const styles = useVendrelStyles();
  const [offset] = useState(() => new Animated.Value(0));
  const [slides, setSlides] = useState(0);
  // One for good: a reply that draws the card anew must not take the thumb from its finger.
  const [responder] = useState(() => createResponder(offset, () => setSlides((count) => count + 1)));
  const slide = useEffectEvent(onSlide);
  useEffect(() => {
    if (slides) slide();
  }, [slides]);

  return (
    <View style={styles.slider} aria-hidden>
      <View style={styles.track} />
      <Animated.View style={[styles.thumb, { transform: [{ translateX: offset }] }]} {...responder.panHandlers}>
        <Text look="figure" style={styles.thumbText}>
          {rupeeSymbol}
        </Text>
      </Animated.View>
      <Hint />
    </View>
  );
}
