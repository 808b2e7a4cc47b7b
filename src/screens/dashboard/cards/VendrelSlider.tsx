import { useEffect, useMemo, useState } from 'react';
import { Animated, PanResponder, View } from 'react-native';

import slideHand from '@/assets/images/vendrel/slide_hand.svg';
import { hasNativeDriver, mayMove } from '@/components/motion';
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
  const [isShown, setIsShown] = useState(false);
  const [offset] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const moveTo = (toValue: number) =>
      Animated.timing(offset, { toValue, duration: 700, useNativeDriver: hasNativeDriver, isInteraction: false });
    const timer = setInterval(() => {
      if (!mayMove()) return;
      setIsShown(true);
      Animated.sequence([moveTo(reach), moveTo(-reach), moveTo(0)]).start(() => setIsShown(false));
    }, hintEvery);
    return () => {
      clearInterval(timer);
      offset.stopAnimation();
    };
  }, [offset]);

  const styles = useVendrelStyles();
  return (
    isShown && (
      <Animated.View style={[styles.hint, { transform: [{ translateX: offset }] }]}>
        <Picture source={slideHand} style={styles.hand} />
      </Animated.View>
    )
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
  const responder = useMemo(() => createResponder(offset, onSlide), [offset, onSlide]);

  return (
    <View style={styles.slider} aria-hidden>
      <View style={styles.track} />
      <Animated.View style={[styles.thumb, { transform: [{ translateX: offset }] }]} {...responder.panHandlers}>
        <Text style={styles.thumbText}>{rupeeSymbol}</Text>
      </Animated.View>
      <Hint />
    </View>
  );
}
