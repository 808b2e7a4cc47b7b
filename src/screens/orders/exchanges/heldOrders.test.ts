import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { appState } from '@/session/appState';

import { holdOrders, releaseHeld } from './heldOrders';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('a listing frees what an exchange has had time for when it was asked for, and nothing of another list', () => {
  const held = () => Object.keys(appState().heldOrders).map((name) => name.replace('\n', ' '));
  const before = Date.now();
  holdOrders('BSE', ['1', '2'], 6);
  holdOrders('BSE future', ['1']);
  vi.advanceTimersByTime(6000);
  releaseHeld('BSE', before);
  expect(held()).toEqual(['BSE 1', 'BSE 2', 'BSE future 1']);
  releaseHeld('BSE', Date.now());
  expect(held()).toEqual(['BSE future 1']);
});
