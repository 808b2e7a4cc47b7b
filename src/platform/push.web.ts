import type { PushHandler, PushNotificationPayload } from './push';

export type { PushHandler, PushNotificationPayload };

/** A browser gets no notifications. Journeys deliver theirs as events of the window: `[operation, what it takes]`. */
export function startPush(handler: PushHandler) {
  if (!globalThis.__BUILD__) return;
  window.addEventListener('journey:push', (event) => {
    const [operation, payload] = (event as CustomEvent<[keyof PushHandler, never]>).detail;
    handler[operation](payload);
  });
}

export const clearBadge = () => {};

export const giveUpToken = () => {};

export const fetchToken = async () => '';
