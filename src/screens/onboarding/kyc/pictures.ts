import { dropPicture } from '@/components/outside/takePicture';
import type { WizardDraft } from '@/session/draft';

import type { Paper, Papers } from './papers';

const picturesOf = ({ identity, address, correspondance, signature, photo }: Papers) => [
  identity.card,
  address.front,
  address.back,
  correspondance.front,
  correspondance.back,
  signature,
  photo,
];

const drop = (before: Paper[], now: Paper[]) =>
  before.filter(({ uri }) => !now.some((picture) => picture.uri === uri)).forEach(dropPicture);

/** A picture leaves the phone once no page shows it, and the last ones leave with the wizard. */
export function watchPictures({ papers }: WizardDraft<Papers>) {
  const stop = papers.subscribe((now, before) => drop(picturesOf(before), picturesOf(now)));
  return () => {
    stop();
    drop(picturesOf(papers.getState()), []);
  };
}
