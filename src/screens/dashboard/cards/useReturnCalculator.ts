import { useState } from 'react';

import { analyticsEvents, analyticsLogEvent } from '@/session/analytics';
import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';

import { leadingNumber, typedYears } from './returnCalculator';

const logChange = () =>
  analyticsLogEvent(analyticsEvents.return_calculator_value_changed, {
    arnID: getArnIDforAPI(),
    clientID: getClientIDforAPI(),
  });

/** What the investor types and slides in any layout's calculator. The chart follows when the finger is lifted. */
export function useReturnCalculator() {
  const [amount, setAmount] = useState(100000);
  const [year, setYear] = useState(1);
  const [sliderYear, setSliderYear] = useState(1);
  const [isSliding, setIsSliding] = useState(false);

  return {
    amount,
    year,
    sliderYear,
    isSliding,
    onChangeAmount(text: string) {
      setAmount(leadingNumber(text));
      logChange();
    },
    onChangeYear: (text: string) => setYear(typedYears(text)),
    onSlidingStart: () => setIsSliding(true),
    onSliderValueChange(value: number) {
      setSliderYear(Math.round(value));
      logChange();
    },
    onSlidingComplete(value: number) {
      setYear(Math.round(value));
      setSliderYear(Math.round(value));
      setIsSliding(false);
    },
  };
}
