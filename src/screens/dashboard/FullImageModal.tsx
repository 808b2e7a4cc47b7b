import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

import cross from '@/assets/images/common/close.svg';
import { ActivityLoader } from '@/components/loaders';
import { ModalFrame } from '@/components/ModalFrame';
import { Picture } from '@/components/Picture';
import { isIOS } from '@/config/build';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';

/** Two fingers enlarge the picture, and from then on one finger moves it. Making it smaller puts it back in place. */
function useZoom() {
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const canMove = useSharedValue(false);

  const pinch = Gesture.Pinch()
    .onStart(() => canMove.set(true))
    .onUpdate((event) => scale.set(event.scale))
    .onEnd(() => {
      if (scale.get() >= 1) return;
      canMove.set(false);
      scale.set(withSpring(1));
      x.set(withSpring(0));
      y.set(withSpring(0));
    });
  const pan = Gesture.Pan()
    .shouldCancelWhenOutside(true)
    .onUpdate(({ translationX, translationY }) => {
      if (!canMove.get()) return;
      x.set(translationX);
      y.set(translationY);
    });

  const zoom = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));
  return { gesture: Gesture.Simultaneous(pinch, pan), zoom };
}

function ZoomedImage({ imageUrl }: { imageUrl: string }) {
  const { gesture, zoom } = useZoom();
  const [isLoading, setIsLoading] = useState(true);
  return (
    <GestureHandlerRootView style={styles.screen}>
      <GestureDetector gesture={gesture}>
        <Animated.Image
          source={{ uri: imageUrl }}
          resizeMode="contain"
          style={[styles.image, zoom]}
          onLoadEnd={() => setIsLoading(false)}
        />
      </GestureDetector>
      {isLoading && <ActivityLoader background="dark" />}
    </GestureHandlerRootView>
  );
}

interface Props {
  visible?: boolean;
  imageUrl?: string;
  closeAction?: () => void;
}

export const FullImageModal = ({ visible = false, imageUrl = '', closeAction = () => {} }: Props) => (
  <ModalFrame visible={visible} onClose={closeAction} animation="slide" place="fill" label="Picture">
    <ZoomedImage imageUrl={imageUrl} />
    <Pressable role="button" aria-label="Close" onPress={closeAction} style={styles.close}>
      <Picture source={cross} tintColor={colors.white} style={styles.cross} />
    </Pressable>
  </ModalFrame>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  image: { width: layout.window.width, height: layout.window.height },
  close: {
    position: 'absolute',
    top: isIOS ? 60 : 20,
    right: 10,
    width: 45,
    height: 45,
    borderRadius: 22.5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.actualGrey,
  },
  cross: { width: 24, height: 24 },
});
