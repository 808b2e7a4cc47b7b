import { beforeEach, expect, test, vi } from 'vitest';

import { onSessionEnded } from '@/api/api';
import { queryClient } from '@/api/queries';
import { ifOne, listOrNone, type Question } from '@/api/questions';
import { endRequests } from '@/api/requestSession';
import { API_URLS } from '@/api/urls';
import { openAlert } from '@/platform/alert';
import { keyValueStore } from '@/platform/keyValueStore';
import { fetchAnswer, refetchAnswer } from '@/session/answers';
import { setClientID } from '@/session/sessionStore';
import { answerWith } from '@/testing/platform';
import { emptyStorage } from '@/testing/storage';

import { evidenceIn, proofIn, sendOnce, type Act, type Entry } from './sendOnce';

vi.mock('@/platform/alert', () => ({ openAlert: vi.fn() }));
const alerts = vi.mocked(openAlert);

const order = (amount: string): Question<string> => ({
  url: 'https://platform.example/order',
  form: { amount },
  read: ifOne(() => 'placed'),
});

const taken = { data: { status: 1 } };
const lost = new Error('broken');
const noWord = { data: {} };
const page = { data: '<html>Sign in to the network</html>' };
const gatewayGaveUp = { status: 504, data: { message: 'Endpoint request timed out' } };
const no = { status: 400, data: { message: 'The market is closed.' } };

let sent: number;
function answer(...replies: (Error | { status?: number; data: unknown })[]) {
  answerWith(() => {
    const reply = replies[sent++]!;
    if (reply instanceof Error) throw reply;
    return reply;
  });
}

/** The platform's list, which lacks the first entry until the act has arrived. */
let list: Entry[] | undefined;
const before: Entry = { id: '1', text: 'An older order' };
const mine: Entry = { id: '2', text: 'SIP ₹500' };
const evidence: Act['evidence'] = { known: () => undefined, now: async () => list };
const cart: Act = { subject: 'cart', what: 'Your order', evidence, isForCart: true };
const payout: Act = { subject: 'payout', what: 'Your withdrawal' };

const press = (text: string) =>
  alerts.mockImplementationOnce(({ buttons }) => buttons.find((button) => button.text === text)!.onPress?.());

beforeEach(async () => {
  alerts.mockReset();
  queryClient.clear();
  await emptyStorage();
  setClientID('7');
  list = [before];
  sent = 0;
});

test.each([
  ['a broken connection', lost, 'lost'],
  ['a record without a word', noWord, 'lost'],
  ['an empty reply', { data: '' }, 'lost'],
  ['a page of something on the way', page, 'lost'],
  ['a gateway that gave up', gatewayGaveUp, 'lost'],
  ['an error without a reason', { status: 400, data: {} }, 'lost'],
  ['an error with its reason', no, 'refused'],
  ['a refusal', { data: { status: 0, msg: 'No.' } }, 'refused'],
  ['an empty status', { data: { status: null } }, 'lost'],
  ['a refusal without a reason', { data: { status: false } }, 'refused'],
  ['a yes of another kind', { data: { status: true } }, 'lost'],
  ['a yes', taken, 'accepted'],
])('%s: only what is lost is asked about at the next try', async (_, reply, end) => {
  answer(reply, taken);
  expect(await sendOnce(order('500'), payout)).toMatchObject({ end });
  press('Cancel');
  expect(await sendOnce(order('900'), payout)).toMatchObject({ end: end === 'lost' ? 'called off' : 'accepted' });
});

test('a no says nothing of an earlier try, which may have arrived', async () => {
  answer(lost, no);
  await sendOnce(order('500'), payout);
  press('Send again');
  expect(await sendOnce(order('500'), payout)).toMatchObject({ end: 'refused' });
  press('Cancel');
  expect(await sendOnce(order('400'), payout)).toEqual({ end: 'called off' });
});

test('what the list shows after a lost reply is the investor’s to judge, whatever the amount by then', async () => {
  answer(lost, lost, taken);
  expect(await sendOnce(order('500'), cart)).toMatchObject({ end: 'lost' });
  list = [mine, before];
  press('That was it');
  expect(await sendOnce(order('600'), cart)).toEqual({ end: 'arrived' });
  expect(alerts.mock.lastCall![0].message).toContain('SIP ₹500');
  expect(alerts.mock.lastCall![0].message).not.toContain('An older order');
  expect(sent).toBe(1);

  expect(await sendOnce(order('700'), cart)).toMatchObject({ end: 'lost' });
  list = [{ id: '3', text: 'From another phone' }, ...list];
  press('Send mine too');
  expect(await sendOnce(order('700'), cart)).toMatchObject({ end: 'accepted' });
});

test.each([
  ['behind the question', 3, 1],
  ['after the second try', 4, 2],
])('what a list that was lost shows %s is the investor’s to judge', async (_, looksLost, tries) => {
  answer(lost, lost);
  let looks = 0;
  const evidence = { known: () => undefined, now: async () => (looks++ < looksLost ? undefined : [mine]) };
  await sendOnce(order('500'), { ...cart, evidence });
  press('Send again');
  press('That was it');
  expect(await sendOnce(order('500'), { ...cart, evidence })).toEqual({ end: 'arrived' });
  expect(sent).toBe(tries);
});

test('what another list shows says nothing about a try whose reply got lost', async () => {
  answer(lost, taken);
  const through = (name: string, entries: Entry[]): Act => ({
    ...payout,
    evidence: { list: name, known: () => undefined, now: async () => entries },
  });
  await sendOnce(order('500'), through('NSE', [before]));
  press('Send again');
  expect(await sendOnce(order('500'), through('MFU', [mine]))).toMatchObject({ end: 'accepted' });
});

test('an arrival is seen right after the lost reply, and proof needs no question', async () => {
  answer(lost, lost);
  const arriving = (isProof: boolean): Act => {
    let shown = [before];
    const now = async () => {
      const present = shown;
      shown = [mine, before];
      return present;
    };
    return { ...cart, evidence: { known: () => undefined, now, isProof } };
  };
  press('That was it');
  expect(await sendOnce(order('500'), arriving(false))).toEqual({ end: 'arrived' });
  expect(await sendOnce(order('500'), arriving(true))).toEqual({ end: 'arrived' });
  expect(alerts).toHaveBeenCalledTimes(1);
});

test('proof that may have stood there before, which nobody could see, is the investor’s to judge', async () => {
  answer(lost);
  const proofs = ['mail until Friday', undefined];
  press('That was it');
  const proof = proofIn(async () => (proofs.length > 1 ? proofs.pop() : proofs[0]), { mayStandBefore: true });
  expect(await sendOnce(order('500'), { ...payout, evidence: proof })).toEqual({ end: 'arrived' });
  expect(alerts.mock.lastCall![0].message).toContain('• Your withdrawal');
});

test('what only lies in a cart goes out again where the list has nothing new, money does not', async () => {
  answer(lost, taken, lost);
  await sendOnce(order('500'), cart);
  expect(await sendOnce(order('500'), cart)).toMatchObject({ end: 'accepted' });
  const sale = { ...cart, isForCart: false };
  await sendOnce(order('500'), sale);
  press('Cancel');
  expect(await sendOnce(order('500'), sale)).toEqual({ end: 'called off' });
  expect(sent).toBe(3);
});

test('the mark outlives the app and the session, for the same investor alone', async () => {
  answer(lost, taken, taken);
  await sendOnce(order('500'), payout);
  queryClient.clear();
  endRequests();
  setClientID('8');
  expect(await sendOnce(order('500'), payout)).toMatchObject({ end: 'accepted' });
  setClientID('7');
  press('Cancel');
  expect(await sendOnce(order('500'), payout)).toEqual({ end: 'called off' });
});

test('a sign-out while the investor is asked ends the act, and sends nothing', async () => {
  answer(lost);
  await sendOnce(order('500'), payout);
  alerts.mockImplementationOnce(() => endRequests());
  expect(await sendOnce(order('500'), payout)).toEqual({ end: 'gone' });
  expect(sent).toBe(1);
});

test('the platform’s own 401 is a no; what another request’s 401 has cut off may have gone through', async () => {
  onSessionEnded(() => {
    endRequests();
    return true;
  });
  const onPlatform = { ...order('500'), url: API_URLS.dashboard };
  answer({ status: 401, data: {} }, taken);
  expect(await sendOnce(onPlatform, payout)).toMatchObject({ end: 'gone' });
  expect(await sendOnce(onPlatform, payout)).toMatchObject({ end: 'accepted' });

  answerWith(async () => {
    endRequests();
    return taken;
  });
  expect(await sendOnce(onPlatform, payout)).toMatchObject({ end: 'gone' });
  press('Cancel');
  expect(await sendOnce(onPlatform, payout)).toEqual({ end: 'called off' });
});

test('a phone without free room asks as any other', async () => {
  answer(lost, taken);
  const full = vi.spyOn(keyValueStore, 'set').mockRejectedValue(new Error('The store is full'));
  expect(await sendOnce(order('500'), payout)).toMatchObject({ end: 'lost' });
  press('Send again');
  expect(await sendOnce(order('500'), payout)).toMatchObject({ end: 'accepted' });
  expect(alerts).toHaveBeenCalledOnce();
  full.mockRestore();
});

test('an act that has succeeded is no evidence of the next one, which never left', async () => {
  const sales: Question<Entry[]> = { url: 'https://platform.example/sales', read: ({ data }) => data as Entry[] };
  const placed: Entry[] = [];
  const replies = [taken, lost];
  answerWith(({ url }) => {
    if (url === sales.url) return { data: { data: [...placed] } };
    const reply = replies.shift()!;
    if (reply instanceof Error) throw reply;
    placed.push(mine);
    return reply;
  });
  await fetchAnswer(sales);
  const sale: Act = { ...payout, evidence: evidenceIn(sales, (entries) => entries) };
  expect(await sendOnce(order('500'), sale)).toMatchObject({ end: 'accepted' });
  expect(await sendOnce(order('500'), sale)).toMatchObject({ end: 'lost' });
  expect(alerts).not.toHaveBeenCalled();
});

test('a list that somebody else asks for meanwhile proves nothing by what was known of it', async () => {
  const inCart: Question<Entry[]> = { url: 'https://platform.example/cart', read: ({ data }) => data as Entry[] };
  const act = { ...cart, evidence: evidenceIn(inCart, (entries) => entries) };
  let isOvertaken = false;
  answerWith(({ url }) => {
    if (url !== inCart.url) throw lost;
    if (isOvertaken) void refetchAnswer(inCart);
    isOvertaken = false;
    return { data: { data: [before] } };
  });
  await sendOnce(order('500'), act);
  isOvertaken = true;
  press('Cancel');
  expect(await sendOnce(order('500'), act)).toEqual({ end: 'called off' });
});

test('a list that is refused reads as an empty one, and proves nothing', async () => {
  const later: Question<Entry[]> = {
    url: 'https://platform.example/later',
    read: listOrNone(({ id }) => ({ id: String(id), text: '' })),
  };
  const act = { ...cart, evidence: evidenceIn(later, (entries) => entries) };
  answerWith(({ url }) => {
    if (url === later.url) return { data: { status: 0, msg: 'Please try again later.' } };
    throw lost;
  });
  expect(await sendOnce(order('500'), act)).toMatchObject({ end: 'lost' });
  press('Cancel');
  expect(await sendOnce(order('500'), act)).toEqual({ end: 'called off' });
});

test.each([[[before]], [undefined]])('what arrives while the question stands there is seen: %j', async (atFirst) => {
  answer(lost);
  const sale: Act = { ...payout, evidence };
  await sendOnce(order('500'), sale);
  list = atFirst;
  alerts.mockImplementationOnce(({ buttons }) => {
    list = [mine, before];
    buttons.find(({ text }) => text === 'Send again')!.onPress?.();
  });
  press('That was it');
  expect(await sendOnce(order('500'), sale)).toEqual({ end: 'arrived' });
  expect(sent).toBe(1);
});

test.each([
  ['as they are', ['1'], [lost], '1', undefined],
  ['before they were corrected', ['1'], [lost], '2', true],
  ['in one of two versions', ['1', '2'], [lost, lost], '2', true],
  ['before a correction that was refused', ['1', '2'], [lost, no], '2', true],
])('papers that have arrived %s', async (_, tries, replies, last, isOther) => {
  answer(...replies);
  let isThere = false;
  const evidence = proofIn(async () => isThere);
  const send = (account: string) => sendOnce(order('500'), { ...payout, evidence, papers: { account } });
  for (const account of tries) {
    press('Send again');
    await send(account);
  }
  isThere = true;
  expect(await send(last)).toEqual({ end: 'arrived', ...(isOther && { isOther }) });
  expect(sent).toBe(tries.length);
});

test('who leaves after it has gone out hears that its reply is lost, and not that nothing was sent', async () => {
  let isThere = true;
  answerWith(() => {
    isThere = false;
    list = [mine, before];
    throw lost;
  });
  expect(await sendOnce(order('500'), { ...cart, isWanted: () => isThere })).toMatchObject({ end: 'lost' });
  expect(alerts).not.toHaveBeenCalled();
});

test('once the investor has gone nothing leaves, nor where a last look finds something else', async () => {
  answer(lost, taken);
  const gone = { ...payout, isWanted: () => false };
  expect(await sendOnce(order('500'), gone)).toEqual({ end: 'called off' });
  expect(await sendOnce(order('500'), { ...payout, isAsSeen: async () => false })).toEqual({ end: 'called off' });
  expect(sent).toBe(0);
  await sendOnce(order('500'), payout);
  expect(await sendOnce(order('500'), gone)).toEqual({ end: 'called off' });
  expect(alerts).not.toHaveBeenCalled();
  press('Send again');
  expect(await sendOnce(order('500'), payout)).toMatchObject({ end: 'accepted' });
});
