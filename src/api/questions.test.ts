import { expect, test } from 'vitest';

import { answerWith } from '@/testing/platform';
import { textOf, type Fields } from '@/utils/fields';

import { ifOne, ifSet, ifTrue, sendAct, sendQuestion } from './questions';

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

test.each([
  [408, '', 'lost'],
  [404, { error: 'Not Found' }, 'lost'],
  [400, { msg: 'The market is closed.' }, 'refused'],
  [200, { status: true }, 'lost'],
  [200, { status: 0 }, 'refused'],
])(
  'an act that is answered with %i and %j, where the endpoint has words for all that fails',
  async (status, data, end) => {
    answerWith(() => ({ status, data }));
    const reason = ({ msg }: Fields) => textOf(msg) || 'Transaction failed.';
    expect(await sendAct({ url: 'https://platform.example', read: ifOne(() => 'done'), reason })).toMatchObject({
      end,
    });
  },
);
