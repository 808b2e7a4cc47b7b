import cardBack from '@/assets/images/papers/card-back.svg';
import cardFront from '@/assets/images/papers/card-front.svg';
import { FormPage } from '@/components/form/FormPage';
import type { OwnViewProps } from '@/components/form/FormRow';
import { showToast } from '@/components/messages';
import { AadhaarDigiLockerInstructions } from '@/components/outside/AadhaarDigiLockerInstructions';
import { visit } from '@/components/outside/CallbackPage';
import { usePage } from '@/session/draft';
import { fieldsOf } from '@/utils/fields';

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

/** Uploads one side; the last one lets the provider read the paper. */
const useSide = ({ form, change, proofType }: ViewProps, side: 'front' | 'back') => {
  const { provider, run, say } = useKyc();
  const isLast = sidesOf(form) === (side === 'front' ? 1 : 2);
  return (picture: Paper) => {
    change({ [side]: picture });
    if (!picture.uri) return;
    run(async () => {
      say('Uploading Document');
      const directURL = await provider.upload({ uri: picture.uri, type: picture.type, name: 'address.jpg' });
      change((now) => (now[side] === picture ? { [side]: { ...picture, directURL } } : {}));
      if (!isLast) return;
      say('Fetching Data');
      const result = await provider.resultOf({
        service: 'identity',
        type: form.documentType,
        task: 'autoRecognition',
        data: {
          images: side === 'front' ? [directURL] : [form.front.directURL, directURL],
          ...nothingToRead,
          proofType,
        },
      });
      change((now) => readAddress(now, result));
    });
  };
};

const FrontSide = (props: ViewProps) => (
  <PaperTile
    label="Front of the paper"
    defaultImage={cardFront}
    picture={props.form.front}
    onChange={useSide(props, 'front')}
  />
);

const BackSide = (props: ViewProps) => (
  <PaperTile
    label="Back of the paper"
    defaultImage={cardBack}
    picture={props.form.back}
    refusal={props.form.front.directURL ? undefined : 'Please select front image first.'}
    onChange={useSide(props, 'back')}
  />
);

const viewsFor = (proofType: string) => ({
  Consent: (props: OwnViewProps<Address>) => <Consent {...props} proofType={proofType} />,
  FrontSide: (props: OwnViewProps<Address>) => <FrontSide {...props} proofType={proofType} />,
  BackSide: (props: OwnViewProps<Address>) => <BackSide {...props} proofType={proofType} />,
});

const addressViews = viewsFor('address');
const correspondanceViews = viewsFor('corrAddress');

/** Where the investor lives. Most people get their letters there as well. */
export function AddressPage({ setIsFromDigiLocker }: { setIsFromDigiLocker: (isFrom: boolean) => void }) {
  const { draft, provider, run, say, goTo } = useKyc();
  const [form, change] = usePage(draft, 'address');
  const next = () =>
    run(async () => {
      const isSame = form.correspondanceSameAsAddress;
      const proof = proofOf(form);
      say('Updating Data');
      await provider.save('addressProof', proof);
      if (isSame) await provider.save('corrAddressProof', { sameAsPermanent: 'true' });
      const { address, city, pincode, state, uid = '' } = proof;
      draft.papers.setState(({ accepted }) => ({
        accepted: { ...accepted, address: { address, city, pincode, state, uid }, hasOwnCorrespondance: !isSame },
      }));
      setIsFromDigiLocker(isDigiLocker(form));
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
  const [form, change] = usePage(draft, 'correspondance');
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
