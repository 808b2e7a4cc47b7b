import { beforeEach, expect, test, vi } from 'vitest';

import { deleteSignImagesFromCache, imagePickerResponseHandler } from './files';

const deleted: string[] = [];
vi.mock('@/platform/files', () => ({
  deletePath: async (path: string) => void deleted.push(path),
  namesInFolder: async () => ['sign-1.png', 'cas.pdf', 'old-sign.png'],
}));
beforeEach(() => void deleted.splice(0));

test('the signatures in a folder are deleted, nothing else', async () => {
  await deleteSignImagesFromCache({ dirPath: '/cache', fileName: 'sign' });
  expect(deleted).toEqual(['/cache/sign-1.png', '/cache/old-sign.png']);
});

test('a path itself is deleted', async () => {
  await deleteSignImagesFromCache({ isFile: true, dirPath: '/cache/cas' });
  expect(deleted).toEqual(['/cache/cas']);
});

test('a cancelled pick gives no picture', () => {
  expect(imagePickerResponseHandler({ assets: null })).toEqual({});
  expect(imagePickerResponseHandler({ assets: [{ uri: 'a' }, { uri: 'b' }] })).toMatchObject({ uri: 'a' });
});
