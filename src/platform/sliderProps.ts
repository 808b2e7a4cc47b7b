export interface SliderProps {
  /** What it sets, for screen readers. */
  label: string;
  lowest: number;
  highest: number;
  value: number;
  /** Of the thumb and of the track before it. */
  color: string;
  /** Hears every value under the finger, and then the one at which the thumb is let go. */
  onSlide: (value: number) => void;
  onRest: (value: number) => void;
}
