import { Animated, Easing, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';

import { hasNativeDriver, sharedEndless } from './motion';

const scale = new Animated.Value(1);

const to = (toValue: number) =>
  Animated.timing(scale, {
    toValue,
    duration: 6000,
    easing: Easing.linear,
    useNativeDriver: hasNativeDriver,
    isInteraction: false,
  });

/** The circles of all screens breathe in step. */
const useBreath = sharedEndless(Animated.loop(Animated.sequence([to(0.8), to(1)])));

interface Props {
  topCircleStyle?: StyleProp<ViewStyle>;
  bottomLeftCircleStyle?: StyleProp<ViewStyle>;
  bottomRightCircle?: StyleProp<ViewStyle>;
}

/** Drawn first in a screen's container, behind everything else. */
export function BgCircleAnimation({ topCircleStyle, bottomLeftCircleStyle, bottomRightCircle }: Props) {
  useBreath();
  const breath = { backgroundColor: `${colors.appPrimaryColor}30`, transform: [{ scale }] };
  return (
    <View aria-hidden style={styles.frame}>
      <Animated.View style={[styles.top, breath, topCircleStyle]} />
      <Animated.View style={[styles.bottomLeft, breath, bottomLeftCircleStyle]} />
      <Animated.View style={[styles.bottomRight, breath, bottomRightCircle]} />
    </View>
  );
}

const { FiftyPoint, SixtyPoint, HundardPoint } = fontSize;

const circle = (times: number): ViewStyle => {
  const diameter = times * HundardPoint;
  return { position: 'absolute', pointerEvents: 'none', width: diameter, height: diameter, borderRadius: diameter / 2 };
};

const styles = StyleSheet.create({
  // What reached beyond the screen could be scrolled to, and the whole screen would move.
  frame: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  top: { ...circle(3.5), top: -FiftyPoint, right: -SixtyPoint },
  bottomLeft: { ...circle(2.5), bottom: -FiftyPoint, left: -SixtyPoint },
  bottomRight: { ...circle(1.5), bottom: -FiftyPoint, right: -SixtyPoint },
});
