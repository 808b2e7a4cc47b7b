/*
 * Turns a client's assets, policies and credit line into the detail tables behind the wealth
 * report. The type asked for picks a function from assetDetails, which gets the client and the
 * state and returns the finished reply. Two builders, investments and insurances, make such
 * functions from a type in the data, the names used in the reply and a reader for one record; the
 * loan, Equi Trade and Fixerra have functions of their own. The data holds ages and terms in
 * months, and dates are worked out from the present day on each call.
 */
import dayjs from 'dayjs';

import type { Asset, Policy } from '../data/assets';
import type { Client } from '../data/people';
import { amountText } from '../money/amounts';
import { figuresOf } from '../money/figures';
import { maturityOf, owedOn, wealthOf, worthOf } from '../money/wealth';
import type { State } from '../state';

type Details = (client: Client, state: State) => object;

const percent = (rate: number) => `${rate.toFixed(2)}%`;
/**
 * A negative number of months gives a day to come, and that is how maturity and renewal dates are
 * made: an age of 10 and a term of 12 are passed as -2 and land two months ahead.
 */
const dayAgo = (months: number) => dayjs().subtract(months, 'month').format('YYYY-MM-DD');
/**
 * Whole years are told in years and other terms in months: 36 gives 3 Years, 18 gives 18 Months. A
 * missing term counts as 0 and reads 0 Years.
 */
const termText = (months = 0) => (months % 12 ? `${months} Months` : `${months / 12} Years`);
/**
 * The same division serves for the average rate, from the cost, and for the current rate, from the
 * worth. An asset without a quantity counts as one unit, so its rate is the whole amount.
 */
const rateOf = (amount: number, { quantity = 1 }: Asset) => (amount / quantity).toFixed(2);

/**
 * A single asset is wrapped in a list, so that a row goes through the same sums as the totals of
 * its table.
 */
const returnsOf = (asset: Asset) => {
  const { absoluteReturn, xirr } = wealthOf([asset]);
  return { AbsReturn: percent(absoluteReturn), XIRR: percent(xirr) };
};

const boughtOf = (asset: Asset) => ({ InvestedAmount: amountText(asset.cost), Valuation: amountText(worthOf(asset)) });

/**
 * The maturity date is the issue date plus the term. Without a term nothing is taken from the age,
 * and both dates are the same.
 */
const depositOf = (asset: Asset) => ({
  Investment: amountText(asset.cost),
  CurrentValue: amountText(worthOf(asset)),
  IssueDate: dayAgo(asset.age),
  MaturityAmount: amountText(maturityOf(asset)),
  MaturityDate: dayAgo(asset.age - (asset.term ?? 0)),
  Interest: percent(asset.rate ?? 0),
});

/**
 * The type is compared exactly and is the one in the data, which can differ from the key that the
 * app sends: Postal reads assets of the type Post Office, and Pms those of PMS and Alt Investment.
 */
const assetsOf = ({ id }: Client, { assets }: State, type: Asset['type']) =>
  assets.filter((asset) => asset.client === id && asset.type === type);

/**
 * The order is what counts, since investments pairs these names with its texts by position. All
 * five are plain strings, so the compiler does not notice two that have changed places.
 */
type Names = [cost: string, value: string, absoluteReturn: string, xirr: string, gain: string];

/** A class whose totals are five texts, under names of its own. */
const investments =
  (type: Asset['type'], [summary, list]: [string, string], names: Names, read: (asset: Asset) => object): Details =>
  (client, state) => {
    const own = assetsOf(client, state, type);
    const { cost, value, absoluteReturn, xirr, gain } = wealthOf(own);
    // Must stay in the order of Names. The fourth text is the XIRR, although the tables give it
    // names that end in Cagr.
    const texts = [amountText(cost), amountText(value), percent(absoluteReturn), percent(xirr), amountText(gain)];
    return {
      [summary]: Object.fromEntries(names.map((name, index) => [name, texts[index]])),
      [list]: own.map(read),
    };
  };

/**
 * The counterpart of investments for policies. The names inside the summary are fixed here, so a
 * table brings only the names of the summary and the list. A client without such policies gets
 * sums that start from 0 and an empty list.
 */
const insurances =
  (type: Policy['type'], [summary, list]: [string, string], read: (policy: Policy) => object): Details =>
  ({ id }, { policies }) => {
    const own = policies.filter((policy) => policy.client === id && policy.type === type);
    const total = (field: 'cover' | 'premium') => amountText(own.reduce((sum, policy) => sum + policy[field], 0));
    return { [summary]: { RiskCover: total('cover'), TotalPremium: total('premium') }, [list]: own.map(read) };
  };

/**
 * Shared by the Mediclaim, Accidental and Others tables; the Vehicle table spreads it and adds the
 * name, the plate and the insured value. Life insurance has a reader of its own, which counts the
 * premiums paid so far with the first one at age 0: ages 0 to 11 give 1 and age 12 gives ceil(13 /
 * 12) = 2. Its last premium lies age % 12 months back, so 6 months for an age of 30.
 */
const policyOf = (policy: Policy) => ({
  CompanyName: policy.company,
  SchemeName: policy.scheme,
  PolicyNumber: policy.number,
  PremiumAmt: amountText(policy.premium),
  RiskCoverage: amountText(policy.cover),
  StartDate: dayAgo(policy.age),
  RenewalDate: dayAgo(policy.age - policy.term),
});

const equiTrade: Details = (client, state) => {
  // Amounts go out as numbers here, not as the formatted texts of the other asset tables. LTP
  // passes through the two-decimal text of rateOf and back, so 1234.567 becomes 1234.57, while
  // AverageCost is not rounded. The return of a single holding stays text, but the total return is
  // a number.
  const own = assetsOf(client, state, 'Equi Trade (Fabits)');
  const { cost, value, gain, absoluteReturn } = wealthOf(own);
  return {
    fabitsDataSummary: {
      totalInvestment: cost,
      totalCurVal: value,
      totalAbsReturn: absoluteReturn,
      totalGainLoss: gain,
    },
    fabitsDataArray: own.map((asset) => ({
      eqCompanyName: asset.name,
      InvestedAmount: asset.cost,
      LTP: Number(rateOf(worthOf(asset), asset)),
      ProfitAndLossEquity: worthOf(asset) - asset.cost,
      currentValueEqTrade: worthOf(asset),
      AverageCost: asset.cost / (asset.quantity ?? 1),
      returnEqTrade: wealthOf([asset]).absoluteReturn.toFixed(2),
      holdingQuantity: asset.quantity,
    })),
  };
};

/** One record for each bank, whatever the number of deposits with it. */
const fixerra: Details = (client, state) => {
  const own = assetsOf(client, state, 'FD (Fixerra)');
  const total = wealthOf(own);
  // A Set keeps the order of first appearance, so the banks stand in the order in which their
  // first deposits occur in the data. The name is the only link between deposits, so two spellings
  // of one bank would make two records.
  const issuers = [...new Set(own.map(({ name }) => name))];
  return {
    FixerraTotalSummary: {
      total_investment_amount: total.cost,
      total_latest_value: total.value,
      total_absolute_return: total.absoluteReturn,
      total_fd: own.length,
      current_gains_till_date: total.gain,
    },
    FixerraIssuerDataArr: issuers.map((issuer) => {
      const deposits = own.filter(({ name }) => name === issuer);
      // The figures of a bank come from one call over all its deposits. Its return is therefore
      // worked out for them together and not put together from the returns of single deposits.
      const { cost, value, gain, absoluteReturn } = wealthOf(deposits);
      return {
        issuer_name: issuer,
        total_investment_amount: cost,
        current_value: value,
        maturity_value: deposits.reduce((sum, deposit) => sum + maturityOf(deposit), 0),
        current_gains_till_date: gain,
        absolute_return: absoluteReturn,
        fd_count: deposits.length,
      };
    }),
  };
};

const loan: Details = ({ id }, { creditLines, portfolio }) => {
  // Takes the first credit line found for the client. Without one the summary is an empty object
  // and the data is null.
  const line = creditLines.find(({ client }) => client === id);
  if (!line) return { voltSummary: {}, voltData: null };
  // The credit line holds only folio numbers, so the folios themselves are looked up in the whole
  // portfolio.
  const pledged = portfolio.folios.filter(({ number }) => line.folios.includes(number));
  // At least one of the available and the over-used amount is 0, as both are cut off there. A
  // limit of 100000 with 60000 drawn gives 40000 available and 0 over; with 120000 drawn it gives
  // 0 available and 20000 over.
  return {
    voltSummary: { lenderNameLoanID: `${line.lender} (${line.number})`, interestRateLiability: line.rate },
    voltData: {
      creditStatus: 'Active',
      creaditAmount: line.limit,
      availableCreaditAmount: Math.max(0, line.limit - line.drawn),
      pledgedAmount: Number(figuresOf(portfolio, pledged).value),
      outstandingAmount: owedOn(line),
      overUtilizationAmount: Math.max(0, line.drawn - line.limit),
      interestDueAmount: line.interestDue,
      chargesDueAmount: line.chargesDue,
      totalPledgedFund: pledged.length,
    },
  };
};

/** What stands behind each row of the wealth report, by the type that the app asks for. */
export const assetDetails: Partial<Record<string, Details>> = {
  Equity: investments(
    'Equity',
    ['equitySummaryTotalArr', 'equitySummaryArr'],
    ['TotalEquityAmount', 'TotalEquityLatestValue', 'TotalEquityAbsReturn', 'TotalEquityCagr', 'TotalEquityGainLoss'],
    (asset) => ({
      CompanyName: asset.name,
      ...boughtOf(asset),
      CurrentRate: rateOf(worthOf(asset), asset),
      exchange: asset.kind,
      Quantity: asset.quantity,
      AvgRate: rateOf(asset.cost, asset),
      ...returnsOf(asset),
    }),
  ),
  Postal: investments(
    'Post Office',
    ['postalSummaryTotalArr', 'postOfficeSummaryArr'],
    [
      'TotalPostalInvestment',
      'TotalPostalLatestValue',
      'TotalPostalAbsReturn',
      'TotalPostalCagr',
      'TotalPostalGainLoss',
    ],
    (asset) => ({
      schemeName: asset.name,
      SchemeType: asset.kind,
      ...depositOf(asset),
      ActNo: asset.number,
      Term: termText(asset.term),
    }),
  ),
  FD: investments(
    'FD/Bonds',
    ['fdSummaryTotalArr', 'fdSummaryArr'],
    ['TotalFdInvestment', 'TotalFdLatestValue', 'TotalFdAbsReturn', 'TotalFdCagr', 'TotalFdGainLoss'],
    (asset) => ({
      schemeName: asset.name,
      NameOfIssuer: asset.kind,
      ...depositOf(asset),
      FolioFDNo: asset.number,
      tenure: termText(asset.term),
    }),
  ),
  Commodity: investments(
    'Commodity',
    ['commoditySummaryTotalArr', 'commoditySummaryArr'],
    [
      'TotalCommodityAmount',
      'TotalCommodityLatestValue',
      'TotalCommodityAbsReturn',
      'TotalCommodityCagr',
      'TotalCommodityGainLoss',
    ],
    (asset) => ({
      CompanyName: asset.name,
      ...boughtOf(asset),
      Quantity: `${asset.quantity} g`,
      AvgRate: rateOf(asset.cost, asset),
      CurrentRateGram: rateOf(worthOf(asset), asset),
      ...returnsOf(asset),
    }),
  ),
  RealEstate: investments(
    'Real Estate',
    ['realEstateTotalDataArr', 'realSummaryArr'],
    ['TotalRealSAmount', 'TotalPropertyLatestValue', 'TotalRealAbsReturn', 'TotalRealCagr', 'TotalRealGainLoss'],
    (asset) => ({
      PropertyType: asset.kind,
      PropertyName: asset.name,
      ...boughtOf(asset),
      CurrentRate: rateOf(worthOf(asset), asset),
      AvgRate: rateOf(asset.cost, asset),
      AreaSqFt: asset.quantity,
      ...returnsOf(asset),
    }),
  ),
  Pms: investments(
    'PMS and Alt Investment',
    ['pmsTotalSummaryDataArr', 'pmsSummaryArr'],
    ['TotalPMSAmount', 'TotalPMSLatestValue', 'TotalPMSAbsReturn', 'TotalPMSCagr', 'TotalPMSGainLoss'],
    (asset) => ({
      AssetName: asset.name,
      PurchaseAmount: amountText(asset.cost),
      CurrentValue: amountText(worthOf(asset)),
      ProfitLoss: amountText(worthOf(asset) - asset.cost),
      FolioNumber: asset.number,
      AssetType: asset.kind,
      TransactionDate: dayAgo(asset.age),
      CurrentValueDate: dayAgo(0),
      ...returnsOf(asset),
    }),
  ),
  LifeInsurance: insurances('Life Insurance', ['lifeInsTotalDataArr', 'lifeInsSummaryArr'], (policy) => ({
    SchemeName: policy.scheme,
    SchemeType: policy.company,
    TotalInvested: amountText(policy.premium * Math.ceil((policy.age + 1) / 12)),
    RiskCoverage: amountText(policy.cover),
    PolicyNumber: policy.number,
    Premium: amountText(policy.premium),
    LastPremDate: dayAgo(policy.age % 12),
    StartDate: dayAgo(policy.age),
    PaymentMode: 'Yearly',
    MaturityDate: dayAgo(policy.age - policy.term),
  })),
  Mediclaim: insurances('Mediclaim', ['mediclaimTotalDataArr', 'mediclaimSummaryArr'], policyOf),
  Accidental: insurances('Accidental', ['accidentalTotalDataArr', 'accidentalSummaryArr'], policyOf),
  Vehicle: insurances('Vehicle', ['vehicalTotalDataArr', 'vehicalSummaryArr'], ({ scheme, plate, ...policy }) => ({
    ...policyOf({ ...policy, scheme }),
    VehicleName: scheme,
    VehicleNumber: plate,
    InsuredValue: amountText(policy.cover),
  })),
  Others: insurances('Others', ['otherTotalDataArr', 'otherSummaryArr'], policyOf),
  'Loan Against MF': loan,
  'Equi Trade (Fabits)': equiTrade,
  'FD (Fixerra)': fixerra,
};
