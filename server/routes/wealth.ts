import type { Asset, Policy } from '../data/assets';
import type { Client } from '../data/people';
import { forClient, refused, takes, type Endpoints } from '../endpoint';
import { amountText, sumOf } from '../money/amounts';
import { figuresOf } from '../money/figures';
import { owedOn, wealthOf } from '../money/wealth';
import type { State } from '../state';
import { clientBy, form, oneOf, text } from '../takes';

import { assetDetails } from './assetDetails';

const investments: [type: Asset['type'], colour: string][] = [
  ['Equity', '#1f5fa8'],
  ['Post Office', '#b0392b'],
  ['FD/Bonds', '#2e7d4f'],
  ['Commodity', '#8a6100'],
  ['Real Estate', '#9a4a1f'],
  ['PMS and Alt Investment', '#7a4fa3'],
  ['FD (Fixerra)', '#0f766e'],
  ['Equi Trade (Fabits)', '#4a5b9e'],
];

const insurances: [type: Policy['type'], colour: string][] = [
  ['Life Insurance', '#1f5fa8'],
  ['Mediclaim', '#2e7d4f'],
  ['Accidental', '#b0392b'],
  ['Vehicle', '#7a4fa3'],
  ['Others', '#3f6577'],
];

function investmentRows(client: Client, state: State) {
  const funds = figuresOf(state.portfolio, state.foliosOf([client]));
  const own = state.assets.filter((asset) => asset.client === client.id);
  return [
    { type: 'Mutual Fund', colour: '#0f766e', cost: Number(funds.invested), value: Number(funds.value) },
    ...investments.map(([type, colour]) => ({ type, colour, ...wealthOf(own.filter((asset) => asset.type === type)) })),
  ];
}

/** All that a member has: the rows are sums of what is stored, and the totals are sums of the rows. */
function wealthReport(client: Client, state: State) {
  const rows = investmentRows(client, state);
  const policies = state.policies.filter((policy) => policy.client === client.id);
  const lines = state.creditLines.filter((line) => line.client === client.id);
  return {
    status: 1,
    TotalInvestmentMF: amountText(sumOf(rows.map(({ cost }) => cost))),
    TotalValuationMF: amountText(sumOf(rows.map(({ value }) => value))),
    TotalPremium: amountText(sumOf(policies.map(({ premium }) => premium))),
    TotalRiskCover: amountText(sumOf(policies.map(({ cover }) => cover))),
    TotalLiabilityOutstanding: amountText(sumOf(lines.map(owedOn))),
    Investment: rows.map(({ type, colour, cost, value }) => ({
      type,
      ColourCode: colour,
      image: '',
      Investement: cost ? amountText(cost) : '0',
      Valuation: value ? amountText(value) : '0',
    })),
    Insurance: insurances.map(([type, ColourCode]) => {
      const own = policies.filter((policy) => policy.type === type);
      return {
        type,
        ColourCode,
        image: '',
        PremiumPerYear: own.length ? amountText(sumOf(own.map(({ premium }) => premium))) : '0',
        RiskCover: own.length ? amountText(sumOf(own.map(({ cover }) => cover))) : '0',
      };
    }),
    Liabilities: lines.map((line) => ({
      type: 'Loan Against MF',
      ColourCode: '#a83a72',
      image: '',
      TotalOutstanding: amountText(owedOn(line)),
      interestRate: String(line.rate),
    })),
  };
}

const wealthView = { ...clientBy('agent_id', 'user_id'), advisor: oneOf('all'), branch: oneOf('all'), view: oneOf(1) };

/** What a family owns outside mutual funds as well. */
export const wealth: Endpoints = {
  '/api/api/wealth-report': takes(
    form(wealthView),
    forClient('agent_id', 'user_id', (client, { state }) => wealthReport(client, state)),
  ),

  '/api/api/wealth-report-details': takes(
    form({ ...wealthView, type: text }),
    forClient('agent_id', 'user_id', (client, { fields, state }) => {
      const details = assetDetails[fields.text('type')];
      return details ? { status: 1, ...details(client, state) } : refused('We do not know this kind of asset.');
    }),
  ),
};
