/*
 * Lists the tax years and answers with links to the tax package and the capital gains report.
 * `taxYears` is the one source: the list sends out `first` and `name` of each year, and `yearOf`
 * finds the year again from whichever of the two a form sends back. The link carries `first` in
 * both cases.
 */
import { forClient, takes, type Call, type Endpoints } from '../endpoint';
import { taxYears } from '../money/taxYear';
import { clientBy, form, nothing, oneOf, text, whole } from '../takes';

const yearOf = ({ fields }: Call, field: string, key: 'first' | 'name') =>
  taxYears().find((year) => String(year[key]) === fields.text(field));

/**
 * `URLSearchParams` wants texts, so numbers are converted first; it also escapes the values for
 * the query.
 */
const link = ({ outside }: Call, document: string, facts: Record<string, string | number>) => ({
  status: true,
  link: `${outside}/reports/${document}?${new URLSearchParams(Object.entries(facts).map(([name, value]) => [name, String(value)]))}`,
});

const unknownYear = { status: false, msg: 'We have no figures for this financial year.' };

/** What the family needs for its tax return, as links to documents. */
export const tax: Endpoints = {
  '/api/api/tax-country': takes(nothing, () => ({
    status: true,
    data: taxYears().map(({ first, name }) => ({ country: name, country_val: first })),
  })),

  '/MutualFund/brokerage/tax-package-submit-new': takes(
    form({
      ...clientBy('arn_id', 'client_id'),
      view: oneOf(1),
      financial_year: whole,
      mail_to_client: oneOf(0, 1),
      mail_to_admin: oneOf(0),
      WithIndexation: oneOf(0, 1),
      reportOutput: oneOf('pdf', 'excel'),
    }),
    forClient('arn_id', 'client_id', (client, call) => {
      const year = yearOf(call, 'financial_year', 'first');
      if (!year) return unknownYear;
      // The mail leaves its line in the log only after the year is known; the link is answered
      // with or without it.
      if (call.fields.text('mail_to_client') === '1') call.log(`Tax package ${year.name} mailed to ${client.email}`);
      const document = call.fields.text('reportOutput') === 'excel' ? 'tax-package.xls' : 'tax-package.pdf';
      return link(call, document, { arn: client.distributor, client: client.id, year: year.first });
    }),
  ),

  '/api/reliased-capital-gain-report-exports/report-link': takes(
    form({ ...clientBy('arn_id', 'selectValue'), selectViewBy: oneOf(1), financialYear: text }),
    forClient('arn_id', 'selectValue', (client, call) => {
      // This form sends the name of the year, not its `first` value as the tax package does.
      const year = yearOf(call, 'financialYear', 'name');
      return year
        ? link(call, 'capital-gain.pdf', { arn: client.distributor, client: client.id, year: year.first })
        : unknownYear;
    }),
  ),
};
