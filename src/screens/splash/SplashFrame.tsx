import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { ActivityLoader } from '@/components/ActivityLoader';
import { Picture, type PictureSource } from '@/components/Picture';
import { colors } from '@/theme/colors';

import { useSplashStyles } from './splashStyles';

export interface SplashProps {
  loading?: boolean;
}

interface Props extends SplashProps {
  background?: PictureSource;
  isDark?: boolean;
  style?: StyleProp<ViewStyle>;
  loaderStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The page that every splash is drawn on. */
export function SplashFrame({ loading = false, background, isDark = false, style, loaderStyle, children }: Props) {
  const styles = useSplashStyles();
  return (
    <View style={[styles.page, isDark && styles.darkPage, style]}>
      {background && (
        <Picture source={background} resizeMode="cover" tintColor={colors.appPrimaryColor} style={styles.background} />
      )}
      {children}
      {loading && (
        <View style={[styles.loader, loaderStyle]}>
          <ActivityLoader background={isDark ? 'dark' : 'light'} />
        </View>
      )}
    </View>
  );
}
