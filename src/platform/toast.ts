import { AppState } from 'react-native';

import { patience } from './journeys';
import { changeMessages, type ToastContent } from './shownMessages';

let end: ReturnType<typeof setTimeout>;
let seconds = 0;

const closeToast = () => changeMessages(({ toast }) => (toast ? { toast: undefined } : {}));

export const closeFailure = () => changeMessages(({ toast }) => (toast?.isFailure ? { toast: undefined } : {}));

/** Nobody reads a message while another app, or a page of the exchange, lies on top: its time begins anew after that. */
function count() {
  clearTimeout(end);
  const isAway = AppState.currentState === 'background' || AppState.currentState === 'inactive';
  if (!isAway) end = setTimeout(closeToast, patience * seconds * 1000);
}

AppState.addEventListener('change', count);

export function openToast(toast: ToastContent) {
  changeMessages(() => ({ toast }));
  seconds = toast.seconds;
  count();
}
