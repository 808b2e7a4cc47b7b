import type { Failure } from '@/api/queries';
import { sendQuestion, type Question, type Words } from '@/api/questions';
import { trackRequest } from '@/api/requestSession';
import { openAlert, type AlertButton } from '@/platform/alert';
import { setMessageLook } from '@/platform/shownMessages';
import { openToast } from '@/platform/toast';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { fonts } from '@/theme/fonts';
import { textOf } from '@/utils/fields';

export type { AlertButton };

setMessageLook(() => ({
  font: fonts.regular,
  boldFont: fonts.semiBold,
  accent: inkOn(colors.white, colors.appPrimaryColor),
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
  openAlert({ title: textOf(options.title), message: textOf(options.message), buttons: alertButtons(options) });

/**
 * Asks for a decision and waits for it. There is none when the session ends meanwhile: the question goes with it, and
 * whoever waits for the answer goes on.
 */
export function askInvestor<Choice extends string>({
  title,
  message,
  choices,
}: {
  title: string;
  message: string;
  choices: Record<Choice, string>;
}): Promise<Choice | undefined> {
  const { signal, done } = trackRequest();
  return new Promise((resolve) => {
    const end = (choice?: Choice) => {
      done();
      resolve(choice);
    };
    if (signal.aborted) return end();
    signal.addEventListener('abort', () => end());
    const texts = Object.entries(choices) as [Choice, string][];
    openAlert({ title, message, buttons: texts.map(([choice, text]) => ({ text, onPress: () => end(choice) })) });
  });
}

interface CustomAlertOptions {
  title?: string;
  message?: string;
  actions?: AlertButton[];
}

export const showAlertWithCustomActions = ({
  title = '',
  message = '',
  actions = [{ text: 'Ok' }],
}: CustomAlertOptions = {}) =>
  openAlert({ title: textOf(title), message: textOf(message), buttons: actions.length ? actions : [{ text: 'OK' }] });

const positions = ['center', 'top', 'bottom'] as const;

type ToastPosition = (typeof positions)[number];

/** Shows a text, whatever a platform has sent in its place; without one there is nothing to show. */
export function showToast(message: unknown, seconds = 2, position: ToastPosition = 'center', isFailure = false) {
  const text = textOf(message);
  if (text.trim() && positions.includes(position))
    openToast({ text, seconds, position, ...(isFailure && { isFailure }) });
}

const showFailedTry = (message: string, seconds?: number) => showToast(message, seconds, 'center', true);

export const commonError =
  'There is a problem while communicating with server.\nMaybe you are not Connected to Internet';

export const toastForCommonError = () => showFailedTry(commonError, 2.5);

/** What to say of a failure; nothing when the question wants none of it told. */
function wordsFor(failure: Failure, { refused, lost, offline }: Words) {
  if (failure.end === 'refused') return refused ?? failure.message;
  if (failure.kind === 'offline' && offline !== undefined) return offline;
  return typeof lost === 'function' ? lost(failure.message) : lost;
}

/** Tells why there is no answer. A refusal without a word says nothing: what stands on the screen stays. */
export function showFailure(failure: Failure, words: Words = {}) {
  const text = wordsFor(failure, words);
  if (text === undefined) toastForCommonError();
  else if (text && failure.end === 'refused' && words.title) showAlert({ title: words.title, message: text });
  else showFailedTry(text);
}

/**
 * Sends a form, or whatever else acts, and waits for its end. What went wrong is told, always: then there is no answer.
 * It outlives its screen, so that something lost never looks as if it had not been sent.
 */
export async function submit<Answer>(question: Question<Answer>): Promise<Answer | undefined> {
  const told = await sendQuestion(question);
  if (told.end === 'accepted') return told.answer;
  if (told.end !== 'gone') tellFailedAct(told, question.words);
  return undefined;
}

/** Whatever acted and failed says so, even when the platform has refused it without a word. */
export function tellFailedAct(failure: Failure, words?: Words) {
  const isSilent = failure.end === 'refused' && !failure.message && words?.refused === undefined;
  if (isSilent) toastForCommonError();
  else showFailure(failure, words);
}

/** What a form has to say before it sends anything: a toast, or an alert where that is the form's way. */
export type Fault = string | { title?: string; alert: string; button?: string } | undefined;

/** Tells the fault; true when there is none. */
export function passes(fault: Fault) {
  if (fault === undefined) return true;
  if (typeof fault === 'string') showFailedTry(fault);
  else showAlert({ title: fault.title, message: fault.alert, primaryButton: fault.button });
  return false;
}
