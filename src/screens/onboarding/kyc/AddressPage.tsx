import cardBack from '@/assets/images/papers/card-back.svg';
import cardFront from '@/assets/images/papers/card-front.svg';
import { FormPage } from '@/components/form/FormPage';
import type { OwnViewProps } from '@/components/form/FormRow';
import { showToast } from '@/components/messages';
import { AadhaarDigiLockerInstructions } from '@/components/outside/AadhaarDigiLockerInstructions';
import { visit } from '@/components/outside/CallbackPage';
import { useDraftPage } from '@/session/draft';
import { fieldsOf, type Fields } from '@/utils/fields';

import { addressForm, correspondanceForm, isDigiLocker, isOpen, proofOf, readAddress, sidesOf } from './address';
import { useKyc, type Kyc } from './kyc';
import { PaperTile } from './PaperTile';
import type { Address, Paper } from './papers';
import { Halt, somethingWrong } from './provider';

type ViewProps = OwnViewProps<Address> & { proofType: string };

const nothingToRead = { toVerifyData: {}, searchParam: {} };

/** Fetches what DigiLocker has, once the investor has allowed it there. */
async function fetchDetails({ provider, ask, say, facts }: Kyc, proofType: string) {
  const callback = facts.callbacks.KYC_Aadhaar_DIGILocker_CallbackURL;
  const tell = async (task: string) => {
    say('Fetching Data');
    const reply = await provider.execute(
      {
        service: 'identity',
        type: 'aadhaarDigiLocker',
        task,
        essentials: { redirectTime: '3', redirectUrl: callback },
        data: { images: [], ...nothingToRead, proofType },
      },
      ({ result }) => result,
    );
    return fieldsOf(reply.result);
  };
  const { url } = await tell('createUrl');
  if (typeof url !== 'string' || !url) throw new Halt(somethingWrong);
  const page = { title: 'Aadhaar Digi Locker', url, callback: { includes: callback }, closeAfterSeconds: 3 };
  if (!(await visit(page, ask))) throw new Halt();
  const { output } = await tell('getDetails');
  if (!output) throw new Halt(somethingWrong);
  return fieldsOf(output);
}

function Consent({ change, proofType }: ViewProps) {
  const kyc = useKyc();
  const allow = () =>
    kyc.run(async () => {
      const details = await fetchDetails(kyc, proofType);
      change((form) => ({ ...readAddress(form, details), gotAadhaarDigiLockerDetails: true }));
    });
  return (
    <AadhaarDigiLockerInstructions
      allow={allow}
      deny={() => showToast('You can select different options for Address Proof also.')}
    />
  );
}

const sides = {
  front: { label: 'Front of the paper', defaultImage: cardFront },
  back: { label: 'Back of the paper', defaultImage: cardBack },
};

/** One side of a paper. With the last one the provider reads the whole. */
function Side({ form, change, proofType, side }: ViewProps & { side: keyof typeof sides }) {
  const { provider, run, say } = useKyc();
  const isLast = sidesOf(form) === (side === 'front' ? 1 : 2);
  const read = (picture: Paper) =>
    run(async () => {
      say('Uploading Document');
      const directURL = await provider.upload({ uri: picture.uri, type: picture.type, name: 'address.jpg' });
      let result: Fields | undefined;
      if (isLast) {
        say('Fetching Data');
        const images = side === 'front' ? [directURL] : [form.front.directURL, directURL];
        const data = { images, ...nothingToRead, proofType };
        const type = form.documentType;
        result = await provider.resultOf({ service: 'identity', type, task: 'autoRecognition', data });
      }
      const sent = { [side]: { ...picture, directURL } };
      change((now) => (now[side] === picture ? { ...(result && readAddress(now, result)), ...sent } : {}));
    });
  return (
    <PaperTile
      {...sides[side]}
      place={`${proofType} ${side}`}
      picture={form[side]}
      refusal={side === 'back' && !form.front.directURL ? 'Please select front image first.' : undefined}
      onChange={(picture) => change({ [side]: picture })}
      read={read}
    />
  );
}

const viewsFor = (proofType: string) => ({
  Consent: (props: OwnViewProps<Address>) => <Consent {...props} proofType={proofType} />,
  FrontSide: (props: OwnViewProps<Address>) => <Side {...props} proofType={proofType} side="front" />,
  BackSide: (props: OwnViewProps<Address>) => <Side {...props} proofType={proofType} side="back" />,
});

const addressViews = viewsFor('address');
const correspondanceViews = viewsFor('corrAddress');

/** Where the investor lives. Most people get their letters there as well. */
export function AddressPage({ setIsFromDigiLocker }: { setIsFromDigiLocker: (isFrom: boolean) => void }) {
  const { draft, provider, run, say, place, goTo } = useKyc();
  const [form, change] = useDraftPage(draft, 'address');
  const next = () =>
    run(async () => {
      const isSame = form.correspondanceSameAsAddress;
      const proof = proofOf(form);
      say('Updating Data');
      await provider.save('addressProof', proof);
      if (isSame) await provider.save('corrAddressProof', { sameAsPermanent: 'true' });
      const { address, city, pincode, state } = form;
      draft.papers.setState(({ accepted }) => ({
        accepted: {
          ...accepted,
          address: { address, city, pincode, state, uid: proof.uid ?? '' },
          hasOwnCorrespondance: !isSame,
        },
      }));
      setIsFromDigiLocker(isDigiLocker(form));
      void place.ask();
      goTo(isSame ? 4 : 3);
    });
  return (
    <FormPage
      lead="The register wants a proof of where you live."
      page={addressForm}
      views={addressViews}
      {...{ form, change }}
      onNext={isOpen(form) ? next : undefined}
    />
  );
}

/** Where letters are to go, if not to the investor's home. */
export function CorrespondancePage() {
  const { draft, provider, run, say, goTo } = useKyc();
  const [form, change] = useDraftPage(draft, 'correspondance');
  const next = () =>
    run(async () => {
      say('Updating Data');
      await provider.save('corrAddressProof', proofOf(form));
      goTo(4);
    });
  return (
    <FormPage
      lead="Letters are to go to another address: please prove that one too."
      page={correspondanceForm}
      views={correspondanceViews}
      {...{ form, change }}
      onNext={isOpen(form) ? next : undefined}
    />
  );
}
