import { AxiosError } from 'axios';
import { beforeEach, expect, test, vi } from 'vitest';

import { answerWith } from '@/testing/platform';

import { api, onSessionEnded } from './api';
import { endRequests } from './requestSession';
import { API_URLS } from './urls';

const ended = vi.fn(() => true);

beforeEach(() => {
  ended.mockClear();
  onSessionEnded(ended);
});

test('the product headers go to the platform alone, whatever its address resembles', async () => {
  const seen: Record<string, unknown> = {};
  answerWith(({ url = '', headers }) => {
    seen[url] = headers.get('app-type');
    return {};
  });
  const headers = { 'app-type': 'mine' };
  const lookAlike = API_URLS.login.replace(':4000', ':40001');
  await api({ url: API_URLS.login, headers });
  await api({ url: lookAlike, headers });
  await api({ url: API_URLS.getIPInformation });
  expect(seen).toEqual({
    [API_URLS.login]: 'common',
    [lookAlike]: 'mine',
    [API_URLS.getIPInformation]: undefined,
  });
});

test('a refusal arrives whole, an error status as a failure with its reply', async () => {
  answerWith(() => ({ data: { status: 0, msg: 'No', clientStatus: 7 } }));
  expect(await api({ url: API_URLS.login })).toMatchObject({ end: 'reply', data: { msg: 'No', clientStatus: 7 } });
  answerWith(() => ({ status: 500, data: { msg: 'Broken' } }));
  expect(await api({ url: API_URLS.login })).toMatchObject({ end: 'failed', reply: { status: 500 } });
});

test('a broken connection says "Network" and keeps the request to itself', async () => {
  answerWith((request) => {
    throw new AxiosError('socket hang up', 'ECONNRESET', request);
  });
  const outcome = await api({ url: API_URLS.login, data: { password: 'invest123' } });
  expect(outcome).toMatchObject({ end: 'failed', message: expect.stringContaining('Network') });
  expect(JSON.stringify(outcome)).not.toContain('invest123');
});

test("only the platform's 401 ends the session", async () => {
  answerWith(() => ({ status: 401 }));
  expect(await api({ url: API_URLS.getIPInformation })).toMatchObject({ end: 'failed', reply: { status: 401 } });
  expect(ended).not.toHaveBeenCalled();
  expect(await api({ url: API_URLS.dashboard })).toEqual({ end: 'gone', isTurnedAway: true });
  expect(ended).toHaveBeenCalledOnce();
  // Nobody was signed in: whoever asked hears of it.
  ended.mockReturnValueOnce(false);
  expect(await api({ url: API_URLS.login })).toMatchObject({ end: 'failed', kind: 'status' });
});

test('what an earlier session asked for reaches nobody, and its 401 leaves the present one alone', async () => {
  let answer = () => {};
  answerWith(() => new Promise((resolve) => (answer = () => resolve({ status: 401 }))));
  const asked = api({ url: API_URLS.dashboard });
  await vi.waitFor(() => expect(answer).not.toBe(undefined));
  endRequests();
  answer();
  expect(await asked).toEqual({ end: 'gone' });
  expect(ended).not.toHaveBeenCalled();
});
