import type { ComponentProps } from 'react';

import { CustomButton } from '@/components/buttons';
import { isSound, type Fault } from '@/components/messages';
import { ImagePickerView } from '@/components/outside/ImagePickerView';
import { takePicture } from '@/components/outside/takePicture';
import type { PictureOrigin } from '@/platform/picture';

import { useKyc } from './kyc';
import { noPicture, type Paper } from './papers';

interface Props extends Pick<ComponentProps<typeof ImagePickerView>, 'label' | 'defaultImage' | 'additionalComponent'> {
  picture: Paper;
  /** Why there can be no picture yet. */
  refusal?: Fault;
  /** A new picture, or none any more. */
  onChange: (picture: Paper) => void;
  /** Sends a new picture to the provider at once, and again when that got lost. */
  read?: (picture: Paper) => void;
}

/** One side of a paper: taken, cropped, replaced and removed. */
export function PaperTile({ picture, refusal, onChange, read, additionalComponent, ...tile }: Props) {
  const { ask } = useKyc();
  const take = (origin: PictureOrigin) => async () => {
    const taken = isSound(refusal) && (await takePicture(origin, ask));
    if (!taken) return;
    const next = { ...noPicture, ...taken };
    onChange(next);
    read?.(next);
  };
  const readAgain = () => <CustomButton look="quiet" text="Read this picture again" onPress={() => read?.(picture)} />;
  const isUnread = read && picture.uri && !picture.directURL;
  return (
    <ImagePickerView
      {...tile}
      image={picture.uri}
      openCamera={take('camera')}
      openGallery={take('gallery')}
      removeAction={() => onChange(noPicture)}
      additionalComponent={isUnread ? readAgain : additionalComponent}
    />
  );
}
