import {
  block,
  choice,
  date,
  isEmpty,
  isShorterThan,
  ownView,
  text,
  title,
  yesOrNo,
  type FormPageRules,
} from '@/components/form/page';
import { nseNomineeIDTypes, nseNomineeRelation } from '@/config/tables/nominees';
import { isWrongAs, nomineeIDRows } from '@/shared/onboarding/nomineeID';
import { validateEmail, validatePANCardNumber } from '@/utils/validators';

import { cityRow, type Cities } from './clientForm';
import type { Masters } from './masters';
import { blankNominee } from './papers';

type Nominee = typeof blankNominee;

const ages = [
  { name: 'Major', code: 'N' },
  { name: 'Minor', code: 'Y' },
];
const relations = nseNomineeRelation.map((name) => ({ name }));

const isMinor = ({ nominee1_type }: Nominee) => nominee1_type === 'Y';

/** Who is to inherit, if the investor wants to name somebody. */
export const nomineeForm = (lists: Masters = {}, cities: Cities = {}): FormPageRules<Nominee> => ({
  rows: [
    choice('Do you wish to add Nominee?', { nominee_opted: 'code' }, [...yesOrNo].reverse(), {
      shown: 'name',
      look: 'buttons',
      also: ({ code }) => (code === 'N' ? blankNominee : {}),
    }),
    ...block<Nominee>(
      ({ nominee_opted }) => nominee_opted === 'Y',
      [
        title('1st Nominee Information'),
        choice('1st Nominee Type', { nominee1_type: 'code' }, ages, {
          shown: 'name',
          look: 'buttons',
          also: () => ({ nominee1_dob: '' }),
        }),
        text('nominee1_name', '1st Nominee Name'),
        text('nominee1_email', '1st Nominee Email', { keys: 'email' }),
        date('nominee1_dob', '1st Nominee Date of Birth', {
          months: 'names',
          latest: 'adult',
          when: (nominee) => !isMinor(nominee),
        }),
        date('nominee1_dob', '1st Nominee Date of Birth', { months: 'names', latest: 'today', when: isMinor }),
        text('nominee1_mobile', '1st Nominee Mobile Number', { keys: 'phone' }),
        text('nominee1_guard_name', '1st Nominee Guardian Name', { when: isMinor }),
        text('nominee1_guard_pan', '1st Nominee Guardian PAN', { keys: 'capitals', when: isMinor }),
        ...nomineeIDRows<Nominee>(nseNomineeIDTypes, 'Last 4 digit of your Aadhaar xxxxxxxx0000'),
        ownView('SameAddress', [], { when: ({ nominee1_addr1 }) => !nominee1_addr1 }),
        text('nominee1_addr1', '1st Nominee Address'),
        choice(
          '1st Nominee Country',
          { nominee1_countryName: 'country_name', nominee1_country: 'country_code' },
          lists.country,
        ),
        choice('1st Nominee State', { nominee1_state_name: 'state_name', nominee1_state: 'state_code' }, lists.state, {
          also: ({ state_code }, { nominee1_state }) =>
            state_code === nominee1_state ? {} : { nominee1CityLine: '', nominee1_city: '', nominee1_pincode: '' },
        }),
        cityRow(
          '1st Nominee City | Pincode',
          { nominee1CityLine: 'line', nominee1_city: 'city', nominee1_pincode: 'pincode' },
          cities,
        ),
        choice('1st Nominee Relation', { nominee1_relation: 'name' }, relations),
      ],
    ),
  ],
  checks: [
    ['nominee1_name', isEmpty, 'Please enter 1st Nominee Name.'],
    ['nominee1_email', validateEmail, 'Please enter valid 1st Nominee email address.'],
    ['nominee1_dob', isEmpty, 'Please select DOB of 1st Nominee.'],
    ['nominee1_mobile', isShorterThan(10), 'Please enter 1st Nominee Mobile Number.'],
    ['nominee1_id_type', isEmpty, 'Please enter 1st Nominee nominee ID type.'],
    ['nominee1_id_number', isWrongAs('1', validatePANCardNumber), 'Please enter 1st Nominee valid PAN No.'],
    [
      'nominee1_id_number',
      isWrongAs('2', isShorterThan(4)),
      'Please enter last four digit of 1st Nominee valid AADHAR No.',
    ],
    ['nominee1_id_number', isWrongAs('3', isShorterThan(5)), 'Please enter 1st Nominee valid DRIVING LICENSE.'],
    ['nominee1_id_number', isWrongAs('4', isShorterThan(7)), 'Please enter 1st Nominee valid Passport.'],
    ['nominee1_addr1', isEmpty, 'Please enter Address of 1st Nominee.'],
    ['nominee1_country', isEmpty, 'Please select Country of 1st Nominee.'],
    ['nominee1_state', isEmpty, 'Please select State of 1st Nominee.'],
    [
      'nominee1CityLine',
      (_, { nominee1_city, nominee1_pincode }) => !nominee1_city || !nominee1_pincode,
      'Please select City | Pincode of 1st Nominee.',
    ],
    ['nominee1_relation', isEmpty, 'Please select Relation with 1st Nominee.'],
    ['nominee1_guard_name', isEmpty, 'Please enter Guardian Name of 1st Nominee.'],
    ['nominee1_guard_pan', validatePANCardNumber, 'Please enter correct Guardian PAN of 1st Nominee.'],
  ],
});
