import type { StoreApi } from 'zustand';

import { dropPicture } from './takePicture';

type Shown = { uri: string } | undefined;

const drop = (before: readonly Shown[], now: readonly Shown[]) =>
  before.filter((picture) => !now.some((shown) => shown?.uri === picture?.uri)).forEach(dropPicture);

/** A picture leaves the phone once no page of a wizard shows it, and the last ones leave with the wizard. */
export function watchPictures<Papers>(
  { subscribe, getState }: Pick<StoreApi<Papers>, 'subscribe' | 'getState'>,
  picturesOf: (papers: Papers) => readonly Shown[],
) {
  const stop = subscribe((now, before) => drop(picturesOf(before), picturesOf(now)));
  return () => {
    stop();
    drop(picturesOf(getState()), []);
  };
}
