import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import logo from '@/assets/images/splash/30526/logo.svg';
import { Picture } from '@/components/Picture';
import { platformOS } from '@/platform/device';
import { layout } from '@/theme/layout';

/** Grows from nothing once, when it is first shown. */
export function Customize_30526() {
  const [scale] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.spring(scale, { toValue: 1, speed: 6, useNativeDriver: platformOS !== 'web' }).start();
  }, [scale]);
  return (
    <View style={styles.row}>
      <Animated.View style={{ transform: [{ scale }] }}>
        <Picture source={logo} style={styles.logo} />
      </Animated.View>
    </View>
  );
}

const { width } = layout.window;

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', justifyContent: 'center' },
  logo: { width: 0.8 * width, height: 0.8 * width },
});
