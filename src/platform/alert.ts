import { Alert, AppState } from 'react-native';

import type { AlertButton, AlertContent } from './shownMessages';

export type { AlertButton };

const waiting: AlertContent[] = [];
let isOpen = false;

/** Android's dialogs replace each other, and one asked for in the background is lost. So each waits for its turn. */
function openNext() {
  if (isOpen || AppState.currentState === 'background') return;
  const next = waiting.shift();
  if (!next) return;
  isOpen = true;
  const end = (action?: () => void) => () => {
    isOpen = false;
    action?.();
    openNext();
  };
  const buttons = next.buttons.map((button) => ({ ...button, onPress: end(button.onPress) }));
  Alert.alert(next.title, next.message, buttons, { cancelable: false, onDismiss: end() });
}

AppState.addEventListener('change', openNext);

/** For the end of a session. An alert that is open stays: the phone lets nobody but the investor close it. */
export const dropAlerts = (): void => void waiting.splice(0);

export function openAlert(alert: AlertContent) {
  waiting.push(alert);
  openNext();
}
