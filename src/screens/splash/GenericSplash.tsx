import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

import background from '@/assets/images/splash/background.svg';
import { BrandLogo } from '@/components/BrandLogo';
import { Picture } from '@/components/Picture';
import { SOLVANE_CLIENTS as clients, appCustomizationClient as client } from '@/config/build';
import { FittingText } from '@/platform/FittingText';
import { layout } from '@/theme/layout';

import { CopyRightView } from './CopyRightView';
import { SplashFrame, type SplashProps } from './SplashFrame';
import { isBlackSplash, useSplashStyles } from './splashStyles';

const isWide = layout.window.width > 600;

export interface GenericSplashProps extends SplashProps {
  /** The distributor's own logo; without one, or without a network, the build's. Nothing until it is known. */
  logo?: { uri: string; cache: 'reload' } | null;
  /** Stands under the logo. */
  children?: ReactNode;
}

export function GenericSplash({ loading, logo, children }: GenericSplashProps) {
  const styles = useSplashStyles();
  const [isLost, setIsLost] = useState(false);
  return (
    <SplashFrame loading={loading} background={isWide || isBlackSplash ? undefined : background} isDark={isBlackSplash}>
      {logo && !isLost && <Picture source={logo} style={styles.logo} onError={() => setIsLost(true)} />}
      {(logo === null || isLost) && (
        <View style={styles.ownLogo}>
          <BrandLogo isPoster />
        </View>
      )}
      {children}
      <View style={styles.footer}>
        <CopyRightView />
        {client !== clients[31471] && (
          <FittingText style={styles.footerText} numberOfLines={1}>
            AMFI-Registered Mutual Fund Distributor
          </FittingText>
        )}
      </View>
    </SplashFrame>
  );
}
