import { AccessibilityInfo } from 'react-native';

/** For screen readers alone. */
export const readOut = (text: string) => AccessibilityInfo.announceForAccessibility(text);
