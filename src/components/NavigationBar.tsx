import { memo } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import arrow from '@/assets/images/arrow.svg';
import bell from '@/assets/images/bell_icon.svg';
import platformLogo from '@/assets/images/splash/logo.svg';
import ombraLogo from '@/assets/images/splash/ombra/logo.svg';
import { brand } from '@/config/brand';
import { appTypes, isOmbra, kestraConstants } from '@/config/build';
import { FittingText } from '@/platform/FittingText';
import { useAppState } from '@/session/appState';
import { arnLogoSource } from '@/session/logoTimeStamp';
import { AppNavigator } from '@/session/navigator';
import { getLoginData } from '@/session/sessionStore';
import { colors } from '@/theme/colors';
import { ground } from '@/theme/ground';

import { navigationBarStyles as styles } from './navigationBarStyles';
import { Picture, type PictureSource } from './Picture';
import { Touchable } from './Touchable';
import { Text } from './Text';

const hasOmbraLook = isOmbra && kestraConstants.appType !== appTypes.common;

const beyondEdges = { top: 10, bottom: 10, left: 5, right: 5 };

interface Props {
  title?: string;
  showApplogo?: boolean;
  showLeft?: boolean;
  leftAction?: () => void;
  leftIcon?: PictureSource;
  /** What the left button does, for screen readers. */
  leftLabel?: string;
  showRight?: boolean;
  rightAction?: () => void;
  rightIcon?: PictureSource;
  rightLabel?: string;
  showRightNotification?: boolean;
  showNotificationCount?: boolean;
  notificationCount?: number;
  bgColor?: string;
  titleTextStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export const notificationCountChecker = (count = 0) => (count > 99 ? '99+' : String(count));

/** The logo of whoever the app belongs to: the distributor, or the platform in the app that all share. */
export function firmLogo(
  own: PictureSource | undefined = arnLogoSource(getLoginData().agent_logo),
): { source: PictureSource; tintColor?: string } | undefined {
  if (hasOmbraLook) return { source: ombraLogo };
  if (own) return { source: own };
  const isCommon = kestraConstants.appType === appTypes.common;
  return isCommon ? { source: platformLogo, tintColor: colors.appPrimaryColor } : undefined;
}

export const NavigationBar = memo(function NavigationBar({
  title = '',
  showApplogo = false,
  showLeft = true,
  leftAction,
  leftIcon = arrow,
  leftLabel = 'Back',
  showRight = false,
  rightAction,
  rightIcon = bell,
  rightLabel = 'Notifications',
  showRightNotification = false,
  showNotificationCount = false,
  notificationCount = 0,
  bgColor = ground.color,
  titleTextStyle,
  containerStyle,
}: Props) {
  const isUpdateAvailable = useAppState((state) => state.isUpdateAvailable);
  const logo = showApplogo ? firmLogo() : undefined;
  const tint = hasOmbraLook ? colors.garfield : colors.black;
  const hasBadge = showRightNotification && (showNotificationCount || notificationCount > 0);
  const count = notificationCountChecker(notificationCount);
  return (
    <View role="banner" style={[styles.bar, { backgroundColor: bgColor }, containerStyle]}>
      <View style={styles.side}>
        {showLeft && (
          <Touchable
            aria-label={leftLabel}
            hitSlop={beyondEdges}
            opacity={0.6}
            onPress={() => (leftAction ? leftAction() : AppNavigator.goBack())}
            style={styles.button}
          >
            <Picture source={leftIcon} tintColor={tint} style={styles.icon} />
            {showApplogo && isUpdateAvailable && <View style={styles.dot} />}
          </Touchable>
        )}
      </View>
      <View style={styles.middle}>
        {logo ? (
          <Picture {...logo} style={styles.logo} label={brand.displayName} />
        ) : (
          <FittingText role="heading" style={[styles.title, titleTextStyle]} numberOfLines={2} minimumFontScale={0.75}>
            {title}
          </FittingText>
        )}
      </View>
      <View style={styles.side}>
        {showRight && (
          <Touchable
            aria-label={hasBadge ? `${rightLabel}, ${count}` : rightLabel}
            hitSlop={beyondEdges}
            opacity={0.6}
            onPress={rightAction}
            style={styles.button}
          >
            <Picture source={rightIcon} tintColor={tint} style={styles.icon} />
          </Touchable>
        )}
        {hasBadge && (
          <View style={styles.badge} aria-hidden>
            <Text style={styles.count}>{count}</Text>
          </View>
        )}
      </View>
    </View>
  );
});
