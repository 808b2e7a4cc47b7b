import { rmSync } from 'node:fs';

import { buildWebApp, prepare, stopAtMistake } from './prepare.mjs';

const { checkRelease, chosenBrand, readBrand } = prepare();
stopAtMistake(() => checkRelease(false));
const brand = chosenBrand();
const folder = `release/${brand}`;

rmSync(folder, { recursive: true, force: true });
await buildWebApp(folder, { BRAND: brand, BRANDS: '', SERVER: readBrand(brand).environment });
// The mark tells whether to build again; a release always is.
rmSync(`${folder}/.sources`);
console.log(`The release build of ${brand} is in ${folder}.`);
if (!readBrand(brand).servers) console.log('Its brand has no "servers", so it works with the local platform alone.');
