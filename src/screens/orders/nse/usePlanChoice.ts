import { useState } from 'react';

import { useTomorrow } from '@/session/useToday';
import { stillFrom } from '@/utils/dates';

import type { PlanChoice } from './exit';

/** What the investor chooses of a plan that takes something out of a holding. It starts tomorrow, unless he picks a day. */
export function usePlanChoice() {
  const [chosen, setChosen] = useState<Partial<PlanChoice>>({});
  const tomorrow = useTomorrow();
  const start = stillFrom(tomorrow, chosen.start) ?? tomorrow;
  const choice: PlanChoice = { ...chosen, start, end: stillFrom(start, chosen.end) };
  const change = (part: Partial<PlanChoice>) => setChosen({ ...chosen, ...part });
  return { choice, change };
}
