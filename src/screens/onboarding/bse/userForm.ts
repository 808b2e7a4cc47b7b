import {
  block,
  choice,
  date,
  fact,
  isEmpty,
  isNoMobile,
  isShorterThan,
  suggest,
  text,
  title,
  waiting,
  type FormPageRules,
  type Row,
} from '@/components/form/page';
import {
  KYCHolderOptions,
  bseOccupationTypes,
  genderTypes,
  mohValues,
  mohWithSingleValues,
} from '@/config/tables/bseRegistration';
import { countryBSEStates } from '@/config/tables/states';
import { inPlainDigits } from '@/utils/typed';
import { validateDOB, validateEmail, validatePANCardNumber } from '@/utils/validators';

import { isAdult, isMinor, onlyJoint, underTaxStatus } from './applicant';
import { guardianChecks, guardianRows } from './guardian';
import { nomineeChecks, nomineeRows } from './nominee';
import { owners, pincodeField, type UserForm, type UserLists } from './parts';

const states = Object.entries(countryBSEStates).map(([name, code]) => ({ name, code }));

const nameAndPAN: Row<UserForm>[] = [
  ...block<UserForm>(
    ({ isNameFetchedByPAN }) => isNameFetchedByPAN,
    [
      fact('Applicant Name', ['primaryHolderFirstName', 'primaryHolderLastName'], (user) =>
        `${user.primaryHolderFirstName} ${user.primaryHolderLastName}`.trim(),
      ),
      fact('PAN Number', ['panNumber'], ({ panNumber }) => panNumber),
    ],
  ),
  ...block<UserForm>(
    ({ isNameFetchedByPAN }) => !isNameFetchedByPAN,
    [
      waiting('First Name of Applicant', ['primaryHolderFirstName', 'primaryHolderLastName'], {
        beside: 'Last Name of Applicant',
        when: ({ isFetchingPan }) => isFetchingPan,
      }),
      text('primaryHolderFirstName', 'First Name of Applicant', {
        hint: 'First Name',
        when: ({ isFetchingPan }) => !isFetchingPan,
      }),
      text('primaryHolderLastName', 'Last Name of Applicant', {
        hint: 'Last Name',
        when: ({ isFetchingPan }) => !isFetchingPan,
      }),
      text('panNumber', 'PAN Number', { keys: 'capitals', when: isAdult }),
    ],
  ),
];

const refuseJointMinor = ({ mohName, mohCode }: { mohName: string; mohCode: string }) =>
  mohCode === mohWithSingleValues[0].mohCode
    ? undefined
    : {
        title: 'Invalid Selection',
        alert: `${mohName} mode are not allowed for minor registration.`,
        button: 'OK',
      };

/** The exchange's first question: who invests, and who is to inherit. */
export function userForm({
  taxStatuses,
  countries,
  nomineeRelations,
  allowedModes,
}: UserLists): FormPageRules<UserForm> {
  const modes = allowedModes === onlyJoint ? mohValues : mohWithSingleValues;
  const kept = { mohName: 'mohName', mohCode: 'mohCode' } as const;
  return {
    rows: [
      ...nameAndPAN,
      choice('Tax Status', { taxStatusName: 'name', taxStatusCode: 'code' }, taxStatuses, { also: underTaxStatus }),
      choice(
        'Applicant KYC Type',
        { applicantKYCType: 'holderType', applicantKYCCode: 'holderCode' },
        KYCHolderOptions,
        { also: () => ({ applicantCKYCNumber: '' }) },
      ),
      text('applicantCKYCNumber', 'Applicant CKYC Number', {
        keys: 'code',
        when: ({ applicantKYCCode }) => applicantKYCCode === 'C',
      }),
      ...guardianRows,

      title('About the applicant'),
      date('dob', 'Date of Birth', { latest: 'adult', when: isAdult }),
      date('dob', 'Date of Birth', { latest: 'today', when: isMinor }),
      choice('Gender', { gender: 'name', genderCode: 'code' }, genderTypes),
      text('email', 'Email', { keys: 'email' }),
      choice('Email Belong To', { emailBelongsFlag: 'name' }, owners),
      text('mobileNumber', 'Mobile Number', { keys: 'phone' }),
      choice('Mobile Number Belong To', { mobileBelongsFlag: 'name' }, owners),
      choice(
        'Occupation',
        { occupationName: 'occupationName', occupationCode: 'occupationCode', occupationType: 'occupationType' },
        bseOccupationTypes,
      ),
      choice('Mode of Holding', kept, modes, { when: isAdult }),
      choice('Mode of Holding', kept, modes, { when: isMinor, refusal: refuseJointMinor }),

      title('Applicant Address Details'),
      text('address', 'Contact Address'),
      suggest('pincode', 'Pincode', { ...pincodeField, take: (place) => place }),
      text('city', 'City'),
      choice('State', { stateName: 'name', stateCode: 'code' }, states),
      fact('Country', ['countryName'], ({ countryName }) => countryName),

      ...nomineeRows(nomineeRelations),

      ...block<UserForm>(
        ({ isNRI }) => isNRI,
        [
          title('Are you NRI?'),
          text('foreignAddress', 'Foreign Address'),
          text('foreignCity', 'City'),
          text('foreignPincode', 'Pincode', { clean: inPlainDigits }),
          text('foreignState', 'State'),
          choice('Country', { foreignCountry: 'name', foreignCountryCode: 'code' }, countries),
        ],
      ),
    ],
    checks: [
      ['primaryHolderFirstName', isEmpty, 'Please enter first name.'],
      ['panNumber', validatePANCardNumber, 'Enter correct PAN Number.'],
      ['applicantKYCCode', isEmpty, 'Select applicant KYC Type'],
      ['applicantCKYCNumber', isEmpty, 'Enter applicant CKYC number'],
      ['dob', validateDOB, 'Please enter DOB in correct format DD/MM/YYYY'],
      ['taxStatusCode', isEmpty, 'Please select Tax Status.'],
      ...guardianChecks,
      ['genderCode', isEmpty, 'Please select Gender.'],
      ['email', validateEmail, 'Please enter valid email address.'],
      ['emailBelongsFlag', isEmpty, 'Please select your entered email belongs to.'],
      ['mobileNumber', isNoMobile, 'Please enter 10 digit mobile number.'],
      ['mobileBelongsFlag', isEmpty, 'Please select your entered mobile number belongs to.'],
      ['occupationCode', isEmpty, 'Please select Occupation.'],
      ['mohCode', isEmpty, 'Please select Mode of Holding.'],
      ['address', isShorterThan(2), 'Please enter address.'],
      ['city', isShorterThan(2), 'Please enter city.'],
      ['pincode', isEmpty, 'Please enter pincode.'],
      ['stateCode', isEmpty, 'Please select State.'],
      ['countryCode', isEmpty, 'Please select Country.'],
      ...nomineeChecks,
      ['foreignAddress', isShorterThan(2), 'Please enter foreign address.'],
      ['foreignCity', isShorterThan(2), 'Please enter foreign city.'],
      ['foreignPincode', isEmpty, 'Please enter foreign pincode.'],
      ['foreignState', isEmpty, 'Please select foreign State.'],
      ['foreignCountry', isEmpty, 'Please select foreign Country.'],
    ],
  };
}
