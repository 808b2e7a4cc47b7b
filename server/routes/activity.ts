import dayjs, { type Dayjs } from 'dayjs';

import type { Client } from '../data/people';
import { accepted, forClient, refused, type Endpoints } from '../endpoint';
import { amountText, grouped } from '../money/amounts';
import { priceOf, type Folio, type Transaction } from '../money/portfolio';
import { profitAndLoss } from '../money/profitAndLoss';
import { maturityOf } from '../money/wealth';
import type { State } from '../state';

const kinds: Record<Transaction['kind'], string> = {
  Purchase: 'Purchase',
  Sip: 'SIP Purchase',
  Redemption: 'Redemption',
};

const dayText = (date: Dayjs) => date.format('DD-MM-YYYY');
const shownDay = (date: Dayjs) => date.format('DD MMM YYYY');

const latestFirst = (one: { date: Dayjs }, other: { date: Dayjs }) => other.date.valueOf() - one.date.valueOf();

function liveSIPOf({ scheme, number, transactions }: Folio) {
  const instalments = transactions.filter(({ kind }) => kind === 'Sip').sort(latestFirst);
  const units = instalments.reduce((sum, instalment) => sum + Number(instalment.units), 0);
  const paid = instalments.reduce((sum, { amount }) => sum + Number(amount), 0);
  const first = instalments.at(-1)!.date;
  return {
    sip_name: scheme.name,
    FolioNumber: number,
    sdateShow: shownDay(first),
    edateShow: shownDay(first.add(20, 'year')),
    amount: amountText(paid),
    cur_val: amountText(units * Number(priceOf(scheme))),
    previous_sip: instalments.slice(0, 4).map(({ date, amount }) => ({
      monthName: date.format('MMM YY'),
      sip_amount: grouped(amount),
    })),
  };
}

/** Instalments, renewals and maturities of the next twelve months, the nearest first. */
function eventsOf(client: Client, state: State) {
  const { portfolio, assets, policies } = state;
  const { today } = portfolio;
  const events = [
    ...state.foliosOf([client]).flatMap(({ scheme, liveSIP }) => {
      if (!liveSIP) return [];
      const thisMonth = today.date(liveSIP.day);
      const date = thisMonth.isAfter(today) ? thisMonth : thisMonth.add(1, 'month');
      return { date, fund_name: scheme.name, event_name: 'SIP', amount: liveSIP.amount, number: '' };
    }),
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
  return events
    .filter(({ date }) => date.isBefore(today.add(1, 'year')))
    .sort((one, other) => one.date.valueOf() - other.date.valueOf());
}

/** What happened in a member's folios, and what is going to. */
export const activity: Endpoints = {
  '/kestraN/mutual-fund/sip_details': forClient('arn_id', 'clientId', (client, { state }) => {
    const sips = state.foliosOf([client]).filter(({ liveSIP }) => liveSIP);
    return sips.length ? accepted(sips.map(liveSIPOf)) : refused('No live SIP.');
  }),

  '/kestraN/mutual-fund/profit-loss': forClient('arn_id', 'bcode', (client, { fields, state }) => {
    const day = dayjs(fields.text('valuationDate'));
    if (!day.isValid() || day.isAfter(dayjs())) return refused('Please choose a day up to today.');
    const report = profitAndLoss(state.portfolio, state.foliosOf([client]), day);
    return accepted({
      purchaseAmount: Number(report.purchases),
      switchInAmount: 0,
      redemptionAmount: Number(report.redemptions),
      switchOutAmount: 0,
      divPaidAmount: 0,
      net_investment: Number(report.netInvestment),
      folioSchemeCurVal: Number(report.value),
      gain_loss: Number(report.gain),
      cagr: report.xirr.toFixed(2),
    });
  }),

  '/api/api/transaction-flow': forClient('agent_id', 'user_id', (client, { fields, state }) => {
    const flow = fields.text('transaction_flow_status');
    const transactions = state
      .foliosOf([client])
      .flatMap(({ number, scheme, transactions: own }) => own.map((one) => ({ ...one, number, scheme })))
      .filter(({ kind }) => flow === '0' || (kind === 'Redemption') === (flow === '2'));
    return accepted(
      transactions.sort(latestFirst).map(({ kind, date, amount, number, scheme }) => ({
        fundName: scheme.name,
        folioNumber: number,
        transaction_date: dayText(date),
        transaction_type: kinds[kind],
        amount: amountText(amount),
      })),
    );
  }),

  '/api/api/upcoming-events': forClient('agent_id', 'user_id', (client, { state }) =>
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
};
