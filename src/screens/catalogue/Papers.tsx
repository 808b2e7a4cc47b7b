import { useState } from 'react';

import cardFront from '@/assets/images/papers/card-front.svg';
import { CustomButton } from '@/components/buttons';
import { AadhaarDigiLockerInstructions } from '@/components/outside/AadhaarDigiLockerInstructions';
import { visit } from '@/components/outside/CallbackPage';
import { sign } from '@/components/outside/ESignatureCanvas';
import { PaperPicker } from '@/components/outside/PaperPicker';
import { record } from '@/components/outside/RecordVideo';
import { dropPicture, type PaperPicture } from '@/components/outside/takePicture';
import { useOverlay } from '@/components/outside/useOverlay';
import { Text } from '@/components/Text';
import { findPosition } from '@/platform/position';

import { Sample, Shelf } from './Shelf';

const partner = {
  title: 'A partner’s page',
  url: 'https://partner.example/start',
  callback: { includes: 'partner.example/done' },
  closeAfterSeconds: 3,
};

export function Papers() {
  const [overlay, ask] = useOverlay();
  const [card, setCard] = useState<PaperPicture>();
  const [answer, setAnswer] = useState('nothing yet');
  const keep = (picture?: PaperPicture) => {
    if (!picture) return;
    dropPicture(card);
    setCard(picture);
  };
  return (
    <>
      <Shelf>
        <Sample name="Picture of a paper">
          <PaperPicker
            ask={ask}
            label="PAN card"
            image={card?.uri}
            defaultImage={cardFront}
            onTake={keep}
            removeAction={() => setCard(undefined)}
            additionalComponent={() => (
              <CustomButton look="quiet" text="Add E-Signature" onPress={async () => keep(await sign(ask))} />
            )}
          />
          <Text look="label">Kind: {card?.type ?? 'none'}</Text>
        </Sample>
        <Sample name="Outside and back">
          <CustomButton
            text="Record a film"
            onPress={async () => setAnswer((await record('4821', ask))?.type ?? 'no film')}
          />
          <CustomButton
            text="Visit a partner"
            onPress={async () => setAnswer((await visit(partner, ask)) ? 'finished there' : 'turned back')}
          />
          <CustomButton
            text="Find this place"
            onPress={() =>
              findPosition().then(
                ({ latitude, longitude }) => setAnswer(`${latitude}, ${longitude}`),
                () => setAnswer('no place'),
              )
            }
          />
          <Text look="label">Came back with: {answer}</Text>
        </Sample>
        <Sample name="Consent">
          <AadhaarDigiLockerInstructions />
        </Sample>
      </Shelf>
      {overlay}
    </>
  );
}
