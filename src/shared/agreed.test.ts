/*
 * Checks the helpers of `agreed` by what they return, along with the folio names and remembered
 * colours they share with other modules. File access is mocked: each deleted path is noted in one
 * array, which is emptied before each test, so the deletion tests can compare the whole list
 * without touching a disk.
 */
import { beforeEach, expect, test, vi } from 'vitest';

import { getDarkRandomColor } from '@/theme/chartColors';
import { getFolioName, getFolioNameForMFU } from '@/utils/folios';

import * as agreed from './agreed';

const deleted: string[] = [];
// Vitest lifts this call above the imports, so the factory can run before `deleted` is set. That
// works because `deleted` is read only once `deletePath` is called.
vi.mock('@/platform/files', () => ({
  deletePath: async (path: string) => void deleted.push(path),
  namesInFolder: async () => ['sign-1.png', 'cas.pdf', 'old-sign.png'],
}));
beforeEach(() => void deleted.splice(0));

test('random colours are written as the look reads them, and stay with their key', () => {
  const colour = agreed.getRandomColor(0.3, 2);
  expect(colour).toMatch(/^rgba\(\d+,\d+,\d+,0\.3\)$/);
  // Both calls use the key `0.3/2`, so the second must find the remembered colour instead of
  // drawing another.
  expect(agreed.getRandomColor(0.3, 2)).toBe(colour);
  expect(agreed.getRandomColor()).toMatch(/^rgb\(\d+,\d+,\d+\)$/);
  expect(getDarkRandomColor()).toMatch(/^#[\da-f]([0-7])\1$/);
});

test('the signatures in a folder are deleted, nothing else', async () => {
  await agreed.deleteSignImagesFromCache({ dirPath: '/cache', fileName: 'sign' });
  expect(deleted).toEqual(['/cache/sign-1.png', '/cache/old-sign.png']);
});

test('a path itself is deleted', async () => {
  await agreed.deleteSignImagesFromCache({ isFile: true, dirPath: '/cache/cas' });
  expect(deleted).toEqual(['/cache/cas']);
});

test('a cancelled pick gives no picture', () => {
  expect(agreed.imagePickerResponseHandler({ assets: null })).toEqual({});
  expect(agreed.imagePickerResponseHandler({ assets: [{ uri: 'a' }, { uri: 'b' }] })).toMatchObject({ uri: 'a' });
});

test('the first choice of a folio list asks for a new folio', () => {
  const list = [{ folioNo: '12/3' }];
  // The same array comes back, changed in place, so the next line can read the new first entry
  // from `list` itself.
  expect(agreed.addCreateFolioOptionInList(list)).toBe(list);
  expect(list.map(({ folioNo }) => getFolioName(folioNo))).toEqual(['Create Folio Number', '12/3']);
  expect(agreed.addCreateNSEFolioOptionInList([])).toEqual([{ folioNumber: '0' }]);
  expect(agreed.addCreateFolioOptionForMFUInList([])).toEqual([{ folioNo: 'NEW' }]);
});

test.each([
  [agreed.getNSEFolioName, agreed.getFolioID, '0'],
  [getFolioNameForMFU, agreed.getFolioIDForMFU, 'NEW'],
])('a choice leads back to its folio', (nameOf, idOf, newFolio) => {
  expect(nameOf(newFolio)).toBe('Create Folio Number');
  expect([newFolio, '12/3'].map((folio) => idOf(nameOf(folio)))).toEqual([newFolio, '12/3']);
});

test('numbers in the Indian form have at most three decimals', () => {
  expect(agreed.getNumberInLocaleString(1234567.89149)).toBe('12,34,567.891');
  expect(agreed.getNumberInLocaleString('as sent')).toBe('as sent');
  expect(agreed.getNumberInLocaleString(null)).toBe('0');
});

test('the last match gives its field', () => {
  const flows = [
    { label: 'All', value: '0' },
    { label: 'Old', value: '1' },
    { label: 'InFlow', value: '1' },
  ];
  expect(agreed.getDataFromCompareValue(flows, '1', 'value', 'label')).toBe('InFlow');
  // Values are compared with `===`: the number 1 does not match the text '1', and no match gives
  // an empty text.
  expect(agreed.getDataFromCompareValue(flows, 1, 'value', 'label')).toBe('');
});

test.each([
  [{ message: 'second', msg: 'first' }, 'first'],
  [{ message: 'second', msg: '' }, ''],
  [{ messages: ['a', 'b'] }, '["a","b"]'],
  [{ msg: null }, 'null'],
  [{ status: 0 }, undefined],
])('%o says %s', (reply, text) => {
  // The name is looked for with `in`, so an empty or null `msg` still goes before `message`. With
  // none of the names, the result is undefined.
  expect(agreed.showApiMessages(reply)).toBe(text);
});
