import { useState } from 'react';
import { Animated, PanResponder, StyleSheet, View, type NativeTouchEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ActivityLoader } from '@/components/loaders';
import { ModalFrame } from '@/components/ModalFrame';
import { hasNativeDriver } from '@/components/motion';
import { PopUpCross } from '@/components/PopUpHead';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';

const spreadOf = ([one, other]: NativeTouchEvent[]) =>
  one && other ? Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY) : 0;

/** Two fingers enlarge the picture, and from then on one finger moves it. Making it smaller puts it back in place. */
function createZoom() {
  const scale = new Animated.Value(1);
  const place = new Animated.ValueXY();
  let canMove = false;
  let factor = 1;
  /** How far the two fingers were apart at first; 0 without a second one. */
  let spread = 0;

  function endPinch() {
    const isSmaller = spread > 0 && factor < 1;
    spread = 0;
    if (!isSmaller) return;
    canMove = false;
    Animated.spring(scale, { toValue: 1, useNativeDriver: hasNativeDriver }).start();
    Animated.spring(place, { toValue: { x: 0, y: 0 }, useNativeDriver: hasNativeDriver }).start();
  }

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderStart({ nativeEvent: { touches } }) {
      if (touches.length === 2) spread = spreadOf(touches);
    },
    onPanResponderMove({ nativeEvent: { touches } }, { dx, dy }) {
      if (touches.length === 2 && spread > 0) {
        factor = spreadOf(touches) / spread;
        canMove = true;
        scale.setValue(factor);
      } else endPinch();
      if (canMove) place.setValue({ x: dx, y: dy });
    },
    onPanResponderRelease: endPinch,
    onPanResponderTerminate: endPinch,
  });
  return { panHandlers, zoom: { transform: [...place.getTranslateTransform(), { scale }] } };
}

function ZoomedImage({ imageUrl }: { imageUrl: string }) {
  const [{ panHandlers, zoom }] = useState(createZoom);
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View style={styles.screen} {...panHandlers}>
      <Animated.Image
        aria-label="Banner"
        source={{ uri: imageUrl }}
        resizeMode="contain"
        style={[styles.image, zoom]}
        onLoadEnd={() => setIsLoading(false)}
      />
      {isLoading && <ActivityLoader background="dark" />}
    </View>
  );
}

interface Props {
  visible?: boolean;
  imageUrl?: string;
  closeAction?: () => void;
}

export function FullImageModal({ visible = false, imageUrl = '', closeAction = () => {} }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <ModalFrame visible={visible} onClose={closeAction} animation="slide" place="fill" label="Picture">
      <ZoomedImage imageUrl={imageUrl} />
      <PopUpCross top={top} isOnDark onClose={closeAction} />
    </ModalFrame>
  );
}

const styles = StyleSheet.create({
  // Or two fingers would enlarge the whole page of a browser.
  screen: { flex: 1, backgroundColor: colors.black, ...{ touchAction: 'none' } },
  image: { width: layout.window.width, height: layout.window.height },
});
