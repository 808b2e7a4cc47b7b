export { DigitForm } from './DigitForm';
export { entryWidth } from './keypadStyles';
export { PinView } from './PinView';
export { useDigitEntry } from './useDigitEntry';
export { pinLength, useNewPin } from './useNewPin';
