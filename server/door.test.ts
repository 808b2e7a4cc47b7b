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
  const fields = Object.entries({ ...order, ...changes }).filter(([, value]) => value !== undefined);
  const body = new URLSearchParams(fields as [string, string][]);
  const reply = await fetch(server.url + path, { method: 'POST', body });
  expect(await reply.json()).toEqual({ status: 0, msg: expect.stringContaining(fault) });
  expect(server.mistakes.splice(0)).toEqual([`POST ${path}: ${fault}`]);
  expect(log.splice(0)).toEqual([`POST ${path}: ${fault}`]);
});

test('a sound form is judged by what it asks for, and JSON is no form', async () => {
  const send = (body: URLSearchParams | string, headers = {}) =>
    fetch(server.url + path, { method: 'POST', headers, body });
  expect(await (await send(new URLSearchParams(order))).json()).toMatchObject({ status: 0 });
  expect(server.mistakes).toEqual([]);
  await send(JSON.stringify(order), { 'content-type': 'application/json' });
  expect(server.mistakes.splice(0)).toEqual([`POST ${path}: a form is due, not JSON`]);
});
