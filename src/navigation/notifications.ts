import { showAlert } from '@/components/messages';
import { isIOS } from '@/config/build';
import { openURL } from '@/platform/openURL';
import { startPush, type PushNotificationPayload } from '@/platform/push';
import { keepDeviceToken } from '@/session/deviceToken';
import { AppNavigator } from '@/session/navigator';
import { getLinkFromString } from '@/utils/links';

/** Lets the list of notifications open before the question comes up over it. */
const linkOfferDelay = 500;

function offerLink(message?: string) {
  const link = getLinkFromString(message);
  if (!link) return;
  setTimeout(
    () =>
      showAlert({
        title: 'Open Link:',
        message: link,
        buttonCancel: 'cancel',
        primaryButton: 'Go to Link?',
        action: () => openURL(link),
      }),
    linkOfferDelay,
  );
}

/** On Android only a tap leads to the list; iOS hands over what the investor is meant to see at once. */
export function onNotification({ message, userInteraction }: PushNotificationPayload) {
  console.log('NotificationHandler:', userInteraction ? 'tapped' : 'arrived');
  const opensList = isIOS || userInteraction;
  if (AppNavigator.isUserCameOnDashboard) {
    AppNavigator.shouldOpenNotification = false;
    if (opensList) void AppNavigator.navigate('NotificationList', { arrivedAt: Date.now() });
  } else if (opensList) {
    AppNavigator.shouldOpenNotification = true;
  }
  if (opensList) offerLink(message);
}

// The log may leave the phone with a fault report, so neither token nor message goes into it.
export const startNotifications = () =>
  startPush({
    onRegister: ({ token }) => {
      console.log('deviceToken: received');
      void keepDeviceToken(token);
    },
    onRegistrationError: (error) => console.log('deviceToken:', error),
    onNotification,
    // The phone has brought the app to the front already.
    onAction: ({ action }) => console.log('Notification action received:', action),
  });
