import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { Big } from 'big.js';
import dayjs from 'dayjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { readBrand } from '../scripts/brands.cjs';

import { schemes } from './data/schemes';
import { readPhoneTime } from './phoneTime';

import { startServer, type PlatformServer } from './index';

let server: PlatformServer;
let log: string[];

beforeEach(async () => {
  log = [];
  server = await startServer({ log: (line) => log.push(line) });
});
afterEach(() => {
  vi.useRealTimers();
  return server.close();
});

type Reply = Record<string, any>;

async function post(path: string, fields: Record<string, string> | [string, string][] = {}): Promise<Reply> {
  const body = new FormData();
  for (const [name, value] of Array.isArray(fields) ? fields : Object.entries(fields)) body.append(name, value);
  return (await fetch(server.url + path, { method: 'POST', body })).json();
}

async function postJSON(path: string, body: object): Promise<Reply> {
  const headers = { 'content-type': 'application/json' };
  return (await fetch(server.url + path, { method: 'POST', headers, body: JSON.stringify(body) })).json();
}

const vendrelStatus = '/api/vendrel-api/client-atm-info-new';

const signIn = { username: 'investor', password: 'invest123', loginType: '1' };

test('a request is recorded with its fields in order and its repeated names', async () => {
  await post('/api/api/login', [
    ['sip', '1'],
    ['username', 'investor'],
    ['sip', '2'],
  ]);
  await postJSON('/kestraN/other/dashboard-view', { arn_id: '1042' });
  const [form, json] = server.requests.map(({ fields }) => fields);
  expect(form).toEqual([
    ['sip', '1'],
    ['username', 'investor'],
    ['sip', '2'],
  ]);
  expect(json).toEqual({ arn_id: '1042' });
});

test('an address is met letter for letter, and an unknown one is named in the log', async () => {
  expect((await fetch(`${server.url}/api/login`, { method: 'POST' })).status).toBe(404);
  expect((await fetch(`${server.url}/kestraN/app//app-version`, { method: 'POST' })).status).toBe(404);
  expect(log).toEqual(['Unknown address: POST /api/login', 'Unknown address: POST /kestraN/app//app-version']);
});

test('whoever asks for the root address gets an answer', async () => {
  expect((await fetch(server.url)).status).toBe(200);
});

test('faults meet as many requests as they were set for', async () => {
  const path = '/api/api/login';
  server.faults.set(path, { refuse: 'Closed today', times: 1 });
  expect(await post(path, signIn)).toMatchObject({ status: 0, msg: 'Closed today' });
  expect(await post(path, signIn)).toMatchObject({ status: 1 });

  server.faults.set(path, { drop: true });
  await expect(post(path, signIn)).rejects.toThrow();
  server.faults.set(path, { status: 401 });
  expect((await fetch(server.url + path, { method: 'POST' })).status).toBe(401);
  server.faults.clear();

  const release = server.faults.hold(path);
  let answered = false;
  const held = post(path, signIn).finally(() => (answered = true));
  await post('/api/api/check-client-status');
  expect(answered).toBe(false);
  release();
  expect(await held).toMatchObject({ status: 1 });
});

test('of replies that are kept back the one asked for last comes first', async () => {
  const path = '/api/api/login';
  const release = server.faults.hold(path);
  const came: number[] = [];
  const replies: Promise<unknown>[] = [];
  for (const place of [1, 2, 3]) {
    replies.push(post(path, signIn).then(() => came.push(place)));
    await vi.waitFor(() => expect(server.requests).toHaveLength(place));
  }
  release();
  await Promise.all(replies);
  expect(came).toEqual([3, 2, 1]);
});

test('a sign-in link holds for its client until it expires', async () => {
  const { link_token: token, ...record } = JSON.parse(
    Buffer.from(server.signInLink('investor').split('loginData=')[1], 'base64').toString(),
  );
  const confirm = (changes: object) =>
    postJSON('/kestraN/app/confirm-sign-in-link', { token, user_id: '310401', agent_id: 1042, ...changes });

  expect(await confirm({})).toEqual({ status: 1, data: record });
  expect(await confirm({ agent_id: '1042' })).toMatchObject({ status: 1 });
  const client = server.state.account('investor')!;
  const [, seal] = token.split('.');
  const forgeries = [
    { user_id: '310402' },
    { agent_id: 2077 },
    { token: '' },
    { token: `${Date.now() + 1e12}.${seal}` },
    { token: server.state.linkToken(client, Date.now() - 1) },
  ];
  for (const forgery of forgeries) expect(await confirm(forgery)).toMatchObject({ status: 0 });
});

test('a one-time password signs in whom it was sent to', async () => {
  const verify = (opt_num: string, username = 'investor') =>
    post('/api/api/verify-otp-for-login', { opt_num, username });
  expect(await verify('123456')).toMatchObject({ status: 0, data: { msg: expect.any(String) } });
  expect(await post('/api/api/access-otp', { username: 'investor' })).toMatchObject({ status: 1 });
  expect(log).toEqual(['One-time password for investor: 123456']);
  expect(await verify('654321')).toMatchObject({ status: 0 });
  expect(await verify('123456', 'investor2')).toMatchObject({ status: 0 });
  expect(await verify('123456')).toMatchObject({ status: 1, data: { user_id: '310401', agent_id: 1042 } });
});

test('a registration opens an account once, and tells its password to whoever registers again', async () => {
  const register = () =>
    post('/api/robo-advisory/check-account', {
      arn_id: '1042',
      arn_no: '118042',
      name: 'Nisha Sawant',
      email_id: 'nisha@example.com',
      mobile_number: '9900112233',
      pan_number: 'bqtps4821k',
      dob: '05/03/1994',
    });
  const verify = (otpNumber: string) =>
    post('/api/robo-advisory/verify-o-t-p', {
      arnId: '1042',
      emailId: 'nisha@example.com ',
      name: 'Nisha Sawant',
      mobileNumber: '9900112233',
      panNumber: 'bqtps4821k',
      dob: '05/03/1994',
      otpNumber,
    });
  expect(await verify('123456')).toMatchObject({ status: 0 });
  expect(await register()).toMatchObject({ status: 1, data: expect.anything() });
  const opened = await verify('123456');
  expect(await verify('123456')).toEqual(opened);
  const { username, password } = opened;
  expect(await post('/api/api/login', { username, password, loginType: '1' })).toMatchObject({
    data: { videoKycStatus: 'N' },
  });
  const again = await register();
  expect(again).toMatchObject({ status: 1, userName: username, Password: password });
  expect(again.data).toBeUndefined();
});

test('BSE waits for no mail where the app says so, and who cannot ask for a mandate gets one', async () => {
  const { onboarding, mandates, registrations } = server.state;
  const account = { bank: 'Mandara Bank', number: '120045671234', ifsc: 'MDLB0001042', kind: 'SB' };
  const [arjun, nikhil, lakshmi] = ['arjun', 'nikhil', 'lakshmi'].map((name) => server.state.account(name)!);
  const step = { type: 'BSE', completedStep: 'User Details', stepNo: '0', singleModeOfHolding: 'true', optOut: 'true' };
  const who = { arnId: '1042', clientId: arjun.id, panNo: arjun.pan, email: arjun.email, arnNumber: '118042' };
  await post('/api/api/save-robo-step-data', { ...step, ...who });
  onboarding.register(arjun, 'BSE', 'SI', account);
  onboarding.register(nikhil, 'ICEX', 'SI', account);
  onboarding.register(lakshmi, 'NSE', 'SI', account);
  expect(onboarding.isRegistered(arjun, 'BSE')).toBe(true);
  const codeOf = ({ id }: typeof arjun) => registrations.find(({ client }) => client === id)!.code;
  expect(mandates.payableFor(codeOf(nikhil))).toHaveLength(1);
  expect(mandates.atNSE[codeOf(lakshmi)]).toHaveLength(1);
});

test('a forgotten password is changed behind the printed link, which signs the phones out', async () => {
  const forgotten = { username: 'investor', mobile: '9845031041', type: '1' };
  expect(await post('/api/api/check-user-name', { ...forgotten, mobile: '1' })).toMatchObject({ status: 0 });
  await post('/api/api/check-user-name', forgotten);
  const [address, token] = log[0].split(' ').at(-1)!.split('?token=');
  const save = () => fetch(address, { method: 'POST', body: new URLSearchParams({ token, password: 'newpass1' }) });
  expect(await (await save()).text()).toContain('is saved');
  expect(await (await save()).text()).toContain('has not changed');
  expect(await post('/api/api/login', signIn)).toMatchObject({ status: 0 });
  expect(await post('/api/api/login', { ...signIn, password: 'newpass1' })).toMatchObject({ status: 1 });
  const { data } = await post('/api/api/check-client-status', { arnId: '1042', clientId: '310401' });
  expect(Math.abs(data.timestamp - Date.now() / 1000)).toBeLessThan(5);
});

test('a new password signs the client’s other phones out at their next request', async () => {
  const ids = { arnId: '1042', clientId: '310401' };
  const ask = async (path: string, fields: Record<string, string>, cookie = '') => {
    const body = new FormData();
    for (const [name, value] of Object.entries(fields)) body.append(name, value);
    const reply = await fetch(server.url + path, { method: 'POST', headers: { cookie }, body });
    return { status: reply.status, cookie: reply.headers.get('set-cookie')?.split(';')[0] };
  };
  const [{ cookie: phone }, { cookie: other }] = [
    await ask('/api/api/login', signIn),
    await ask('/api/api/login', signIn),
  ];
  const change = { ...ids, newPassword: 'newpass1', oldPassword: signIn.password };
  expect(await ask('/api/api/client-change-password', change, phone)).toMatchObject({ status: 200 });
  expect(await ask(vendrelStatus, ids, phone)).toMatchObject({ status: 200 });
  expect(await ask(vendrelStatus, ids, other)).toEqual({ status: 401, cookie: 'phone=' });
  expect(await ask('/api/api/login', { ...signIn, password: 'newpass1' }, other)).toMatchObject({ status: 200 });
});

const number = (text: string) => Number(text.replaceAll(',', ''));

const home = async (client: string, arn = '1042') =>
  (await post('/api/api/dashboard-client', { arn_id: arn, client_id: client })).data;

test('the family is worth what its members hold, on every screen', async () => {
  const family = await home('310401');
  const report = family.FamilyMFReport;
  const shares: [string, number][] = family.FamilyMemberAllocationData.FamilyMemberAllocation;
  const { Family, Client } = await post('/api/api/mf-report-new', { agent_id: '1042', user_id: '310401', view: '2' });
  const members = await Promise.all(Client.slice(1).map(({ ID }: Reply) => home(ID)));
  const own = members.map((member) => number(member.FamilyMFReport.CurrentValue));

  expect(Client.slice(1).map(({ Valuation }: Reply) => number(Valuation))).toEqual(own);
  expect(shares.slice(1).map(([, value]) => value)).toEqual(own.filter(Boolean));
  expect(Family).toMatchObject({ Valuation: report.CurrentValue, TotalGainLoss: report.ProfitLossAmt });
  const parts: { holdingAmount: number }[] = Family.PortfolioAssetAllocationFamily;
  expect(parts.reduce((sum, { holdingAmount }) => sum + holdingAmount, 0)).toBe(number(Family.Valuation));
  expect(shares.reduce((sum, [, value]) => sum + value, 0)).toBe(number(report.CurrentValue));
  expect(number(report.CurrentValue) - number(report.InvestedAmt)).toBe(number(report.ProfitLossAmt));
  expect(report.familyReportData).toHaveLength(12);
  expect(report.familyReportData.at(-1)).toMatchObject({
    InvestmentAmt: number(report.InvestedAmt),
    CurrentValueAmt: number(report.CurrentValue),
  });
  expect(await home('310401', '2077')).toBeUndefined();
});

test('the sample family belongs to whatever distributor the app is built for', async () => {
  server.state.belongTo({ ...readBrand('kaveri'), displayName: 'Mine & Co', arnID: '5555', arnNumber: '300555' });
  const { data: record } = await post('/api/api/login', signIn);
  expect(record).toMatchObject({ agent_id: 5555, firm_name: 'Mine & Co' });
  expect(await (await fetch(record.agent_logo)).text()).toContain('Mine &#38; Co');
  expect(await home('310401', '5555')).toMatchObject({ FamilyMFReport: {} });
  expect(await postJSON('/kestraN/mfu/v1/get-default-arn', { arn_id: 5555 })).toMatchObject({
    data: { arn_no: '300555' },
  });
  expect(await home('310401')).toBeUndefined();
});

test('an instant withdrawal shows in the balance and in the family’s total', async () => {
  const ids = { arnId: '1042', clientId: '310401' };
  const isNewer = async (date: string) =>
    (await post('/api/api/data-available', { arn_id: '1042', client_id: '310401', last_updated_date: date })).status;
  const before = { total: (await home('310401')).FamilyMFReport, card: await post(vendrelStatus, ids) };
  const seen = String(new Date(Date.now() + 1000));
  expect(await isNewer(seen)).toBe(0);

  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 3600_000 });
  await fetch(before.card.data.atm_url, { method: 'POST', body: new URLSearchParams({ amount: '25,000' }) });
  const after = { total: (await home('310401')).FamilyMFReport, card: await post(vendrelStatus, ids) };
  expect(number(before.card.data.totalAmt) - number(after.card.data.totalAmt)).toBe(25000);
  expect(number(before.total.CurrentValue) - number(after.total.CurrentValue)).toBe(25000);
  expect(await isNewer(seen)).toBe(1);
  const { data } = await post('/api/vendrel-api/get-passbook', { ...ids, folio: after.card.data.folio });
  expect(data[0]).toMatchObject({ trans_type: 'Redemption', amount: '25,000' });
});

test('a SIP for a later day cannot be moved past its first instalment', async () => {
  const inDays = (days: number) => dayjs().startOf('day').add(days, 'day');
  const { id } = server.state.orders.add({
    registration: server.state.registrations.find(({ exchange }) => exchange === 'ICEX')!,
    kind: 'sip',
    scheme: schemes.largeCap,
    folio: '',
    unit: 'amount',
    quantity: new Big(2500),
    executeOn: inDays(5),
    plan: { start: inDays(9), end: inDays(400), every: [1, 'month'], startsToday: false },
  });
  const moveTo = (days: number) =>
    post('/api/transact-online/edit-advance-order', {
      arnId: '1042',
      cardId: id,
      date: inDays(days).format('ddd MMM DD YYYY'),
      amountUnit: '2500',
    });
  expect(await moveTo(10)).toMatchObject({ status: 0, msg: 'The SIP starts before its order goes out.' });
  expect(await moveTo(9)).toMatchObject({ status: 1 });
});

test('both forms of a stored date are read', () => {
  const moment = Date.UTC(2026, 11, 17, 10, 42, 3);
  expect(readPhoneTime('Thu Dec 17 2026 16:12:03 GMT+0530')).toBe(moment);
  expect(readPhoneTime('Thu Dec 17 2026 05:42:03 GMT-0500 (Eastern Standard Time)')).toBe(moment);
  expect(readPhoneTime('12/17/2026, 4:12:03 PM')).toBe(moment);
  expect(readPhoneTime('12/17/2026, 4:12:03\u202fPM')).toBe(moment);
});

test('the web app is served for every page address and learns where the outside services are', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'web-app-'));
  writeFileSync(join(folder, 'index.html'), '<html><head></head></html>');
  const other = await startServer({ webApp: folder, brand: 'ombra' });
  const page = await fetch(`${other.url}/Dashboard`, { headers: { accept: 'text/html' } });
  expect(await page.text()).toContain(`<meta name="outside-services" content="${other.outsideURL}">`);
  expect((await fetch(`${other.url}/..%2f..%2fetc%2fpasswd`)).status).toBe(404);
  await other.close();
});
