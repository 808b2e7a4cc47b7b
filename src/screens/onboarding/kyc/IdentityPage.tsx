import cardFront from '@/assets/images/papers/card-front.svg';
import { FormPage } from '@/components/form/FormPage';
import type { OwnViewProps } from '@/components/form/FormRow';
import { seen } from '@/components/form/page';
import { useDraftPage } from '@/session/draft';
import { textOf } from '@/utils/fields';

import { useKyc } from './kyc';
import { PaperTile } from './PaperTile';
import type { Identity, Paper } from './papers';
import { identityForm } from './person';

/** A new picture is read at once, and what was read stands in the fields below it. */
function PanCard({ form: { card }, change }: OwnViewProps<Identity>) {
  const { provider, run, say } = useKyc();
  const read = (picture: Paper) =>
    run(async () => {
      say('Uploading Document');
      const directURL = await provider.upload({ uri: picture.uri, type: picture.type, name: 'pan_card.jpg' });
      say('Fetching Data');
      const { name, fatherName, number, dob } = await provider.resultOf({
        service: 'identity',
        type: 'individualPan',
        task: 'autoRecognition',
        data: { images: [directURL], toVerifyData: {}, searchParam: {}, proofType: 'identity' },
      });
      const reading = {
        card: { ...picture, directURL, isRead: Boolean(textOf(number)) },
        name: textOf(name),
        fatherName: textOf(fatherName),
        panNumber: textOf(number),
        dob: textOf(dob),
      };
      change((now) => (now.card === picture ? reading : {}));
    });
  return (
    <PaperTile
      label="PAN card"
      defaultImage={cardFront}
      picture={card}
      onChange={(picture) => change({ card: picture })}
      read={read}
    />
  );
}

const views = { PanCard };

/** The investor's PAN card. */
export function IdentityPage() {
  const { draft, provider, run, say, goTo } = useKyc();
  const [form, change] = useDraftPage(draft, 'identity');
  const next = () =>
    run(async () => {
      const { name, fatherName, panNumber, dob, card } = seen(identityForm, form);
      say('Updating Data');
      await provider.save('identityProof', { type: 'individualPan', name, fatherName, number: panNumber, dob });
      const identity = { name, fatherName, panNumber, dob, directURL: card.directURL };
      draft.papers.setState(({ accepted }) => ({ accepted: { ...accepted, identity } }));
      goTo(2);
    });
  return (
    <FormPage
      lead="Photograph your PAN card. We read it for you; please correct what is not as on the card."
      page={identityForm}
      {...{ form, change, views }}
      onNext={next}
    />
  );
}
