import { useEffect, useEffectEvent, type ComponentProps } from 'react';

import type { PictureOrigin } from '@/platform/picture';

import { passes, type Fault } from '../messages';

import { ImagePickerView } from './ImagePickerView';
import { dropPicture, findLostPicture, takePicture, type PaperPicture } from './takePicture';
import type { Ask } from './useOverlay';

interface Props extends Omit<ComponentProps<typeof ImagePickerView>, 'openCamera' | 'openGallery'> {
  ask: Ask;
  /** Tells this paper from all others, where its label does not. */
  place?: string;
  /** Why there can be no picture yet. */
  refusal?: Fault;
  onTake: (picture: PaperPicture) => void;
}

/** Where a paper is photographed, or its picture chosen. */
export function PaperPicker({ ask, refusal, onTake, place, ...view }: Props) {
  const name = place ?? view.label;
  const take = (origin: PictureOrigin) => async () => {
    const taken = passes(refusal) && (await takePicture(origin, ask, name));
    if (taken) onTake(taken);
  };
  // The form may have been filled from its copies while the picture was cropped.
  const takeFound = useEffectEvent((found: PaperPicture) => (passes(refusal) ? onTake(found) : dropPicture(found)));
  const takeLost = useEffectEvent(async () => {
    const found = await findLostPicture(ask, name);
    if (found) takeFound(found);
  });
  useEffect(() => void takeLost(), []);
  return <ImagePickerView {...view} openCamera={take('camera')} openGallery={take('gallery')} />;
}
