import { useState } from 'react';

/** Things that are ticked as long as nobody unticks them. */
export function useTicks() {
  const [unticked, setUnticked] = useState<readonly string[]>([]);
  return {
    isTicked: (id: string) => !unticked.includes(id),
    tick: (ids: readonly string[], isTicked: boolean) =>
      setUnticked((before) => [...before.filter((id) => !ids.includes(id)), ...(isTicked ? [] : ids)]),
    tickAll: () => setUnticked([]),
  };
}

export type Ticks = ReturnType<typeof useTicks>;
