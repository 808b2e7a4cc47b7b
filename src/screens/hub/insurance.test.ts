import { expect, test } from 'vitest';

import { readBrand } from '../../../scripts/brands.cjs';

import { insuranceLinks } from './insurance';

test('each product has the portal’s page with a token of its own, and premiums are paid at the firm', () => {
  const { insurance } = readBrand('sahyadri').clientContent;
  const links = insuranceLinks(insurance);
  expect(links.map(({ title }) => title).join()).toBe(
    'Travel,Health,Term,Car,Investment,Pension,Child,Bike,Group Term,Pay Premium Online',
  );
  const tokens = links
    .slice(0, 9)
    .map(({ url }) => url.split('https://insurance.example.com/ignew/Partners/index.html?')[1]);
  expect(new Set(tokens.filter(Boolean)).size).toBe(9);
  expect(links.at(-1)?.url).toBe('https://sahyadri.example.com');
});
