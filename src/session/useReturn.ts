import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { AppState } from 'react-native';

interface Options {
  /** Also when the app comes back to the front, whatever screen is open. */
  fromOutside?: boolean;
  /** Also when this changes. */
  again?: string;
}

/** Runs whenever the screen comes into view. */
export function useReturn(run: () => void, { fromOutside = false, again = '' }: Options = {}) {
  const latest = useRef(run);
  useEffect(() => {
    latest.current = run;
  });
  useFocusEffect(
    useCallback(() => {
      latest.current();
      // eslint-disable-next-line react-hooks/exhaustive-deps -- only its change counts
    }, [again]),
  );
  useEffect(() => {
    if (!fromOutside) return undefined;
    const watching = AppState.addEventListener('change', (state) => state === 'active' && latest.current());
    return () => watching.remove();
  }, [fromOutside]);
}
