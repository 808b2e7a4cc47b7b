/*
 * Starts a server with a frozen date for every test, changes its books and checks over HTTP that
 * the reports still agree. `storyOf` does most of the work: it asks several endpoints about one
 * member, fails as soon as two of them differ, and returns what it gathered. The tests reach into
 * `server.state` to place orders or sell, then compare that story with an earlier one or with
 * fixed figures. Orders have to go through the exchange's pages between the two stories.
 */
import { Big } from 'big.js';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import type { Exchange } from './data/people';
import { schemes } from './data/schemes';
import { priceOf } from './money/portfolio';
import type { OrderLine } from './orders/book';

import { startServer, type PlatformServer } from './index';

let server: PlatformServer;

// Only `Date` is faked: with frozen timers too, the requests to the server could hang.
beforeEach(async () => {
  // Twenty past midnight in India, when it is still yesterday nearly everywhere else.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.parse('2027-02-08T18:50:00Z') });
  // The clock has to be set first, so that whatever the server dates at its start falls on 9
  // February 2027.
  server = await startServer();
});
afterEach(() => {
  vi.useRealTimers();
  return server.close();
});

type Reply = Record<string, any>;

const post = async (path: string, init: RequestInit): Promise<Reply> =>
  (await fetch(server.url + path, { method: 'POST', ...init })).json();

/**
 * No content type is set by hand, because `fetch` has to add the multipart boundary itself.
 */
function ask(path: string, fields: Record<string, string>) {
  const body = new FormData();
  for (const [name, value] of Object.entries(fields)) body.append(name, value);
  return post(path, { body });
}

const askJSON = (path: string, fields: object) =>
  post(path, { headers: { 'content-type': 'application/json' }, body: JSON.stringify({ arn_id: 1042, ...fields }) });

/**
 * Indian grouping puts in several commas, so all of them go: '1,02,650.00' becomes 102650.
 */
const rupees = (text: string) => Number(text.replaceAll(',', ''));

/**
 * Takes numbers as well as grouped text, hence `String`; an empty list gives 0.
 */
const sumOf = (records: Reply[], field: string) =>
  records.reduce((sum, record) => sum + rupees(String(record[field])), 0);

/** All that the reports say of one member, after a check that they agree. */
async function storyOf(client: string) {
  const ids = { agent_id: '1042', user_id: client };
  const { Client } = await ask('/api/api/mf-report-new', { ...ids, view: '2' });
  const report: Reply = Client.find(({ ID }: Reply) => ID === client);
  const { folioData: folios } = await ask('/api/api/client-wise-all-investment', { ...ids, view: '1' });
  const valued = { bcode: client, valuationDate: '2027-02-09' };
  const { data: profit } = await askJSON('/kestraN/mutual-fund/profit-loss', valued);
  const all = { advisor: 'all', branch: 'all', view: '1' };
  const [wealth] = (await ask('/api/api/wealth-report', { ...ids, ...all })).Investment;
  const flowOf = async (transaction_flow_status: string): Promise<Reply[]> =>
    (await ask('/api/api/transaction-flow', { ...ids, transaction_flow_status, view: '1' })).data;
  const [inFlow, outFlow] = [await flowOf('1'), await flowOf('2')];
  const rows: Reply[] = [];
  // Folio and scheme code together pick the transactions, whose values must add up to the folio's
  // own. Units are compared to within 0.05, values exactly.
  for (const { folio, pcode, curVal, unit } of folios) {
    const own = (await ask('/api/api/latest-transaction', { ...ids, folio, pcode })).data;
    expect(sumOf(own, 'currentValue')).toBe(rupees(curVal));
    expect(sumOf(own, 'units')).toBeCloseTo(Number(unit), 1);
    rows.push(...own);
  }

  const value = rupees(report.Valuation);
  expect([sumOf(folios, 'curVal'), profit.folioSchemeCurVal, rupees(wealth.Valuation)]).toEqual([value, value, value]);
  expect(sumOf(folios, 'invCost')).toBe(rupees(report.Investment));
  expect(sumOf(rows, 'gainLoss')).toBe(profit.gain_loss);
  // Sales carry negative amounts in these rows, so a plain sum is already the net investment. The
  // flow reports below give both directions as positive sums and need a subtraction.
  expect(sumOf(rows, 'amount')).toBe(profit.net_investment);
  expect(sumOf(inFlow, 'amount') - sumOf(outFlow, 'amount')).toBe(profit.net_investment);

  const sips: Reply[] = (await askJSON('/kestraN/mutual-fund/sip_details', { clientId: client })).data ?? [];
  const events: Reply[] = (await ask('/api/api/upcoming-events', ids)).data;
  const due = events.filter(({ event_name }) => event_name === 'SIP');
  // Sorted on both sides, since the two reports need not list the plans in the same order; a name
  // that occurs twice must occur twice in both.
  expect(due.map(({ fund_name }) => fund_name).sort()).toEqual(sips.map(({ sip_name }) => sip_name).sort());
  return { value, folios, profit, rows, sips, events };
}

/**
 * A step may bring its own scheme or folio; what it leaves out comes from the test's defaults.
 */
type Step = Omit<OrderLine, 'registration' | 'scheme' | 'folio'> & Partial<OrderLine>;

test.each<[Exchange, client: string, held: keyof typeof schemes, target: keyof typeof schemes]>([
  ['BSE', '310401', 'largeCap', 'balanced'],
  ['NSE', '310402', 'flexiCap', 'index'],
  ['MFU', '310403', 'index', 'flexiCap'],
  ['ICEX', '310404', 'flexiCap', 'index'],
])('after orders through %s all reports tell one story', async (exchange, client, held, target) => {
  const { state } = server;
  const registration = state.registrations.find((known) => known.exchange === exchange && known.client === client)!;
  const [scheme, other] = [schemes[held], schemes[target]];
  const folio = state.portfolio.folios.find((own) => own.client === client && own.scheme === scheme)!.number;
  // Asks for the family of 310401 whichever member is tested, so a change in one member's books
  // must show up in this total.
  const family = async () => {
    const { data } = await ask('/api/api/dashboard-client', { arn_id: '1042', client_id: '310401' });
    return rupees(data.FamilyMFReport.CurrentValue);
  };
  const before = { ...(await storyOf(client)), family: await family() };

  const { today } = state.portfolio;
  const monthly = (startsToday: boolean): OrderLine['plan'] => ({
    start: today.add(1, 'month'),
    end: today.add(3, 'year'),
    every: [1, 'month'],
    startsToday,
  });
  // Money that comes in today is 5,000 + 1,500 = 6,500. The liquid plan of 2,000 starts only next
  // month, and its empty folio replaces the default one.
  const steps: Step[] = [
    { kind: 'purchase', unit: 'amount', quantity: new Big(5000) },
    { kind: 'sip', unit: 'amount', quantity: new Big(1500), plan: monthly(true) },
    { kind: 'sip', unit: 'amount', quantity: new Big(2000), plan: monthly(false), scheme: schemes.liquid, folio: '' },
    { kind: 'redemption', unit: 'unit', quantity: new Big('312.345') },
    { kind: 'switch', unit: 'unit', quantity: new Big('107.77'), target: other },
    { kind: 'stp', unit: 'amount', quantity: new Big(1000), target: other, plan: monthly(true) },
  ];
  // `step` is spread last, or the liquid plan would land in the held scheme.
  for (const step of steps) state.orders.place(state.orders.add({ registration, scheme, folio, ...step }));
  // One registration code covers all six orders. For BSE the calls go to /bse/payment and then to
  // /bse/authorisation.
  for (const page of ['payment', 'authorisation']) {
    await fetch(`${server.outsideURL}/${exchange.toLowerCase()}/${page}?code=${registration.code}`, { method: 'POST' });
  }

  const after = await storyOf(client);
  const { purchaseAmount, switchInAmount, redemptionAmount, switchOutAmount, gain_loss } = after.profit;
  // Amounts are rounded, so units times price may be off by less than a rupee.
  expect(Math.abs(redemptionAmount - 312.345 * Number(priceOf(scheme)))).toBeLessThan(1);
  expect(purchaseAmount - before.profit.purchaseAmount).toBe(6500);
  expect(switchInAmount).toBe(switchOutAmount);
  // Units bought and sold at today's price neither win nor lose anything, so the gain stays as it
  // was.
  expect(gain_loss).toBe(before.profit.gain_loss);
  // The switch and the transfer move money between two schemes of the same member and cancel out.
  expect(after.value - before.value).toBe(6500 - redemptionAmount);
  expect((await family()) - before.family).toBe(after.value - before.value);

  // Both SIPs count, even the one that has bought nothing yet; the STP does not.
  expect(after.sips).toHaveLength(before.sips.length + 2);
  expect(after.sips.find(({ sip_name }) => sip_name === schemes.liquid.name)).toMatchObject({ cur_val: '0.00' });
  expect(after.events).toContainEqual(
    expect.objectContaining({ event_name: 'STP', event_date: '09-03-2027', event_amount_show: '1,000' }),
  );
  // Seven rows for six orders: the switch and the STP write two each, and the liquid SIP writes
  // none today. The date is India's, while UTC still has the 8th.
  const fresh = after.rows.filter(({ transactionDate }) => transactionDate === '09-02-2027');
  expect(fresh.map(({ transactionType }) => transactionType).sort()).toEqual(
    ['Purchase', 'Redemption', 'SIP Purchase', 'STP In', 'STP Out', 'Switch In', 'Switch Out'].sort(),
  );
});

test('a folio that is sold whole keeps its transactions', async () => {
  const { portfolio } = server.state;
  const folio = portfolio.folios.find(({ number }) => number === '70340028')!;
  // Sells straight from the portfolio, so no exchange page has to be called.
  portfolio.sell(folio, portfolio.holding(folio).units);
  const { folios, rows, profit } = await storyOf('310402');
  expect(folios.find(({ folio: number }: Reply) => number === '70340028')).toMatchObject({
    curVal: '0.00',
    unit: '0.000',
  });
  const [sale] = rows.filter(({ transactionType }) => transactionType === 'Redemption');
  expect(rupees(sale.amount)).toBe(-profit.redemptionAmount);
  // The gain is what the sale brought less the 500,000 rupees that the units had cost.
  expect(rupees(sale.gainLoss)).toBe(profit.redemptionAmount - 500_000);
});

// Lists must come back empty, not missing, with a status that still reports success.
test('a member without folios has reports too', async () => {
  const empty = await ask('/api/api/client-graphical-analysis', { agent_id: '1042', user_id: '310406', view: '1' });
  expect(empty).toMatchObject({ status: true, SchemeType: [], PortfolioAssetAllocation: [] });
});
