import {
  DEFAULT_ACTION_IDENTIFIER,
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  requestPermissionsAsync,
  setBadgeCountAsync,
  setNotificationHandler,
  unregisterForNotificationsAsync,
  type Notification,
  type NotificationResponse,
} from 'expo-notifications';
import { AppState, Platform } from 'react-native';

import { createOrder } from './inOrder';
import { takeOnce } from './startedBy';

export interface PushNotificationPayload {
  message?: string;
  /** The app was in front when the notification arrived. */
  foreground: boolean;
  /** The investor tapped it, as opposed to its mere arrival. */
  userInteraction: boolean;
  /** The button of the notification that was chosen, if any. */
  action?: string;
}

export interface PushHandler {
  onRegister: (registration: { token: string }) => void;
  onRegistrationError: (error: unknown) => void;
  onNotification: (payload: PushNotificationPayload) => void;
  onAction: (payload: PushNotificationPayload) => void;
}

/** What Firebase itself has shown while the app slept comes with the data that were sent along, and without its text. */
function messageOf({ body, data }: Notification['request']['content']) {
  const texts = [body, data?.message, data?.body];
  return texts.find((text) => typeof text === 'string' && text !== '') as string | undefined;
}

const payloadOf = ({ request }: Notification, userInteraction: boolean): PushNotificationPayload => ({
  message: messageOf(request.content),
  foreground: AppState.currentState === 'active',
  userInteraction,
});

const idOf = ({ notification, actionIdentifier }: NotificationResponse) =>
  `${notification.request.identifier} ${notification.date} ${actionIdentifier}`;

/** On Android the PIN screens ask for the permission, and explain it. */
const askForPermission = async () => {
  if (Platform.OS !== 'ios') return;
  await requestPermissionsAsync({ ios: { allowAlert: true, allowBadge: true, allowSound: true } });
};

/** Takes the number from the app's icon. Not every phone shows one. */
export const clearBadge = (): void => void setBadgeCountAsync(0).catch(() => {});

const inOrder = createOrder();

/** Until the next token is fetched no notification reaches the phone, whatever the platform knows of it. */
export const giveUpToken = (): void => void inOrder(unregisterForNotificationsAsync).catch(() => {});

/** Under which notifications reach the phone; `onRegister` hears of it, too. Empty on a phone that gets none. */
export async function fetchToken(): Promise<string> {
  try {
    return (await inOrder(getDevicePushTokenAsync)).data;
  } catch (error) {
    console.log('deviceToken:', error);
    return '';
  }
}

export function startPush({ onRegister, onRegistrationError, onNotification, onAction }: PushHandler) {
  setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: true,
      shouldSetBadge: true,
    }),
  });

  addNotificationReceivedListener((notification) => onNotification(payloadOf(notification, false)));

  const answer = ({ notification, actionIdentifier: action }: NotificationResponse) => {
    const payload = payloadOf(notification, true);
    if (action === DEFAULT_ACTION_IDENTIFIER) onNotification(payload);
    else onAction({ ...payload, action });
  };
  const launching = getLastNotificationResponse();
  // The tap that started the app may be reported to the listener too, and is whenever Android makes its window anew.
  const answered = new Set(launching && [idOf(launching)]);
  addNotificationResponseReceivedListener((response) => {
    if (answered.has(idOf(response))) return;
    answered.add(idOf(response));
    answer(response);
  });
  if (launching) takeOnce('usedStartNotification', idOf(launching), () => answer(launching)).catch(() => {});

  askForPermission()
    // Fails in the app that shows projects under development.
    .then(() => void addPushTokenListener(({ data }) => onRegister({ token: data })))
    .catch(onRegistrationError);
}
