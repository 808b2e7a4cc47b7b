import { Refusal } from '@/api/queries';
import { openAlert, type AlertButton } from '@/platform/alert';
import { hangInMessageLook } from '@/platform/shownMessages';
import { openToast } from '@/platform/toast';
import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';

export type { AlertButton };

hangInMessageLook(() => ({
  font: fonts.PoppinsRegular,
  boldFont: fonts.PoppinsSemiBold,
  accent: colors.appPrimaryColor,
  danger: colors.newRed,
}));

interface AlertOptions {
  title?: string;
  message?: string;
  primaryButton?: string;
  action?: () => void;
  buttonCancel?: string;
  cancelAction?: () => void;
}

export function alertButtons({ primaryButton, action, buttonCancel, cancelAction }: AlertOptions): AlertButton[] {
  const buttons: AlertButton[] = [];
  if (buttonCancel) buttons.push({ text: buttonCancel, style: 'destructive', onPress: cancelAction });
  if (primaryButton) buttons.push({ text: primaryButton, onPress: action });
  return buttons.length ? buttons : [{ text: 'Ok' }];
}

export const showAlert = (options: AlertOptions = {}) =>
  openAlert({ title: options.title ?? '', message: options.message ?? '', buttons: alertButtons(options) });

interface CustomAlertOptions {
  title?: string;
  message?: string;
  actions?: AlertButton[];
}

export const showAlertWithCustomActions = ({
  title = '',
  message = '',
  actions = [{ text: 'Ok' }],
}: CustomAlertOptions = {}) => openAlert({ title, message, buttons: actions.length ? actions : [{ text: 'OK' }] });

const positions = ['center', 'top', 'bottom'] as const;

type ToastPosition = (typeof positions)[number];

export function showToast(text = '', seconds = 2, position: ToastPosition = 'center') {
  if (positions.includes(position)) openToast({ text, seconds, position });
}

export const toastForCommonError = () =>
  showToast('There is a problem while communicating with server.\nMaybe you are not Connected to Internet', 2.5);

const toastForLoss = () => showToast('Problem in communicating with server');

/** For what could not be read: a refusal tells the platform's own reason, if it gave one. */
export function toastForFailure(failure: Error, tellLoss = toastForLoss) {
  if (!(failure instanceof Refusal)) tellLoss();
  else if (failure.message) showToast(failure.message);
}
