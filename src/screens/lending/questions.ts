import { ifOne, type Question, type Words } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { commonError } from '@/components/messages';
import { investorIds } from '@/shared/partners/signedIn';
import { removeDecimalValuesFromAmount } from '@/utils/amounts';
import { fieldsOf, listIn, listOf, textOf, textsIn, textsOf, type Fields } from '@/utils/fields';

export const endpoints = API_URLS.p2p.duzoze;

/** For what stands on the page without being the reason to open it. */
export const silent: Words = { refused: '', lost: '' };

/** For what an act waits for: whoever has tapped hears why nothing happens. */
export const spoken: Words = { refused: commonError };

/** What the partner knows of the investor who is signed in. */
export const own = <Answer>(url: string, read: (data: unknown) => Answer | undefined): Question<Answer> => ({
  url,
  json: investorIds(),
  read: ifOne(({ data }) => read(data)),
  words: { refused: '' },
});

const keysOf = (value: unknown) => Object.keys(fieldsOf(value));

const masterOf = (fields: Fields) => ({
  genders: keysOf(fields.genderType),
  maritalStatuses: keysOf(fields.maritalStatus),
  accountTypes: keysOf(fields.accountTypes),
  states: textsOf(fields.stateList),
  /** The papers that the partner wants to see. */
  documentTypes: keysOf(fields.investorDocumentTypes),
  about: textsIn(fieldsOf(fieldsOf(fields.duzozeInfo).fmppDetails), ['header', 'detail']),
});

export type LendingMaster = ReturnType<typeof masterOf>;

/** What the partner asks, and what it says of its schemes. */
export const lendingMaster = (): Question<LendingMaster> => ({
  url: endpoints.fetchMasterData,
  method: 'GET',
  read: ifOne(({ data }) => masterOf(fieldsOf(data))),
  words: silent,
});

const bannerOf = (fields: Fields) => textsIn(fields, ['title', 'img', 'redirect']);

export type Banner = ReturnType<typeof bannerOf>;

export const banners = (): Question<Banner[]> => ({
  url: endpoints.getFeaturesList,
  method: 'GET',
  read: ifOne(({ data }) => listOf(data, bannerOf)),
  words: silent,
});

/** What a scheme is and brings, wherever it stands. */
export const schemeFactsOf = (fields: Fields) =>
  textsIn(fields, ['schemeName', 'platform', 'tenure', 'investment_type', 'expected_roi', 'annualized_yield']);

export type SchemeFacts = ReturnType<typeof schemeFactsOf>;

const schemeOf = (fields: Fields) => ({
  ...schemeFactsOf(fields),
  id: textOf(fields._id),
  /** In whole rupees. */
  min: removeDecimalValuesFromAmount(textOf(fields.min_investment)),
  max: removeDecimalValuesFromAmount(textOf(fields.max_investment)),
});

export type LendingScheme = ReturnType<typeof schemeOf>;

export const lendingSchemes = (): Question<LendingScheme[]> => ({
  url: endpoints.getSchemesList,
  method: 'GET',
  read: ifOne(({ data }) => listIn(data, schemeOf)),
  words: { refused: '' },
});
