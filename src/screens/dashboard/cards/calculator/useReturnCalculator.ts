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
  /** The year under the finger, while there is one. */
  const [slidYear, setSlidYear] = useState<number>();

  return {
    amount,
    year,
    slidYear,
    onChangeAmount(text: string) {
      setAmount(leadingNumber(text));
      logChange();
    },
    onChangeYear: (text: string) => setYear(typedYears(text)),
    onSlide(value: number) {
      setSlidYear(Math.round(value));
      logChange();
    },
    onRest(value: number) {
      setYear(Math.round(value));
      setSlidYear(undefined);
    },
  };
}

export type Calculator = ReturnType<typeof useReturnCalculator>;
