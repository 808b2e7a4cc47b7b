/** Whether a field can take the focus without a keyboard rising over the screen. */
export const hasOwnKeys: boolean = false;

/** A computer's digit keys type on the keypad of the screen in front; a phone has none. */
export const useDigitKeys = (_press: (digit: string) => void, _deleteLast: () => void) => {};
