export { DigitKeypad } from './DigitKeypad';
export { Keypad, KeypadRow, KeypadWrapper } from './Keypad';
export { entryWidth } from './keypadStyles';
export { PinView } from './PinView';
export { useDigitEntry, type DigitEntry } from './useDigitEntry';
export { pinLength, useNewPin } from './useNewPin';
