import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import noInternet from '@/assets/images/common/noInternet.svg';
import { watchConnection } from '@/platform/network';
import { colors } from '@/theme/colors';

import { CustomButton } from './buttons';
import { ModalFrame } from './ModalFrame';
import { hasNativeDriver, useEndless } from './motion';
import { NoticePage } from './NoticePage';
import { Picture } from './Picture';
import { SafeAreaComponent } from './SafeAreaComponent';
import { Text } from './Text';

const offlineTypes = ['none', 'NONE', 'unknown', 'UNKNOWN'];

function PulsingPicture() {
  const [scale] = useState(() => new Animated.Value(1));
  const growTo = (toValue: number) =>
    Animated.timing(scale, { toValue, duration: 600, useNativeDriver: hasNativeDriver, isInteraction: false });
  useEndless(() => Animated.loop(Animated.sequence([growTo(1.2), growTo(1)])));
  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <Picture source={noInternet} tintColor={colors.appRed} style={styles.picture} />
    </Animated.View>
  );
}

/** Tells the investor that the phone has lost its network: first on a whole page, then in a bar below the screens. */
export function Reachability() {
  const [showModal, setShowModal] = useState(false);
  const [showOfflineBar, setShowOfflineBar] = useState(false);
  const { bottom } = useSafeAreaInsets();

  useEffect(
    () =>
      watchConnection(({ type = '' }) => {
        const isOffline = offlineTypes.includes(type);
        setShowModal(isOffline);
        setShowOfflineBar(isOffline);
      }),
    [],
  );

  return (
    <>
      {showOfflineBar && (
        // It reaches under the phone's home bar, where the screen above it is empty.
        <View style={[styles.bar, { marginTop: -bottom, paddingBottom: bottom }]} role="status">
          <Text look="note" style={styles.barText}>
            Offline...
          </Text>
        </View>
      )}
      <ModalFrame visible={showModal} animation="slide" place="fill" label="Oops, No Internet">
        <SafeAreaComponent>
          <NoticePage
            picture={<PulsingPicture />}
            title="Oops, No Internet"
            text="Make sure your wifi or cellular data is turned on."
          >
            <CustomButton look="danger" text="Dismiss" onPress={() => setShowModal(false)} />
          </NoticePage>
        </SafeAreaComponent>
      </ModalFrame>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', backgroundColor: colors.appRed },
  barText: { color: colors.white },
  picture: { width: 100, height: 100 },
});
