/*
 * Answers the app's detailed questions about one client: the folios, the transactions in one of
 * them, the analysis of a fund, and how the whole holding is spread. Each handler starts from
 * state.foliosOf for that client, and values come from the shared portfolio, so the answers agree
 * with each other. Questions about a single fund go through folioAskedFor, and a folio that is not
 * the client's gets unknownFolio. The two overall analyses weigh folios by value: one by type of
 * fund, the other by the companies and sectors the funds hold.
 */
import { holdingsOf } from '../data/companies';
import type { Client } from '../data/people';
import type { Scheme } from '../data/schemes';
import { accepted, forClient, refused, takes, type Call, type Endpoints } from '../endpoint';
import { amountText } from '../money/amounts';
import { allocationOf, figuresOf } from '../money/figures';
import { folioRecord, folioTransactions } from '../money/folios';
import { priceOf, type Folio } from '../money/portfolio';
import { clientBy, form, oneOf, text } from '../takes';

import { allocationEntries, colours, dayChangeText } from './portfolio';

/**
 * The text is given again under message, beside whatever refused puts in the answer.
 */
const unknownFolio = { ...refused('We do not know this folio.'), message: 'We do not know this folio.' };

/**
 * Looks only among the client's own folios, and both the folio number and the scheme code must
 * match. Without a match it returns undefined, which the callers have to turn into a refusal.
 */
const folioAskedFor = (client: Client, { fields, state }: Call) =>
  state
    .foliosOf([client])
    .find(({ number, scheme }) => number === fields.text('folio') && scheme.code === fields.text('pcode'));

/** A fund's return over so many months, in per cent a year once it is more than one. */
function returnOf(scheme: Scheme, months: number) {
  // The latest price over the earlier one, as a plain number because the power below needs one. A
  // price that went from 100 to 133.1 gives 1.331.
  const growth = Number(priceOf(scheme).div(priceOf(scheme, months)));
  // Beyond 12 months the growth is brought down to one year: 1.331 over 36 months is raised to the
  // power 12 / 36, giving 1.1 and so 10 per cent. Up to 12 months the power is 1, so 1.05 over six
  // months stays 5 per cent and is not projected to a year.
  return Number(((growth ** (months > 12 ? 12 / months : 1) - 1) * 100).toFixed(2));
}

/**
 * Prices go out as text with four decimals, so trailing zeros survive, as in 45.1000.
 */
const priceText = (scheme: Scheme, monthsAgo: number) => priceOf(scheme, monthsAgo).toFixed(4);

/** Adds up what several funds hold, by name or by sector; the largest first. */
function sharesOf(folios: Folio[], call: Call, kind: 'equity' | 'debt', by: 'name' | 'sector' = 'name') {
  const { portfolio } = call.state;
  // The total is the value of all the folios given, for equity and debt alike, so the shares are
  // parts of the whole holding and not of its equity or debt alone.
  const total = Number(figuresOf(portfolio, folios).value);
  const shares = new Map<string, number>();
  // With a total of zero no folio is visited and the result is an empty list, which avoids
  // dividing by zero below.
  for (const folio of total ? folios : []) {
    const weight = Number(portfolio.holding(folio).value) / total;
    for (const holding of holdingsOf(folio.scheme)[kind]) {
      // A name found in several funds is added up. A fund making up 0.75 of the total with 8 per
      // cent in a company adds 6 points; another making up 0.25 with 4 per cent adds 1, giving 7.
      shares.set(holding[by], (shares.get(holding[by]) ?? 0) + weight * holding.share);
    }
  }
  // Rounding waits until the sums are complete, so small parts are not lost one at a time. The
  // sort uses the rounded shares.
  return [...shares]
    .map(([name, share]) => ({ name, share: Number(share.toFixed(2)) }))
    .sort((one, other) => other.share - one.share);
}

/**
 * The keys are the asset types looked for in the folios, and the values pick the entry in colours.
 * Their order here is the order in the answer, and a type missing here would not be listed at all.
 */
const kinds = { Equity: 'equity', Hybrid: 'cash', Debt: 'debt' } as const;

/** One member's folios, down to the single purchase, and what their funds hold. */
export const member: Endpoints = {
  '/api/api/client-wise-all-investment': takes(
    form({ ...clientBy('agent_id', 'user_id'), view: oneOf(1) }),
    forClient('agent_id', 'user_id', (client, { state }) => ({
      status: true,
      folioData: state.foliosOf([client]).map((folio) => ({
        ...folioRecord(state.portfolio, folio),
        FundName: folio.scheme.name,
        trMode: folio.heldBy ?? 'Single',
        todayGainLoss: amountText(state.portfolio.holding(folio).dayChange),
        todaysGainText: dayChangeText,
        folioCurNav: priceText(folio.scheme, 0),
        folioNavDate: state.portfolio.today.format('DD MMM YYYY'),
        jointHolder1: folio.jointHolders?.[0] ?? '',
        jointHolder2: folio.jointHolders?.[1] ?? '',
        bankName: 'Meghdoot Bank, Malleshwaram',
        bankAC: `XXXXXX${client.id.slice(-4)}`,
      })),
    })),
  ),

  '/api/api/latest-transaction': takes(
    form({ ...clientBy('agent_id', 'user_id'), pcode: text, folio: text }),
    forClient('agent_id', 'user_id', (client, call) => {
      const folio = folioAskedFor(client, call);
      // The transactions are asked for only once the folio is known to be the client's.
      return folio ? accepted(folioTransactions(call.state.portfolio, folio)) : unknownFolio;
    }),
  ),

  '/api/api/fund-analysis': takes(
    form({ ...clientBy('agent_id', 'user_id'), pcode: text, folio: text }),
    forClient('agent_id', 'user_id', (client, call) => {
      // The scheme is taken from the client's folio and not looked up by code alone, so a fund the
      // client does not hold is answered like an unknown folio.
      const scheme = folioAskedFor(client, call)?.scheme;
      if (!scheme) return unknownFolio;
      const { equity, debt } = holdingsOf(scheme);
      // Prices and returns are worked out for matching numbers of months, so each pair describes
      // the same period. For the top five, equity and debt are first joined into a new array;
      // sorting that one leaves the lists from holdingsOf in their own order.
      return accepted({
        SchemeCategory: scheme.category,
        SchemeType: 'Open Ended',
        FundType: scheme.assetType,
        trendingDetail: {
          Prev5YearAmount: priceText(scheme, 60),
          Prev3YearAmount: priceText(scheme, 36),
          PrevYearAmount: priceText(scheme, 12),
          Prev6MonthsAmount: priceText(scheme, 6),
          NAVAmount: priceText(scheme, 0),
        },
        fundPerformace: {
          fiveYear: returnOf(scheme, 60),
          threeYear: returnOf(scheme, 36),
          oneYear: returnOf(scheme, 12),
          sixMonth: returnOf(scheme, 6),
          threeMonth: returnOf(scheme, 3),
        },
        dbDetail: scheme.split.debt,
        eqDetail: scheme.split.equity,
        topFiveHolding: [...equity, ...debt]
          .sort((one, other) => other.share - one.share)
          .slice(0, 5)
          .map(({ name, share }) => ({ INVCOMPNAM: name, PERCENTAGE: Number(share.toFixed(2)) })),
      });
    }),
  ),

  '/api/api/client-graphical-analysis': takes(
    form({ ...clientBy('agent_id', 'user_id'), view: oneOf(1) }),
    forClient('agent_id', 'user_id', (client, { state }) => {
      const folios = state.foliosOf([client]);
      // Each type is measured against this total of all the client's folios, so it is worked out
      // once, before the types are filtered.
      const total = figuresOf(state.portfolio, folios).value;
      const types = Object.entries(kinds).flatMap(([type, colour]) => {
        const { value } = figuresOf(
          state.portfolio,
          folios.filter(({ scheme }) => scheme.assetType === type),
        );
        // A type without value is left out, and this comes before the division. A client with no
        // folios therefore gets an empty list instead of a division by zero.
        if (value.eq(0)) return [];
        // A type worth 2,500 in a total of 10,000 is sent as the text 25.00.
        return { fund_type: type, holding: value.div(total).times(100).toFixed(2), color_code: colours[colour] };
      });
      return {
        status: true,
        SchemeType: types,
        PortfolioAssetAllocation: allocationEntries(allocationOf(state.portfolio, folios)),
      };
    }),
  ),

  '/api/api/graphical-analysis': takes(
    form(clientBy('agent_id', 'user_id')),
    forClient('agent_id', 'user_id', (client, call) => {
      // One set of folios feeds the three lists. The share is called percentage in the first and
      // holding in the other two, so the names cannot be unified without changing the answer.
      const folios = call.state.foliosOf([client]);
      return {
        status: 1,
        EquityHolding: sharesOf(folios, call, 'equity').map(({ name, share }) => ({ equity: name, percentage: share })),
        SectorExposure: sharesOf(folios, call, 'equity', 'sector').map(({ name, share }) => ({
          sector: name,
          holding: share,
        })),
        DebtHolding: sharesOf(folios, call, 'debt').map(({ name, share }) => ({ debt: name, holding: share })),
      };
    }),
  ),
};
