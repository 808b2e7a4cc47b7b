/*
 * Checks which addresses may leave the app, and into which plainer addresses an intent is turned,
 * in the order in which they are tried.
 */
import { expect, test } from 'vitest';

import { waysTo } from './intent';
import { isOpenable } from './openable';

test('only addresses that lead outside are opened', () => {
  // The first carries loginData and still passes, because that rule spares http and https.
  const addresses = [
    'https://a.in?loginData=e30=',
    'HTTP://a.in',
    'mailto:a@a.in',
    'tel:+911234',
    'market://details?id=a',
    'whatsapp://send',
    'upi://pay?pa=a@bank',
    'intent://pay#Intent;end',
    'geo:12.9,77.6',
  ];
  expect(addresses.filter(isOpenable)).toEqual(addresses);
  // The line break in the fourth is no letter of a scheme, so no scheme is found there at all.
  const others = [
    '',
    '/path',
    'javascript:alert(1)',
    'java\nscript:alert(1)',
    'data:text/html,a',
    'file:///a',
    'blob:https://a.in/1',
    'kaveri://signin?loginData=e30=',
  ];
  expect(others.filter(isOpenable)).toEqual([]);
});

// The last row keeps the mail address but loses its fallback, which would sign somebody in.
test.each([
  ['https://a.in/#Intent', ['https://a.in/#Intent']],
  [
    'intent://pay?pa=a@bank&am=5#Intent;scheme=upi;package=in.bank;S.browser_fallback_url=https%3A%2F%2Fa.in%2Fpay%3Fx;end',
    ['upi://pay?pa=a@bank&am=5', 'https://a.in/pay?x', 'market://details?id=in.bank'],
  ],
  ['intent://a#Intent;scheme=javascript;S.browser_fallback_url=file%3A%2F%2F%2Fa;end;', []],
  ['intent://a#Intent;scheme=mailto;S.browser_fallback_url=kaveri%3A%2F%2Fa%3FloginData%3De30%3D;end;', ['mailto://a']],
])('%s leads to what it means', (address, ways) => expect(waysTo(address)).toEqual(ways));
