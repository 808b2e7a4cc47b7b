/*
 * Assembles the built-in master data into one object, keyed by list name, when the module is first
 * imported. Some lists get their key here, while the groups from people, tax and orders are spread
 * in at the top level under the keys they already have. If two of those groups shared a key, the
 * later one would silently replace the earlier. The object refers to the imported arrays rather
 * than copying them, so a change made to a list in place is seen by everyone who uses it.
 */
import { codes } from './codes';
import { countries } from './countries';
import { events } from './events';
import { identifiers } from './identifiers';
import { orders } from './orders';
import { people } from './people';
import { tax } from './tax';
import { taxStatuses } from './taxStatuses';

/**
 * The order matters, because address_type numbers the joined names by position, starting at 1.
 * These five get 1 to 5, and the foreign ones follow with 6 to 10. Inserting or moving a name
 * shifts the codes of those after it. The codes are numbers here, whereas codes() yields strings.
 */
const addresses = 'Residential or Business; Residential; Business; Registered Office; Unspecified'.split('; ');
/**
 * The first name is written out because its wording differs from "Residential or Business" with a
 * suffix. The other four are derived, so "Registered Office" (4) gives "Registered Office Foreign"
 * (9).
 */
const foreign = ['Resident Or Business Foreign', ...addresses.slice(1).map((name) => `${name} Foreign`)];

/** Each criterion in one paragraph: a company that meets one of them is an active one. */
const activeCompanies = codes(`
  01=Less than 50 percent of the gross income of the entity for the preceding financial year is passive income, and less than 50 percent of the assets that it held during that year produce passive income or are held for producing it |
  02=The entity is a Governmental Entity, an International Organization, a Central Bank, or an entity that is wholly owned by one or more of the foregoing |
  03=Substantially all activities of the entity are to hold the outstanding stock of, or to finance and to serve, subsidiaries whose trades or businesses are not those of a financial institution. An entity that works, or holds itself out, as an investment fund does not qualify |
  04=The entity is not yet operating a business and has no prior operating history, but invests capital in assets with the intent to operate a business other than that of a financial institution. It does not qualify after 24 months from its initial organisation |
  05=The entity was no financial institution in the past five years, and is liquidating its assets or reorganising with the intent to continue or to begin a business other than that of a financial institution |
  06=The entity mainly engages in financing and hedging transactions with or for related entities that are not financial institutions, and does not provide such services to any entity that is not related to it |
  07=The entity was established and operates in India for a purpose that is not for profit and is exempt from income tax in India. * It has no shareholders or members who have a proprietary or beneficial interest in its income or assets; * its income and assets may not be distributed to a private person or an entity that is not charitable, other than for its charitable activities, as reasonable compensation for services, or as the fair price of property that it has purchased; * and on its liquidation or dissolution all its assets go to a Governmental Entity or to another non-profit organisation. Explanation: an Investor Protection Fund, a Credit Guarantee Fund Trust for Small Industries and an Investor Protection Fund of a depository that are named in section 10 of the Income-tax Act are taken to meet these criteria
`);

/** The exchange's own codes as the app knows them before, or without, the platform's. */
export const defaultBSEV2MasterData = {
  vendor: 'bse_master',
  createdAt: '2025-05-07T13:05:01.611Z',
  updatedAt: '2025-06-05T05:04:46.989Z',
  country: countries,
  address_type: [...addresses, ...foreign].map((name, index) => ({ code: index + 1, name })),
  tax_status: taxStatuses,
  identifier_type: identifiers,
  nfe_sub_category: activeCompanies,
  wh_event: events,
  nct_type: [
    {
      kfin: codes(
        'NCTCF01=Opt Out of Nominee | NCTCF02=Opt In for Nominee | NCTCF03=Change Of Contact | NCTCF04=Change Of Bank',
      ),
      cams: codes('NOM=Opt Out of Nominee | NOM=Opt In for Nominee | COC=Change Of Contact | COM=Change Of Bank'),
    },
  ],
  ...people,
  ...tax,
  ...orders,
};
