import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import checked from '@/assets/images/common/checked.svg';
import { isOmbra } from '@/config/build';
import { colors } from '@/theme/colors';
import { corner, layout, pageMargin, shadow, space } from '@/theme/layout';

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
    <ModalFrame visible={showPopUp} label={message}>
      <Animated.View style={[styles.wave, { opacity, transform: [{ scale: progress }] }]} />
      <View style={styles.box} role="status">
        <Animated.View style={{ transform: [{ scale }] }}>
          <Picture source={checked} tintColor={tint} style={styles.check} />
        </Animated.View>
        <Text look="title" isCentered>
          {message}
        </Text>
      </View>
    </ModalFrame>
  );
}

const wave = 1.5 * layout.window.height;

const styles = StyleSheet.create({
  wave: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: wave,
    height: wave,
    marginTop: -wave / 2,
    marginLeft: -wave / 2,
    borderRadius: wave / 2,
    backgroundColor: tint,
  },
  box: {
    ...shadow.sheet,
    // As wide as the fields of a form, so that none of their letters stick out at its sides.
    width: layout.window.width - 4 * pageMargin,
    alignItems: 'center',
    gap: space.l,
    padding: space.xl,
    borderRadius: corner.sheet,
    backgroundColor: colors.white,
  },
  check: { width: 80, height: 80 },
});
