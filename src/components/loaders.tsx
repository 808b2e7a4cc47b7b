import { memo } from 'react';
import { ActivityIndicator, Animated, Text, View } from 'react-native';

import { colors } from '@/theme/colors';

import { loaderStyles } from './loaderStyles';

/** Covers its parent while something is on its way. */
export const Loader = memo(function Loader({ loadingText }: { loadingText?: string }) {
  const styles = loaderStyles();
  return (
    <View style={styles.overlay} role="status" aria-live="polite">
      <View style={styles.box}>
        <Text style={styles.text}>{loadingText || 'Loading...'}</Text>
      </View>
    </View>
  );
});

interface ActivityLoaderProps {
  background?: string;
  size?: 'large' | 'small';
}

export function ActivityLoader({ background = 'light', size = 'large' }: ActivityLoaderProps) {
  const styles = loaderStyles();
  return (
    <View style={[styles.overlay, background === 'dark' && styles.darkOverlay]}>
      <ActivityIndicator size={size} color={colors.appPrimaryColor} aria-label="Loading" />
    </View>
  );
}

export function WebViewLoader() {
  const styles = loaderStyles();
  return (
    <View style={styles.strip}>
      <Animated.View style={styles.stripBar} />
    </View>
  );
}
