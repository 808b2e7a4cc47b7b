import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { answerWith } from '@/testing/platform';

import { appState } from './appState';
import { fetchAppMasterData } from './masterData';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('the master data are tried four times, ten seconds apart', async () => {
  const asked: number[] = [];
  const start = Date.now();
  answerWith(() => {
    asked.push(Date.now() - start);
    throw new Error('no network');
  });
  void fetchAppMasterData();
  await vi.advanceTimersByTimeAsync(120_000);
  expect(asked).toEqual([0, 10_000, 20_000, 30_000]);
});

test('links replace the former ones whole, and an empty list changes nothing', async () => {
  const links = { camsOnlineCASRequestLink: 'https://registrar.example/cas' };
  answerWith(() => ({ data: { status: 1, data: { links } } }));
  await fetchAppMasterData();
  answerWith(() => ({ data: { status: 1, data: { links: {} } } }));
  await fetchAppMasterData();
  expect(appState().links).toEqual(links);
});
