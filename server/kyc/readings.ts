import { pincodes, states } from '../data/exchange';
import type { Client } from '../data/people';

const dayOf = (date: string) => date.split('-').reverse().join('/');

const surnameOf = ({ name }: Client) => name.split(' ').at(-1);

export const fatherOf = (client: Client) => `Ramesh ${surnameOf(client)}`;

/** An address that begins with a house and ends with a PIN, in the parts that a proof of it is asked for. */
function splitAddress({ address }: Client) {
  const pincode = /\d{6}$/.exec(address)?.[0] ?? '';
  const place = pincodes.find((known) => known.pincode === pincode);
  if (!place) return { city: [], district: [], state: [], pincode };
  const { city, state } = place;
  return { city: [city], district: [city], state: [[states[state].toUpperCase(), state]], pincode };
}

/** The numbers and dates on the papers of one person. */
const numbersOn: Record<string, (client: Client) => Record<string, string>> = {
  individualPan: (client) => ({ number: client.pan, fatherName: fatherOf(client) }),
  aadhaar: ({ id }) => ({ uid: `xxxxxxxx${id.slice(-4)}` }),
  passport: ({ id }) => ({ passportNumber: `N${id}1`, issueDate: '14/03/2019', expiryDate: '13/03/2029' }),
  drivingLicence: ({ id }) => ({ number: `KA0120150${id}`, issueDate: '02/06/2015', expiryDate: '01/06/2035' }),
  voterid: ({ id }) => ({ epicNumber: `KNV${id}7` }),
};

export const isPaper = (type: string) => type in numbersOn;

/** What is read from a paper of this kind. */
export const readingOf = (type: string, client: Client) => ({
  name: client.name.toUpperCase(),
  dob: dayOf(client.born),
  ...(type !== 'individualPan' && {
    address: client.address,
    pincode: /\d{6}$/.exec(client.address)?.[0] ?? '',
    splitAddress: splitAddress(client),
  }),
  ...numbersOn[type](client),
});
