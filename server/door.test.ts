/*
 * Sends real HTTP requests to one server that is started once for all the tests. They share its
 * state and its `mistakes`, where a request that fails at the door leaves a line. Tests that
 * provoke such lines take them out again, because later ones expect the list to be empty. The cart
 * and loan tests also show that an endpoint's own refusal is no mistake at the door.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';

import { startServer, type PlatformServer } from './index';

let server: PlatformServer;
const log: string[] = [];

beforeAll(async () => {
  server = await startServer({ log: (line) => log.push(line) });
});
afterAll(() => server.close());

const path = '/api/nse-api/nse-order-place';

const order = {
  paymentModepurchase: 'TR',
  paymentRtgsCodepurchase: 'N0421',
  arnId: '1042',
  clientId: '310401',
  appId: 'A1',
  iin: '5001',
  section: 'purchase',
};

/**
 * `undefined` takes a field out of the sound order. Which fields are due depends on others: `TR`
 * needs the RTGS code, `UPI` rules it out, and a redemption takes no payment mode. The last case
 * therefore drops the code too, so that a single fault is left.
 */
const wrongOrders: [fault: string, changes: Record<string, string | undefined>][] = [
  ['iin is missing', { iin: undefined }],
  ['iin is "undefined", not a text', { iin: 'undefined' }],
  ['clientId is "", not digits', { clientId: '' }],
  ['arnID is unknown here', { arnID: '1042' }],
  ['paymentModepurchase is "ZZ", not one of "OL", "UPI", "TR", "M", "Q"', { paymentModepurchase: 'ZZ' }],
  ['paymentRtgsCodepurchase is missing', { paymentRtgsCodepurchase: undefined }],
  ['paymentRtgsCodepurchase is unknown here', { paymentModepurchase: 'UPI' }],
  ['paymentModepurchase is unknown here', { section: 'redemption', paymentRtgsCodepurchase: undefined }],
];

test.each(wrongOrders)('a form is turned away at the door: %s', async (fault, changes) => {
  // `URLSearchParams` would turn `undefined` into the text "undefined", which is a fault of its
  // own in the table.
  const fields = Object.entries({ ...order, ...changes }).filter(([, value]) => value !== undefined);
  const body = new URLSearchParams(fields as [string, string][]);
  const reply = await fetch(server.url + path, { method: 'POST', body });
  expect(await reply.json()).toEqual({ status: 0, msg: expect.stringContaining(fault) });
  // `splice(0)` returns the lines and empties the list for the next case.
  expect(server.mistakes.splice(0)).toEqual([`POST ${path}: ${fault}`]);
  expect(log.splice(0)).toEqual([`POST ${path}: ${fault}`]);
});

test('a sound form is judged by what it asks for, and JSON is no form', async () => {
  const send = (body: URLSearchParams | string, headers = {}) =>
    fetch(server.url + path, { method: 'POST', headers, body });
  // Status 0 comes from the endpoint this time; the empty `mistakes` below tells the two refusals
  // apart.
  expect(await (await send(new URLSearchParams(order))).json()).toMatchObject({ status: 0 });
  expect(server.mistakes).toEqual([]);
  await send(JSON.stringify(order), { 'content-type': 'application/json' });
  expect(server.mistakes.splice(0)).toEqual([`POST ${path}: a form is due, not JSON`]);
});

async function ask(path: string, fields: Record<string, string> | object, isJSON = false) {
  // For a form, `fetch` sets the content type itself from the `URLSearchParams` body.
  const headers = isJSON ? { 'content-type': 'application/json' } : undefined;
  const body = isJSON ? JSON.stringify(fields) : new URLSearchParams(fields as Record<string, string>);
  return (await fetch(server.url + path, { method: 'POST', headers, body })).json();
}

test('a line of BSE’s cart is its client’s alone', async () => {
  const owner = { clientId: '310401', type: '1', bseClientCode: 'NADK0401', bseMemberId: '14021' };
  const line = {
    ...owner,
    arnId: '1042',
    folioNo: '',
    buySellType: 'FRESH',
    schemeType: 'Equity',
    schemeCodes: 'SHY101-GR,SHY101-GR-L1',
    orderDate: new Date().toLocaleDateString('en-US', {
      day: '2-digit',
      month: 'short',
      year: 'numeric',
      timeZone: 'Asia/Kolkata',
    }),
    schemeName: 'Sahyadri Large Cap Fund - Growth',
    dpTxn: 'p',
    section: 'purchase',
    amount: '7500',
  };
  expect(await ask('/api/api/add-order-to-card', line)).toMatchObject({ status: 1 });
  // The id is read from the server's state, since the steps below need it to name the line.
  const [{ id }] = server.state.orders.of([{ id: '310401' }], 'BSE', 'cart');
  const remove = '/api/api/bse-delete-scheme-form-card';
  expect(await ask(remove, { arnId: '2077', cardId: id })).toMatchObject({ status: 0 });
  const place = (changes: object) =>
    ask('/api/api/consolidate-place-order-section-wise', { ...owner, arnId: '1042', cardIds: id, ...changes });
  // Each attempt changes one part of the owner. The sound one comes last and shows that the
  // refused ones left the line in the cart.
  for (const foreign of [{ arnId: '2077' }, { clientId: '310402' }, { bseMemberId: '77021' }]) {
    expect(await place(foreign)).toMatchObject({ status: 0 });
  }
  expect(await place({})).toMatchObject({ status: 1 });
  expect(server.mistakes).toEqual([]);
});

test('a loan needs a number whose one-time password came back', async () => {
  const under = '/kestraN/las/v1';
  const phone = { identifierValue: '9845031042', identifierType: 'PHONE_NUMBER' };
  const { referenceId } = (await ask(`${under}/send-otp`, phone, true)).data;
  const person = { fullName: 'Sunita Nadkarni', pan: 'AGTPN7730C', dob: '03-Feb-1974', mobileNumber: '9845031042' };
  // `referenceId` ties the application to the password sent to the same number; `changes` come
  // last and so win.
  const apply = (changes = {}) =>
    ask(`${under}/create-las-client`, { arnId: 1042, clientId: '310402', ...person, referenceId, ...changes }, true);
  expect(await apply()).toMatchObject({ status: false });
  expect(await ask(`${under}/verify-otp`, { otp: '123456', referenceId }, true)).toMatchObject({ status: true });
  // The number is verified by now, so the birth date alone causes this refusal, and the same
  // reference still works afterwards.
  expect(await apply({ dob: '03-Feb-2020' })).toMatchObject({ status: false });
  expect(await apply()).toMatchObject({ status: true });
  expect(server.mistakes).toEqual([]);
});
