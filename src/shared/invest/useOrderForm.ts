import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import type { FieldCheck } from '@/components/faults';
import { useChecks } from '@/components/FieldFault';
import { closeFailure } from '@/platform/toast';
import type { Asked } from '@/session/answers';
import { useLatest } from '@/session/useReturn';

/** What an order carries, or is judged by. */
export type Need = Pick<Asked<unknown>, 'isAsking' | 'isMissing' | 'isRefused' | 'askAgain'>;

interface Form {
  needs: readonly Need[];
  /** In their order. The first that fails speaks. */
  checks: readonly FieldCheck[];
  send: () => void;
}

/**
 * A form that sends an order. For what was lost on its way here it asks once more, and rests until that is there: then
 * everything is checked anew, and the order goes on. Whoever has left the form by then has called it off.
 * For what the platform has refused, it answers in its reply to the order, unless nothing can go out without it.
 */
export function useOrderForm({ needs, checks, send }: Form) {
  const { told, pass } = useChecks(checks);
  /** The answers as they were at the tap, while the form rests: they change as soon as one is asked for. */
  const [before, setBefore] = useState<typeof needs>();
  const isResting = before !== undefined;
  const isAsking = needs.some((need) => need.isAsking);
  const missing = needs.filter(({ isMissing }) => isMissing);
  const isLost = missing.some(({ isRefused }) => !isRefused);
  const goOn = () => {
    if (!isLost && pass()) send();
  };

  const awake = useLatest(() => {
    setBefore(undefined);
    goOn();
  });
  useEffect(() => {
    if (before && before !== needs && !isAsking) awake.current();
  }, [before, needs, isAsking, awake]);
  useFocusEffect(useCallback(() => () => setBefore(undefined), []));

  const order = () => {
    goOn();
    // What was refused may be there for the next try.
    for (const { askAgain } of missing) void askAgain();
    if (!isLost) return;
    closeFailure();
    setBefore(needs);
  };
  return { told, order, isAsking, isResting };
}
