import { useState } from 'react';

/** The page that is open: the one that the way here asked for, until the investor turns to another. */
export function useTab(params: { screen?: number }) {
  const way = params.screen === undefined ? undefined : params;
  const [chosen, setChosen] = useState<{ way?: object; index: number }>();
  const index = chosen && chosen.way === way ? chosen.index : (params.screen ?? 0);
  return [index, (next: number) => setChosen({ way, index: next })] as const;
}
