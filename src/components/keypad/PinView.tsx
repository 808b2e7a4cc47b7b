import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';

import { hasNativeDriver, allowsMotion } from '@/components/motion';
import { Text } from '@/components/Text';
import { pointSymbol } from '@/config/symbols';

import { boxGap, useKeypadStyles } from './keypadStyles';
import type { DigitEntry } from './useDigitEntry';

interface Props {
  entry: Pick<DigitEntry, 'present' | 'places'> & Partial<Pick<DigitEntry, 'refusals'>>;
  /** Shows a point for each digit. */
  isHidden?: boolean;
  digitSize?: number;
}

/** A head that shakes says no. */
function useShake(refusals: number) {
  const [shift] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!refusals || !allowsMotion()) return;
    const steps = [-10, 10, -6, 6, 0].map((toValue) =>
      Animated.timing(shift, { toValue, duration: 60, useNativeDriver: hasNativeDriver }),
    );
    Animated.sequence(steps).start();
  }, [refusals, shift]);
  return { transform: [{ translateX: shift }] };
}

export function PinView({
  entry: { present, places, refusals = 0 },
  isHidden = false,
  digitSize = isHidden ? 40 : 35,
}: Props) {
  const styles = useKeypadStyles();
  const shake = useShake(refusals);
  return (
    <Animated.View
      accessible
      role="status"
      accessibilityLiveRegion="polite"
      accessibilityLabel={`${present.length} of ${places} digits entered`}
      style={[styles.boxes, { columnGap: boxGap(places) }, shake]}
    >
      {Array.from({ length: places }, (_, place) => (
        <View key={place} style={[styles.box, place === present.length && styles.nextBox]}>
          <Text style={[styles.content, { fontSize: digitSize }]}>
            {present[place] && (isHidden ? pointSymbol : present[place])}
          </Text>
        </View>
      ))}
    </Animated.View>
  );
}
