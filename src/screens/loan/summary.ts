import { ifSet, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import { investorIds } from '@/shared/partners/signedIn';
import { fieldsOf, listIn, messageOf, numberOf, recordIn, textOf, type Fields } from '@/utils/fields';
import { rupees } from '@/utils/money';
import { getFieldName } from '@/utils/text';

/** The lender leaves out what is nothing, so both read alike. */
const amount = (value: unknown) => (numberOf(value) ? rupees(numberOf(value)) : '-');

const rate = (value: unknown) => `${numberOf(value)?.toLocaleString('en-IN') || '-'} %`;

const activeCodes = ['ACTIVE', 'APPROVED_NOT_DISBURSED'];

const fundOf = (fund: Fields) => ({
  schemeName: textOf(fund.schemeName) || '-',
  rows: [
    [{ label: 'AMC: ', value: textOf(fund.amcName) }],
    [{ label: 'Folio Number: ', value: textOf(fund.folioNo) }],
    [{ label: 'Total Units: ', value: textOf(fund.totalAvailableUnits) }],
    [
      { label: 'RTA: ', value: textOf(fund.assetRepository) },
      { label: 'ISIN: ', value: textOf(fund.isinNo) },
    ],
  ],
});

export type PledgedFund = ReturnType<typeof fundOf>;

const creditOf = (credit: Fields) => ({
  lender: textOf(credit.lenderName) || '-',
  number: textOf(credit.lenderCreditId) || '-',
  rate: rate(credit.currentApplicableInterestRate),
  total: amount(credit.totalCreditAmount),
  available: amount(credit.availableCreditAmount),
  pledged: amount(credit.pledgedPortfolioAmount),
  outstanding: amount(credit.principalOutStandingAmount),
  overUtilised: amount(credit.overUtilizationAmount),
  interestDue: amount(credit.interestDueAmount),
  chargesDue: amount(credit.chargesDueAmount),
  interestDueDate: textOf(credit.interestDueDate),
  renewalDate: textOf(credit.renewalDate),
});

const applicationOf = (application: Fields) => ({
  status: getFieldName(textOf(application.applicationStatus)) || '-',
  charges: amount(application.processingCharges),
  rate: rate(application.currentApplicableInterestRate),
  portfolio: amount(application.fetchedPortfolioAmount),
  limit: amount(application.availableLimit),
  pledged: amount(application.pledgedPortfolioAmount),
  pledgedLimit: amount(application.pledgedLimit),
});

export function loanOf(data: Fields) {
  const credit = fieldsOf(data.creditDetails);
  const links = fieldsOf(data.redirectionLinks);
  const status = textOf(credit.creditStatus);
  const isActive = activeCodes.includes(status);
  return {
    isActive,
    status: status || '-',
    /** The lender's identity check has still to be done. */
    waitsForKYC: data.optinedInVM === false,
    links: {
      kyc: textOf(links.kyc_verification),
      withdraw: textOf(links.withdraw),
      payment: textOf(links.payment),
      limit: textOf(links.manageLimit),
    },
    credit: creditOf(credit),
    application: applicationOf(fieldsOf(data.leadStatusDetails)),
    /** Nothing where the lender leaves their list out: a loan without any is none. */
    pledged: isActive ? listIn(fieldsOf(data.funds_data).pledgedPortfolioItems, fundOf) : [],
  };
}

export type Loan = ReturnType<typeof loanOf>;

export const loanSummary = (): Question<Loan> => ({
  url: API_URLS.las.dashboardSummary,
  json: investorIds(),
  read: ifSet(({ data }) => recordIn(data, loanOf)),
  reason: (reply) => messageOf(reply) || 'Problem in fetching data.',
});
