import { spawn } from 'node:child_process';

import { buildWebApp, prepare } from './prepare.mjs';

const { chosenBrand, readBrand } = prepare();

const brand = chosenBrand();
await buildWebApp('dist', { BRAND: 'zentaro', BRANDS: 'all' });

const server = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], {
  env: { ...process.env, BRAND: brand, WEB_APP: 'dist', FOR_NETWORK: '' },
  stdio: ['inherit', 'pipe', 'inherit'],
});

server.stdout.on('data', (text) => {
  const [log, address] = String(text).split(/^ready (.*)\n/m);
  process.stdout.write(log);
  if (!address) return;
  const investor = readBrand(brand).arnID === '2077' ? 'investor2' : 'investor';
  console.log(`
${readBrand(brand).displayName} is open at ${address}
Sign in with the user name ${investor} and the password invest123. Every one-time password is 123456.
It is open to this machine alone: "npm run dev" is for phones.`);
});

server.on('exit', (code) => process.exit(code ?? 0));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal));
