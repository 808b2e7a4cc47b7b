/*
 * Starts the platform on the folder dist before building into it, so that a taken port ends the
 * command before the build.
 */
import { startPlatform, welcome } from './platform.mjs';
import { buildWebApp, prepare } from './prepare.mjs';

const { chosenBrand, readBrand } = prepare();
const brand = chosenBrand();

const address = await startPlatform({ BRAND: brand, WEB_APP: 'dist', FOR_NETWORK: '' });
await buildWebApp('dist', { BRAND: 'zentaro', BRANDS: 'all' });
welcome(readBrand(brand), address);
console.log('It is open to this machine alone: "npm run dev" is for phones.');
