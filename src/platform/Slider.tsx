import PhoneSlider from '@react-native-community/slider';
import { useRef } from 'react';

import type { SliderProps } from './sliderProps';

export function Slider({ label, lowest, highest, value, color, onSlide, onRest }: SliderProps) {
  const isHeld = useRef(false);
  return (
    <PhoneSlider
      accessibilityLabel={label}
      minimumValue={lowest}
      maximumValue={highest}
      value={value}
      minimumTrackTintColor={color}
      maximumTrackTintColor="grey"
      thumbTintColor={color}
      style={{ flex: 1, height: 44 }}
      onSlidingStart={() => {
        isHeld.current = true;
      }}
      onValueChange={(next) => {
        onSlide(next);
        // Screen readers move the thumb without holding it.
        if (!isHeld.current) onRest(next);
      }}
      onSlidingComplete={(last) => {
        isHeld.current = false;
        onRest(last);
      }}
    />
  );
}
