import { memo } from 'react';
import { Pressable, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import arrow from '@/assets/images/arrow.svg';
import bell from '@/assets/images/bell_icon.svg';
import platformLogo from '@/assets/images/splash/logo.svg';
import ombraLogo from '@/assets/images/splash/ombra/logo.svg';
import { SOLVANE_CLIENTS, appCustomizationClient, appTypes, kestraConstants } from '@/config/build';
import { useAppField } from '@/context/appContext';
import { arnLogoSource } from '@/session/logoTimeStamp';
import { AppNavigator } from '@/session/navigator';
import { getLoginData } from '@/session/sessionStore';
import { colors } from '@/theme/colors';

import { navigationBarStyles as styles } from './navigationBarStyles';
import { Picture, type PictureSource } from './Picture';

const isOmbra = appCustomizationClient === SOLVANE_CLIENTS.OMBRA;
const hasOmbraLook = isOmbra && kestraConstants.appType !== appTypes.common;
const defaultBackground = isOmbra ? colors.lightGarfield : colors.white;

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

function logoSource(): PictureSource | undefined {
  if (hasOmbraLook) return ombraLogo;
  const own = arnLogoSource(getLoginData().agent_logo);
  return own ?? (kestraConstants.appType === appTypes.common ? platformLogo : undefined);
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
  bgColor = defaultBackground,
  titleTextStyle,
  containerStyle,
}: Props) {
  const isUpdateAvailable = useAppField('isUpdateAvailable');
  const logo = showApplogo ? logoSource() : undefined;
  const tint = hasOmbraLook ? colors.garfield : colors.black;
  return (
    <View style={[styles.bar, { backgroundColor: bgColor }, containerStyle]}>
      <View style={styles.side}>
        {showLeft && (
          <Pressable
            role="button"
            aria-label={leftLabel}
            hitSlop={{ top: 10, bottom: 10, left: 5, right: 5 }}
            onPress={() => (leftAction ? leftAction() : AppNavigator.goBack())}
            style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          >
            <Picture source={leftIcon} tintColor={tint} style={styles.icon} />
            {showApplogo && isUpdateAvailable && <View style={styles.dot} />}
          </Pressable>
        )}
      </View>
      <View style={styles.middle}>
        {logo ? (
          <Picture source={logo} style={styles.logo} label="Logo" />
        ) : (
          <Text role="heading" style={[styles.title, titleTextStyle]} numberOfLines={2} adjustsFontSizeToFit>
            {title}
          </Text>
        )}
      </View>
      <View style={styles.side}>
        {showRight && (
          <Pressable
            role="button"
            aria-label={rightLabel}
            hitSlop={{ top: 10, bottom: 10, left: 5, right: 5 }}
            onPress={() => rightAction?.()}
            style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          >
            <Picture source={rightIcon} tintColor={tint} style={styles.icon} />
          </Pressable>
        )}
        {showRightNotification && (showNotificationCount || notificationCount > 0) && (
          <View style={styles.badge} pointerEvents="none">
            <Text style={styles.count}>{notificationCountChecker(notificationCount)}</Text>
          </View>
        )}
      </View>
    </View>
  );
});
