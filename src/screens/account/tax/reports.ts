import { ifTrue, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { getArnIDforAPI } from '@/session/sessionStore';
import type { ClientListEntry } from '@/shared/family/clients';
import { listIn, messageOf, textOf, textsIn, type Fields } from '@/utils/fields';

const yearOf = (year: Fields) => textsIn(year, ['country', 'country_val']);

/** The platform calls financial years countries: how one is shown, and its value. */
export type FinancialYearEntry = ReturnType<typeof yearOf>;

export const financialYears: Question<FinancialYearEntry[]> = {
  url: API_URLS.getFinancialYear,
  read: ifTrue(({ data }) => listIn(data, yearOf)),
  words: { refused: '', lost: '', offline: '' },
};

/** The address of a finished report. The platform may work on it for minutes. */
const reportLink = (url: string, form: Question<string>['form']): Question<string> => ({
  url,
  form,
  timeout: 900_000,
  read: ifTrue(({ link }) => textOf(link) || undefined),
  reason: (reply) => messageOf(reply) || 'There is a problem while generating link.',
});

export interface TaxPackageOptions {
  reportOutput: 'pdf' | 'excel';
  hasIndexation: boolean;
}

/** The platform also mails it to the client. */
export const taxPackage = (client: ClientListEntry, year: FinancialYearEntry, options: TaxPackageOptions) =>
  reportLink(API_URLS.newTaxPackageSubmitOnMail, {
    view: '1',
    client_id: client.clientID,
    financial_year: year.country_val,
    mail_to_client: '1',
    mail_to_admin: '0',
    arn_id: getArnIDforAPI(),
    WithIndexation: options.hasIndexation ? 1 : 0,
    reportOutput: options.reportOutput,
  });

export const capitalGain = (client: ClientListEntry, year: FinancialYearEntry) =>
  reportLink(API_URLS.capitalGainReport, {
    arn_id: getArnIDforAPI(),
    selectValue: client.clientID,
    selectViewBy: '1',
    financialYear: year.country,
  });
