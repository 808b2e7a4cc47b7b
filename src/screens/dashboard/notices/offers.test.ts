import { expect, test } from 'vitest';

import { setArnID, setClientID } from '@/session/sessionStore';

import { needsFolio, newFundOffers, offerPage } from './offers';

const offer = { nfo_web_title: 'A fund', nfo_web_view: 'https://a.example/arn_id_from_app/client_id_from_app/arn_id_from_app' }; // prettier-ignore

test('offers show only while the platform says so', () => {
  const { read } = newFundOffers();
  expect(read({ status: true, showNewNFO: true, nfoList: [offer] })).toHaveLength(1);
  expect(read({ status: true, showNewNFO: false, nfoList: [offer] })).toEqual([]);
  expect(read({ status: true, showNewNFO: true })).toEqual([]);
  expect(read({ status: false, showNewNFO: true, nfoList: [offer] })).toEqual([]);
});

test('an offer’s page learns who asks, in the first place left for each', () => {
  setArnID('1042');
  setClientID('310401');
  const [read] = newFundOffers().read({ status: 1, showNewNFO: 1, nfoList: [offer] })!;
  expect(offerPage(read!)).toEqual({ title: 'A fund', url: 'https://a.example/1042/310401/arn_id_from_app' });
});

test.each([
  [false, false, true],
  [true, false, false],
  [false, true, false],
])('smart: %s, folio: %s, asks for a folio: %s', (smartLinkEnable, isFolioCreated, isAsked) => {
  const [read] = newFundOffers().read({ status: 1, showNewNFO: 1, nfoList: [{ smartLinkEnable, isFolioCreated }] })!;
  expect(needsFolio(read!)).toBe(isAsked);
});
