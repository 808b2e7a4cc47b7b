import { startPlatform, welcome } from './platform.mjs';
import { prepare, run } from './prepare.mjs';

process.env.BRANDS = process.env.BRANDS || 'all';
const { chosenBrand, readBrand } = prepare();

// The bundler serves the app with live reload; the platform answers beside it, for browsers and phones alike.
process.env.EXPO_PUBLIC_PORT = process.env.PORT || '4000';
await startPlatform({ OUTSIDE_PORT: '', WEB_APP: '', FOR_NETWORK: 'yes' }, '--watch');
welcome(readBrand(chosenBrand()), 'http://localhost:8081');
console.log('On a phone in the same network, the app "Expo Go" opens it: scan the code below.\n');
await run('expo', ['start']);
process.exit();
