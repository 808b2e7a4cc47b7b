import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { queryClient } from '@/api/queries';
import { ifOne, type Question } from '@/api/questions';
import { openAlert } from '@/platform/alert';
import { setClientID } from '@/session/sessionStore';
import { answerWith } from '@/testing/platform';
import { emptyStorage, stored } from '@/testing/storage';

import { listing, sendOut } from './waiting';

vi.mock('@/platform/alert', () => ({ openAlert: vi.fn() }));
const alerts = vi.mocked(openAlert);

const cart = { name: 'BSE', idsIn: (ids: string[]) => ids, openLog: () => {} };
const list = listing(
  { url: 'https://platform.example/cart', read: ({ status, data }) => (status ? (data as string[]) : undefined) },
  cart,
);
const order: Question<true> = { url: 'https://platform.example/place', read: ifOne(() => true) };

/** What the platform lists, and how it answers each placing: by a yes, a no, or not at all. */
let waiting: string[];
let isRefused: boolean;
let replies: (0 | 1 | undefined)[];
let sent: number;

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  alerts.mockReset();
  queryClient.clear();
  await emptyStorage();
  setClientID('7');
  waiting = ['1', '2'];
  isRefused = false;
  sent = 0;
  answerWith(({ url }) => {
    if (url === list.url) return { data: isRefused ? { status: 0, data: [] } : { status: 1, data: [...waiting] } };
    const status = replies[sent++];
    if (status === undefined) throw new Error('broken');
    return { data: { status, msg: 'Said.' } };
  });
});
afterEach(() => void vi.useRealTimers());

const place = (...ids: string[]) => sendOut(order, ids, { ...cart, list });
const minutes = (count: number) => vi.setSystemTime(Date.now() + count * 60_000);

test.each([
  ['a lost reply', undefined, 1, 'called off'],
  ['a yes', 1, 1, 'called off'],
  ['a no', 0, 1, 'accepted'],
  ['a lost reply long ago', undefined, 2, 'accepted'],
  ['a yes long ago', 1, 2, 'accepted'],
] as const)(
  '%s: what still stands in the cart goes out again after a question, as long as it may be on its way',
  async (_, reply, after, end) => {
    replies = [reply, 1, 1];
    await place('1');
    // Another one is no second try.
    expect(await place('2')).toMatchObject({ end: 'accepted' });
    minutes(after);
    alerts.mockImplementationOnce(({ buttons }) => buttons[0].onPress?.());
    expect(await place('1')).toMatchObject({ end });
  },
);

test('what has left the cart without a reply is told of once, and does not go out again', async () => {
  replies = [undefined];
  const left = place('1', '2');
  waiting = ['2'];
  expect(await left).toEqual({ end: 'arrived' });
  await vi.waitFor(() => expect(alerts).toHaveBeenCalledOnce());
  expect(alerts.mock.lastCall![0].message).toContain('most likely they have gone to the exchange');
  // The other one may still follow.
  const marks = Object.keys(await stored()).filter((name) => name.startsWith('unansweredAct'));
  expect(marks).toEqual([expect.stringMatching(/ 2$/)]);
});

test('a refused listing settles nothing', async () => {
  replies = [undefined, 1];
  isRefused = true;
  expect(await place('1')).toMatchObject({ end: 'lost' });
  isRefused = false;
  alerts.mockImplementationOnce(({ buttons }) => buttons[0].onPress?.());
  expect(await place('1')).toEqual({ end: 'called off' });
});
