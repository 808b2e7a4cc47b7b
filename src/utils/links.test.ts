import { expect, test } from 'vitest';

import { formatWebsiteUrl, getLinkFromString, updateURLFromHttpToHttps } from './links';

test.each([
  ['firm.example', 'https://firm.example'],
  ['http://firm.example', 'https://firm.example'],
  ['https://firm.example', 'https://firm.example'],
  ['', ''],
])('the website "%s" is opened at "%s"', (address, link) => {
  expect(formatWebsiteUrl(address)).toBe(link);
});

test.each([
  ['See https://a.example/x?y=1 and http://b.example', 'https://a.example/x?y=1'],
  ['http://a.example\nmore words', 'http://a.example\nmore'],
  ['no link', ''],
  [undefined, ''],
])('the link in "%s"', (text, link) => {
  expect(getLinkFromString(text)).toBe(link);
});

test('only the scheme of the address itself changes', () => {
  expect(updateURLFromHttpToHttps('http://a.example?next=http://b.example')).toBe(
    'https://a.example?next=http://b.example',
  );
});
