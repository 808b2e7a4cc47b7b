import { ifSet, ifTrue, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { exchanges } from '@/config/tables/exchanges';
import { getArnIDforAPI, getClientIDforAPI, getExchangeFromLoginData } from '@/session/sessionStore';
import { fieldsOf, listIn, listOf, numberOf, textOf, textsIn } from '@/utils/fields';
import { withLineBreaks } from '@/utils/text';

import { india } from './papers';

const quiet = { refused: '' };

/** Only the other exchange is named. */
export const exchangeField = (): { exchange?: string } =>
  getExchangeFromLoginData() === exchanges.ICEX ? { exchange: 'icex' } : {};

export const taxStatuses = (): Question<{ name: string; code: string }[]> => ({
  url: API_URLS.getBSETaxStatusList,
  form: { appType: 'robo' },
  read: ({ data }) => listIn(data, (status) => textsIn(status, ['name', 'code'])),
  words: { refused: '', lost: '' },
});

export const countries = (): Question<{ name: string; code: string; fatca_code: string }[]> => ({
  url: API_URLS.bseCountryList,
  read: ({ data }) => listIn(data, (country) => textsIn(country, ['name', 'code', 'fatca_code'])),
  words: { refused: '', lost: 'Problem in getting countries list' },
});

/** Which modes of holding the exchange allows this investor. */
export const allowedModes = (): Question<number> => ({
  url: API_URLS.checkModeOfHoldingStatus,
  form: { arn_id: getArnIDforAPI(), client_id: getClientIDforAPI(), ...exchangeField() },
  read: ifTrue(({ clientStatus }) => numberOf(clientStatus) ?? 0),
  words: { refused: '', lost: 'Problem in getting Mode of Holding status' },
});

export const nomineeRelations = (): Question<{ title: string; value: string }[]> => ({
  url: API_URLS.bseInvest.bseRegistrationNomineeRelation,
  method: 'GET',
  read: ({ data }) => listIn(fieldsOf(data).nomineeRelationNew, (relation) => textsIn(relation, ['title', 'value'])),
  words: quiet,
});

/** All pincodes are Indian. The country is not for the investor to choose, so it must not get lost with a suggestion. */
const countryOf = (country: unknown) => {
  const { name, code } = textsIn(fieldsOf(country), ['name', 'code']);
  return name && code ? { countryName: name, countryCode: code } : india;
};

export const pincodes = (pincode: string) => ({
  url: API_URLS.bseInvest.bsePinCodeSuggestions,
  form: { pincode },
  read: ifSet(({ data }) =>
    listOf(fieldsOf(data).bse, ({ pincode, city, state, country }) => ({
      pincode: textOf(pincode),
      city: textOf(city),
      stateName: textOf(fieldsOf(state).name),
      stateCode: textOf(fieldsOf(state).code),
      ...countryOf(country),
    })),
  ),
  words: quiet,
});

export const branches = (ifscCode: string) => ({
  url: API_URLS.bseInvest.bseIFSCSuggestions,
  form: { ifscCode },
  read: ifTrue(({ data }) =>
    listOf(data, ({ ifscCode, bank }) => ({ ifscCode: textOf(ifscCode), bank: textOf(bank) })),
  ),
  words: quiet,
});

export const terms = (): Question<string> => ({
  url: API_URLS.bseTermsAndConditions,
  form: { arnId: getArnIDforAPI(), ...exchangeField() },
  read: ifTrue(({ data }) => {
    const [first] = listOf(data, ({ policy }) => textOf(policy));
    return first ? withLineBreaks(first) : undefined;
  }),
  words: { refused: '', lost: '' },
});
