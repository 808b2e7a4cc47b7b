import { StyleSheet } from 'react-native';

import illustration from '@/assets/images/splash/corvel/illustration.svg';
import logo from '@/assets/images/splash/corvel/logo.svg';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { layout, space } from '@/theme/layout';
import { textLooks } from '@/theme/text';

import { SplashFrame, type SplashProps } from '../SplashFrame';

const { width, height } = layout.window;

export const CorvelSplash = ({ loading }: SplashProps) => (
  <SplashFrame loading={loading} loaderStyle={styles.loader}>
    <Picture source={logo} style={styles.logo} label="Corvel" />
    <Picture source={illustration} style={styles.illustration} />
    <Text style={styles.tagline}>Your Key To Financial Freedom</Text>
  </SplashFrame>
);

const styles = StyleSheet.create({
  logo: { width: 0.75 * width, height: 0.35 * width, marginTop: space.l },
  illustration: { width: 0.58 * width, height: 0.55 * height, marginVertical: space.xl },
  tagline: { marginTop: space.l, ...textLooks.heading, color: colors.corvelGreen, textAlign: 'center' },
  // In the middle of the keyhole, where no text stands.
  loader: { bottom: 0.55 * height - 20 },
});
