import { ifOne, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { kestraConstants } from '@/config/build';
import { getArnIDforAPI } from '@/session/sessionStore';
import { fieldsOf, listIn, textOf, textsIn } from '@/utils/fields';
import { withLineBreaks } from '@/utils/text';

/** The exchange's own code tables, each with the columns that its questions show and send. */
const columns = {
  HoldingNature: ['HOLD_NATURE', 'hold_nature_desc'],
  tax: ['tax_status_code', 'tax_status_desc', 'resident_flag'],
  occupation: ['occupation_code', 'occupation_desc'],
  country: ['country_code', 'country_name'],
  state: ['state_code', 'state_name'],
  RelationshipMaster: ['code', 'description'],
  PANExemptCategory: ['code', 'description'],
  addressType: ['code', 'description'],
  bank: ['bank_code', 'bank_name'],
  AccountType: ['acc_type', 'description'],
  ApplicableIncome: ['code', 'description'],
  SourceWealth: ['code', 'Source_of_wealth'],
  pep: ['code', 'description'],
} as const;

type Columns = typeof columns;

export type Masters = { readonly [List in keyof Columns]?: readonly Record<Columns[List][number], string>[] };

export const masters = (): Question<Masters> => ({
  url: API_URLS.nseMaster,
  method: 'GET',
  headers: { 'Content-Type': 'application/json' },
  read: ifOne(({ dataResponse }) => {
    if (!dataResponse) return undefined;
    const lists = fieldsOf(dataResponse);
    return Object.fromEntries(
      Object.entries(columns).map(([list, names]) => [
        list,
        listIn(lists[list], (entry) => textsIn(entry, names as readonly string[])),
      ]),
    );
  }),
  words: { refused: '', lost: 'Problem in getting countries list' },
});

/** A city with its pincode. The line is what the investor chooses by. */
export type City = Record<'line' | 'city' | 'pincode', string>;

/** Without a state there are no cities to ask for. */
export const citiesOf = (state_code: string): Question<City[]> | undefined =>
  state_code
    ? {
        url: API_URLS.nseCity,
        json: { arn_id: getArnIDforAPI(), broker_code: kestraConstants.arnNumber, state_code },
        read: ifOne(({ dataResponse }) =>
          listIn(dataResponse, (entry) => {
            const { city, pincode } = textsIn(entry, ['city', 'pincode']);
            return { line: `${city} | ${pincode}`, city, pincode };
          }),
        ),
      }
    : undefined;

export const terms = (): Question<string> => ({
  url: API_URLS.nseTermsAndConditions,
  json: { arn_id: getArnIDforAPI() },
  read: ifOne(({ tnc }) => withLineBreaks(textOf(tnc)) || undefined),
  words: { refused: '', lost: '' },
});
