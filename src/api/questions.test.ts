import { expect, test } from 'vitest';

import { answerWith } from '@/testing/platform';

import { ifOne, ifSet, ifTrue, sendQuestion } from './questions';

test.each([
  [0, 'refused', 'refused', 'refused'],
  ['0', 'refused', 'refused', 'refused'],
  ['false', 'refused', 'refused', 'refused'],
  [1, 'accepted', 'accepted', 'refused'],
  ['1', 'accepted', 'accepted', 'refused'],
  ['true', 'accepted', 'refused', 'accepted'],
  ['success', 'accepted', 'refused', 'refused'],
])('a reply with the status %j', async (status, set, one, yes) => {
  answerWith(() => ({ data: { status, msg: 'No such order' } }));
  const endOf = async (reader: typeof ifSet) =>
    (await sendQuestion({ url: 'https://platform.example', read: reader(() => 'done') })).end;
  expect(await Promise.all([ifSet, ifOne, ifTrue].map(endOf))).toEqual([set, one, yes]);
});
