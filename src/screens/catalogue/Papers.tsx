import { useState } from 'react';

import cardFront from '@/assets/images/papers/card-front.svg';
import { ImagePickerView } from '@/components/outside/ImagePickerView';
import { dropPicture, takePicture, type PaperPicture } from '@/components/outside/takePicture';
import { useOverlay } from '@/components/outside/useOverlay';
import { Text } from '@/components/Text';
import type { PictureOrigin } from '@/platform/picture';

import { Sample, Shelf } from './Shelf';

export function Papers() {
  const [overlay, ask] = useOverlay();
  const [card, setCard] = useState<PaperPicture>();
  const take = (origin: PictureOrigin) => async () => {
    const picture = await takePicture(origin, ask);
    if (!picture) return;
    dropPicture(card);
    setCard(picture);
  };
  return (
    <>
      <Shelf>
        <Sample name="Picture of a paper">
          <ImagePickerView
            label="PAN card"
            image={card?.uri}
            defaultImage={cardFront}
            openCamera={take('camera')}
            openGallery={take('gallery')}
            removeAction={() => setCard(undefined)}
          />
          <Text look="label">Kind: {card?.type ?? 'none'}</Text>
        </Sample>
      </Shelf>
      {overlay}
    </>
  );
}
