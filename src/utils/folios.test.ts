import { expect, test } from 'vitest';

import * as folios from './folios';

test('the first choice of a folio list asks for a new folio', () => {
  const list = [{ folioNo: '12/3' }];
  expect(folios.addCreateFolioOptionInList(list)).toBe(list);
  expect(list.map(({ folioNo }) => folios.getFolioName(folioNo))).toEqual(['Create Folio Number', '12/3']);
  expect(folios.addCreateNSEFolioOptionInList([])).toEqual([{ folioNumber: '0' }]);
  expect(folios.addCreateFolioOptionForMFUInList([])).toEqual([{ folioNo: 'NEW' }]);
});

test.each([
  [folios.getFolioName, folios.getFolioID, '0'],
  [folios.getNSEFolioName, folios.getFolioID, '0'],
  [folios.getFolioNameForMFU, folios.getFolioIDForMFU, 'NEW'],
])('a choice leads back to its folio', (nameOf, idOf, newFolio) => {
  expect(nameOf(newFolio)).toBe('Create Folio Number');
  expect([newFolio, '12/3'].map((folio) => idOf(nameOf(folio)))).toEqual([newFolio, '12/3']);
});
