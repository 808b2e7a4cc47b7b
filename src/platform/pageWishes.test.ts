/*
 * Runs the script askFirst in a bare JavaScript context that plays a web page, and ties it to
 * answerWish directly. A call in the page posts a wish, answerWish adds a question to the list of
 * alerts, and pressing a button runs a script that settles the page's promise. Allowed rights live
 * in a module and outlast a single test, so one that expects a question needs a host that has not
 * been allowed yet.
 */
import { createContext, runInContext } from 'node:vm';

import { beforeEach, expect, test, vi } from 'vitest';

import { logoutActions } from '@/session/sessionActions';

import type { AlertContent } from './shownMessages';

/**
 * Mock factories run before the module's other code, so what they use has to be hoisted too.
 */
const alerts = vi.hoisted(() => [] as AlertContent[]);
// As dropAlerts does nothing here, a question stays open after a sign-out and can still be
// answered late.
vi.mock('./alert', () => ({ openAlert: (alert: AlertContent) => void alerts.push(alert), dropAlerts: () => {} }));
const requestPermission = vi.hoisted(() => vi.fn());
vi.mock('./permissionService', () => ({ requestPermission }));
const { answerWish, askFirst } = await import('./pageWishes');

beforeEach(() => void alerts.splice(0));

/** A page of another party, in which the app's script runs before its own. */
function visit(address: string) {
  const events = new EventTarget();
  const places = { getCurrentPosition: (onPosition: (place: string) => void) => onPosition('Pune') };
  const films = { getUserMedia: async () => 'a film' };
  const oldFilms = { webkitGetUserMedia: (_: object, onFilm: (film: string) => void) => onFilm('a film') };
  const page = createContext({
    addEventListener: events.addEventListener.bind(events),
    dispatchEvent: events.dispatchEvent.bind(events),
    ...{ crypto, CustomEvent, DOMException },
    Geolocation: { prototype: places },
    MediaDevices: { prototype: films },
    Navigator: { prototype: oldFilms },
    navigator: Object.assign(Object.create(oldFilms), { geolocation: places, mediaDevices: films }),
  });
  /** What the page, or a frame in it, tells the app. */
  const tell = (message: string, from = address) => answerWish(message, from, (script) => runInContext(script, page));
  // Has to exist before the script runs, which binds postMessage straight away.
  page.ReactNativeWebView = { postMessage: (message: string) => tell(message) };
  runInContext(`globalThis.window = globalThis; ${askFirst}`, page);
  const run = (script: string) => runInContext(`new Promise((resolve) => ${script})`, page) as Promise<unknown>;
  return {
    tell,
    locate: () => run('navigator.geolocation.getCurrentPosition(resolve, ({ code }) => resolve(code))'),
    film: () => run('navigator.mediaDevices.getUserMedia({}).then(resolve, ({ name }) => resolve(name))'),
    /** Taps a field that takes a photo, and gives what opens. */
    photograph: () =>
      new Promise((resolve) => {
        const attributes = new Set(['capture']);
        const field = {
          type: 'file',
          hasAttribute: (name: string) => attributes.has(name),
          removeAttribute: (name: string) => attributes.delete(name),
          click() {
            // The script finds the field through composedPath, which would otherwise give the
            // event target instead of this object.
            const tap = Object.assign(new Event('click', { cancelable: true }), { composedPath: () => [field] });
            // False means that the script has held the tap back. The promise then waits for the
            // second click, which the script makes once it has its answer.
            if (events.dispatchEvent(tap)) resolve(attributes.has('capture') ? 'camera' : 'gallery');
          },
        };
        field.click();
      }),
    filmAsOfOld: () => run('navigator.webkitGetUserMedia({}, resolve, ({ name }) => resolve(name))'),
  };
}

function answer(button: string) {
  // Takes the oldest question. It is there already, since the page's call reaches openAlert
  // without waiting for anything.
  const { title, buttons } = alerts.shift()!;
  buttons.find(({ text }) => text === button)!.onPress!();
  return title;
}

test('each origin asks for the position, once, and for the camera by itself', async () => {
  const place = visit('https://lender.example/kyc?step=1').locate();
  expect(answer('Allow')).toBe('lender.example');
  expect(await place).toBe('Pune');

  // A new page has a new script that remembers nothing, so the position comes without a question
  // only because the origin's right was kept.
  const next = visit('https://lender.example/kyc?step=2');
  expect(await next.locate()).toBe('Pune');
  const film = next.film();
  answer("Don't Allow");
  expect(await film).toBe('NotAllowedError');

  // This host begins like the allowed one, but rights are compared whole.
  const other = visit('https://lender.example.net/').locate();
  expect(answer("Don't Allow")).toBe('lender.example.net');
  expect(await other).toBe(1);
  expect(alerts).toEqual([]);
});

test('the next investor on this phone is asked anew, also after an answer that came too late', async () => {
  const address = 'https://broker.example/kyc';
  const first = visit(address);
  void first.locate();
  answer('Allow');
  void first.film();
  // The camera question is still open here. Its answer goes into the set of rights that was
  // current when it was asked, which the sign-out has replaced.
  logoutActions();
  answer('Allow');

  const next = visit(address);
  const [place, film] = [next.locate(), next.film()];
  answer("Don't Allow");
  answer("Don't Allow");
  expect([await place, await film]).toEqual([1, 'NotAllowedError']);
});

test('the older way to the camera asks as well, and what a frame in the page was allowed is no answer', async () => {
  const page = visit('https://shop.example/');
  // Nothing in the page waits for the word 1, so allowing the frame settles no promise there, and
  // the right is stored for the frame's host alone.
  page.tell('{"wish":"camera","word":"1"}', 'https://frame.example/');
  const film = page.filmAsOfOld();
  expect([answer('Allow'), answer("Don't Allow")]).toEqual(['frame.example', 'shop.example']);
  expect(await film).toBe('NotAllowedError');
});

test('a field for a photo opens once the app may use the camera, and the gallery where it may not', async () => {
  const page = visit('https://lender.example/kyc');
  requestPermission.mockResolvedValueOnce('denied').mockResolvedValueOnce('granted');
  // The taps follow one another. The first is refused and loses its capture attribute, the second
  // is granted, and the third goes through without asking, hence two requests for three taps.
  expect([await page.photograph(), await page.photograph(), await page.photograph()]).toEqual([
    'gallery',
    'camera',
    'camera',
  ]);
  expect(requestPermission.mock.calls).toEqual([['camera'], ['camera']]);
  expect(alerts).toEqual([]);
});

test('what else a page says is not for the app to answer', () => {
  const word = '"word":"1"';
  // The third would break out of the script that carries the answer back, were its word not held
  // to digits.
  const texts = [
    `{"wish":"money",${word}}`,
    `{"wish":null,${word}}`,
    '{"wish":"camera","word":"\');film()"}',
    'null',
    'done',
  ];
  expect(texts.filter((text) => answerWish(text, 'https://shop.example/', () => {}))).toEqual([]);
});
