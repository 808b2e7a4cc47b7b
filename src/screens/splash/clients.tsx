import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';

import clientLogo from '@/assets/images/splash/30526/logo.svg';
import background from '@/assets/images/splash/background.svg';
import corvelIllustration from '@/assets/images/splash/corvel/illustration.svg';
import corvelLogo from '@/assets/images/splash/corvel/logo.svg';
import ombraBackground from '@/assets/images/splash/ombra/background.svg';
import ombraTabletBackground from '@/assets/images/splash/ombra/backgroundTablet.svg';
import ombraLogo from '@/assets/images/splash/ombra/logo.svg';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { SOLVANE_CLIENTS as clients, appCustomizationClient } from '@/config/build';
import { platformOS } from '@/platform/device';
import { layout } from '@/theme/layout';

import { clientSplashStyles as styles } from './clientSplashStyles';
import { GenericSplash, type GenericSplashProps } from './GenericSplash';
import { SplashFrame, type SplashProps } from './SplashFrame';

function OmbraSplash({ loading }: SplashProps) {
  return (
    <SplashFrame
      loading={loading}
      background={layout.window.width > 600 ? ombraTabletBackground : ombraBackground}
      style={styles.ombra}
      loaderStyle={styles.ombraLoader}
    >
      <Picture source={ombraLogo} style={styles.ombraLogo} label="Ombra" />
      <Text style={styles.ombraTagline}>Unlocking Your Wealth Potential</Text>
    </SplashFrame>
  );
}

function CorvelSplash({ loading }: SplashProps) {
  return (
    <SplashFrame loading={loading} loaderStyle={styles.corvelLoader}>
      <Picture source={corvelLogo} style={styles.corvelLogo} label="Corvel" />
      <Picture source={corvelIllustration} style={styles.corvelIllustration} />
      <Text style={styles.corvelTagline}>Your Key To Financial Freedom</Text>
    </SplashFrame>
  );
}

const Customize_915 = ({ loading }: SplashProps) => <SplashFrame loading={loading} background={background} />;

/** Grows from nothing once, when it is first shown. */
function Customize_30526() {
  const [scale] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.spring(scale, { toValue: 1, speed: 6, useNativeDriver: platformOS !== 'web' }).start();
  }, [scale]);
  return (
    <View style={styles.row}>
      <Animated.View style={{ transform: [{ scale }] }}>
        <Picture source={clientLogo} style={styles.clientLogo} />
      </Animated.View>
    </View>
  );
}

export function ClientSplash(props: GenericSplashProps) {
  switch (appCustomizationClient) {
    case clients.OMBRA:
      return <OmbraSplash {...props} />;
    case clients[32860]:
      return <CorvelSplash {...props} />;
    case clients[915]:
      return <Customize_915 {...props} />;
    default:
      return (
        <GenericSplash {...props}>
          <Customize_30526 />
        </GenericSplash>
      );
  }
}
