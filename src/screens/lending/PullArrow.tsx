import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import downArrow from '@/assets/images/bseInvest/downArrow.svg';
import { hasNativeDriver, useEndless } from '@/components/motion';
import { Picture } from '@/components/Picture';
import { colors } from '@/theme/colors';

/** Says that there is more below, or that the page can be pulled down. */
export function PullArrow() {
  const [offset] = useState(() => new Animated.Value(0));
  const moveTo = (toValue: number) =>
    Animated.timing(offset, { toValue, duration: 700, useNativeDriver: hasNativeDriver, isInteraction: false });
  useEndless(() => Animated.loop(Animated.sequence([moveTo(5), moveTo(-5)])));
  return (
    <Animated.View style={[styles.arrow, { transform: [{ translateY: offset }] }]}>
      <Picture source={downArrow} tintColor={colors.appPrimaryColor} style={styles.picture} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ arrow: { alignSelf: 'center' }, picture: { width: 32, height: 32 } });
