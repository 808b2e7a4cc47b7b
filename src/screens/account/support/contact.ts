import { ifSet } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { InvestorRecord } from '@/session/investorRecord';
import { getDistributorID } from '@/session/sessionStore';
import { asyncStorageKeys as keys } from '@/session/storage';
import { fieldsOf, recordIn, textOf, textsIn, textsOf, type Fields } from '@/utils/fields';
import { formatWebsiteUrl } from '@/utils/links';
import { seperateDataWithSeprators } from '@/utils/text';

const split = (value: unknown) => seperateDataWithSeprators(textOf(value)).filter(Boolean);

export const contactOf = (distributor: Fields) => ({
  nameOfAdvisor: textOf(distributor.ContactPerson),
  nameOfTheFirm: textOf(distributor.name),
  address: textOf(distributor.address),
  logo: textOf(distributor.agent_logo),
  email: split(distributor.email),
  moblieNo: split(distributor.mobile),
  phoneNo: split(distributor.phone),
  whatsAppNo: split(distributor.whatsAppNo),
  website: [textOf(distributor.weburl).trim()].filter(Boolean),
});

export type ContactUsRecord = ReturnType<typeof contactOf>;

const restoreContact = (stored: Fields): ContactUsRecord => ({
  ...textsIn(stored, ['nameOfAdvisor', 'nameOfTheFirm', 'address', 'logo']),
  email: textsOf(stored.email),
  moblieNo: textsOf(stored.moblieNo),
  phoneNo: textsOf(stored.phoneNo),
  whatsAppNo: textsOf(stored.whatsAppNo),
  website: textsOf(stored.website),
});

/** How to reach the distributor, before sign-in too. Every sign-in forgets what was kept before it. */
export const contactDetails = (): InvestorRecord<ContactUsRecord> => ({
  question: {
    url: API_URLS.contactUs,
    form: { agent_id: getDistributorID() },
    read: ifSet(({ Data }) => recordIn(Data, contactOf)),
  },
  key: keys.contactUsData,
  restore: (stored) => restoreContact(fieldsOf(stored)),
});

/** What a tap on an address or a number opens, and what is said when the phone has no app for it. */
export const contactLinks = {
  mailto: { linkTo: (entry: string) => `mailto:${entry}`, lost: 'Not able to open Email app.' },
  tel: { linkTo: (entry: string) => `tel:${entry}`, lost: 'Not able to open Phone app.' },
  whatsapp: {
    linkTo: (entry: string) => `whatsapp://send?phone=${entry}`,
    lost: 'Not able to open WhatsApp app.',
  },
  web: { linkTo: formatWebsiteUrl, lost: 'Not able to open Website link.' },
};

export const contactRows = [
  { title: 'Email', field: 'email', type: 'mailto' },
  { title: 'Mobile', field: 'moblieNo', type: 'tel' },
  { title: 'Phone', field: 'phoneNo', type: 'tel' },
  { title: 'WhatsApp', field: 'whatsAppNo', type: 'whatsapp' },
  { title: 'Website', field: 'website', type: 'web' },
] as const;
