import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { queryClient } from '@/api/queries';
import { ifOne, type Question } from '@/api/questions';
import { openAlert } from '@/platform/alert';
import { fetchAnswer, keepAnswer } from '@/session/answers';
import { setClientID } from '@/session/sessionStore';
import { answerWith } from '@/testing/platform';
import { emptyStorage, stored } from '@/testing/storage';

import { twinLog } from './twinLog';
import { sendOut } from './waiting';

vi.mock('@/platform/alert', () => ({ openAlert: vi.fn() }));
const alerts = vi.mocked(openAlert);

const url = 'https://platform.example/future';
const list = twinLog({
  name: 'BSE',
  openLog: () => {},
  currentTransactions: '',
  futureTransactions: url,
  deleteFutureTransaction: '',
  editFutureTransaction: '',
  executeFutureTransaction: '',
}).future();
const order: Question<true> = { url: 'https://platform.example/place', read: ifOne(() => true) };

/** What the platform lists, and how it answers each placing: by a yes, a no, or not at all. */
let waiting: string[];
let amount: string;
let isRefused: boolean;
let replies: (0 | 1 | undefined)[];
let sent: number;
let onSent: () => void;

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  alerts.mockReset();
  queryClient.clear();
  await emptyStorage();
  setClientID('7');
  waiting = ['1', '2'];
  amount = '5000';
  isRefused = false;
  sent = 0;
  onSent = () => {};
  answerWith((request) => {
    if (request.url === url && isRefused) return { data: { status: 0, msg: 'Please try again later.' } };
    if (request.url === url) return { data: { status: 1, data: waiting.map((cardId) => ({ cardId, amount })) } };
    const status = replies[sent++];
    onSent();
    if (status === undefined) throw new Error('broken');
    return { data: { status, msg: 'Said.' } };
  });
  await fetchAnswer(list);
});
afterEach(() => void vi.useRealTimers());

const place = (...ids: string[]) => sendOut(order, ids, list, () => true);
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
    alerts.mockImplementationOnce(({ buttons }) => buttons[0]?.onPress?.());
    expect(await place('1')).toMatchObject({ end });
  },
);

test('what has left the list without a reply is told of once, and does not go out again', async () => {
  replies = [undefined];
  onSent = () => (waiting = ['2']);
  expect(await place('1', '2')).toEqual({ end: 'arrived' });
  await vi.waitFor(() => expect(alerts).toHaveBeenCalledOnce());
  expect(alerts.mock.lastCall![0].message).toContain('most likely they have gone to the exchange');
  // The other one may still follow.
  const marks = Object.keys(await stored()).filter((name) => name.startsWith('unansweredAct'));
  expect(marks).toEqual([expect.stringMatching(/ 2$/)]);
});

test.each([
  ['stays', true],
  ['leaves', false],
])(
  'whoever taps again on what has left since, and %s, hears where it is, and not that nothing was placed',
  async (_, stays) => {
    replies = [undefined];
    expect(await place('1')).toMatchObject({ end: 'lost' });
    waiting = ['2'];
    expect(await sendOut(order, ['1'], list, () => stays)).toEqual({ end: 'arrived' });
    await vi.waitFor(() => expect(alerts).toHaveBeenCalledOnce());
    expect(alerts.mock.lastCall![0].message).toContain('most likely they have gone to the exchange');
    expect(sent).toBe(1);
  },
);

test('a refused listing settles nothing', async () => {
  replies = [undefined, 1];
  onSent = () => (isRefused = true);
  expect(await place('1')).toEqual({ end: 'arrived' });
  expect(alerts.mock.lastCall![0].message).toContain('may have gone');
  isRefused = false;
  await fetchAnswer(list);
  alerts.mockImplementationOnce(({ buttons }) => buttons[0]?.onPress?.());
  expect(await place('1')).toEqual({ end: 'called off' });
  expect(sent).toBe(1);
});

test.each([
  ['is another one', () => (amount = '50000'), 'called off'],
  ['is no longer there', () => (waiting = ['2']), 'called off'],
  ['was no longer there before', () => keepAnswer(list, []), 'called off'],
  ['cannot be looked at', () => (isRefused = true), 'lost'],
])('an order that %s by then does not leave', async (_, happen, end) => {
  happen();
  expect(await place('1')).toMatchObject({ end });
  expect(alerts).toHaveBeenCalledTimes(end === 'lost' ? 0 : 1);
  expect(sent).toBe(0);
});
