export { DigitKeypad } from './DigitKeypad';
export { entryWidth } from './keypadStyles';
export { PinView } from './PinView';
export { useDigitEntry, type DigitEntry } from './useDigitEntry';
export { pinLength, useNewPin } from './useNewPin';
