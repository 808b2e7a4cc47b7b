import {
  anyText,
  form,
  who,
  written,
  day,
  digits,
  empty,
  json,
  list,
  mobile,
  number,
  oneOf,
  pan,
  per,
  record,
  text,
  whole,
  yesOrNo,
  optional,
  type Rule,
} from '../takes';

const address = { name: text, address: text, pincode: text, city: text, state: text, district: text };
const born = day('DD/MM/YYYY');

/** What each kind of paper says besides the address. */
const addressProof = per('type', {
  aadhaar: { ...address, uid: text, dob: born },
  aadhaarDigiLocker: { ...address, uid: text, dob: born },
  passport: { ...address, passportNumber: text, issueDate: text, expiryDate: text, birthDate: born },
  drivingLicence: { ...address, number: text, issueDate: text, expiryDate: text, dob: born },
  voterId: { ...address, epicNumber: text, dob: born },
});

const kycData = record({
  gender: oneOf('M', 'F', 'T', ''),
  maritalStatus: oneOf('MARRIED', 'UNMARRIED', 'OTHERS', ''),
  nomineeRelationShip: oneOf('FATHER', 'SPOUSE', ''),
  fatherTitle: text,
  panNumber: pan,
  motherTitle: text,
  residentialStatus: text,
  occupationDescription: text,
  occupationCode: digits,
  occupationOther: anyText,
  kycAccountCode: digits,
  kycAccountDescription: text,
  communicationAddressCode: digits,
  communicationAddressType: text,
  permanentAddressCode: digits,
  permanentAddressType: text,
  citizenshipCountryCode: digits,
  citizenshipCountry: text,
  applicationStatusCode: text,
  applicationStatusDescription: text,
  mobileNumber: mobile,
  countryCode: whole,
  emailId: text,
  fatherName: text,
  motherName: text,
  placeOfBirth: anyText,
  annualIncome: digits,
  maidenTitle: empty,
  maidenName: empty,
  aadhaarNumber: anyText,
});

const taxAbroad = {
  countryCodeJurisdictionResidence: digits,
  countryJurisdictionResidence: text,
  countryCodeOfBirth: digits,
  countryOfBirth: text,
  taxIdentificationNumber: text,
  placeOfBirth: text,
  addressType: oneOf('correspondence', 'others'),
  address: text,
  addressCity: text,
  addressDistrict: text,
  addressStateCode: text,
  addressState: text,
  addressCountryCode: digits,
  addressCountry: text,
  addressPincode: text,
};

const no = oneOf('NO');
const answer = oneOf('YES', 'NO');
const fatcaData = record(
  { pep: answer, rpep: answer, relatedPerson: no },
  per('residentForTaxInIndia', { YES: taxAbroad, NO: {} }),
);

const pages = ['identity', 'address', 'bankaccount', 'documents', 'fatca', 'signature', 'photo', 'video', 'contract'];

const device = record({ complete_device_name: anyText, form_factor: anyText, is_mobile: yesOrNo });
const browser = record({
  ...Object.fromEntries(
    [
      ...['browserName', 'cookieEnabled', 'browserLanguage', 'os', 'userAgent', 'browserVersion', 'screenWidth'],
      ...['screenHeight', 'screenPixelDepth', 'screenColorDepth', 'signzyPlatformUsed'],
    ].map((name) => [name, anyText]),
  ),
  pluginsInstalled: list(text),
  deviceInfo: device,
  userLat: number,
  userLong: number,
});

/** Whatever the look-up of the phone's address has told. */
const place: Rule = (value, name) => (value && typeof value === 'object' ? undefined : `${name} is no record`);

/** From where and with what each page was filled in. */
const visitOf = (page: string) => record({ geoLocationData: place, browserData: browser, pageName: oneOf(page) });

const userData = record({
  ...Object.fromEntries(pages.map((page) => [page, visitOf(page)])),
  thankyou: optional(visitOf('thankyou')),
});

const data = (...parts: Parameters<typeof record>) => ({ data: record(...parts) });

/** A form of the identity check. */
export const section = json(
  { merchantId: text },
  per('save', {
    esign: data({ signedPdf: text }),
    formData: per('type', {
      identityProof: data({ type: oneOf('individualPan'), name: text, fatherName: text, number: pan, dob: born }),
      addressProof: data(addressProof),
      corrAddressProof: (sent) => [
        Object(sent.data).sameAsPermanent ? data({ sameAsPermanent: oneOf('true') }) : data(addressProof),
      ],
      kycdata: data({ type: oneOf('kycdata'), kycData }),
      fatca: data({ type: oneOf('fatca'), fatcaData }),
      signature: data({ type: oneOf('signature'), signatureImageUrl: text, consent: oneOf('true') }),
      userPhoto: data({ photoUrl: text }),
      userForensics: data({ type: oneOf('usersData'), userData }),
    }),
  }),
);

const reading = (proof: Record<string, ReturnType<typeof oneOf>>) =>
  data({ images: list(text), toVerifyData: record(), searchParam: record(), ...proof });

const addressReading = {
  task: oneOf('autoRecognition'),
  ...reading({ proofType: oneOf('address', 'corrAddress') }),
};

/** A task for the provider. */
export const task = json({
  merchantId: text,
  inputData: record(
    per('service', {
      identity: per('type', {
        individualPan: { task: oneOf('autoRecognition'), ...reading({ proofType: oneOf('identity') }) },
        aadhaar: addressReading,
        passport: addressReading,
        drivingLicence: addressReading,
        voterid: addressReading,
        aadhaarDigiLocker: {
          ...reading({ proofType: oneOf('address', 'corrAddress') }),
          task: oneOf('createUrl', 'getDetails'),
          essentials: record({ redirectTime: oneOf('3'), redirectUrl: text }),
        },
      }),
      video: [
        { type: oneOf('video') },
        per('task', {
          start: {},
          verify: data({ video: text, transactionId: text, matchImage: text, type: oneOf('video') }),
        }),
      ],
      esign: per('task', {
        createPdf: {},
        createEsignUrl: data({ inputFile: text, signatureType: oneOf('aadhaaresign'), redirectUrl: text }),
        getEsignData: {},
      }),
      verificationEngine: { merchantId: text },
    }),
  ),
});

const texts = (...names: string[]) => Object.fromEntries(names.map((name) => [name, text]));

/** The finished check, as the platform takes it. */
export const finished = form({
  ...who,
  kycData: written(
    record({
      ...texts('name', 'DOB', 'email', 'contactAddress', 'city', 'pincode', 'state', 'country', 'signatureImage'),
      ...texts('merchantId', 'channelId', 'accessToken', 'channelAccessToken', 'onboardingId'),
      arnId: whole,
      clientId: whole,
      PAN: pan,
      contact: mobile,
      occupation: kycData,
      modeOfHolding: empty,
      Gender: oneOf('M', 'F', 'T', ''),
      source: oneOf('VadaRur'),
      appos: oneOf('ios', 'android'),
    }),
  ),
});
