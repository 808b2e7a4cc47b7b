/*
 * Answers four questions about a client's money over time: which SIPs are running, what was gained
 * up to a chosen day, what has gone in and out, and what falls due within a year. The handlers
 * gather the client's folios, and for coming events also policies and assets, from the state,
 * leave valuation to the money modules and turn the outcome into the field names of the reply.
 * Dates stay date objects until the reply is put together, so sorting is done before they become
 * text.
 */
import dayjs, { type Dayjs } from 'dayjs';

import type { Client } from '../data/people';
import { accepted, forClient, refused, takes, type Endpoints } from '../endpoint';
import { amountText, grouped, sumOf } from '../money/amounts';
import { valuedEntries } from '../money/folios';
import { isOutFlow, type Folio, type Plan, type Portfolio } from '../money/portfolio';
import { profitAndLoss } from '../money/profitAndLoss';
import { maturityOf } from '../money/wealth';
import { nextDay } from '../orders/calendar';
import type { State } from '../state';
import { clientBy, day, form, json, oneOf } from '../takes';

const dayText = (date: Dayjs) => date.format('DD-MM-YYYY');
const shownDay = (date: Dayjs) => date.format('DD MMM YYYY');

const latestFirst = (one: { date: Dayjs }, other: { date: Dayjs }) => other.date.valueOf() - one.date.valueOf();

/** A SIP with what its instalments have come to, as far as they have not been sold. */
function liveSIPOf(portfolio: Portfolio, folio: Folio, sip: Plan) {
  // The plan is compared by identity, so sip must be the very object that the transactions point
  // to; a copy would match nothing. Outflows tied to the plan are left out, as they are no
  // instalments.
  const instalments = valuedEntries(portfolio, folio).filter(
    ({ transaction }) => transaction.plan === sip && !isOutFlow(transaction),
  );
  // The entries are read as oldest first: the first one gives the start, and the last four, turned
  // round, give the latest instalments. Before the first instalment the plan's own start is shown
  // and the sums run over an empty list.
  return {
    sip_name: folio.scheme.name,
    FolioNumber: folio.number,
    sdateShow: shownDay(instalments[0]?.transaction.date ?? sip.start),
    edateShow: shownDay(sip.end),
    amount: amountText(sumOf(instalments.map(({ cost }) => cost))),
    cur_val: amountText(sumOf(instalments.map(({ value }) => value))),
    previous_sip: instalments
      .slice(-4)
      .reverse()
      .map(({ transaction: { date, amount } }) => ({
        monthName: date.format('MMM YY'),
        sip_amount: grouped(amount),
      })),
  };
}

/** Instalments, renewals and maturities of the next twelve months, the nearest first. */
function eventsOf(client: Client, state: State) {
  const { portfolio, assets, policies } = state;
  const { today } = portfolio;
  // Brings three sources to one shape, so that they can be sorted together. Ages and terms are in
  // months, and premiums fall due once in 12: a policy aged 30 has 30 % 12 = 6 months behind it
  // and pays again in 6. An asset with a term of 36 and an age of 30 matures in 6 months; one
  // without a term has no maturity and is skipped.
  const events = [
    ...state.foliosOf([client]).flatMap(({ scheme, plans }) =>
      plans.flatMap((plan) => {
        // A plan with no next day gives an empty list, which flatMap drops.
        const date = nextDay(plan, today);
        return date ? { date, fund_name: scheme.name, event_name: plan.kind, amount: plan.amount, number: '' } : [];
      }),
    ),
    ...policies
      .filter((policy) => policy.client === client.id)
      .map(({ scheme, age, premium, number }) => ({
        date: today.add(12 - (age % 12), 'month'),
        fund_name: scheme,
        event_name: 'Premium',
        amount: premium,
        number,
      })),
    ...assets
      .filter((asset) => asset.client === client.id && asset.term)
      .map((asset) => ({
        date: today.add(asset.term! - asset.age, 'month'),
        fund_name: `${asset.name}, ${asset.kind}`,
        event_name: 'Maturity',
        amount: maturityOf(asset),
        number: asset.number ?? '',
      })),
  ];
  // The limit is strict, so an event that falls exactly a year from today is left out.
  return events
    .filter(({ date }) => date.isBefore(today.add(1, 'year')))
    .sort((one, other) => one.date.valueOf() - other.date.valueOf());
}

/** What happened in a member's folios, and what is going to. */
export const activity: Endpoints = {
  '/kestraN/mutual-fund/sip_details': takes(
    json(clientBy('arn_id', 'clientId')),
    forClient('arn_id', 'clientId', (client, { state }) => {
      const { portfolio } = state;
      const sips = state
        .foliosOf([client])
        .flatMap((folio) => portfolio.liveSIPs(folio).map((sip) => liveSIPOf(portfolio, folio, sip)));
      // Having no live SIP is answered as a refusal with a message, not as an empty list.
      return sips.length ? accepted(sips) : refused('No live SIP.');
    }),
  ),

  '/kestraN/mutual-fund/profit-loss': takes(
    json({ ...clientBy('arn_id', 'bcode'), valuationDate: day('YYYY-MM-DD') }),
    forClient('arn_id', 'bcode', (client, { fields, state }) => {
      const { portfolio } = state;
      const { today } = portfolio;
      const chosen = dayjs(fields.text('valuationDate'));
      // An investor east of India is a day ahead in the evening.
      if (!chosen.isValid() || chosen.isAfter(today.add(1, 'day'))) return refused('Please choose a day up to today.');
      // The test above lets tomorrow through, but the report is then made for today, so it does
      // not run past the portfolio's own day.
      const report = profitAndLoss(portfolio, state.foliosOf([client]), chosen.isAfter(today) ? today : chosen);
      // Number turns the amounts into plain numbers for the reply. The cagr field is filled from
      // the XIRR and goes out as text with two decimals.
      return accepted({
        purchaseAmount: Number(report.purchases),
        switchInAmount: Number(report.switchedIn),
        redemptionAmount: Number(report.redemptions),
        switchOutAmount: Number(report.switchedOut),
        divPaidAmount: 0,
        net_investment: Number(report.netInvestment),
        folioSchemeCurVal: Number(report.value),
        gain_loss: Number(report.gain),
        cagr: report.xirr.toFixed(2),
      });
    }),
  ),

  '/api/api/transaction-flow': takes(
    form({ ...clientBy('agent_id', 'user_id'), transaction_flow_status: oneOf(0, 1, 2), view: oneOf(1) }),
    forClient('agent_id', 'user_id', (client, { fields, state }) => {
      // 0 asks for all transactions, 1 for money in and 2 for money out. With 1 the right side of
      // the comparison is false, so the filter keeps what is not an outflow.
      const flow = fields.text('transaction_flow_status');
      // Each folio's list is turned round before the sort. As the sort is stable, of two
      // transactions on one day in a folio the one that stands later in the list is shown first.
      // The map makes a new array, so reverse does not touch the folio's own.
      const transactions = state
        .foliosOf([client])
        .flatMap(({ number, scheme, transactions: own }) => own.map((one) => ({ ...one, number, scheme })).reverse())
        .filter((one) => flow === '0' || isOutFlow(one) === (flow === '2'));
      return accepted(
        transactions.sort(latestFirst).map(({ kind, date, amount, number, scheme }) => ({
          fundName: scheme.name,
          folioNumber: number,
          transaction_date: dayText(date),
          transaction_type: kind,
          amount: amountText(amount),
        })),
      );
    }),
  ),

  '/api/api/upcoming-events': takes(
    form(clientBy('agent_id', 'user_id')),
    forClient('agent_id', 'user_id', (client, { state }) =>
      accepted(
        eventsOf(client, state).map(({ date, fund_name, event_name, amount, number }) => ({
          fund_name,
          extra_parameter: { value: number },
          event_name,
          event_date: dayText(date),
          event_amount_show: grouped(amount),
        })),
      ),
    ),
  ),
};
