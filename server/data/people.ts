/**
 * Describes the investors of the sample platform and builds each from a few facts. A row in
 * sampleClients starts from an object shared by a family or a distributor's newcomers, adds its
 * own fields, and goes through newClient, which fills in the rest. Each call of sampleClients
 * makes new objects, so changes to one list do not reach another. The tax register stands apart,
 * keyed by PAN, and can give another name than the account with that PAN.
 */
export type Exchange = 'BSE' | 'NSE' | 'ICEX' | 'MFU';

/** Those that ask and answer alike. */
export type Twin = 'BSE' | 'ICEX';

export interface Client {
  /**
   * What folios, goals, bank accounts and notifications give as their client. Changing an id here
   * cuts those rows off without a compile error.
   */
  id: string;
  /**
   * One distributor may serve several families: 2077 has two.
   */
  distributor: number;
  /**
   * Groups the clients who belong together. Each family in the sample has exactly one member whose
   * place is 'Family Head', and a newcomer is the head of a family of one.
   */
  family: string;
  /** "Family Head", or the place beside the head. */
  place: string;
  name: string;
  /**
   * Not a safe key for a person: it is empty for 310407, and the accounts of 310455 and 310458
   * carry a PAN that the tax register lists under another name.
   */
  pan: string;
  /** YYYY-MM-DD */
  born: string;
  email: string;
  /**
   * May be shared, as 310401 and 310407 show, so a number alone does not tell which client is
   * meant.
   */
  mobile: string;
  address: string;
  /** The exchange that the distributor has chosen for this client; "MFU" means MFU alone. */
  exchange?: Exchange;
  /** The distributor lets this client place orders from the app. */
  mayOrder: boolean;
  /** The register has verified the papers. */
  kycDone: boolean;
  /** The papers are in, and the register will look at them within a week. */
  kycHandedIn: boolean;
  userName: string;
  password: string;
  /**
   * Separate from loginEnabled; both are true unless a row says otherwise, and no sample row does.
   */
  appEnabled: boolean;
  loginEnabled: boolean;
  /** Seconds since 1970 at which the platform last signed out every phone of this client; 0 for never. */
  signedOutAt: number;
  /**
   * newClient makes a new empty array for each client, so adding a token to one leaves the others
   * alone.
   */
  deviceTokens: string[];
}

/**
 * The fields for which newClient has no default, and which a row must therefore supply. A new
 * required field in Client has to be added here or to the defaults, otherwise newClient no longer
 * compiles.
 */
type Given = 'id' | 'distributor' | 'family' | 'place' | 'name' | 'pan' | 'born' | 'mobile' | 'address' | 'userName';

/**
 * The person is spread last, so whatever a row gives wins over the default; a field given as
 * undefined wins too. An exchange has no default and stays absent, as for 310405. The e-mail is
 * made from the name with only its first space turned into a dot, which suits names of two words;
 * 310408 has four and brings an address of its own.
 */
export const newClient = (person: Pick<Client, Given> & Partial<Client>): Client => ({
  email: `${person.name.toLowerCase().replace(' ', '.')}@example.com`,
  mayOrder: true,
  kycDone: true,
  kycHandedIn: false,
  password: 'invest123',
  appEnabled: true,
  loginEnabled: true,
  signedOutAt: 0,
  deviceTokens: [],
  ...person,
});

/**
 * Spread first in each row, so that a row can replace what the family shares: 310403 lives abroad
 * and gives another address after the spread. Placed after it, this object would overwrite the
 * row's own address.
 */
const nadkarni = { distributor: 1042, family: 'Nadkarni', address: '27, Fourth Cross, Malleshwaram, Bengaluru 560003' };
/** Who comes to this distributor alone, through its app for newcomers. */
const newcomer = { distributor: 1042, place: 'Family Head' };
/** Who invests through MFU alone. */
const mistry = {
  distributor: 2077,
  family: 'Mistry',
  exchange: 'MFU' as const,
  address: '4, Dadar Parsi Colony, Mumbai 400014',
};
/**
 * Sets no exchange, unlike the object above, so each row of this family names its own: NSE, BSE
 * and MFU in turn.
 */
const sethna = { distributor: 2077, family: 'Sethna', address: '9, Sethna House, Khareghat Road, Mumbai 400014' };

// prettier-ignore
export const sampleClients = (): Client[] => [
  newClient({ ...nadkarni, id: '310401', place: 'Family Head', name: 'Vikram Nadkarni', pan: 'AFXPN4521K', born: '1971-08-14', mobile: '9845031041', userName: 'investor', exchange: 'BSE' }),
  newClient({ ...nadkarni, id: '310402', place: 'Spouse', name: 'Sunita Nadkarni', pan: 'AGTPN7730C', born: '1974-02-03', mobile: '9845031042', userName: 'sunita', exchange: 'NSE' }),
  newClient({ ...nadkarni, id: '310403', place: 'Son', name: 'Aditya Nadkarni', address: '81, Tampines Lane, #11-04, Singapore 520081', pan: 'CKLPN1184R', born: '1999-11-21', mobile: '9845031043', userName: 'aditya', exchange: 'MFU' }),
  newClient({ ...nadkarni, id: '310404', place: 'Daughter', name: 'Tanvi Nadkarni', pan: 'DMRPN6052H', born: '2003-05-09', mobile: '9845031044', userName: 'tanvi', exchange: 'ICEX' }),
  newClient({ ...nadkarni, id: '310405', place: 'Mother', name: 'Shalini Nadkarni', pan: 'AAHPN2297F', born: '1947-12-30', mobile: '9845031045', userName: 'shalini' }),
  newClient({ ...nadkarni, id: '310406', place: 'Son', name: 'Rohan Nadkarni', pan: 'EPWPN3947Q', born: '2006-06-17', mobile: '9845031046', userName: 'rohan', exchange: 'BSE', mayOrder: false }),
  newClient({ ...nadkarni, id: '310407', place: 'Niece', name: 'Ira Nadkarni', pan: '', born: '2016-10-02', mobile: '9845031041', userName: 'ira' }),
  newClient({ ...nadkarni, id: '310408', place: 'Uncle', name: 'Venkatanarasimha Raghavendra Subramanyam Nadkarni', pan: 'AADPN8813L', born: '1949-03-25', email: 'venkat.nadkarni@example.com', mobile: '9845031048', userName: 'venkat' }),
  newClient({ ...newcomer, id: '310451', family: 'Kulkarni', name: 'Meera Kulkarni', pan: 'BMDPK6207E', born: '1993-07-19', mobile: '9900310451', address: '5, Temple Road, Mysuru 570001', userName: 'meera', exchange: 'BSE', kycDone: false }),
  newClient({ ...newcomer, id: '310452', family: 'Hegde', name: 'Arjun Hegde', pan: 'AQXPH3391T', born: '1988-02-11', mobile: '9900310452', address: '18, Koramangala, Bengaluru 560034', userName: 'arjun', exchange: 'BSE' }),
  newClient({ ...newcomer, id: '310453', family: 'Prabhu', name: 'Lakshmi Prabhu', pan: 'CDEPP1745M', born: '1990-10-30', mobile: '9900310453', address: '2, Car Street, Mangaluru 575003', userName: 'lakshmi', exchange: 'NSE' }),
  newClient({ ...newcomer, id: '310454', family: 'Bhandari', name: 'Nikhil Bhandari', pan: 'AJBPB8820Q', born: '1985-05-06', mobile: '9900310454', address: '77, Kothrud, Pune 411038', userName: 'nikhil', exchange: 'ICEX', kycDone: false, kycHandedIn: true }),
  newClient({ ...newcomer, id: '310455', family: 'Rao', name: 'Diya Rao', pan: 'AKRPR2210D', born: '2014-01-24', mobile: '9900310455', address: '9, Jayanagar, Bengaluru 560003', userName: 'diya', exchange: 'BSE' }),
  newClient({ ...newcomer, id: '310456', family: 'Sait', name: 'Farhan Sait', pan: 'AVNPS4563H', born: '1982-12-15', mobile: '9900310456', address: '31, Marina Way, Dubai', userName: 'farhan', exchange: 'BSE' }),
  newClient({ ...newcomer, id: '310457', family: 'Shetty', name: 'Kavya Shetty', pan: 'BWTPS7718F', born: '1996-04-08', mobile: '9900310457', address: '40, Hampankatta, Mangaluru 575003', userName: 'kavya', exchange: 'BSE' }),
  newClient({ ...newcomer, id: '310458', family: 'Nambiar', name: 'Ishaan Nambiar', pan: 'AGKPN5926C', born: '2013-09-12', mobile: '9900310458', address: '12, Indiranagar, Bengaluru 560038', userName: 'ishaan', exchange: 'NSE' }),
  newClient({ ...sethna, id: '520771', place: 'Family Head', name: 'Kaizad Sethna', pan: 'AEWPS3318M', born: '1968-04-27', mobile: '9820052071', userName: 'investor2', exchange: 'NSE' }),
  newClient({ ...sethna, id: '520772', place: 'Spouse', name: 'Roshan Sethna', pan: 'AFKPS9046B', born: '1972-09-18', mobile: '9820052072', userName: 'roshan', exchange: 'BSE' }),
  newClient({ ...sethna, id: '520773', place: 'Daughter', name: 'Freya Sethna', pan: 'CNBPS5571J', born: '2001-01-06', mobile: '9820052073', userName: 'freya', exchange: 'MFU' }),
  newClient({ ...mistry, id: '520781', place: 'Family Head', name: 'Zubin Mistry', pan: 'AHCPM6614J', born: '1975-03-11', mobile: '9820052081', userName: 'zubin' }),
  newClient({ ...mistry, id: '520782', place: 'Spouse', name: 'Dina Mistry', pan: 'AJWPM2093E', born: '1978-07-29', mobile: '9820052082', userName: 'dina' }),
];

/** Names that the tax register knows: of people without an account, and of the father whose PAN a child's account has. */
export const taxRegister: Record<string, string> = {
  AGKPN5926C: 'Anand Nambiar',
  AKRPR2210D: 'Suresh Rao',
  BQTPS4821K: 'Nisha Sawant',
  CVRPD9037L: 'Harish Dabholkar',
  DLWPK1562G: 'Meher Kotwal',
};
