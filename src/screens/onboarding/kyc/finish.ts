import type { Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { showAlert } from '@/components/messages';
import { visit } from '@/components/outside/CallbackPage';
import type { Ask } from '@/components/outside/useOverlay';
import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';
import { kycHandInCheck } from '@/shared/onboarding/kyc';
import { quietAnswer } from '@/shared/onboarding/registration';
import { arrivedAsBefore, proofIn, sendOnce } from '@/shared/sendOnce';
import type { Fields } from '@/utils/fields';

import type { Kyc } from './kyc';
import type { Accepted } from './papers';
import { Halt, somethingWrong, type Provider } from './provider';
import { forensicsOf, recordOf } from './record';

interface Circumstances {
  provider: Provider;
  accepted: Accepted;
  ask: Ask;
  say: (text: string) => void;
  /** What the network tells of where the phone is, and what the phone itself does. */
  network: Fields;
  place: Kyc['place'];
  /** The platform's page to which the e-sign leads back. */
  callback: string;
  /** From now on the papers may be in, whatever is heard of them. */
  onHandIn: () => void;
}

/** Whether the platform has the papers; nothing when nobody can say. */
export async function hasArrived() {
  const answer = await quietAnswer(kycHandInCheck());
  return answer === undefined ? undefined : answer === 'Y';
}

const isNo = (status: unknown) => status === false || status === 0;

const finalRecord = (accepted: Accepted, provider: Provider): Question<true> => ({
  url: API_URLS.saveVideoKycData,
  form: {
    arnId: getArnIDforAPI(),
    clientId: getClientIDforAPI(),
    kycData: JSON.stringify(recordOf(accepted, provider.session())),
  },
  read: ({ status }) => (isNo(status) ? undefined : true),
});

/** The papers are with the platform, or it halts. */
async function handIn(accepted: Accepted, provider: Provider) {
  const sent = await sendOnce(finalRecord(accepted, provider), {
    subject: 'video KYC',
    what: 'Your papers',
    papers: { ...accepted, onboarding: undefined },
    evidence: proofIn(hasArrived),
  });
  if (sent.end === 'refused') throw new Halt(sent.message || 'Your video KYC was not accepted. Please try again.');
  if (sent.end === 'lost') throw new Halt(somethingWrong);
  if (sent.end === 'gone' || sent.end === 'called off') throw new Halt();
  if (sent.end === 'arrived' && sent.isOther) showAlert({ title: 'Message', message: arrivedAsBefore });
}

/** The contract is written, signed and checked, and the papers are handed in. It halts when the investor turns back. */
export async function finish({ provider, accepted, ask, say, network, place, callback, onHandIn }: Circumstances) {
  say('Creating contract...');
  const device = await place.answer();
  await provider.save('userForensics', forensicsOf(network, device, false));
  say('Creating Contract Signed PDF');
  const inputFile = await provider.textFrom({ service: 'esign', task: 'createPdf' }, 'combinedPdf');
  say('Loading...');
  const data = { inputFile, signatureType: 'aadhaaresign', redirectUrl: callback };
  const url = await provider.textFrom({ service: 'esign', task: 'createEsignUrl', data }, 'url');
  if (!(await visit({ title: 'ESign Aadhaar', url, callback: { equals: callback } }, ask))) throw new Halt();
  say('Saving E-Signed PDF...');
  await provider.saveContract(await provider.textFrom({ service: 'esign', task: 'getEsignData' }, 'esignedFile'));
  say('Executing user forensics...');
  await provider.save('userForensics', forensicsOf(network, device, true));
  say('Executing verification engine...');
  await provider.execute({ service: 'verificationEngine', merchantId: provider.merchantId() }, ({ object }) => object);
  say('Saving KYC Data');
  onHandIn();
  await handIn(accepted, provider);
}
