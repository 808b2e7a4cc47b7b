import { expect, test } from 'vitest';

import { readBrand } from '../../../../scripts/brands.cjs';

import { menuEntries, ratingChoices, shareText } from './menu';

const base = "Home, Help, About Us, Contact Us, Rate Us, Share, Settings, Check for Updates, What's New, Logout".split(
  ', ',
);

const insert = (position: number, ...titles: string[]) => base.toSpliced(position, 0, ...titles);

test.each([
  ['zentaro', base],
  ['kaveri', base.filter((title) => title !== "What's New")],
  ['kaveri-start', base.filter((title) => title !== "What's New")],
  ['sahyadri', insert(1, 'Become a Partner', 'Investment Idea', 'Login', 'More+', 'FAQ')],
  ['mandovi', insert(4, 'Our Team')],
  ['tapi', insert(1, 'Demat with Girna Broking')],
])('the menu of %s', (name, titles) => {
  const { appType, client = null, clientContent } = readBrand(name);
  expect(menuEntries(appType, client, clientContent).map(({ title }) => title)).toEqual(titles);
});

test("the client's own rating choices lead to the store, the reviews and the website", () => {
  expect(ratingChoices(readBrand('sahyadri').clientContent.Rate)).toEqual([
    { title: 'This app' },
    { title: 'Our office', actionTitle: 'Write a review', url: 'https://reviews.example.com/sahyadri-capital' },
    { title: 'Our website', actionTitle: 'Visit', url: 'https://sahyadri.example.com/feedback' },
  ]);
});

test('the shared text ends with the store page, on iOS with the line before it', () => {
  const record = { firm_name: 'Kaveri Wealth', agent_name: 'Nandini Shenoy', agent_mobile_number: '9845010420' };
  const text = shareText(record, 'https://store.example.com/app');
  expect(text).toMatch(/^Hi,\nI am using Kaveri Wealth app\.\n/);
  expect(text).toMatch(
    /contact:\nNandini Shenoy\n9845010420\n\nInstall App from:\nhttps:\/\/store\.example\.com\/app$/,
  );
  expect(shareText(record, '')).toMatch(/\nInstall App from:$/);
});
