import { useState, type ReactNode } from 'react';
import type { Insets, LayoutChangeEvent } from 'react-native';

const fingertip = 44;

/**
 * Lets what is smaller than a fingertip be hit all around it. The properties go to the pressable view, `area`
 * stands first in it.
 */
export function useTouchArea() {
  const [hitSlop, setHitSlop] = useState<Insets>();
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const x = Math.max(0, (fingertip - layout.width) / 2);
    const y = Math.max(0, (fingertip - layout.height) / 2);
    if (x || y) setHitSlop({ top: y, bottom: y, left: x, right: x });
  };
  return { area: null as ReactNode, touchArea: { hitSlop, onLayout } as object };
}
