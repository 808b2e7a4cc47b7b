import { changeMessages, type AlertButton, type AlertContent } from './shownMessages';

export type { AlertButton };

let count = 0;

/** For the end of a session. */
export const dropAlerts = () => changeMessages(({ alerts }) => (alerts.length ? { alerts: [] } : {}));

export function openAlert(alert: AlertContent) {
  const id = ++count;
  changeMessages(({ alerts }) => ({ alerts: [...alerts, { ...alert, id }] }));
}
