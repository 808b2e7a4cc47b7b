import { expect, test } from 'vitest';

import { kestraConstants } from '@/config/build';

import { lookColors, signedOutAt, wayOn, withLayouts } from './splash';
import { restOfSplash } from './splashTime';

const good = { timestamp: 1700, app_enable: 1, login_status: 1 };

test.each([
  ['a client in good standing', { status: 1, data: good }, 1700],
  ['one who was never signed out', { status: true, data: { ...good, timestamp: null } }, 0],
  ['an app switched off', { status: 1, data: { ...good, app_enable: 0 } }, Infinity],
  ['a login switched off', { status: 1, data: { ...good, login_status: 0 } }, Infinity],
  ['a flag that is a text', { status: 1, data: { ...good, app_enable: '1' } }, Infinity],
  ['an answer that has lost its data', { status: 1, data: null }, 0],
  ['flags that are not told', { status: 1, data: { ...good, app_enable: null, login_status: undefined } }, 1700],
  ['a client who is not known', { status: 0, data: [] }, Infinity],
  ['a refusal for another reason', { status: 0, data: ['busy'] }, 0],
  ['a refusal without data', { status: false }, 0],
])('%s', (_, reply, time) => {
  expect(signedOutAt(reply)).toBe(time);
});

test.each([
  [
    'a sign-in link opens a locked app',
    { record: { isSSOLogin: true }, localPin: 'x', isByLink: true },
    { to: 'home' },
  ],
  ['who came by one earlier may do without a PIN', { record: { isSSOLogin: true }, localPin: null }, { to: 'home' }],
  [
    'a PIN that was set since then is asked for',
    { record: { isSSOLogin: true }, localPin: 'x' },
    { to: 'VerifyPIN', showBiometricFirst: false },
  ],
  ['without a PIN one is set', { record: {}, localPin: null }, { to: 'SetPIN' }],
  [
    'a finger may open the app',
    { record: {}, localPin: 'x', canUseBiometric: 'true' },
    { to: 'VerifyPIN', showBiometricFirst: true },
  ],
  [
    'biometrics that were never offered are off',
    { record: {}, localPin: 'x', canUseBiometric: null },
    { to: 'VerifyPIN', showBiometricFirst: false },
  ],
])('%s', (_, stored, way) => {
  expect(wayOn(stored)).toEqual(way);
});

test('only sound colours of the distributor replace those of the build', () => {
  const present = { primaryTextColor: '#111111', secondaryTextColor: '#222222' };
  const received = { primaryBgColor: '#abc', secondaryBgColor: 'teal', primaryTextColor: '', headerColor: '#123456' };
  expect(lookColors(received, present)).toEqual({
    primaryBgColor: '#abc',
    secondaryBgColor: kestraConstants.colors.secondryColor,
    primaryTextColor: '#111111',
    secondaryTextColor: '#222222',
  });
});

test('an empty layout name leaves the present one', () => {
  const names = { loginScreen: 'login2', dashboardScreen: 'dashboard1' };
  expect(withLayouts(names, { loginScreen: '', dashboardScreen: 'dashboard3' })).toEqual({
    loginScreen: 'login2',
    dashboardScreen: 'dashboard3',
  });
});

test('the first picture counts, and yet the splash itself can be seen', () => {
  expect([0, 500, 1400, 20_000].map(restOfSplash)).toEqual([1500, 1000, 700, 700]);
});
