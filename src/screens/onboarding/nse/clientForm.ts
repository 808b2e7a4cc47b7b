import {
  block,
  choice,
  date,
  isEmpty,
  isShorterThan,
  text,
  title,
  waiting,
  yesOrNo,
  type FieldOf,
  type FormPageRules,
  type Row,
} from '@/components/form/page';
import { validateEmail, validateNSEDate, validatePANCardNumber } from '@/utils/validators';

import type { City, Masters } from './masters';
import type { Papers } from './papers';

type Client = Papers['client'];

/** The cities of the chosen state. */
export interface Cities {
  options?: readonly City[];
  isOnItsWay?: boolean;
  isMissing?: boolean;
}

/** A city is chosen together with its pincode. */
export const cityRow = <Form>(
  label: string,
  kept: Readonly<Partial<Record<FieldOf<NoInfer<Form>>, keyof City>>>,
  { options, isOnItsWay, isMissing }: Cities,
  withoutState = 'Please select State First',
): Row<Form> =>
  isOnItsWay
    ? waiting(label, Object.keys(kept) as FieldOf<Form>[])
    : choice<Form, City>(label, kept, options, {
        whenEmpty: isMissing ? 'The cities could not be loaded. Pull the page down to try again.' : withoutState,
      });

const isExempt = ({ exemption }: Client) => exemption === 'Y';
const isJoint = ({ hold_nature }: Client) => hold_nature !== '' && hold_nature !== 'SI';
const isAbroad = ({ resident_flag }: Client) => resident_flag === 'N';

const holderRows = (place: 1 | 2): Row<Client>[] => {
  const name = place === 1 ? '1st Holder' : '2nd Holder';
  return [
    title(place === 1 ? `${name} Information` : `${name} Information (Optional)`),
    text(`jh${place}_name`, `${name} Name`),
    text(`jh${place}_pan`, `${name} PAN`, { keys: 'capitals' }),
    text(`jh${place}_mobile_no`, `${name} Mobile Number`, { keys: 'phone' }),
    text(`jh${place}_email`, `${name} Email`, { keys: 'email' }),
  ];
};

/** The first question of the exchange: who invests, with whom, and where they live. */
export const clientForm = (
  lists: Masters = {},
  cities: Cities = {},
  nriCities: Cities = {},
): FormPageRules<Client> => ({
  rows: [
    title('User Details'),
    text('inv_name', 'Name of Applicant as Per PAN*', { hint: 'Name' }),
    text('pan', 'PAN', { keys: 'capitals' }),
    choice('KYC Status', { kyc: 'code' }, yesOrNo, { shown: 'name', look: 'buttons' }),
    date('dob', 'Date of Birth', { months: 'names', latest: 'adult' }),
    text('father_name', 'Father Name'),
    text('mother_name', 'Mother name'),
    choice('Address Type', { addr_type_description: 'description', addr_type: 'code' }, lists.addressType),
    text('addr1', 'Address 1', { hint: 'Address' }),
    text('addr2', 'Address 2', { hint: '(Optional)' }),
    text('addr3', 'Address 3', { hint: '(Optional)' }),
    choice('Country', { country_name: 'country_name', country: 'country_code' }, lists.country),
    choice('State', { state_name: 'state_name', state: 'state_code' }, lists.state, {
      also: ({ state_code }, { state }) => (state_code === state ? {} : { cityLine: '', city: '', pincode: '' }),
    }),
    cityRow('City | Pincode', { cityLine: 'line', city: 'city', pincode: 'pincode' }, cities),
    text('mobile_no', 'Mobile Number', { keys: 'phone' }),
    choice(
      'Mobile Number Belong To',
      { mobile_relation_description: 'description', mobile_relation: 'code' },
      lists.RelationshipMaster,
    ),
    text('email', 'Email', { keys: 'email' }),
    choice(
      'Email Belong To',
      { email_relation_description: 'description', email_relation: 'code' },
      lists.RelationshipMaster,
    ),
    choice(
      'Occupation',
      { occupation_description: 'occupation_desc', occupation: 'occupation_code' },
      lists.occupation,
    ),
    choice('Exemption', { exemption: 'code' }, yesOrNo, {
      shown: 'name',
      look: 'buttons',
      also: ({ code }, { exemption }) =>
        code === exemption ? {} : { exempt_category: '', exempt_category_description: '', exempt_ref_no: '' },
    }),
    ...block<Client>(isExempt, [
      choice(
        'Exemption Category',
        { exempt_category_description: 'description', exempt_category: 'code' },
        lists.PANExemptCategory,
      ),
      text('exempt_ref_no', 'PAN Reference No', { keys: 'code' }),
    ]),
    choice(
      'Holding Nature',
      { hold_nature_description: 'hold_nature_desc', hold_nature: 'HOLD_NATURE' },
      lists.HoldingNature,
    ),
    ...block(isJoint, [...holderRows(1), ...holderRows(2)]),
    choice(
      'Tax Status',
      { tax_status_description: 'tax_status_desc', tax_status: 'tax_status_code', resident_flag: 'resident_flag' },
      lists.tax,
    ),
    ...block<Client>(isAbroad, [
      title('NRI Information'),
      text('nri_addr1', 'NRI Address 1', { hint: 'NRI Address' }),
      text('nri_addr2', 'NRI Address 2', { hint: '(Optional)' }),
      text('nri_addr3', 'NRI Address 3', { hint: '(Optional)' }),
      choice('NRI Country', { nri_country_name: 'country_name', nri_country: 'country_code' }, lists.country),
      choice('NRI State', { nri_state_name: 'state_name', nri_state: 'state_code' }, lists.state, {
        also: ({ state_code }, { nri_state }) =>
          state_code === nri_state ? {} : { nriCityLine: '', nri_city: '', nri_pincode: '' },
      }),
      cityRow(
        'NRI City',
        { nriCityLine: 'line', nri_city: 'city', nri_pincode: 'pincode' },
        nriCities,
        'Please select NRI State First',
      ),
    ]),
  ],
  checks: [
    ['inv_name', isEmpty, 'Please enter name of investor.'],
    ['pan', validatePANCardNumber, 'Enter correct PAN Number.'],
    ['addr_type', isEmpty, 'Please select Address Type of investor.'],
    ['addr1', isEmpty, 'Please enter Address 1 of investor.'],
    ['country', isEmpty, 'Please select Country of investor.'],
    ['state', isEmpty, 'Please select State of investor.'],
    ['cityLine', (_, { city, pincode }) => !city || !pincode, 'Please select City | Pincode of investor.'],
    ['mobile_no', isShorterThan(10), 'Please enter Mobile Number of investor.'],
    ['mobile_relation', isEmpty, 'Please select Mobile Number Relation of investor.'],
    ['email', validateEmail, 'Please enter valid email address.'],
    ['email_relation', isEmpty, 'Please select Email Relation of investor.'],
    ['dob', validateNSEDate, 'Please enter DOB in correct format DD-Mmm-YYYY'],
    ['exempt_category', isEmpty, 'Please select Exemption Category.'],
    ['exempt_ref_no', isEmpty, 'Please enter Exemption PAN Reference No.'],
    ['hold_nature', isEmpty, 'Please select Holding Nature of investor.'],
    ['jh1_name', isEmpty, 'Please enter 1st Holder Name.'],
    ['jh1_pan', validatePANCardNumber, 'Please enter 1st Holder PAN.'],
    ['jh1_mobile_no', isShorterThan(10), 'Please enter 1st Holder Mobile Number.'],
    ['jh1_email', validateEmail, 'Please enter correct 1st Holder Email.'],
    ['tax_status', isEmpty, 'Please select Tax Status of investor.'],
    ['nri_addr1', isEmpty, 'Please enter NRI Address 1.'],
    ['nri_country', isEmpty, 'Please select NRI Country.'],
    ['nri_state', isEmpty, 'Please select NRI State.'],
    ['nriCityLine', (_, { nri_city, nri_pincode }) => !nri_city || !nri_pincode, 'Please select NRI City | Pincode.'],
  ],
});
