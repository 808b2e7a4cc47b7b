import { rmSync } from 'node:fs';

import { buildWebApp, prepare, stopAtMistake } from './prepare.mjs';

const { checkRelease, chosenBrand } = prepare();
stopAtMistake(() => checkRelease(false));
const brand = chosenBrand();
const folder = `release/${brand}`;

rmSync(folder, { recursive: true, force: true });
await buildWebApp(folder, { BRAND: brand, BRANDS: '' });
console.log(`The release build of ${brand} is in ${folder}.`);
