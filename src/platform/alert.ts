import { Alert, AppState } from 'react-native';

import { unreadFor, type AlertButton, type AlertContent } from './shownMessages';

export type { AlertButton };

const waiting: AlertContent[] = [];
let isOpen = false;
/** What is open belongs to a session that has ended. */
let isOver = false;

/** Android's dialogs replace each other, and one asked for in the background is lost. So each waits for its turn. */
function openNext() {
  if (isOpen || AppState.currentState === 'background') return;
  const next = waiting.shift();
  if (!next) return;
  isOpen = true;
  isOver = false;
  const opened = Date.now();
  const end = (choose?: () => void) => () => {
    isOpen = false;
    if (isOver) return openNext();
    // Any tap closes a phone's own dialog, and so does a new window. One that nobody has read or answered comes again.
    if (choose && Date.now() - opened >= unreadFor) choose();
    else waiting.unshift(next);
    openNext();
  };
  const buttons = next.buttons.map(({ onPress = () => {}, ...button }) => ({ ...button, onPress: end(onPress) }));
  Alert.alert(next.title, next.message, buttons, { cancelable: false, onDismiss: end() });
}

AppState.addEventListener('change', openNext);

/**
 * For the end of a session. The phone lets nobody but the investor close an alert that is open, so that one stays; a tap
 * then closes it and does nothing else.
 */
export function dropAlerts() {
  waiting.splice(0);
  isOver = true;
}

export function openAlert(alert: AlertContent) {
  waiting.push(alert);
  openNext();
}
