import { useState } from 'react';

import { passes } from '@/components/messages';
import { frequencyTypes } from '@/config/tables/orders';
import { useAnswer } from '@/session/answers';
import { useTomorrow } from '@/session/useToday';
import { stillFrom } from '@/utils/dates';
import { plainCount } from '@/utils/money';

import { lastExit } from '../exchanges/exits';

import { askForMissing } from './askForMissing';
import { countFault, type ExitChoice, type ExitPlan } from './exitPlan';

interface Options {
  /** Whether the plan is what the investor looks at. */
  asks: boolean;
  /** Even if the platform finds no end for it. */
  keepsStart?: boolean;
}

/** A plan whose end the platform works out from everything else. */
export function useExitPlan({ asks, keepsStart = false }: Options) {
  const [choice, setChoice] = useState<ExitChoice>({
    count: '12',
    frequency: frequencyTypes[1],
    firstOrderToday: 'Y',
  });
  const tomorrow = useTomorrow();
  const { count, frequency } = choice;
  const start = stillFrom(tomorrow, choice.start) ?? tomorrow;
  const end = useAnswer(asks && !countFault(count) ? lastExit(frequency, plainCount(count), start) : undefined);
  const plan: ExitPlan = {
    ...choice,
    // A start that the platform does not take has to be picked anew.
    start: end.isRefused && !keepsStart ? undefined : start,
    end: end.answer,
  };
  const change = (part: Partial<ExitChoice>) => {
    if (part.start === start) askForMissing(end);
    if (part.count !== undefined) passes(countFault(part.count));
    setChoice({ ...choice, ...part });
  };
  return { plan, change, end };
}

export type PlanForm = ReturnType<typeof useExitPlan>;
