import { expect, test } from 'vitest';

import { isOpenable } from './openable';

test('only addresses that lead outside are opened', () => {
  const addresses = [
    'https://a.in',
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
  const others = [
    '',
    '/path',
    'javascript:alert(1)',
    'java\nscript:alert(1)',
    'data:text/html,a',
    'file:///a',
    'blob:https://a.in/1',
  ];
  expect(others.filter(isOpenable)).toEqual([]);
});
