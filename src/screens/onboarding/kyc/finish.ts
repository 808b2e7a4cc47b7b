import { sendAct, sendQuestion, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { visit } from '@/components/outside/CallbackPage';
import type { Ask } from '@/components/outside/useOverlay';
import { getArnIDforAPI, getClientIDforAPI } from '@/session/sessionStore';
import { kycHandInCheck } from '@/shared/onboarding/kyc';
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
  /** From now on the papers may be in, whatever is heard of them. Only of the first ones can the platform tell. */
  onHandIn: (isFirst: boolean) => void;
}

/** Whether the platform has the papers; nothing when nobody can say. It halts when the investor has gone. */
export async function hasArrived() {
  const told = await sendQuestion(kycHandInCheck());
  if (told.end === 'gone') throw new Halt();
  return told.end === 'accepted' ? told.answer === 'Y' : undefined;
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

/**
 * The papers are with the platform, or it halts. They were signed a moment ago, so they always go: what the platform had
 * before proves nothing of them.
 */
async function handIn(accepted: Accepted, provider: Provider, onHandIn: Circumstances['onHandIn']) {
  const isFirst = (await hasArrived()) === false;
  onHandIn(isFirst);
  const sent = await sendAct(finalRecord(accepted, provider));
  if (sent.end === 'refused') throw new Halt(sent.message || 'Your video KYC was not accepted. Please try again.');
  if (sent.end === 'gone') throw new Halt();
  if (sent.end === 'lost' && !(isFirst && (await hasArrived()))) throw new Halt(somethingWrong);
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
  await handIn(accepted, provider, onHandIn);
}
