import type { RouteName } from '@/session/routes';

/**
 * As the platform wrote it: after "₹", before "%", as a day, or a rate with its sign. Numbers are written out as
 * ₹1,234.50 (money), ₹1234.50 (plain) or 7.00% (percent).
 */
export type Format = '₹' | '%' | 'date' | 'rate' | 'money' | 'plain' | 'percent';

/** A tone tells a loss by its "sign", or calls only a "rise" above zero a gain. */
export type Cell = readonly [label: string, field: string, format?: Format, tone?: 'sign' | 'rise'];

export interface AssetDetail {
  title: string;
  /** The row of the wealth report that leads here, where it is not called like the page. */
  row?: string;
  /** What the platform calls the class, where that is not the title. */
  type?: string;
  summaryKey: string;
  listKey: string;
  timeout?: number;
  /** Partners take the question's fields in another order. */
  isPartner?: boolean;
  /** There is one record, not a list. */
  isOneRecord?: boolean;
  /** The totals, in rows of one or two. */
  header: Cell[][];
  /** The card's title, then lines with a label of their own. */
  lines: [label: string, field: string][];
  rows: Cell[][];
  /** What closes the card: two figures, each beside its label. */
  foot?: Cell[];
}

const holdings = (cost: string, value: string, absoluteReturn: string, xirr: string, gain: string): Cell[][] => [
  [
    ['Investment Cost', cost, '₹'],
    ['Current Value', value, '₹'],
  ],
  [
    ['Absolute Return', absoluteReturn, 'rate'],
    ['XIRR', xirr, 'rate'],
  ],
  [['Total Gain/Loss', gain, '₹', 'sign']],
];

const policies: Cell[][] = [[['Risk Cover', 'RiskCover', '₹']], [['Total Premium', 'TotalPremium', '₹']]];
const returns: Cell[] = [
  ['Abs. Rtn.', 'AbsReturn', 'rate', 'sign'],
  ['XIRR', 'XIRR', 'rate', 'sign'],
];
const premiumAndCover: Cell[] = [
  ['Premium', 'PremiumAmt', '₹'],
  ['Risk Coverage', 'RiskCoverage', '₹'],
];
const policyAndDays: Cell[] = [
  ['Start Date', 'StartDate', 'date'],
  ['Policy Number', 'PolicyNumber'],
  ['Renewal Date', 'RenewalDate', 'date'],
];

type Details = Partial<Record<RouteName, AssetDetail>>;

// prettier-ignore
const investment = {
  EquityDetail: {
    title: 'Equity', summaryKey: 'equitySummaryTotalArr', listKey: 'equitySummaryArr', timeout: 900_000,
    header: holdings('TotalEquityAmount', 'TotalEquityLatestValue', 'TotalEquityAbsReturn', 'TotalEquityCagr', 'TotalEquityGainLoss'),
    lines: [['', 'CompanyName']],
    rows: [
      [['Invested', 'InvestedAmount', '₹'], ['Valuation', 'Valuation', '₹'], ['Current Rate', 'CurrentRate']],
      [['Exchange', 'exchange'], ['Quantity', 'Quantity'], ['Average Rate', 'AvgRate']],
    ],
    foot: returns,
  },
  PostOfficeDetail: {
    title: 'Post Office', type: 'Postal', summaryKey: 'postalSummaryTotalArr', listKey: 'postOfficeSummaryArr',
    header: holdings('TotalPostalInvestment', 'TotalPostalLatestValue', 'TotalPostalAbsReturn', 'TotalPostalCagr', 'TotalPostalGainLoss'),
    lines: [['', 'schemeName'], ['Scheme Type: ', 'SchemeType']],
    rows: [
      [['Invested', 'Investment', '₹'], ['Current Value', 'CurrentValue', '₹']],
      [['Issue Date', 'IssueDate', 'date'], ['Maturity Amount', 'MaturityAmount', '₹'], ['Maturity Date', 'MaturityDate', 'date']],
      [['Act.No.', 'ActNo'], ['Term', 'Term'], ['Interest', 'Interest']],
    ],
  },
  FDDetail: {
    title: 'Fixed Deposites/Bonds', row: 'FD/Bonds', type: 'FD', summaryKey: 'fdSummaryTotalArr', listKey: 'fdSummaryArr',
    // The yearly return may come under the post office's name.
    header: holdings('TotalFdInvestment', 'TotalFdLatestValue', 'TotalFdAbsReturn', 'TotalPostalCagr|TotalFdCagr', 'TotalFdGainLoss'),
    lines: [['', 'schemeName'], ['Name Of Issuer: ', 'NameOfIssuer']],
    rows: [
      [['Invested', 'Investment', '₹'], ['Current Value', 'CurrentValue', '₹']],
      [['Issue Date', 'IssueDate', 'date'], ['Maturity Amount', 'MaturityAmount'], ['Maturity Date', 'MaturityDate', 'date']],
      [['Folio FD No.', 'FolioFDNo'], ['Tenure', 'tenure'], ['Interest', 'Interest']],
    ],
  },
  CommodityDetail: {
    title: 'Commodity', summaryKey: 'commoditySummaryTotalArr', listKey: 'commoditySummaryArr',
    header: holdings('TotalCommodityAmount', 'TotalCommodityLatestValue', 'TotalCommodityAbsReturn', 'TotalCommodityCagr', 'TotalCommodityGainLoss'),
    lines: [['', 'CompanyName']],
    rows: [
      [['Invested', 'InvestedAmount', '₹'], ['Valuation', 'Valuation', '₹']],
      [['Quantity', 'Quantity'], ['Average Rate', 'AvgRate'], ['Current Rate', 'CurrentRateGram']],
    ],
    foot: returns,
  },
  RealEstateDetail: {
    title: 'Real Estate', type: 'RealEstate', summaryKey: 'realEstateTotalDataArr', listKey: 'realSummaryArr',
    header: holdings('TotalRealSAmount', 'TotalPropertyLatestValue', 'TotalRealAbsReturn', 'TotalRealCagr', 'TotalRealGainLoss'),
    lines: [['', 'PropertyType'], ['Property Name: ', 'PropertyName']],
    rows: [
      [['Invested', 'InvestedAmount', '₹'], ['Valuation', 'Valuation', '₹']],
      [['Current Rate', 'CurrentRate'], ['Avg. Rate', 'AvgRate'], ['Area(Sq. Ft.)', 'AreaSqFt']],
    ],
    foot: returns,
  },
  PMSDetail: {
    title: 'PMS and Alt Investment', type: 'Pms', summaryKey: 'pmsTotalSummaryDataArr', listKey: 'pmsSummaryArr',
    header: holdings('TotalPMSAmount', 'TotalPMSLatestValue', 'TotalPMSAbsReturn', 'TotalPMSCagr', 'TotalPMSGainLoss'),
    lines: [['', 'AssetName']],
    rows: [
      [['Invested', 'PurchaseAmount', '₹'], ['Valuation', 'CurrentValue', '₹']],
      [['Profit/Loss', 'ProfitLoss', '₹', 'sign'], ['Folio Number', 'FolioNumber'], ['Asset Type', 'AssetType']],
      [['Transaction Date', 'TransactionDate', 'date'], ['Current Value Date', 'CurrentValueDate', 'date']],
    ],
    foot: returns,
  },
  EquiTradeDetail: {
    title: 'Equi Trade', row: 'Equi Trade (Fabits)', type: 'Equi Trade (Fabits)', summaryKey: 'fabitsDataSummary', listKey: 'fabitsDataArray', isPartner: true,
    header: [
      [['Investment Cost', 'totalInvestment', 'money'], ['Current Value', 'totalCurVal', 'money']],
      [['Absolute Return', 'totalAbsReturn', 'percent', 'sign'], ['Total Gain/Loss', 'totalGainLoss', 'plain', 'rise']],
    ],
    lines: [['', 'eqCompanyName']],
    rows: [
      [['Invested', 'InvestedAmount', 'money'], ['Current Rate', 'LTP', 'money']],
      [['Gain/Loss', 'ProfitAndLossEquity', 'plain', 'sign'], ['Valuation', 'currentValueEqTrade', 'money'], ['Average Rate', 'AverageCost', 'money']],
    ],
    foot: [['Abs. Rtn.', 'returnEqTrade', '%', 'sign'], ['Quantity', 'holdingQuantity']],
  },
  FDFixerraDetail: {
    title: 'FD (Fixerra)', summaryKey: 'FixerraTotalSummary', listKey: 'FixerraIssuerDataArr', isPartner: true,
    header: [
      [['Investment Cost', 'total_investment_amount', 'money'], ['Current Value', 'total_latest_value', 'money']],
      [['Absolute Return', 'total_absolute_return', 'percent', 'sign'], ['Total FD', 'total_fd']],
      [['Total Gain/Loss', 'current_gains_till_date', 'money', 'rise']],
    ],
    lines: [['Name of Issuer: ', 'issuer_name']],
    rows: [
      [['Invested', 'total_investment_amount', 'money'], ['Current Rate', 'current_value', 'money']],
      [['Maturity Value', 'maturity_value', 'money'], ['Gain/Loss', 'current_gains_till_date', 'money', 'sign']],
    ],
    foot: [['Abs. Rtn.', 'absolute_return', 'percent', 'sign'], ['Total FD', 'fd_count']],
  },
} satisfies Details;

// prettier-ignore
const insurance = {
  LifeInsuranceDetail: {
    title: 'Life Insurance', type: 'LifeInsurance', summaryKey: 'lifeInsTotalDataArr', listKey: 'lifeInsSummaryArr', header: policies,
    lines: [['', 'SchemeName'], ['Scheme Type: ', 'SchemeType']],
    rows: [
      [['Invested', 'TotalInvested', '₹'], ['Risk Coverage', 'RiskCoverage', '₹']],
      [['Policy Number', 'PolicyNumber'], ['Premium', 'Premium', '₹'], ['Last Prem. Date', 'LastPremDate', 'date']],
      [['Start Date', 'StartDate', 'date'], ['Payment Mode', 'PaymentMode'], ['Maturity Date', 'MaturityDate', 'date']],
    ],
  },
  MediclaimDetail: {
    title: 'Mediclaim', summaryKey: 'mediclaimTotalDataArr', listKey: 'mediclaimSummaryArr', header: policies,
    lines: [['', 'CompanyName'], ['Scheme Name: ', 'SchemeName'], ['Policy Number: ', 'PolicyNumber']],
    rows: [premiumAndCover, [['Start Date', 'StartDate', 'date'], ['Renewal Date', 'RenewalDate', 'date']]],
  },
  AccidentalDetail: {
    title: 'Accidental', summaryKey: 'accidentalTotalDataArr', listKey: 'accidentalSummaryArr', header: policies,
    lines: [['', 'CompanyName'], ['Scheme Name: ', 'SchemeName']],
    rows: [premiumAndCover, policyAndDays],
  },
  VehicleDetail: {
    title: 'Vehicle', summaryKey: 'vehicalTotalDataArr', listKey: 'vehicalSummaryArr', header: policies,
    lines: [['', 'CompanyName'], ['Scheme Name: ', 'VehicleName']],
    rows: [
      [['Premium', 'PremiumAmt', '₹'], ['Insured Value', 'InsuredValue', '₹']],
      [['Policy Number', 'PolicyNumber'], ['Vehicle Number', 'VehicleNumber']],
      [['Start Date', 'StartDate', 'date'], ['Renewal Date', 'RenewalDate', 'date']],
    ],
  },
  OthersDetail: {
    title: 'Others', summaryKey: 'otherTotalDataArr', listKey: 'otherSummaryArr', header: policies,
    lines: [['', 'CompanyName'], ['Scheme Name: ', 'SchemeName']],
    rows: [premiumAndCover, policyAndDays],
  },
} satisfies Details;

// prettier-ignore
const liability = {
  VoltDetail: {
    title: 'Loan Against MF', summaryKey: 'voltSummary', listKey: 'voltData', isPartner: true, isOneRecord: true,
    header: [[['Lender Name(Load ID)', 'lenderNameLoanID']], [['Interest Rate', 'interestRateLiability', '%']]],
    lines: [['Credit Status: ', 'creditStatus']],
    rows: [
      [['Credit Amount', 'creaditAmount', 'money'], ['Available Credit Amount', 'availableCreaditAmount', 'money']],
      [['Pledged Amount', 'pledgedAmount', 'money'], ['Outstanding Amount', 'outstandingAmount', 'money']],
      [['Over Utilization Amount', 'overUtilizationAmount', 'money'], ['Interest Due Amount', 'interestDueAmount', 'money']],
      [['Charge Due Amount', 'chargesDueAmount', 'money'], ['Total Pledged Funds', 'totalPledgedFund']],
    ],
  },
} satisfies Details;

/** The pages behind the wealth report's rows, by the kind of the row and by their route. */
export const assetDetails = { investment, insurance, liability };

export type AssetRoute = keyof typeof investment | keyof typeof insurance | keyof typeof liability;
