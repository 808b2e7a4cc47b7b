/*
 * Checks which entries `rowsOf` shows and which position it reports for each, with and without a
 * search. One list serves all cases, so the expected positions can be compared from case to case.
 */
import { expect, test } from 'vitest';

import { rowsOf, type SearchOptions } from './dropDown';

/**
 * The empty text at 1 and the null at 3 are never shown, yet they count: 'Canara Bank' stands at
 * 4, not at 2.
 */
const list = ['Axis Bank', '', 'Bank of Baroda', null, 'Canara Bank', 'HDFC'];

test.each<[string, SearchOptions, string, [unknown, number][]]>([
  [
    'entries without a label keep their place',
    {},
    '',
    [
      ['Axis Bank', 0],
      ['Bank of Baroda', 2],
      ['Canara Bank', 4],
      ['HDFC', 5],
    ],
  ],
  [
    'a text without a search field narrows nothing',
    {},
    'hdfc',
    [
      ['Axis Bank', 0],
      ['Bank of Baroda', 2],
      ['Canara Bank', 4],
      ['HDFC', 5],
    ],
  ],
  ['positions mean the whole list', { showSearchBar: true }, 'CANA', [['Canara Bank', 4]]],
  [
    'positions mean the narrowed list',
    { showSearchBar: true, shouldUseFilterForSearch: true },
    'CANA',
    [['Canara Bank', 0]],
  ],
  [
    'a search text too short narrows nothing',
    { showSearchBar: true, defaultSearchTextLength: 3 },
    'hd',
    [
      ['Axis Bank', 0],
      ['Bank of Baroda', 2],
      ['Canara Bank', 4],
      ['HDFC', 5],
    ],
  ],
  [
    'the text may stand anywhere',
    { showSearchBar: true, shouldUseFilterForSearch: true },
    'bank',
    [
      ['Axis Bank', 0],
      ['Bank of Baroda', 1],
      ['Canara Bank', 2],
    ],
  ],
])('%s', (_, options, searchText, expected) => {
  // Compares pairs, so a right entry with a wrong position fails too.
  expect(rowsOf(list, searchText, options).map(({ entry, position }) => [entry, position])).toEqual(expected);
});
