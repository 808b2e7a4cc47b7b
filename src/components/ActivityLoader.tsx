import { ActivityIndicator, View } from 'react-native';

import { colors } from '@/theme/colors';

import { useLoaderStyles } from './loaderStyles';

interface Props {
  background?: string;
  size?: 'large' | 'small';
}

/** Covers its parent with the platform's own spinner while something is on its way. */
export function ActivityLoader({ background = 'light', size = 'large' }: Props) {
  const styles = useLoaderStyles();
  return (
    <View style={[styles.overlay, background === 'dark' && styles.darkOverlay]}>
      <ActivityIndicator size={size} color={colors.appPrimaryColor} accessibilityLabel="Loading" />
    </View>
  );
}
