import { useState } from 'react';

/** The page that is open: the one that the way here asked for, until the investor turns to another. */
export function useTab(params: { screen?: number }) {
  const [chosen, setChosen] = useState<{ since: object; index: number }>();
  const index = chosen?.since === params ? chosen.index : (params.screen ?? 0);
  return [index, (next: number) => setChosen({ since: params, index: next })] as const;
}
