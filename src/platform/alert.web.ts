import { changeMessages, type AlertButton, type AlertContent } from './shownMessages';

export type { AlertButton };

export const openAlert = (alert: AlertContent) => changeMessages(({ alerts }) => ({ alerts: [...alerts, alert] }));
