import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';

import checked from '@/assets/images/common/checked.svg';
import { isOmbra } from '@/config/build';
import { colors } from '@/theme/colors';

import { useInvestWidgetStyles } from './investWidgetStyles';
import { ModalFrame } from './ModalFrame';
import { hasNativeDriver, allowsMotion } from './motion';
import { Picture } from './Picture';
import { Text } from './Text';

const tint = isOmbra ? colors.garfield : colors.appGreen;

interface Props {
  showPopUp?: boolean;
  message?: string;
}

/** Tells that something worked. The caller mounts it for as long as it is to be seen. */
export function SuccessPopUp({ showPopUp = false, message = '' }: Props) {
  const styles = useInvestWidgetStyles();
  const [scale] = useState(() => new Animated.Value(allowsMotion() ? 0 : 1));
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!allowsMotion()) return undefined;
    const start = setTimeout(() => {
      Animated.parallel([
        Animated.spring(scale, { toValue: 1, tension: 100, useNativeDriver: hasNativeDriver }),
        Animated.timing(progress, { toValue: 1, duration: 1000, delay: 200, useNativeDriver: hasNativeDriver }),
      ]).start();
    }, 500);
    return () => clearTimeout(start);
  }, [scale, progress]);

  const opacity = progress.interpolate({ inputRange: [0, 0.8, 1], outputRange: [0x30 / 255, 0x50 / 255, 0] });
  return (
    <ModalFrame visible={showPopUp} backdrop={colors.transparent} label={message}>
      <Animated.View style={[styles.backdrop, { backgroundColor: tint, opacity, transform: [{ scale: progress }] }]} />
      <View style={styles.success} role="status">
        <View style={styles.checkArea}>
          <Animated.View style={{ transform: [{ scale }] }}>
            <Picture source={checked} tintColor={tint} style={styles.check} />
          </Animated.View>
        </View>
        <Text style={styles.message}>{message}</Text>
      </View>
    </ModalFrame>
  );
}
