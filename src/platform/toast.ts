import { changeMessages, type ToastContent } from './shownMessages';

let end: ReturnType<typeof setTimeout>;

export function openToast(toast: ToastContent) {
  clearTimeout(end);
  changeMessages(() => ({ toast }));
  end = setTimeout(() => changeMessages(() => ({ toast: undefined })), toast.seconds * 1000);
}
