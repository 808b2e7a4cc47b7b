import { useState } from 'react';

import type { Question } from '@/api/questions';
import { minimumNumberOfCharacterForSearch } from '@/config/tables/orders';
import { useAnswer } from '@/session/answers';

import type { Findings, TargetHit } from '../exchanges/exchange';

const isEnough = (text: string) => text.length >= minimumNumberOfCharacterForSearch;

/** Finds the scheme into which a holding is to move. A new search gives up the scheme that was chosen before. */
export function useTargetSearch<Target>(find: (text: string) => Question<Findings<Target>>) {
  const [text, setText] = useState('');
  const [hit, setHit] = useState<TargetHit<Target>>();
  const hits = useAnswer(isEnough(text) ? find(text) : undefined);
  const lookUp = useAnswer(hit?.lookUp);
  return {
    text,
    type(next: string) {
      setText(next);
      if (isEnough(next)) setHit(undefined);
    },
    /** Empties the field alone. */
    clear: () => setText(''),
    startAnew() {
      setText('');
      setHit(undefined);
    },
    hits,
    choose(next: TargetHit<Target>) {
      if (next === hit) void lookUp.askAgain();
      setHit(next);
    },
    // What could not be looked up gives way to the names again.
    isChosen: hit !== undefined && !lookUp.isMissing,
    target: lookUp.answer,
  };
}

export type TargetSearch<Target> = ReturnType<typeof useTargetSearch<Target>>;
