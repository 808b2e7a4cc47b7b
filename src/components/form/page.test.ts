/*
 * Tests the rules of a form page as plain data, without drawing anything. One small page serves
 * most cases: its rows depend on a status code and a tick, and the tests vary the answers to see
 * which fields are checked, which are emptied and which option counts as chosen.
 */
import { expect, test } from 'vitest';

import {
  block,
  choice,
  chosenIn,
  faultOf,
  isEmpty,
  seen,
  text,
  tick,
  waiting,
  type ChoiceRow,
  type FormPageRules,
} from './page';

/**
 * No row asks for share, so it shows what happens to a value the page does not know.
 */
const blank = { name: '', status: '', statusCode: '', guardian: '', hasNominee: false, nominee: '', share: 100 };
type Form = typeof blank;

const statuses = [
  { code: '01', title: 'Adult' },
  { code: '02', title: 'Minor' },
];
const statusRow = choice('Status', { status: 'title', statusCode: 'code' }, statuses) as ChoiceRow<Form>;

const page: FormPageRules<Form> = {
  rows: [
    text('name', 'Name'),
    statusRow,
    text('guardian', 'Guardian', { when: ({ statusCode }) => statusCode === '02' }),
    ...block<Form>(
      ({ statusCode }) => statusCode === '01',
      [tick('hasNominee', 'Nominee'), text('nominee', 'PAN of the nominee', { when: ({ hasNominee }) => hasNominee })],
    ),
  ],
  checks: [
    ['name', isEmpty, 'Name?'],
    ['guardian', isEmpty, 'Guardian?'],
    ['nominee', isEmpty, 'Nominee?'],
  ],
};

// In the third case the nominee is ticked and empty, yet code 02 hides the whole block, so the
// guardian is the fault. In the last, the block shows but the missing tick hides the nominee, so
// nothing is wrong.
test.each<[Partial<Form>, string | undefined]>([
  [{ statusCode: '02' }, 'name'],
  [{ name: 'Ira', statusCode: '02' }, 'guardian'],
  [{ name: 'Ira', statusCode: '02', hasNominee: true }, 'guardian'],
  [{ name: 'Ira', statusCode: '01', hasNominee: true }, 'nominee'],
  [{ name: 'Ira', statusCode: '01' }, undefined],
])('of %o only what is shown is checked', (answers, field) => {
  expect(faultOf(page, { ...blank, ...answers })?.field).toBe(field);
});

test('a field whose content is on its way is checked', () => {
  // Both rows hold the same field under opposite conditions. A field counts as absent only if no
  // shown row has it, so the waiting row keeps the name checked.
  const rows = [
    waiting<Form>('Name', ['name'], { when: ({ name }) => !name }),
    text<Form>('name', 'Name', { when: ({ name }) => name }),
  ];
  expect(faultOf({ rows, checks: page.checks }, blank)?.words).toBe('Name?');
});

test('what is not shown is empty, and what no row asks for stays', () => {
  const full = { name: 'Ira', status: 'Minor', statusCode: '02', guardian: 'Vikram', share: 100 };
  expect(seen(page, { ...full, hasNominee: true, nominee: 'Sunita' })).toEqual({
    ...full,
    hasNominee: false,
    nominee: '',
  });
});

test('a choice shows before its list has come, and by its code alone once it has', () => {
  const form = { ...blank, status: 'Minor', statusCode: '02' };
  const shown = (row: ChoiceRow<Form>) => {
    const { chosen, textOf } = chosenIn(row, form);
    return chosen && textOf(chosen);
  };
  expect(shown({ ...statusRow, options: undefined })).toBe('Minor');
  // Only the code is kept here, so the title has to be looked up in the options: 02 finds Minor,
  // and without a list there is nothing to show. The row above keeps the title itself and needs no
  // list.
  const byCode = choice('Status', { statusCode: 'code' }, statuses, { shown: 'title' }) as ChoiceRow<Form>;
  expect(shown(byCode)).toBe('Minor');
  expect(shown({ ...byCode, options: undefined })).toBeUndefined();
});
