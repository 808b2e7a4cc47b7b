import { changeMessages, type AlertButton, type AlertContent } from './shownMessages';

export type { AlertButton };

let count = 0;

export function openAlert(alert: AlertContent) {
  const id = ++count;
  changeMessages(({ alerts }) => ({ alerts: [...alerts, { ...alert, id }] }));
}
