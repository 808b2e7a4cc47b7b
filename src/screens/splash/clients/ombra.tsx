import { StyleSheet } from 'react-native';

import background from '@/assets/images/splash/ombra/background.svg';
import tabletBackground from '@/assets/images/splash/ombra/backgroundTablet.svg';
import logo from '@/assets/images/splash/ombra/logo.svg';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { tagline } from '@/config/build';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { textLooks } from '@/theme/text';

import { SplashFrame, type SplashProps } from '../SplashFrame';

const { width, height } = layout.window;

export const OmbraSplash = ({ loading }: SplashProps) => (
  <SplashFrame
    loading={loading}
    background={width > 600 ? tabletBackground : background}
    style={styles.frame}
    loaderStyle={styles.loader}
  >
    <Picture source={logo} style={styles.logo} label="Ombra" />
    <Text style={styles.tagline}>{tagline?.join(' ')}</Text>
  </SplashFrame>
);

const styles = StyleSheet.create({
  frame: { justifyContent: 'space-between' },
  logo: { width: 0.7 * width, height: 0.5 * width, marginTop: 48 },
  tagline: { marginBottom: 48, ...textLooks.title, color: colors.cynicalBlack, textAlign: 'center' },
  // In the middle of the sun, where no text stands.
  loader: { bottom: 0.475 * height - 20 },
});
