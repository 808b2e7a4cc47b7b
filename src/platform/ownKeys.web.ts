/*
 * Lets a computer's keyboard work the keypad of the screen in front, through a listener that lives
 * only while that screen has the focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

export const hasOwnKeys: boolean =
  typeof window !== 'undefined' && window.matchMedia('(hover: hover) and (pointer: fine)').matches;

export function useDigitKeys(press: (digit: string) => void, deleteLast: () => void) {
  const isInFront = useIsFocused();
  // Sees the callbacks of the latest render, so the listener need not be replaced when they
  // change.
  const onKey = useEffectEvent(({ key, ctrlKey, metaKey, altKey }: KeyboardEvent) => {
    if (ctrlKey || metaKey || altKey || document.querySelector('[aria-modal="true"], dialog[open]')) return;
    if (/^\d$/.test(key)) press(key);
    else if (key === 'Backspace') deleteLast();
  });

  useEffect(() => {
    if (!isInFront) return;
    document.addEventListener('keydown', onKey);
    return () => document.removeEventListener('keydown', onKey);
  }, [isInFront]);
}
