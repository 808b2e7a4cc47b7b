import type { PropsWithChildren } from 'react';

import type { FieldCheck } from '@/components/faults';
import { FaultArea, useChecks } from '@/components/FieldFault';
import type { Asked } from '@/session/answers';

import { AddButton } from './AddButton';

interface Props {
  /** What the order carries, or is judged by. */
  needs?: readonly Pick<Asked<unknown>, 'isAsking' | 'isMissing' | 'isRefused' | 'askAgain'>[];
  /** In their order. The first that fails speaks. */
  checks: readonly FieldCheck[];
  /** What the button says. */
  text?: string;
  onAdd: () => void;
}

/**
 * The fields of an order, and its button. What was lost on its way is asked for once more, and the order waits for it.
 * For what the platform has refused, it answers in its reply to the order, unless nothing can go out without it.
 */
export function OrderForm({ needs = [], checks, text, onAdd, children }: PropsWithChildren<Props>) {
  const { told, pass } = useChecks(checks);
  const add = () => {
    const missing = needs.filter(({ isMissing }) => isMissing);
    const isLost = missing.some(({ isRefused }) => !isRefused);
    if (!isLost && pass()) return onAdd();
    for (const { askAgain } of missing) void askAgain();
  };
  return (
    <FaultArea value={told}>
      {children}
      <AddButton text={text} isWaiting={needs.some(({ isAsking }) => isAsking)} onPress={add} />
    </FaultArea>
  );
}
