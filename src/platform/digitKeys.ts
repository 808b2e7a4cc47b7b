/** A phone has no keys of its own beside those on the screen. */
export const useDigitKeys = (_press: (digit: string) => void, _delete: () => void) => {};
