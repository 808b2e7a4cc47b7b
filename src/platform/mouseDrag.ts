import type { ScrollView } from 'react-native';

export interface Drag {
  onStart: () => void;
  /** Where the strip stood before, and how far the mouse went from there. */
  onEnd: (from: number, distance: number) => void;
}

/** A phone has no mouse. */
export const watchMouseDrag = (_scroller: ScrollView, _drag: Drag) => () => {};
