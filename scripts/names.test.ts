/*
 * Compares the paths of the project's folders with their endings cut off and lists those that
 * clash.
 */
import { readdirSync } from 'node:fs';

import { expect, test } from 'vitest';

/** Without what stands behind the first dot, as imports name a file. */
const importedName = (path: string) => path.replace(/\.[^/]*$/, '');

test('no two paths differ only in capitals: on a Mac, where the iOS app is built, they are one', () => {
  const paths = ['src', 'server', 'e2e', 'phone', 'scripts', 'brands'].flatMap((folder) =>
    readdirSync(folder, { recursive: true }).map((path) => importedName(`${folder}/${path}`)),
  );
  // A later spelling replaces an earlier one: of Card and card, the first one found is reported.
  const spellings = new Map(paths.map((name) => [name.toLowerCase(), name]));
  expect(paths.filter((name) => spellings.get(name.toLowerCase()) !== name)).toEqual([]);
});
