import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { AppState } from 'react-native';

import type { Question } from '@/api/questions';

import { useAnswer } from './answers';

interface Options {
  /** Also when the app comes back to the front, whatever screen is open. */
  fromOutside?: boolean;
  /** Also when this changes. */
  again?: string;
}

/** What an effect runs as it is by then, without running anew whenever it changes. */
export function useLatest(run: () => void) {
  const latest = useRef(run);
  useEffect(() => {
    latest.current = run;
  });
  return latest;
}

/** Runs when the app comes back to the front, whatever screen is open. */
export function useAppReturn(run: () => void, isWatching = true) {
  const latest = useLatest(run);
  useEffect(() => {
    if (!isWatching) return undefined;
    const watching = AppState.addEventListener('change', (state) => state === 'active' && latest.current());
    return () => watching.remove();
  }, [isWatching, latest]);
}

/** Runs whenever the screen comes into view. */
export function useReturn(run: () => void, { fromOutside = false, again = '' }: Options = {}) {
  const latest = useLatest(run);
  useFocusEffect(
    useCallback(() => {
      latest.current();
      // eslint-disable-next-line react-hooks/exhaustive-deps -- only its change counts
    }, [again]),
  );
  useAppReturn(run, fromOutside);
}

/** What is known shows at once, and is asked for anew whenever the screen comes into view, or `every` so often. */
export function useFresh<Answer>(
  question: Question<Answer> | undefined,
  { every, ...options }: Options & { every?: number } = {},
) {
  const asked = useAnswer(question, { kept: 'once', every });
  useReturn(() => void asked.askAgain(), options);
  return asked;
}
