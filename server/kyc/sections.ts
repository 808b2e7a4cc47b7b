import type { Onboarding, Values } from './onboarding';

interface Known {
  onboarding: Onboarding;
  /** Addresses of what was uploaded, with its kind. */
  files: ReadonlyMap<string, string>;
}

/** The first thing that is wrong with a form, or nothing. */
export function sectionFault(name: string, data: Values, { onboarding, files }: Known): string | undefined {
  if (name === 'corrAddressProof' && data.sameAsPermanent === 'true') {
    return onboarding.sections.has('addressProof') ? undefined : 'There is no permanent address.';
  }
  if (name === 'identityProof' && data.number !== onboarding.person?.pan) return 'The PAN is not the one on the card.';
  const picture = data.signatureImageUrl ?? data.photoUrl;
  if (picture && !files.get(String(picture))?.startsWith('image/')) return 'The picture is not there.';
  return name === 'esign' && !onboarding.contract?.isSigned ? 'The contract has not been signed.' : undefined;
}
