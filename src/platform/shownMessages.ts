import { useSyncExternalStore } from 'react';

export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'destructive';
}

/**
 * Milliseconds in which nobody has read an alert. A tap that comes sooner is the second half of a double tap, meant for
 * what lay there before, and answers nothing.
 */
export const unreadFor = 400;

export interface AlertContent {
  title: string;
  message: string;
  buttons: AlertButton[];
}

export interface ToastContent {
  text: string;
  seconds: number;
  position: 'center' | 'top' | 'bottom';
  /** Says why the last try failed, so the next one takes it away. */
  isFailure?: boolean;
}

/** What `MessageHost` draws above everything else. Alerts wait for each other; a new toast replaces the old. */
interface ShownMessages {
  alerts: (AlertContent & { id: number })[];
  toast?: ToastContent;
  /** Nobody sees it. */
  readOut?: string;
  /** Pages that the browser refused to open without a tap, the first one uppermost. */
  blockedPages: string[];
}

let shown: ShownMessages = { alerts: [], blockedPages: [] };
const watchers = new Set<() => void>();

export function changeMessages(change: (present: ShownMessages) => Partial<ShownMessages>) {
  shown = { ...shown, ...change(shown) };
  for (const watcher of watchers) watcher();
}

const watch = (watcher: () => void) => {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
};

export const useShownMessages = () =>
  useSyncExternalStore(
    watch,
    () => shown,
    () => shown,
  );

export interface MessageLook {
  font?: string;
  boldFont?: string;
  accent: string;
  danger: string;
}

/** The theme lies above this room and sets its look; the brand's colour may change during the run. */
export let messageLook = (): MessageLook => ({ accent: '#0455a1', danger: '#C50000' });

export const setMessageLook = (look: typeof messageLook) => {
  messageLook = look;
};
