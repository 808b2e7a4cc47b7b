import { useEffect, useEffectEvent, useRef } from 'react';

import type { SliderProps } from './sliderProps';

/** The browser's own slider, which also follows the arrow keys. */
export function Slider({ label, lowest, highest, value, color, onSlide, onRest }: SliderProps) {
  const slider = useRef<HTMLInputElement>(null);
  const rest = useEffectEvent(() => onRest(slider.current!.valueAsNumber));
  const filled = `${(100 * (value - lowest)) / (highest - lowest)}%`;

  // React calls "change" what browsers call "input", and has no name for the other.
  useEffect(() => {
    const { current } = slider;
    const listen = () => rest();
    current!.addEventListener('change', listen);
    return () => current!.removeEventListener('change', listen);
  }, []);

  return (
    <input
      ref={slider}
      type="range"
      aria-label={label}
      min={lowest}
      max={highest}
      value={value}
      onChange={({ currentTarget }) => onSlide(currentTarget.valueAsNumber)}
      style={{
        flex: 1,
        minWidth: 0,
        height: 44,
        margin: 0,
        appearance: 'none',
        color,
        background: `linear-gradient(90deg, ${color} ${filled}, #c8c8c8 ${filled}) center / 100% 4px no-repeat`,
      }}
    />
  );
}
