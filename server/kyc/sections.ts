import type { Onboarding, Values } from './onboarding';

const fullAddress = ['name', 'address', 'pincode', 'city', 'state', 'district'];

/** What each form has to hold; a fuller one lies in a record of its own. */
const wanted: Record<string, { inside?: string; names: string[] }> = {
  identityProof: { names: ['type', 'name', 'fatherName', 'number', 'dob'] },
  addressProof: { names: ['type', ...fullAddress] },
  kycdata: {
    inside: 'kycData',
    names: ['panNumber', 'fatherName', 'motherName', 'emailId', 'mobileNumber', 'countryCode', 'occupationCode'],
  },
  fatca: { inside: 'fatcaData', names: ['pep', 'rpep', 'residentForTaxInIndia', 'relatedPerson'] },
  signature: { names: ['signatureImageUrl', 'consent'] },
  userPhoto: { names: ['photoUrl'] },
  userForensics: { names: ['userData'] },
  esign: { names: ['signedPdf'] },
};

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
  const { inside, names } = wanted[name] ?? wanted.addressProof;
  const content = (inside ? data[inside] : data) as Values | undefined;
  const missing = names.find((field) => !content?.[field]);
  if (missing) return `${missing} is missing.`;
  if (name === 'identityProof' && data.number !== onboarding.person?.pan) return 'The PAN is not the one on the card.';
  const picture = data.signatureImageUrl ?? data.photoUrl;
  if (picture && !files.get(String(picture))?.startsWith('image/')) return 'The picture is not there.';
  return name === 'esign' && !onboarding.contract?.isSigned ? 'The contract has not been signed.' : undefined;
}
