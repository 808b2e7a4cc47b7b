import { beforeEach, expect, test, vi } from 'vitest';

import { queryClient } from '@/api/queries';
import { ifOne, type Question } from '@/api/questions';
import { endRequests } from '@/api/requestSession';
import { openAlert } from '@/platform/alert';
import { answerWith } from '@/testing/platform';

import { sendOnce } from './sendOnce';

vi.mock('@/platform/alert', () => ({ openAlert: vi.fn() }));

const order = (amount: string): Question<string> => ({
  url: 'https://platform.example/order',
  form: { amount },
  read: ifOne(() => 'placed'),
});

let sent: number;
function answer(...ends: ('lost' | 'placed')[]) {
  answerWith(() => {
    sent++;
    if (ends.shift() === 'lost') throw new Error('broken');
    return { data: { status: 1 } };
  });
}

beforeEach(() => {
  queryClient.clear();
  sent = 0;
});

test('after a lost reply the app looks before the same order goes out again', async () => {
  answer('lost', 'placed', 'placed');
  expect(await sendOnce(order('500'))).toMatchObject({ end: 'lost' });
  expect(await sendOnce(order('500'), { look: async () => true })).toEqual({ end: 'arrived' });
  expect(sent).toBe(1);
  expect(await sendOnce(order('500'))).toMatchObject({ end: 'accepted' });
});

test('where it is to look at once, one try is enough', async () => {
  answer('lost', 'lost', 'placed');
  const arrives = (isThere: boolean) => ({ looksAtOnce: true, look: async () => isThere });
  expect(await sendOnce(order('500'), arrives(false))).toMatchObject({ end: 'lost' });
  expect(await sendOnce(order('700'), arrives(true))).toEqual({ end: 'arrived' });
  expect(await sendOnce(order('700'), arrives(true))).toMatchObject({ end: 'accepted' });
});

test('what never arrived goes out again, and another order at once', async () => {
  answer('lost', 'placed', 'placed');
  await sendOnce(order('500'));
  expect(await sendOnce(order('700'))).toMatchObject({ end: 'accepted' });
  expect(await sendOnce(order('500'), { look: async () => false })).toMatchObject({ end: 'accepted' });
});

test('where nobody can tell, the investor decides', async () => {
  answer('lost', 'placed');
  await sendOnce(order('500'));
  const press = (button: number) =>
    vi.mocked(openAlert).mockImplementationOnce(({ buttons }) => void buttons[button].onPress?.());
  press(0);
  expect(await sendOnce(order('500'))).toEqual({ end: 'called off' });
  expect(sent).toBe(1);
  press(1);
  expect(await sendOnce(order('500'))).toMatchObject({ end: 'accepted' });
});

test('a sign-out while the app looks, or while it asks, sends nothing more', async () => {
  answer('lost');
  await sendOnce(order('500'));
  const look = async () => {
    endRequests();
    return undefined;
  };
  expect(await sendOnce(order('500'), { look })).toEqual({ end: 'gone' });
  vi.mocked(openAlert).mockImplementationOnce(({ buttons }) => {
    endRequests();
    buttons[1].onPress?.();
  });
  expect(await sendOnce(order('500'))).toEqual({ end: 'gone' });
  expect(sent).toBe(1);
});
