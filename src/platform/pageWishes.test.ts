import { createContext, runInContext } from 'node:vm';

import { beforeEach, expect, test, vi } from 'vitest';

import { logoutActions } from '@/session/sessionActions';

import type { AlertContent } from './shownMessages';

const alerts = vi.hoisted(() => [] as AlertContent[]);
vi.mock('./alert', () => ({ openAlert: (alert: AlertContent) => void alerts.push(alert), dropAlerts: () => {} }));
const { answerWish, askFirst } = await import('./pageWishes');

beforeEach(() => void alerts.splice(0));

/** A page of another party, in which the app's script runs before its own. */
function visit(address: string) {
  const events = new EventTarget();
  const page = createContext({
    addEventListener: events.addEventListener.bind(events),
    dispatchEvent: events.dispatchEvent.bind(events),
    CustomEvent,
    DOMException,
    navigator: {
      geolocation: {
        getCurrentPosition: (onPosition: (place: string) => void) => onPosition('Pune'),
        watchPosition: () => 7,
        clearWatch: () => {},
      },
      mediaDevices: { getUserMedia: async () => 'a film' },
    },
    ReactNativeWebView: {
      postMessage: (message: string) => answerWish(message, address, (script) => runInContext(script, page)),
    },
  });
  runInContext(`globalThis.window = globalThis; ${askFirst}`, page);
  const run = (script: string) => runInContext(`new Promise((resolve) => ${script})`, page) as Promise<unknown>;
  return {
    locate: () => run('navigator.geolocation.getCurrentPosition(resolve, ({ code }) => resolve(code))'),
    film: () => run('navigator.mediaDevices.getUserMedia({}).then(resolve, ({ name }) => resolve(name))'),
  };
}

function answer(button: string) {
  const { title, buttons } = alerts.shift()!;
  buttons.find(({ text }) => text === button)!.onPress!();
  return title;
}

test('each origin asks for the position, once, and for the camera by itself', async () => {
  const place = visit('https://lender.example/kyc?step=1').locate();
  expect(answer('Allow')).toBe('lender.example');
  expect(await place).toBe('Pune');

  const next = visit('https://lender.example/kyc?step=2');
  expect(await next.locate()).toBe('Pune');
  const film = next.film();
  answer("Don't Allow");
  expect(await film).toBe('NotAllowedError');

  const other = visit('https://lender.example.net/').locate();
  expect(answer("Don't Allow")).toBe('lender.example.net');
  expect(await other).toBe(1);
  expect(alerts).toEqual([]);
});

test('the next investor on this phone is asked anew, also after an answer that came too late', async () => {
  const address = 'https://broker.example/kyc';
  const first = visit(address);
  first.locate();
  answer('Allow');
  first.film();
  logoutActions();
  answer('Allow');

  const next = visit(address);
  const [place, film] = [next.locate(), next.film()];
  answer("Don't Allow");
  answer("Don't Allow");
  expect([await place, await film]).toEqual([1, 'NotAllowedError']);
});

test('what else a page says is not for the app to answer', () =>
  expect(['{"wish":"money"}', '{"wish":null}', 'null', 'done'].map((text) => answerWish(text, '', () => {}))).toEqual([
    false,
    false,
    false,
    false,
  ]));
