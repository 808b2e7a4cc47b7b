import { expect, test } from 'vitest';

import { faultIn } from '@/components/faults';

import { asksConsentToLogin, asksConsentToRegister, layoutFor, loginChecks } from './login';
import { loginLooks, partsFor } from './loginLooks';

test.each([
  ['  ', '', 'Please enter User Name or Email Id'],
  ['investor', '', 'Please enter password'],
  ['investor', ' ', undefined],
])('user name "%s" with password "%s": %s', (userName, password, fault) =>
  expect(faultIn(loginChecks(userName, password))?.words).toBe(fault),
);

test.each([
  ['personalize', null, false, true, true],
  ['robo', '5813', false, true, true],
  ['personalize', null, true, false, false],
  ['common', null, false, false, true],
  ['robo', '30653', false, false, true],
  ['robo', '30671', false, false, false],
] as const)(
  'a %s build of client %s (iOS %s) asks to log in %s, to register %s',
  (appType, client, isIOS, login, register) => {
    expect(asksConsentToLogin({ appType, client, isIOS })).toBe(login);
    expect(asksConsentToRegister({ client, isIOS })).toBe(register);
  },
);

test.each([
  ['login3', null, 'login3'],
  ['login6', null, 'login'],
  ['', null, 'login'],
  ['login3', 'OMBRA', 'ombra'],
] as const)('the name "%s" of client %s gives the layout %s', (loginScreen, client, layout) =>
  expect(layoutFor({ loginScreen }, client)).toBe(layout),
);

test.each([
  ['login', 'robo', ['register']],
  ['login', 'personalize', ['contact']],
  ['login1', 'robo', ['or register', 'register']],
  ['login1', 'common', []],
  ['login2', 'common', ['or']],
  ['ombra', 'personalize', []],
] as const)('the layout %s of a %s build adds %s', (layout, appType, added) => {
  const { card, below } = loginLooks[layout];
  const optional = ['or', 'or register', 'register', 'contact'];
  expect(partsFor(appType, [...card, ...below]).filter((part) => optional.includes(part))).toEqual(added);
});
