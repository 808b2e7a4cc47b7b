import type { ComponentProps } from 'react';

import { CustomButton } from '@/components/buttons';
import { PaperPicker } from '@/components/outside/PaperPicker';
import type { PaperPicture } from '@/components/outside/takePicture';

import { useKyc } from './kyc';
import { noPicture, type Paper } from './papers';

type Picker = ComponentProps<typeof PaperPicker>;

interface Props extends Pick<Picker, 'label' | 'place' | 'refusal' | 'defaultImage' | 'additionalComponent'> {
  picture: Paper;
  /** A new picture, or none any more. */
  onChange: (picture: Paper) => void;
  /** Sends a new picture to the provider at once, and again when that got lost. */
  read?: (picture: Paper) => void;
}

/** One side of a paper: taken, cropped, replaced and removed. */
export function PaperTile({ picture, onChange, read, additionalComponent, ...tile }: Props) {
  const { ask } = useKyc();
  const take = (taken: PaperPicture) => {
    const next = { ...noPicture, ...taken };
    onChange(next);
    read?.(next);
  };
  const readAgain = () => <CustomButton look="quiet" text="Read this picture again" onPress={() => read?.(picture)} />;
  const isUnread = read && picture.uri && !picture.directURL;
  return (
    <PaperPicker
      {...tile}
      ask={ask}
      image={picture.uri}
      onTake={take}
      removeAction={() => onChange(noPicture)}
      additionalComponent={isUnread ? readAgain : additionalComponent}
    />
  );
}
