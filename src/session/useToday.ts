import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

import { indianMinutes } from '@/config/tables/timing';
import { addDays, today } from '@/utils/dates';

const wholeDay = 24 * 60 * 60_000;

/** Tells at midnight, and when the app comes back: a phone that sleeps keeps no time. */
function watchDays(tell: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const look = () => {
    tell();
    clearTimeout(timer);
    timer = setTimeout(look, wholeDay - ((Date.now() + indianMinutes * 60_000) % wholeDay));
  };
  look();
  const watching = AppState.addEventListener('change', look);
  return () => {
    clearTimeout(timer);
    watching.remove();
  };
}

/** India's day. What a form proposes by it, such as "tomorrow", moves on with the date while the form is open. */
export const useToday = () => useSyncExternalStore(watchDays, today);

export const useTomorrow = () => addDays(useToday(), 1);
