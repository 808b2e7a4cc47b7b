import { useEffect, useMemo, useRef, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { hasNativeDriver, allowsMotion } from '@/components/motion';
import { unreachable } from '@/components/unreachable';

interface Props {
  isTurned: boolean;
  front: ReactNode;
  /** Has the front's size. */
  back: () => ReactNode;
}

const halfTurn = 300;

/** Edge-on in the middle of its way, a face swells a little while it swings. */
function facesOf(turn: Animated.Value) {
  const face = (degrees: string[]) => ({
    transform: [
      { perspective: 1000 },
      { rotateY: turn.interpolate({ inputRange: [0, 0.5, 1], outputRange: degrees }) },
      {
        scale: turn.interpolate({
          inputRange: [0, 1 / 6, 1 / 3, 1 / 2, 2 / 3, 5 / 6, 1],
          outputRange: [1, 1.09, 1.09, 1, 1.09, 1.09, 1],
        }),
      },
    ],
  });
  return { front: face(['0deg', '90deg', '90deg']), back: face(['-90deg', '-90deg', '0deg']) };
}

/** A card with something on its back, which is drawn once the card is first turned. */
export function TurningCard({ isTurned, front, back }: Props) {
  const [turn] = useState(() => new Animated.Value(isTurned ? 1 : 0));
  const [hasBack, setHasBack] = useState(isTurned);
  if (isTurned && !hasBack) setHasBack(true);
  const faces = useMemo(() => (hasBack ? facesOf(turn) : undefined), [hasBack, turn]);
  const shown = useRef(isTurned);

  useEffect(() => {
    if (shown.current === isTurned) return;
    shown.current = isTurned;
    const toValue = isTurned ? 1 : 0;
    if (!allowsMotion()) turn.setValue(toValue);
    else {
      const duration = 2 * halfTurn;
      Animated.timing(turn, { toValue, duration, useNativeDriver: hasNativeDriver, isInteraction: false }).start();
    }
  }, [isTurned, turn]);

  return (
    <View>
      <Animated.View style={faces?.front} {...unreachable(isTurned)}>
        {front}
      </Animated.View>
      {hasBack && (
        <Animated.View style={[styles.back, faces?.back]} {...unreachable(!isTurned)}>
          {back()}
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ back: StyleSheet.absoluteFill });
