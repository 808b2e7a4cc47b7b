import { patience } from './journeys';
import { changeMessages, type ToastContent } from './shownMessages';

let end: ReturnType<typeof setTimeout>;

const closeToast = () => changeMessages(({ toast }) => (toast ? { toast: undefined } : {}));

export const closeFailure = () => changeMessages(({ toast }) => (toast?.isFailure ? { toast: undefined } : {}));

export function openToast(toast: ToastContent) {
  clearTimeout(end);
  changeMessages(() => ({ toast }));
  end = setTimeout(closeToast, patience * toast.seconds * 1000);
}
